/*
 * Switches between a person's own statistics, the company's real-time day and the company's week
 * or month. The tabs appear only for those who manage and only without hideTab; otherwise the
 * personal view stands alone. pullCompany is started once on mount, and being an observer, the
 * component renders again when an observable it has read changes.
 */
import { observer } from "mobx-react";
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import attendanceStore from "@/components/attendance/AttendanceAppStore";
import { Tabs } from "@/components/chrome";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { CompanyRealTimeStatistics } from "./CompanyRealTimeStatistics";
import { CompanyWeekMonthStatistics } from "./CompanyWeekMonthStatistics";
import { PersonalWeekMonthStatistics } from "./PersonalWeekMonthStatistics";

interface Props {
  /** Those of the `Clock` route: with `hideTab` it shows one staff member alone. */
  params: { hideTab?: boolean; staffId?: string };
}

/** The second tab of the attendance application. */
export default observer(function StatisticsTab({ params }: Props) {
  const { hideTab = false, staffId = appStore.staffId } = params;
  const [tab, setTab] = useState(0);
  useEffect(() => {
    attendanceStore.pullCompany().catch(dealSysError);
  }, []);
  // While this is false the view below is fixed at index 0, so a tab chosen earlier can't keep a
  // company view open.
  const isManaging = !hideTab && (appStore.getAuth("C_0200") || attendanceStore.isGroupManager);
  // In the order of the tab labels. Only the element picked below gets mounted, so a view starts
  // afresh when its tab is chosen again.
  const views = [
    <PersonalWeekMonthStatistics key={staffId} staffId={staffId} />,
    <CompanyRealTimeStatistics key="realTime" />,
    <CompanyWeekMonthStatistics key="company" />,
  ];
  return (
    <View style={styles.page}>
      {isManaging && <Tabs needDivider tab={["我的", "实时统计", "周月统计"]} onPress={setTab} />}
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {views[isManaging ? tab : 0]}
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  content: { flexGrow: 1 },
});
