/*
 * Draws people as round pictures or as the last two characters of their names, and holds a set of
 * fixed pictures. Both avatars turn design lengths into pixels with `getPixel` and share the
 * `text` and `name` styles, but they treat the caller's style in opposite ways: `DefaultAvatar`
 * lets it override the size, `Avatar` doesn't.
 */
import {
  ActivityIndicator,
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { cropImage } from "@/core/utils/files";
import { getPixel } from "@/core/utils/metrics";
import { lastSigns } from "@/core/utils/shorten";

/** Of a Chinese name the last two characters say who it is. */
const shortName = (name?: string | null) => lastSigns(name ?? "", 2);

interface DefaultAvatarProps {
  label?: string | null;
  /** Design length. */
  size?: number;
  rounded?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function DefaultAvatar({ label, size = 13, rounded = true, ...props }: DefaultAvatarProps) {
  const side = getPixel(size);
  // `flatten` gives nothing for a missing style, hence the empty object.
  const { width } = StyleSheet.flatten(props.containerStyle) ?? {};
  // The container's width replaces `side` in the style below, so the radius has to follow it: a
  // width of 40 gives 20. A width such as "50%" can't be halved here, and half of `side` is used.
  const radius = rounded ? (typeof width === "number" ? width : side) / 2 : 0;
  return (
    <View
      style={[
        styles.text,
        { width: side, height: side, borderRadius: radius },
        props.containerStyle,
      ]}
    >
      <CustomText selectable={false} style={[styles.name, props.textStyle]}>
        {shortName(label)}
      </CustomText>
    </View>
  );
}

interface AvatarProps {
  /** An address in the object store, or a picture of the app. */
  uri?: string | ImageSourcePropType | null;
  name?: string | null;
  /** Design lengths. */
  size?: number;
  fontSize?: number;
  style?: StyleProp<ImageStyle>;
}

/** A person's picture, or the end of the name where there is none. */
export function Avatar({ uri, name, size = 38, fontSize = 12, style }: AvatarProps) {
  const side = getPixel(size);
  // Stands last in both style lists below, so that a caller's `style` can't change the size or the
  // round shape.
  const disc = { width: side, height: side, borderRadius: side / 2 };
  // An empty address counts as no picture, like null, and leads to the name.
  if (uri) {
    // An address is passed through `cropImage`; a picture of the app is used as it is.
    const source = typeof uri === "string" ? { uri: cropImage({ u: uri }) } : uri;
    return <Image source={source} style={[styles.picture, style, disc]} />;
  }
  return (
    <View style={[styles.text, style as StyleProp<ViewStyle>, disc]}>
      <CustomText selectable={false} style={[styles.name, { fontSize: getPixel(fontSize) }]}>
        {shortName(name)}
      </CustomText>
    </View>
  );
}

/**
 * Binds a source once, when the module is loaded. Calling it during a render would make a new
 * component type each time, and React would mount the picture anew.
 */
const picture =
  (source: ImageSourcePropType) =>
  ({ style, ...props }: Omit<ImageProps, "source">) => (
    <Image source={source} style={style} {...props} />
  );

/** The fixed pictures that several areas show. */
export const CImage = {
  MineHeadBg: picture(require("@/assets/images/mine_bg.png")),
  MineCode: picture(require("@/assets/images/mine_code.png")),
  /** Turns by itself; 16 square unless its style says otherwise. */
  Loading: ({ style }: { style?: StyleProp<ViewStyle> }) => (
    <ActivityIndicator size="small" style={[styles.loading, style]} />
  ),
  TeamAvatar: picture(require("@/assets/images/team_avatar.png")),
  Empty: picture(require("@/assets/brl/images/no_match.png")),
  FileWord: picture(require("@/assets/images/word.png")),
};

const styles = StyleSheet.create({
  loading: { width: 16, height: 16 },
  text: {
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    backgroundColor: colors.accent,
  },
  name: { fontSize: getPixel(12), color: colors.white },
  picture: { backgroundColor: "#e9e9e9", resizeMode: "cover" },
});
