/*
 * Shows a project's problems of one type between two days: a pie by builder, a chart by unit
 * project, and a table of the first units with their totals and share resolved. All three are
 * drawn from one answer, which is asked for by the two days in the caption. Pressing a slice or a
 * row opens the issue list with the same project, type and days, narrowed to that builder or unit,
 * so the list matches the number that was pressed.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { RowArrow } from "@/components/form/FormRow";
import { useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getDayTime } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { useNewDay } from "@/core/utils/useNewDay";
import { BoardBlock, BoardChart, MoreButton, Nothing } from "./BoardBlock";
import { labelledPie, NAMELESS, unitChart, unitColors } from "./boardCharts";
import { boardStyles } from "./boardStyles";
import { DaysLink } from "./DaysLink";
import kanbanStore from "./ProjectKanbanStore";

interface Props {
  /**
   * Also used inside the pie and in the words for an empty block, so "质量问题" gives "暂无质量问题数据".
   */
  title: string;
  /**
   * Sent as it is to the request and to the issue list; the board uses "Quality" and "Security".
   */
  type: string;
  projectId: string;
  /** Since when the project's problems are counted. */
  start: string;
}

/**
 * Rows in the table. The button for more appears from the sixth unit on.
 */
const SHOWN = 5;

/** Multiplied first: 29 of 50 divided first is a little less than 58 in a hundred. */
const percent = (part?: number | null, whole?: number | null) =>
  part && whole ? Math.trunc((part * 100) / whole) : 0;

/** The problems of one type, by builder and by unit project. */
export function ProblemBlock(props: Props) {
  const { title, type, projectId, start } = props;
  const navigation = useNavigation();
  // The start prop only fills the first state. A later change of the prop doesn't move days that
  // are already on show.
  const [days, setDays] = useState({ startDate: start, endDate: getDayTime(0) });
  // Only the last day is replaced here; the chosen first day is kept.
  useNewDay(days.endDate, (endDate) => setDays({ ...days, endDate }));
  // Both days in one string, such as "2024-01-05,2024-03-31". It serves twice: as the value the
  // request depends on, and as the date filter of the issue list.
  const date = `${days.startDate},${days.endDate}`;
  const { data, frame } = useLoad(
    () => kanbanStore.getProblemCount(projectId, type, days.startDate, days.endDate),
    date,
  );
  const units = itemsOf(data?.unitCountList);
  const emptyText = `暂无${title}数据`;
  // The narrowing is spread in first, so it can't override project, type or days. Called with
  // nothing, as the button for more does, it opens the list for all builders and units.
  const open = (board: { org?: string; unit?: string } = {}) =>
    navigation.navigate("Issue", { board: { ...board, projectId, type, date } });
  // The id goes along with each slice so that a press can tell which builder was meant; a slice
  // without one opens nothing.
  const slices = itemsOf(data?.buildOrgCount).map(({ buildOrgId, buildOrg, count }) => ({
    id: buildOrgId,
    name: buildOrg?.companyName,
    count,
  }));
  return (
    <BoardBlock title={title} right={<DaysLink days={days} onChange={setDays} />} {...frame}>
      {() => (
        <>
          <BoardChart
            option={labelledPie(title, slices)}
            height={230}
            emptyText={emptyText}
            picture={require("@/assets/images/empty-pie.png")}
            onPress={({ data: slice }) => {
              const org = (slice as { id?: string } | undefined)?.id;
              // No list shows just the problems without a builder, or without a unit project.
              if (org) open({ org });
            }}
          />
          <BoardChart
            option={unitChart(data)}
            height={230}
            emptyText={emptyText}
            picture={require("@/assets/images/empty-line.png")}
          />
          {units.length === 0 ? (
            <Nothing text={emptyText} />
          ) : (
            <View style={boardStyles.row}>
              <CustomText style={[boardStyles.wide, boardStyles.note]}>单位工程</CustomText>
              <CustomText style={[boardStyles.narrow, boardStyles.note]}>问题总数</CustomText>
              <CustomText style={[boardStyles.narrow, boardStyles.note]}>解决率</CustomText>
            </View>
          )}
          {units.slice(0, SHOWN).map((unit, index) => {
            // Taken by position, not by unit: the disc, the total and the rate of a row share it,
            // and another order in the answer gives a unit another colour. The rate beside it is
            // cut to a whole number, so 2 resolved of 3 gives 66%, and a total of 0 gives 0%
            // without dividing.
            const color = unitColors[index];
            return (
              <Pressable
                key={unit.unitEngineerId}
                accessibilityRole="button"
                disabled={!unit.unitEngineerId}
                style={boardStyles.row}
                onPress={() => open({ unit: unit.unitEngineerId ?? "" })}
              >
                <CustomText style={[styles.disc, { backgroundColor: color }]}>
                  {index + 1}
                </CustomText>
                <CustomText numberOfLines={1} selectable={false} style={boardStyles.wide}>
                  {unit.unitEngineer?.name || NAMELESS}
                </CustomText>
                <CustomText style={[boardStyles.narrow, { color }]}>{unit.total}</CustomText>
                <CustomText style={[boardStyles.narrow, { color }]}>
                  {percent(unit.resolved, unit.total)}%
                </CustomText>
                <View style={!unit.unitEngineerId && styles.hidden}>
                  <RowArrow />
                </View>
              </Pressable>
            );
          })}
          {units.length > SHOWN && <MoreButton onPress={() => open()} />}
        </>
      )}
    </BoardBlock>
  );
}

/**
 * Opacity keeps the arrow's room in rows that can't be opened, so their columns stay in line with
 * the others; "display: none" would shift them. The disc's lineHeight equals its height, which
 * centres the number.
 */
const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  disc: {
    width: getPixel(20),
    height: getPixel(20),
    borderRadius: getPixel(10),
    overflow: "hidden",
    lineHeight: getPixel(20),
    textAlign: "center",
    fontSize: getPixel(12),
    color: colors.white,
  },
});
