import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { BottomTab } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { ProjectSIMyTaskList } from "./records/ProjectSIMyTaskList";
import { InspectTypeList } from "./types/InspectTypeList";

const names = { manage: "任务管理", mine: "我的任务" } as const;

/** A project's own inspections: what is inspected, and what the user has to check. */
export default function ProjectSpecialInspection({
  navigation,
  params,
}: ScreenProps<"ProjectSpecialInspection">) {
  const { board, projectId = appStore.projectId } = params;
  const isTodo = board?.type === "todo";
  const [shown, setShown] = useState<keyof typeof names>(isTodo ? "mine" : "manage");
  useEffect(() => {
    if (!isTodo) navigation.setParams({ title: names[shown] });
  }, [navigation, isTodo, shown]);

  return (
    <View style={styles.page}>
      {shown === "manage" ? (
        <InspectTypeList projectId={projectId} />
      ) : (
        <ProjectSIMyTaskList projectId={projectId} />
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
