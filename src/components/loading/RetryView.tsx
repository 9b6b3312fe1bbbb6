/*
 * Shows a picture, a reason and a button to load again. It holds no state: whether a press loads
 * anything is up to the frame around it.
 */
import { Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /**
   * An empty string falls back to the words about the network just as undefined does, so a failure
   * without a message still says something.
   */
  text?: string;
  /**
   * Called without the press event, so a handler with optional parameters keeps its defaults.
   */
  onPress: () => void;
}

/** What stands in for content that couldn't be loaded. */
export const RetryView = ({ text, onPress }: Props) => (
  <View style={styles.view}>
    <Image source={require("@/assets/brl/images/network.png")} style={styles.picture} />
    <CustomText style={styles.text}>{text || "您的网络不太给力"}</CustomText>
    <Pressable accessibilityRole="button" style={styles.button} onPress={() => onPress()}>
      <CustomText style={styles.label}>重新加载</CustomText>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: "center", justifyContent: "center" },
  picture: { width: getPixel(80), height: getPixel(80) },
  text: { marginTop: getPixel(12), fontSize: getPixel(14), color: colors.textHint },
  button: {
    width: getPixel(100),
    height: getPixel(36),
    marginTop: getPixel(12),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.accent,
    borderRadius: getPixel(4),
  },
  label: { fontSize: getPixel(14), color: colors.accent },
});
