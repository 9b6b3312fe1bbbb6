import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewProps,
  type ViewStyle,
} from "react-native";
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

/**
 * For the view around a veil and its panel where that is no window of its own: neither the tab key nor
 * VoiceOver goes on among what lies beneath. Whoever leaves the panel by the tab key closes it.
 */
export const veiling = (close: () => void): ViewProps =>
  Platform.OS === "web"
    ? {
        onBlur: (event) => {
          const { currentTarget: panel, relatedTarget: next } =
            event as unknown as React.FocusEvent;
          // Windows that the panel opens lie apart from all screens.
          if (!next?.closest("#root")) return;
          if (panel.compareDocumentPosition(next) === Node.DOCUMENT_POSITION_FOLLOWING) close();
        },
      }
    : { accessibilityViewIsModal: true };

const styles = StyleSheet.create({
  veil: { position: "absolute", inset: 0, backgroundColor: colors.veil },
});
