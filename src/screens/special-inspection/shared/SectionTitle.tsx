import type { ComponentProps } from "react";
import { Pressable, StyleSheet } from "react-native";
import { TitleRow } from "@/components/chrome";
import { getPixel } from "@/core/utils/metrics";

/** A section's title that begins where the rows under it do; a press anywhere on it leads on. */
export const SectionTitle = (props: ComponentProps<typeof TitleRow>) => (
  <Pressable accessible={false} tabIndex={-1} disabled={!props.onPress} onPress={props.onPress}>
    <TitleRow {...props} containerStyle={styles.title} />
  </Pressable>
);

const styles = StyleSheet.create({ title: { paddingHorizontal: getPixel(20) } });
