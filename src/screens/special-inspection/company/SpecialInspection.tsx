import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { BottomTab } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { SIMineList } from "./records/SIMineList";
import { SIManageList } from "./tasks/SIManageList";

const names = { manage: "任务管理", mine: "我的任务" } as const;
type Tab = keyof typeof names;

/** Where the company's inspections begin: for managers with the tasks, for others with their own. */
function firstTab(type?: string): Tab {
  if (type === "todo") return "mine";
  return appStore.getAuth("C_2100") || type === "manage" ? "manage" : "mine";
}

export default function SpecialInspection({
  navigation,
  params,
}: ScreenProps<"SpecialInspection">) {
  const { board } = params;
  const companyId = params.companyId || board?.companyId || appStore.companyId;
  const isTodo = board?.type === "todo";
  const [shown, setShown] = useState(() => firstTab(board?.type));
  useEffect(() => {
    if (!isTodo) navigation.setParams({ title: names[shown] });
  }, [navigation, isTodo, shown]);

  return (
    <View style={styles.page}>
      {shown === "manage" ? (
        <SIManageList companyId={companyId} />
      ) : (
        <SIMineList companyId={companyId} board={board} />
      )}
      {!isTodo && (
        <BottomTab
          value={shown}
          tabs={[
            {
              label: names.manage,
              icon: "s_fawen",
              value: "manage",
              press: () => setShown("manage"),
            },
            { label: names.mine, icon: "s_shouwen", value: "mine", press: () => setShown("mine") },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
