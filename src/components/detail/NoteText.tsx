import { StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelCaption, PanelDivider } from "@/components/form";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** A longer text of a record under its title; nothing without a text. */
export const NoteText = ({ title, text }: { title: string; text?: string | null }) =>
  text ? (
    <>
      <PanelDivider />
      <PanelCaption title={title} />
      <CustomText selectable style={styles.text}>
        {text}
      </CustomText>
    </>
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
