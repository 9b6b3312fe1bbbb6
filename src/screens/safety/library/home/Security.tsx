import { useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { useLoad } from "@/components/loading";
import { ProjectTypesMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { PatrolItem } from "@/screens/patrol/PatrolItem";
import safetyStore from "./SafetyHomeStore";
import { SafetyProblemItem } from "./SafetyProblemItem";

/** A failure is told at once; the list then offers to load again. */
const tellFailure = (failure: unknown) => {
  dealSysError(failure);
  return null;
};

/** The ways to what keeps the site safe, and what was done for it today. */
export default function Security({ navigation }: ScreenProps<"Security">) {
  const [tab, setTab] = useState(0);
  const list = useRef<RefreshListRef>(null);
  const { data: project } = useLoad(() => safetyStore.getProjectInformation(appStore.projectId));

  const press = (index: number) => {
    if (index === tab) list.current?.onHeaderRefresh();
    else setTab(index);
  };
  const openLibrary = () =>
    navigation.navigate("HiddenDanger", {
      title: getListLabel(project?.funType, ProjectTypesMap) || undefined,
    });
  return (
    <View style={styles.page}>
      <View style={styles.entries}>
        <Entry
          label="危险源"
          icon="anquan_weixianyuan"
          color={colors.amber}
          onPress={openLibrary}
        />
        <Entry
          label="危大工程"
          icon="anquan_weidagongcheng"
          color={colors.accent}
          onPress={() => navigation.navigate("Dangerous")}
        />
        <Entry
          label="统计分析"
          icon="anquan_tongjifenxi"
          color={colors.green}
          onPress={() => navigation.navigate("StatisticalAnalysis")}
        />
      </View>
      <View style={styles.bar}>
        <Tabs tab={["今日安全巡视", "今日安全问题"]} style={styles.tabs} onPress={press} />
        <CustomText
          accessibilityRole="button"
          selectable={false}
          style={styles.more}
          onPress={() => navigation.navigate(tab === 0 ? "SecurityPatrol" : "SecurityProblem")}
        >
          更多
        </CustomText>
      </View>
      {tab === 0 ? (
        <RefreshListViewWrap
          key="patrols"
          ref={list}
          loadDataList={() => safetyStore.getPatrolSheetsToday().catch(tellFailure)}
          emptyText="今日暂无安全巡视"
          renderItem={({ item }) => <PatrolItem navigation={navigation} item={item} />}
        />
      ) : (
        <RefreshListViewWrap
          key="problems"
          ref={list}
          loadDataList={() => safetyStore.getProblemToday().catch(tellFailure)}
          emptyText="今日暂无安全问题"
          renderItem={({ item }) => <SafetyProblemItem problem={item} />}
        />
      )}
    </View>
  );
}

interface EntryProps {
  label: string;
  icon: GlyphName;
  color: string;
  onPress: () => void;
}

const Entry = ({ label, icon, color, onPress }: EntryProps) => (
  <Pressable accessibilityRole="button" style={styles.entry} onPress={onPress}>
    <FontIcon name={icon} size={getPixel(40)} color={color} />
    <CustomText selectable={false} style={styles.label}>
      {label}
    </CustomText>
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  entries: {
    flexDirection: "row",
    paddingVertical: getPixel(18),
    marginBottom: getPixel(10),
    backgroundColor: colors.white,
  },
  entry: { flex: 1, alignItems: "center", gap: getPixel(8) },
  label: { fontSize: getPixel(14), color: colors.text },
  bar: { flexDirection: "row", backgroundColor: colors.white },
  tabs: { flex: 1 },
  more: {
    height: getPixel(46),
    paddingHorizontal: getPixel(16),
    fontSize: getPixel(14),
    lineHeight: getPixel(46),
    borderBottomWidth: 1,
    borderColor: colors.line,
    color: colors.accent,
  },
});
