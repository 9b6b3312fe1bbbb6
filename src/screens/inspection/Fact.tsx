import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { PanelDetailRow } from "@/components/detail";
import { getPixel } from "@/core/utils/metrics";

/** A row of an acceptance. */
export const Fact = (props: ComponentProps<typeof PanelDetailRow>) => (
  <PanelDetailRow labelContainerStyle={styles.label} {...props} />
);

// The longest label, "验收人（监理）", stays on one line.
const styles = StyleSheet.create({ label: { width: getPixel(114) } });
