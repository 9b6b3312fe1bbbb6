/*
 * Shows the entry page for a project's dangerous works: ways to the register, patrols, problems,
 * acceptances and material, then today's figures and a chart by type. One overview answer feeds
 * the counts and the chart, and it is loaded again on focus and on a new day. The tiles open the
 * full records, while the figures and chart points open patrols or problems narrowed to today. The
 * names and colours in counted tie figures, legend and chart presses together.
 */
import { useEffect, useMemo } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { Echarts } from "@/components/chart";
import { TitleRow } from "@/components/chrome";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import worksStore from "../works/DangerousWorksStore";
import { counted, typeChart } from "./typeChart";

/** The project's dangerous works: the ways to all that is recorded of them, and today's figures. */
export default function Dangerous({ navigation }: ScreenProps<"Dangerous">) {
  // There is no data before the first answer, which is why the counts further down fall back to 0.
  const { data, reload, frame } = useLoad(() =>
    worksStore.getDangerousEngineersOverview(appStore.projectId),
  );
  // What is registered, found or solved on the pages above counts on the way back.
  useEffect(() => navigation.addListener("focus", reload), [navigation, reload]);
  // The figures are about today, so a page left open over a change of day must ask again; focus
  // alone wouldn't cover that.
  useEvent("newDay", reload);
  // Keeps the same option object until a new answer arrives, so other renders don't hand the chart
  // a new one. Without data there is no option and the chart is left out.
  const chart = useMemo(() => data && typeChart(data), [data]);
  const today = data?.todayOverview;

  // The figure passes no type and so asks for today's patrols of all types; a chart point passes
  // the type it stands for.
  const openPatrols = (dangerTypeId?: string) =>
    navigation.push("AllPatrolRecord", {
      isDangerous: true,
      board: { range: "Today", dangerTypeId },
    });
  // The status separates two figures that open the same page: found problems pass none, open ones
  // pass Processing. The range is today in both cases.
  const openProblems = (status?: string, dangerTypeId?: string) =>
    navigation.push("Issue", {
      isDangerous: true,
      isOverview: true,
      board: { range: "Today", status, dangerTypeId },
    });
  // The chart reports a press as JSON with the series name and the position of the point. That
  // position is used as an index into typeOverview, so typeChart has to keep the order of that
  // list. A press on the open series at dataIndex 1 takes the type of the second entry and opens
  // its problems with the status Processing.
  const openPoint = (text: string) => {
    const { seriesName, dataIndex } = JSON.parse(text);
    // A missing entry or a null id becomes undefined, and the page then opens without a type.
    const type = data?.typeOverview?.[dataIndex]?.dangerTypeId ?? undefined;
    // The series is recognised by its name, so the chart must take its names from counted too. A
    // name that is none of the three opens nothing.
    if (seriesName === counted.patrols.name) openPatrols(type);
    if (seriesName === counted.found.name) openProblems(undefined, type);
    if (seriesName === counted.open.name) openProblems("Processing", type);
  };

  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        <Pressable
          accessibilityRole="button"
          style={styles.register}
          onPress={() => navigation.push("DangerousList")}
        >
          <FontIcon name="weida_qingdan" size={getPixel(30)} color={colors.accent} />
          <View style={styles.texts}>
            <CustomText selectable={false} style={styles.title}>
              危大清单
            </CustomText>
            <CustomText numberOfLines={1} selectable={false} style={styles.note}>
              危大类型（{data?.typeNum ?? 0}），位置（{data?.engineerNum ?? 0}）
            </CustomText>
          </View>
          <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
        </Pressable>
        <View style={styles.tiles}>
          <Tile
            icon="weida_xunshi"
            text="巡视"
            onPress={() => navigation.push("AllPatrolRecord", { isDangerous: true })}
          />
          <Tile
            icon="weida_wenti1"
            text="问题"
            onPress={() => navigation.push("Issue", { isDangerous: true })}
          />
          <Tile
            icon="weida_yanshou"
            text="验收"
            onPress={() => navigation.push("DangerousAccept")}
          />
          <Tile
            icon="weida_ziliao1"
            text="资料"
            onPress={() => navigation.push("DangerousMaterial")}
          />
        </View>
        <TitleRow label="今日概况" containerStyle={styles.section} />
        <View style={styles.figures}>
          <Figure
            {...counted.patrols}
            count={`${today?.patrolNum ?? 0}次`}
            onPress={() => openPatrols()}
          />
          <Figure
            {...counted.found}
            count={`${today?.problemNum ?? 0}次`}
            onPress={() => openProblems()}
          />
          <Figure
            {...counted.open}
            count={`${today?.unResolvedProblemNum ?? 0}个`}
            onPress={() => openProblems("Processing")}
          />
        </View>
        <View style={styles.chart}>
          {chart && <Echarts option={chart} height={280} onPress={openPoint} />}
          <View style={styles.legend}>
            {Object.values(counted).map(({ name, color }) => (
              <View key={name} style={styles.entry}>
                <View
                  style={[
                    name === counted.patrols.name ? styles.stroke : styles.block,
                    { backgroundColor: color },
                  ]}
                />
                <CustomText style={styles.note}>{name}</CustomText>
              </View>
            ))}
          </View>
        </View>
      </ScrollView>
    </TimeLoadingForPage>
  );
}

interface TileProps {
  icon: GlyphName;
  text: string;
  onPress: () => void;
}

/**
 * Shares its outer style with Figure: each takes an equal part of its row, whether that holds four
 * tiles or three figures. A change to that style moves both rows.
 */
const Tile = ({ icon, text, onPress }: TileProps) => (
  <Pressable accessibilityRole="button" style={styles.tile} onPress={onPress}>
    <FontIcon name={icon} size={getPixel(26)} color={colors.accent} />
    <CustomText selectable={false} style={styles.tileText}>
      {text}
    </CustomText>
  </Pressable>
);

/**
 * The name and colour are spread in from counted. The count is finished text with its unit, such
 * as 3次 or 0个, because the units differ between figures.
 */
interface FigureProps {
  name: string;
  count: string;
  color: string;
  onPress: () => void;
}

const Figure = ({ name, count, color, onPress }: FigureProps) => (
  <Pressable accessibilityRole="button" style={styles.tile} onPress={onPress}>
    <CustomText selectable={false} style={[styles.count, { color }]}>
      {count}
    </CustomText>
    <CustomText selectable={false} style={styles.note}>
      {name}
    </CustomText>
  </Pressable>
);

/**
 * The zero minWidth under texts lets that column shrink below the width of its content, so a long
 * one-line note is cut short and doesn't push the arrow out of the row. In the legend, stroke is
 * the flat mark for patrols and block the square one for the two problem series.
 */
const styles = StyleSheet.create({
  register: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    padding: getPixel(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  title: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  tiles: { flexDirection: "row", paddingVertical: getPixel(16), backgroundColor: colors.white },
  tile: { flex: 1, alignItems: "center", gap: getPixel(8) },
  tileText: { fontSize: getPixel(14), color: colors.text },
  section: { marginTop: getPixel(10) },
  figures: { flexDirection: "row", paddingVertical: getPixel(16), backgroundColor: colors.white },
  count: { fontSize: getPixel(20), fontWeight: "bold" },
  chart: { paddingBottom: getPixel(16), backgroundColor: colors.white },
  legend: { flexDirection: "row", justifyContent: "center", gap: getPixel(20) },
  entry: { flexDirection: "row", alignItems: "center", gap: getPixel(6) },
  stroke: { width: getPixel(14), height: 2 },
  block: { width: getPixel(10), height: getPixel(10), borderRadius: 2 },
});
