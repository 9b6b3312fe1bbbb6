/*
 * Switches between the trend of a project's quality problems and their groupings by type, location
 * and progress. The bottom tabs set which view is shown, and the view settles both the component
 * drawn and the title of the screen. The project comes from the route, or is the current one if
 * the route names none.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { GlyphName } from "@/components/basic";
import { BottomTab } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { ProblemGroups } from "./ProblemGroups";
import type { Grouping } from "./problemBars";
import { QualityTrendTab } from "./QualityTrendTab";

/**
 * Every value but the trend is a grouping, so it can go to ProblemGroups as it is.
 */
type Shown = "BuildOrgTrend" | Grouping;

const tabs: { label: string; icon: GlyphName; value: Shown; title: string }[] = [
  { label: "趋势分析", icon: "s_fawen", value: "BuildOrgTrend", title: "问题趋势分析" },
  { label: "类型分析", icon: "s_shouwen", value: "Type", title: "问题类型分析" },
  { label: "区域分析", icon: "s_shouwen", value: "Location", title: "问题位置分析" },
  { label: "进展分析", icon: "s_shouwen", value: "Progress", title: "问题进展分析" },
];

/** The quality problems of a project in figures. */
export default function QualityAnalysis({ navigation, params }: ScreenProps<"QualityAnalysis">) {
  const { projectId = appStore.projectId } = params;
  const [view, setView] = useState<Shown>("BuildOrgTrend");
  // The title belongs to the route, so it is set after drawing, at first and whenever the view
  // changes.
  useEffect(() => {
    navigation.setParams({ title: tabs.find(({ value }) => value === view)?.title });
  }, [navigation, view]);
  // The key makes each grouping a component of its own: going from type to location drops the old
  // figures and starts again from the first period.
  return (
    <>
      <View style={styles.view}>
        {view === "BuildOrgTrend" ? (
          <QualityTrendTab projectId={projectId} />
        ) : (
          <ProblemGroups key={view} projectId={projectId} grouping={view} />
        )}
      </View>
      <BottomTab tabs={tabs.map((tab) => ({ ...tab, press: () => setView(tab.value) }))} />
    </>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
});
