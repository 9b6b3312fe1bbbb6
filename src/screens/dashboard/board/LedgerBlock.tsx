/*
 * Shows eight counts of supervisors' records for a chosen period, each a button to the list behind
 * it. One table ties a count's name, field, colour and target screen together, and both the
 * drawing and the navigation read from it. The period that narrowed the counts is passed on to the
 * opened list.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import { BoardBlock, PeriodLink } from "./BoardBlock";
import kanbanStore, { type Briefing } from "./ProjectKanbanStore";
import { periodBoard, periodText } from "./periods";
import { usePeriod } from "./usePeriod";

/**
 * "as const" keeps each route and field as a literal, so navigate and the lookup in the answer can
 * be checked, while "satisfies" rejects a field that a briefing doesn't have. The two kinds of
 * inspection share a route and differ only in examine.
 */
const ledger = [
  { name: "巡视", field: "patrolNum", color: colors.accent, route: "AllPatrolRecord" },
  { name: "旁站", field: "siteNum", color: colors.accent, route: "SiteStationTaskPlaza" },
  { name: "进场验收", field: "siteAcceptNum", color: colors.green, route: "AllAcceptSheets" },
  { name: "工程验收", field: "engineerAcceptNum", color: colors.green, route: "LotAcceptance" },
  {
    name: "见证检验",
    field: "witnessInspectNum",
    color: colors.amber,
    route: "ExamineTaskList",
    examine: "Witness",
  },
  {
    name: "平行检验",
    field: "parallelInspectNum",
    color: colors.accent,
    route: "ExamineTaskList",
    examine: "Parallel",
  },
  { name: "会议", field: "meetingNum", color: colors.green, route: "AllMeetingRecords" },
  { name: "收发文", field: "postAndRcvDocNum", color: colors.amber, route: "ProjectDocs" },
] as const satisfies { field: keyof NonNullable<Briefing>; [key: string]: string }[];

/** How many records of each kind supervisors have made. */
export function LedgerBlock({ projectId }: { projectId: string }) {
  const navigation = useNavigation();
  // The period goes into the request, and subject goes to useLoad beside it to stand for the
  // choice made.
  const { period, choose, subject } = usePeriod(["All", "Today"]);
  const { data, restart, frame } = useLoad(
    () => kanbanStore.getBriefing(projectId, period),
    subject,
  );
  // Figures for today belong to yesterday once midnight has passed, though nobody has chosen
  // anything new, so the event has them asked for again.
  useEvent("newDay", restart);
  const open = (entry: (typeof ledger)[number]) => {
    // Just two entries have examine. The "in" test narrows the type for them, and the others add
    // no such key to the board.
    const examine = "examine" in entry ? { examine: entry.examine } : {};
    // The projectId is spread in last, so neither the period nor examine can replace it.
    navigation.navigate(entry.route, {
      board: { ...periodBoard(period), ...examine, projectId },
    });
  };
  return (
    <BoardBlock
      title="工作台帐"
      height={154}
      right={<PeriodLink text={periodText(period)} onPress={choose} />}
      {...frame}
    >
      {() => (
        <View style={styles.cells}>
          {ledger.map((entry) => (
            <Pressable
              key={entry.name}
              accessibilityRole="button"
              style={styles.cell}
              onPress={() => open(entry)}
            >
              <CustomText style={[styles.number, { color: entry.color }]}>
                {data?.[entry.field] ?? 0}
              </CustomText>
              <CustomText style={styles.label}>{entry.name}</CustomText>
            </Pressable>
          ))}
        </View>
      )}
    </BoardBlock>
  );
}

/**
 * At a quarter of the width each, the eight cells wrap into two rows of four.
 */
const styles = StyleSheet.create({
  cells: { flexDirection: "row", flexWrap: "wrap", paddingVertical: getPixel(8) },
  cell: { width: "25%", alignItems: "center", gap: getPixel(4), paddingVertical: getPixel(10) },
  number: { fontSize: getPixel(22), fontWeight: "bold" },
  label: { fontSize: getPixel(13), color: colors.textSecond },
});
