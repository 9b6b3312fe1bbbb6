import { StyleSheet } from "react-native";
import { CustomText, FontIcon, SmallPressable } from "@/components/basic";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  navigation?: Navigation;
  /** Runs in place of going back. */
  back?: () => void;
  color?: string;
}

const HEIGHT = getPixel(30);

/** As high as headers are. */
const room = (48 - HEIGHT) / 2;

/** The header's way back. */
export function GoBack({ navigation, back, color }: Props) {
  const around = useNavigation();
  const own = navigation ?? around;
  return (
    <SmallPressable
      accessibilityLabel="返回"
      room={room}
      style={styles.button}
      onPress={() => (back ? back() : own.goBack())}
    >
      <FontIcon name="fanhui" size={getPixel(22)} color={color ?? colors.icon} />
      <CustomText style={[styles.text, { color: color ?? colors.accent }]}>返回</CustomText>
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  // The glyph has room of its own at its left.
  button: {
    height: HEIGHT,
    marginLeft: getPixel(-6),
    flexDirection: "row",
    alignItems: "center",
  },
  text: { fontSize: getPixel(16) },
});
