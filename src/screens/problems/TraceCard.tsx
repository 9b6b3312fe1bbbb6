/*
 * Shows one trace of a problem as a small card: its status as a coloured label, then who checked,
 * when, with what remark, and the pictures if there are any.
 */
import { StyleSheet, View } from "react-native";
import { PanelDetailRow, PanelImageList } from "@/components/detail";
import { type ItemOf, itemsOf } from "@/core/data/graphql";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { ProblemSheet } from "./ProblemStore";

/**
 * Label and colour by checkStatus. A status that isn't a key here gets the fallback in TraceCard,
 * so a new one needs an entry to be told apart.
 */
const results: Record<string, [label: string, color: string]> = {
  Processing: ["处理中", colors.green],
  Resolved: ["已解决", colors.deepOrange],
};

/** One look at how a problem is being dealt with. */
export function TraceCard({ trace }: { trace: ItemOf<ProblemSheet["traces"]> }) {
  // A missing status takes the same path as an unknown one and reads as an abnormal closure.
  const [label, color] = results[trace.checkStatus ?? ""] ?? ["非正常关闭", colors.note];
  const pics = itemsOf(trace.pics);
  return (
    <View style={styles.card}>
      <PanelDetailRow label="检查结果" value={label} stateColor={color} />
      <PanelDetailRow label="检查人" value={trace.checkUser?.name} />
      <PanelDetailRow label="检查时间" value={trace.time} />
      <PanelDetailRow label="备注信息" value={trace.desc} />
      {pics.length > 0 && <PanelImageList files={pics} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingVertical: getPixel(6),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
});
