/*
 * Lays a longer text out as a titled section, padded on white and selectable so that it can be
 * copied. An empty string counts as no text just as null does, and then the title is left out too.
 */
import { StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelSection } from "@/components/form";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** A longer text of a record under its title; nothing without a text. */
export const NoteText = ({ title, text }: { title: string; text?: string | null }) =>
  text ? (
    <PanelSection title={title}>
      <CustomText selectable style={styles.text}>
        {text}
      </CustomText>
    </PanelSection>
  ) : null;

const styles = StyleSheet.create({
  text: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    fontSize: getPixel(15),
    lineHeight: getPixel(22),
    color: colors.title,
    backgroundColor: colors.white,
  },
});
