/*
 * Draws a project's dangerous works twice from one answer: as a pie of their number in each unit
 * project, and as a table with one row for each work. Pressing the pie or the link above the table
 * opens the list of works, while pressing a number in the table opens that work's details. What is
 * pressed travels along as a unit id or a board setting, so the next screen starts narrowed to it.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { BoardBlock, BoardChart } from "./BoardBlock";
import { labelledPie } from "./boardCharts";
import { boardStyles } from "./boardStyles";
import kanbanStore from "./ProjectKanbanStore";

/**
 * One entry for each number column. The label heads the column, the field names the number to read
 * from a work, and the board is what the detail screen receives when that number is pressed.
 * Header and rows both run through this array, so a column is added or moved here alone. "as
 * const" keeps the field names literal, which work[field] needs to be type checked.
 */
const counts = [
  { label: "检查次数", field: "onSiteNum", board: { curIdx: 1 } },
  { label: "问题数", field: "problemNum", board: { curIdx: 0 } },
  { label: "未解决数", field: "unResovleProNum", board: { curIdx: 0, status: "Processing" } },
] as const;

/** Where the project has dangerous works, and how often each was looked at. */
export function DangerBlock({ projectId }: { projectId: string }) {
  const navigation = useNavigation();
  const { data, frame } = useLoad(() => kanbanStore.getDangers(projectId));
  const units = data?.units ?? [];
  // A unit without a count adds nothing: counts of 3, null and 2 give 5.
  const total = units.reduce((sum, { count }) => sum + (count ?? 0), 0);
  // The id isn't needed for drawing. It rides in the slice so that a press on the chart hands it
  // back.
  const slices = units.map(({ unitEngineerId, unitEngineer, count }) => ({
    id: unitEngineerId,
    name: unitEngineer?.name,
    count,
  }));
  // Without a unit id the list is opened for the project as a whole. The link relies on this, and
  // so does a press on a slice that carries no id.
  const openList = (unitId?: string) => navigation.navigate("DangerousList", { projectId, unitId });
  // No height is given, so while loading BoardBlock falls back to its own 240. The slice that
  // comes back in onPress was parsed from JSON and has no known type, hence the cast and the
  // optional reads around its id.
  return (
    <BoardBlock title="危大工程" {...frame}>
      {() => (
        <>
          <View style={boardStyles.row}>
            <CustomText style={boardStyles.wide}>位置分布</CustomText>
            <PanelButtonCell text={`总计: ${total}个`} color={colors.accent} />
          </View>
          <BoardChart
            option={labelledPie("", slices)}
            height={230}
            emptyText="暂无危大工程数据"
            picture={require("@/assets/images/empty-pie.png")}
            onPress={({ data: slice }) => openList((slice as { id?: string } | undefined)?.id)}
          />
          <View style={boardStyles.row}>
            <CustomText style={boardStyles.wide}>危大动态</CustomText>
            <PressableText textStyle={styles.link} onPress={() => openList()}>
              更多
            </PressableText>
          </View>
          <View style={boardStyles.row}>
            <CustomText style={[boardStyles.wide, boardStyles.note]}>名称</CustomText>
            <CustomText style={[boardStyles.narrow, boardStyles.note]}>状态</CustomText>
            {counts.map(({ label }) => (
              <CustomText key={label} style={[boardStyles.narrow, boardStyles.note, styles.tight]}>
                {label}
              </CustomText>
            ))}
          </View>
          {data?.works.map((work) => (
            <View key={work.id} style={boardStyles.row}>
              <CustomText numberOfLines={1} style={boardStyles.wide}>
                {work.name}
              </CustomText>
              <CustomText style={boardStyles.narrow}>
                {work.status === "ProcessEnd" ? "已结束" : work.status}
              </CustomText>
              {counts.map(({ label, field, board }) => (
                <CustomText
                  key={label}
                  accessibilityRole="button"
                  accessibilityLabel={`${work.name}${label}`}
                  style={[boardStyles.narrow, styles.link]}
                  onPress={() =>
                    navigation.navigate("DangerousDetail", {
                      id: work.id ?? "",
                      title: work.name ?? "",
                      projectId,
                      board,
                    })
                  }
                >
                  {work[field] ?? 0}
                </CustomText>
              ))}
            </View>
          ))}
        </>
      )}
    </BoardBlock>
  );
}

/**
 * The link style serves both the way to the full list and the numbers in the table, marking them
 * alike as things to press.
 */
const styles = StyleSheet.create({
  // Four characters have to fit a sixth of the screen.
  tight: { fontSize: getPixel(12) },
  link: { fontSize: getPixel(14), color: colors.accent },
});
