/*
 * Counts a project's solved and unsolved problems between two days and shows them as two totals
 * and a bar chart by type. The days are the state: changing them gives a new load, whose answer
 * problemBuckets turns into the one list that totals, chart and presses share. Each press opens
 * the issue list for the same project and days, narrowed by status or by type.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { PressableText } from "@/components/basic";
import { useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getDayTime } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { useNewDay } from "@/core/utils/useNewDay";
import { BoardBlock, BoardChart, Nothing } from "./BoardBlock";
import { problemBuckets, problemChart } from "./boardCharts";
import { DaysLink } from "./DaysLink";
import kanbanStore from "./ProjectKanbanStore";

interface Props {
  projectId: string;
  /** Since when the project's problems are counted. */
  start: string;
}

/** How many of the project's problems are solved, type by type. */
export function TrackingBlock({ projectId, start }: Props) {
  const navigation = useNavigation();
  // The start prop is read on the first render only; a later change of it doesn't move days that
  // are already set.
  const [days, setDays] = useState({ startDate: start, endDate: getDayTime(0) });
  // When the day changes only the end is replaced. The start is copied over, so a start the user
  // chose stays.
  useNewDay(days.endDate, (endDate) => setDays({ ...days, endDate }));
  // Both days in one string, such as "2026-12-01,2026-12-09". It serves as the load's key and as
  // the date filter of the issue list, so the list covers the days that were counted.
  const date = `${days.startDate},${days.endDate}`;
  const { data, frame } = useLoad(
    () => kanbanStore.getContructs(projectId, days.startDate, days.endDate),
    date,
  );
  const buckets = problemBuckets(data);
  // Adds up one figure over the types on show: buckets with 2 and 1 resolved give 3.
  const sum = (key: "resolved" | "unResolved") =>
    buckets.reduce((total, bucket) => total + bucket[key], 0);
  // Project and days are spread in last, so a caller can only add a filter. A bar press finds its
  // type by the bar's index; without an index, -1 finds no bucket and type stays undefined.
  const open = (board: { status?: string; type?: string }) =>
    navigation.navigate("Issue", { board: { ...board, projectId, date } });
  return (
    <BoardBlock title="问题跟踪" right={<DaysLink days={days} onChange={setDays} />} {...frame}>
      {() =>
        buckets.length === 0 ? (
          <Nothing text="暂无问题数据" picture={require("@/assets/images/empty-duo.png")} />
        ) : (
          <>
            <View style={styles.tags}>
              <PressableText textStyle={styles.tag} onPress={() => open({ status: "Resolved" })}>
                {sum("resolved")} 已解决
              </PressableText>
              <PressableText
                textStyle={[styles.tag, styles.openTag]}
                onPress={() => open({ status: "Processing" })}
              >
                {sum("unResolved")} 未解决
              </PressableText>
            </View>
            <BoardChart
              option={problemChart(buckets)}
              height={300}
              emptyText=""
              onPress={({ dataIndex = -1 }) => open({ type: buckets[dataIndex]?.type })}
            />
          </>
        )
      }
    </BoardBlock>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: "row", gap: getPixel(12), padding: getPixel(16) },
  tag: {
    paddingHorizontal: getPixel(12),
    paddingVertical: getPixel(6),
    borderRadius: getPixel(4),
    fontSize: getPixel(13),
    color: colors.white,
    backgroundColor: colors.accent,
  },
  openTag: { backgroundColor: colors.amber },
});
