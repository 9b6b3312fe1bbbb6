/*
 * Shows a month's score totals of a project and the first people of its ranking. The chosen month
 * is the only state: the first and last day asked for are worked out from it on each render, and a
 * new choice in the header loads another report. A press on a person opens their score detail, and
 * the button below hands the whole report with the same days to the member list, so that screen
 * starts from the figures seen here.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelMonthToggle } from "@/components/form";
import { Avatar } from "@/components/list";
import { useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getCurrentMonthFirst, getCurrentMonthLast, getDayTime } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import examineStore from "../ExamineStore";
import { NumberLabel } from "../NumberLabel";
import { BoardBlock, MoreButton, Nothing } from "./BoardBlock";
import { boardStyles } from "./boardStyles";

interface Props {
  projectId: string;
  projectName?: string | null;
}

/**
 * Limits only the rows drawn here; the full report still goes along to MemberScore.
 */
const SHOWN = 5;

/** The project's points of a month, and who earned most. */
export function RankBlock({ projectId, projectName }: Props) {
  const navigation = useNavigation();
  // Kept as year and month, the first seven characters of today: "2026-12-09" gives "2026-12". The
  // function form works this out once, on the first render.
  const [month, setMonth] = useState(() => getDayTime(0).slice(0, 7));
  // The date helpers get a whole date, so "-01" is added: "2026-12" is passed as "2026-12-01" to
  // find both ends of the month.
  const days = {
    monthStart: getCurrentMonthFirst(`${month}-01`),
    monthEnd: getCurrentMonthLast(`${month}-01`),
  };
  // The month is given as the load's key, since both days in the request follow from it.
  const { data: report, frame } = useLoad(
    () => examineStore.getProjectScores(projectId, days),
    month,
  );
  // The report's own order is kept, as nothing is sorted here. Without a report or a list this is
  // an empty array, which brings up the notice instead of rows.
  const people = itemsOf(report?.personList).slice(0, SHOWN);
  return (
    <BoardBlock
      title="积分排名"
      right={<PanelMonthToggle value={month} color={colors.textHint} onConfirm={setMonth} />}
      {...frame}
    >
      {() => (
        <>
          <CustomText style={boardStyles.bar}>
            总得分:{report?.totalScore ?? 0}
            {"　"}平均分:{report?.averageScore ?? 0}
          </CustomText>
          {people.length === 0 && <Nothing text="暂无排名数据" />}
          {people.map((person) => (
            <Pressable
              key={`${person.rank}${person.name}`}
              accessibilityRole="button"
              // The report tells people apart by name only.
              style={[styles.person, person.name === appStore.user?.name && styles.mine]}
              onPress={() => navigation.navigate("ScoreDetail", { form: person, projectId })}
            >
              <NumberLabel index={person.rank ?? 0} />
              <Avatar name={person.name} size={36} />
              <View style={styles.texts}>
                <CustomText style={styles.name}>{person.name}</CustomText>
                <CustomText style={boardStyles.note}>{person.position}</CustomText>
              </View>
              <CustomText style={styles.score}>{person.totalScore}</CustomText>
            </Pressable>
          ))}
          <MoreButton
            onPress={() =>
              navigation.navigate("MemberScore", { ...days, projectId, projectName, form: report })
            }
          />
        </>
      )}
    </BoardBlock>
  );
}

const styles = StyleSheet.create({
  person: {
    height: getPixel(60),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
  },
  mine: {
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: colors.accent,
    backgroundColor: "#F3FAFF",
  },
  texts: { flex: 1, gap: getPixel(3) },
  name: { fontSize: getPixel(15), color: colors.title },
  score: { fontSize: getPixel(17), fontWeight: "bold", color: colors.title },
});
