/*
 * Renders checked things as lines with a text on the left and a coloured result on the right.
 * ResultLine is the bare line, PointLine fills it from a check point, and DangerPointLines numbers
 * a whole list. Null entries are dropped before numbering, so the numbers have no gaps.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, StateText } from "@/components/basic";
import { itemsOf } from "@/core/data/graphql";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { resultOf } from "../CheckPointRow";
import type { CheckPoint } from "../safetyCheck";

interface Props {
  text: string;
  result: string;
  color: string;
}

/** One thing that was looked at, and what came of it. */
export const ResultLine = ({ text, result, color }: Props) => (
  <View style={styles.line}>
    <CustomText selectable style={styles.text}>
      {text}
    </CustomText>
    <StateText color={color} style={styles.result}>
      {result}
    </StateText>
  </View>
);

/**
 * The colour for a point whose isPass is neither true nor false, such as the "" of one that is yet
 * to be looked at.
 */
const unchecked = colors.note;

interface PointProps {
  point: CheckPoint;
  /** Counted from 1. */
  number: number;
  /** What the point belongs to. */
  group?: string | null;
}

/**
 * Number 2 in group 支护 with the name 是否变形 reads "2.【支护】 是否变形", and without a group "2. 是否变形". The
 * colour is looked up by isPass as a string, which keeps "" and null apart from false, where a
 * plain truth test would paint them red.
 */
export const PointLine = ({ point, number, group }: PointProps) => (
  <ResultLine
    text={`${number}.${group ? `【${group}】` : ""} ${point.name ?? ""}`}
    result={resultOf(point)}
    color={{ true: colors.green, false: colors.red }[String(point.isPass)] ?? unchecked}
  />
);

/** The points of one danger. */
export const DangerPointLines = ({ points }: { points: readonly (CheckPoint | null)[] | null }) =>
  itemsOf(points).map((point, index) => (
    <PointLine key={String(index)} point={point} number={index + 1} group={point.item} />
  ));

const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    gap: getPixel(12),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(8),
  },
  text: { flex: 1, fontSize: getPixel(15), lineHeight: getPixel(22), color: colors.title },
  result: { lineHeight: getPixel(22) },
});
