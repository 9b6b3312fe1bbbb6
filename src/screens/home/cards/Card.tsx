/*
 * Draws the frame that home cards share: a title row over either the content or a centred tip. A
 * non-empty tip replaces the children, while `false` lets them through, so callers can write
 * `condition && text`.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { TitleRow } from "@/components/chrome";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  name: string;
  /** Stands in place of the content. */
  tip?: string | false;
  children?: ReactNode;
}

export const NO_PROJECT = "当前暂未选择项目";

/** One of the home's cards: its title over what it shows. */
export const Card = ({ name, tip, children }: Props) => (
  <View style={styles.card}>
    <TitleRow label={name} />
    {tip ? <CardTip text={tip} /> : children}
  </View>
);

/**
 * Usable without `Card`, for a card such as `MineRank` that builds its own frame.
 */
export const CardTip = ({ text }: { text: string }) => (
  <CustomText style={styles.tip}>{text}</CustomText>
);

const styles = StyleSheet.create({
  card: { marginTop: getPixel(8), backgroundColor: colors.white },
  tip: {
    paddingVertical: getPixel(28),
    fontSize: getPixel(14),
    textAlign: "center",
    color: colors.textSecond,
  },
});
