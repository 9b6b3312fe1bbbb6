/*
 * Holds the three tabs of the attendance application and shows one at a time. The route's params
 * choose the first tab, and after that `press` changes both the tab and the screen's title. When
 * the params name a company other than the current one, its id goes to the punch tab and the
 * bottom bar stays away.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { BottomTab } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import SettingsTab from "../groups/SettingsTab";
import StatisticsTab from "../statistics/StatisticsTab";
import { PunchTab } from "./PunchTab";

const titles = { attendance: "考勤", statistics: "统计", settings: "设置" };

/** The attendance application: to punch, to see how that went, and to set it up. */
export default function Clock({ navigation, params }: ScreenProps<"Clock">) {
  const { screenName = "attendance", hideTab = false } = params;
  // Statistics and settings are the current company's.
  const otherCompanyId = params.companyId === appStore.companyId ? "" : params.companyId;
  // The param only gives the starting value; from then on `press` decides.
  const [current, setCurrent] = useState(screenName);

  // biome-ignore lint/correctness/useExhaustiveDependencies: later the tabs name the screen
  useEffect(() => {
    navigation.setParams({ title: titles[screenName] });
  }, []);

  const press = (_: number, tab: typeof current) => {
    setCurrent(tab);
    navigation.setParams({ title: tab === "attendance" ? "打卡" : titles[tab] });
  };
  // Leaving a tab unmounts it, and its component state goes with it. The key does the same to the
  // punch tab when the company changes, so nothing local is carried from one company to another.
  return (
    <>
      <View style={styles.content}>
        {current === "attendance" && <PunchTab key={otherCompanyId} companyId={otherCompanyId} />}
        {current === "statistics" && <StatisticsTab params={params} />}
        {current === "settings" && <SettingsTab />}
      </View>
      {!hideTab && !otherCompanyId && (
        <BottomTab
          value={screenName}
          tabs={[
            { label: "打卡", icon: "s_kaoqin_daka", value: "attendance", press },
            { label: "统计", icon: "s_kaoqin_tongji", value: "statistics", press },
            { label: "设置", icon: "s_kaoqin_shezhi", value: "settings", press },
          ]}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
});
