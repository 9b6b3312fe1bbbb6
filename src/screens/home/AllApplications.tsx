import { useCallback, useEffect, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { TimeLoadingForPage } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { applicationLogo } from "@/core/screen/applicationLogo";
import { colors } from "@/core/utils/colors";
import { showToast } from "@/platform/toast";
import { AppGroup } from "./AppGroup";
import applicationStore from "./ApplicationStore";
import { Application } from "./ApplicationTile";
import type { AppGroup as Group } from "./homeGql";

/** Every application that the user may see in the current company and project. */
export default function AllApplications({ navigation, params }: ScreenProps<"AllApplications">) {
  const [groups, setGroups] = useState<Group[]>();
  const [failed, setFailed] = useState(false);

  const load = useCallback(async () => {
    setFailed(false);
    try {
      const { companyApps, projectApps } = await applicationStore.getAllApplications();
      setGroups([...companyApps, ...projectApps].filter(({ isEmpty }) => !isEmpty));
    } catch {
      setFailed(true);
    }
  }, []);
  useEffect(() => void load(), [load]);
  useHeaderAction(navigation, "设置常用应用", () =>
    navigation.navigate("ApplicationSetting", { cb: params.cb }),
  );

  const open = (code: string | null) => {
    const entry = applicationLogo[code ?? ""];
    if (entry) entry.press?.(navigation);
    else showToast("请更新到最新版本");
  };

  return (
    <TimeLoadingForPage loading={!groups && !failed} failed={failed} reload={load}>
      <ScrollView style={styles.page}>
        {groups?.map((group) => (
          <AppGroup
            key={group.name}
            item={group}
            renderTile={({ code, name }) => (
              <Application key={code} code={code} name={name} onPress={() => open(code)} />
            )}
          />
        ))}
      </ScrollView>
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
