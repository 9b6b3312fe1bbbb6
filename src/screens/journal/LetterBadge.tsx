import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  letter: string;
  color?: string;
  /** Design length. */
  size?: number;
}

/** The character by which a kind of journal is known. */
export const LetterBadge = ({ letter, color = colors.accent, size = 36 }: Props) => (
  <View
    style={[
      styles.badge,
      { width: getPixel(size), height: getPixel(size), backgroundColor: color },
    ]}
  >
    <CustomText selectable={false} style={[styles.letter, { fontSize: getPixel(size / 2) }]}>
      {letter}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  badge: { alignItems: "center", justifyContent: "center", borderRadius: getPixel(4) },
  letter: { color: colors.white },
});
