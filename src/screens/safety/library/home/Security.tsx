/*
 * Shows three tiles that lead to other safety screens and, below them, two tabs with today's
 * patrols and today's problems. Only the list of the chosen tab is mounted, so switching tabs
 * replaces one list by the other, and a single ref serves both. The link beside the tabs opens the
 * full list that belongs to the current tab. The project is loaded just for the title of the
 * danger library.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Tabs, Tiles } from "@/components/chrome";
import { type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { useLoad } from "@/components/loading";
import { ProjectTypesMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getDayTime } from "@/core/utils/dates";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { useNewDay } from "@/core/utils/useNewDay";
import { PatrolItem } from "@/screens/patrol/PatrolItem";
import { ProblemSheetRow } from "@/screens/problems/ProblemSheetRow";
import safetyStore from "./SafetyHomeStore";

/** The ways to what keeps the site safe, and what was done for it today. */
export default function Security({ navigation }: ScreenProps<"Security">) {
  const [tab, setTab] = useState(0);
  // Points to whichever of the two lists is mounted, and is null while there is none.
  const list = useRef<RefreshListRef>(null);
  const { data: project } = useLoad(() => safetyStore.getProjectInformation(appStore.projectId));
  // The day is part of each list's key. When `setDay` brings another day the key changes, React
  // mounts a new list, and yesterday's rows go away with the old one.
  const [day, setDay] = useState(() => getDayTime(0));
  useNewDay(day, setDay);

  // Pressing the tab that is already open refreshes its list; pressing the other one only
  // switches, as the new list loads for itself.
  const press = (index: number) => {
    if (index === tab) list.current?.onHeaderRefresh();
    else setTab(index);
  };
  // Until the project has loaded there is no type to look up, and a falsy label is passed on as
  // undefined, so that no blank title is sent along.
  const openLibrary = () =>
    navigation.navigate("HiddenDanger", {
      title: getListLabel(project?.funType, ProjectTypesMap) || undefined,
    });
  return (
    <View style={styles.page}>
      <Tiles
        tiles={[
          { label: "危险源", icon: "anquan_weixianyuan", color: colors.amber, press: openLibrary },
          {
            label: "危大工程",
            icon: "anquan_weidagongcheng",
            press: () => navigation.navigate("Dangerous"),
          },
          {
            label: "统计分析",
            icon: "anquan_tongjifenxi",
            color: colors.green,
            press: () => navigation.navigate("StatisticalAnalysis"),
          },
        ]}
      />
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
          key={`patrols ${day}`}
          ref={list}
          loadDataList={() => safetyStore.getPatrolSheetsToday()}
          emptyText="今日暂无安全巡视"
          renderItem={({ item }) => <PatrolItem navigation={navigation} item={item} />}
        />
      ) : (
        <RefreshListViewWrap
          key={`problems ${day}`}
          ref={list}
          loadDataList={() => safetyStore.getProblemToday()}
          emptyText="今日暂无安全问题"
          renderItem={({ item }) => <ProblemSheetRow problem={item} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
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
