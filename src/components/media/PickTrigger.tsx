import type { ReactNode } from "react";
import { Image, type ImageStyle, Pressable, type StyleProp, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

export interface TriggerProps {
  uri?: string | null;
  /** Of the picture, or of the box around a text. */
  style?: StyleProp<ImageStyle>;
  children?: ReactNode;
}

interface Props extends TriggerProps {
  /** The picture's, as a design length. */
  size?: number;
  onPress: () => void;
}

/** What is pressed to choose a picture: the caller's own, the current picture, or a camera. */
export function PickTrigger({ uri, style, children, size = 50, onPress }: Props) {
  const isText = typeof children === "string" || typeof children === "number";
  const picture = [styles.picture, { width: getPixel(size), height: getPixel(size) }, style];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isText ? String(children) : "选择图片"}
      onPress={onPress}
    >
      {isText && (
        <View style={style}>
          <CustomText selectable={false}>{children}</CustomText>
        </View>
      )}
      {!isText && children}
      {!children && uri ? <Image source={{ uri }} style={picture} /> : null}
      {!children && !uri ? (
        <View style={[picture, styles.empty]}>
          <FontIcon name="l_camera" size={getPixel(24)} color={colors.textHint} />
        </View>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: getPixel(2) },
  empty: { alignItems: "center", justifyContent: "center", backgroundColor: colors.field },
});
