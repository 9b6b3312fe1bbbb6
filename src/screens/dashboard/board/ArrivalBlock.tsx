/*
 * Shows for one project and one day how many people were present out of those due, and the names
 * behind one of four kinds of absence. The chosen day drives two requests, one for the figures and
 * one for the members on leave. Their answers are joined into a single list of kinds, from which
 * both the panel of counts and the line of names are drawn. Choosing another kind only picks other
 * names from what is already loaded.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import { colors } from "@/core/utils/colors";
import { getDayTime } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { useNewDay } from "@/core/utils/useNewDay";
import { StatisticPanel } from "../StatisticPanel";
import { BoardBlock } from "./BoardBlock";
import { boardStyles } from "./boardStyles";
import kanbanStore from "./ProjectKanbanStore";
import { ToggleMonthPanel } from "./ToggleMonthPanel";

/** Who was at work on a day. */
export function ArrivalBlock({ projectId }: { projectId: string }) {
  const [date, setDate] = useState(() => getDayTime(0));
  useNewDay(date, setDate);
  // An index into kinds below. The panel is built from that same array, so the position it reports
  // on a press fits without any lookup.
  const [selected, setSelected] = useState(0);
  // Only this request's frame reaches BoardBlock, so it alone decides between waiting, failure and
  // figures.
  const { data, frame } = useLoad(() => kanbanStore.getArrivals(projectId, date), date);
  const { data: leaveMembers } = useLoad(() => kanbanStore.getLeaveMembers(projectId, date), date);
  // Leave is the one kind fed by both answers: its number comes from the figures, its members from
  // the second request.
  const kinds = [
    { label: "缺卡", num: data?.missCardNum, members: data?.missCardMembers },
    { label: "请假", num: data?.leaveNum, members: leaveMembers },
    { label: "外勤", num: data?.outWorkNum, members: data?.outWorkMembers },
    { label: "出差", num: data?.tripNum, members: data?.tripMembers },
  ];
  const names = itemsOf(kinds[selected]?.members).map(({ staff }) => staff?.name);
  return (
    <BoardBlock
      title="人员到岗"
      height={276}
      right={<ToggleMonthPanel date={date} onSelect={setDate} />}
      {...frame}
    >
      {() => (
        <>
          <View style={styles.disc}>
            <CustomText style={styles.present}>
              {data?.cardNum ?? 0}/{data?.dueNum ?? 0}
            </CustomText>
            <CustomText style={boardStyles.note}>实到/总人数</CustomText>
          </View>
          <StatisticPanel
            data={kinds.map(({ label, num }) => ({ label, num: num ?? 0, color: colors.title }))}
            selectedTab={selected}
            onPress={setSelected}
          />
          <CustomText numberOfLines={1} style={boardStyles.bar}>
            {names.join(",") || "无"}
          </CustomText>
        </>
      )}
    </BoardBlock>
  );
}

/**
 * The disc is a circle because its radius of 55 is half its side of 110; change them together.
 */
const styles = StyleSheet.create({
  disc: {
    alignSelf: "center",
    width: getPixel(110),
    height: getPixel(110),
    marginVertical: getPixel(14),
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(4),
    borderRadius: getPixel(55),
    backgroundColor: "#F3FAFF",
  },
  present: { fontSize: getPixel(22), fontWeight: "bold", color: colors.accent },
});
