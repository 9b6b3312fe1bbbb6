/*
 * Picks the settings sections a user may see and shows one of them, with tabs where there is more
 * than one. The right C_0200 gives all three, managing a group the last two, and anybody else gets
 * the personal section alone.
 */
import { observer } from "mobx-react";
import { type ComponentType, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { Tabs } from "@/components/chrome";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { AttendanceGroupList } from "./list/AttendanceGroupList";
import { AttendanceSecuritySettings } from "./settings/AttendanceSecuritySettings";
import { PersonalAttendanceSettings } from "./settings/PersonalAttendanceSettings";

const sections: [label: string, section: ComponentType][] = [
  ["安全设置", AttendanceSecuritySettings],
  ["考勤组设置", AttendanceGroupList],
  ["个人设置", PersonalAttendanceSettings],
];
/**
 * Both cuts go by position, so the order of the sections above must hold.
 */
const PERSONAL = sections.slice(2);
const GROUPS_AND_PERSONAL = sections.slice(1);

/** The third tab of the attendance application: for managers the groups, for everybody their own. */
export default observer(function AttendanceSettingsTab() {
  // Read once, when the tab is first shown.
  const [appManager] = useState(() => appStore.getAuth("C_0200"));
  const [tabIndex, setTabIndex] = useState(1);
  useEffect(() => {
    // Without it a group's manager sees their own settings alone.
    attendanceAppStore.pullCompany().catch(() => {});
  }, []);

  const { isGroupManager } = attendanceAppStore;
  const shown = appManager ? sections : isGroupManager ? GROUPS_AND_PERSONAL : PERSONAL;
  // Index 1 is the groups for an application manager and the personal section for a group's
  // manager. With a single section it finds nothing and falls back to the personal one, which
  // therefore stays on screen when isGroupManager turns true later.
  const [, Section = PersonalAttendanceSettings] = shown[tabIndex] ?? [];
  return (
    <View style={styles.page}>
      {shown.length > 1 && (
        <Tabs
          tab={shown.map(([label]) => label)}
          value={tabIndex}
          needDivider
          onPress={setTabIndex}
        />
      )}
      <Section />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
});
