import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { colors } from "@/core/utils/colors";

interface Props {
  label?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** Covers what lies around a menu or a sheet: a press on it closes that. */
export const Veil = ({ label = "关闭", style, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    style={[styles.veil, style]}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  veil: { position: "absolute", inset: 0, backgroundColor: colors.veil },
});
