import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { TitleRow } from "@/components/chrome";
import { getPixel } from "@/core/utils/metrics";

/** A section's title that begins where the rows under it do. */
export const SectionTitle = (props: ComponentProps<typeof TitleRow>) => (
  <TitleRow {...props} containerStyle={styles.title} />
);

const styles = StyleSheet.create({ title: { paddingHorizontal: getPixel(20) } });
