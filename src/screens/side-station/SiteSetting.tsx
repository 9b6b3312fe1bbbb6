/*
 * Loads a project's settings for record sheets, lets the user edit them and sends back just what
 * was touched. Edits are kept apart from the loaded values and the two are merged for display, so
 * an untouched field shows what was loaded but stays out of the request. The folder is picked on
 * another page, which answers through a callback.
 */
import { StyleSheet, View } from "react-native";
import { PanelButton, PanelRadio, PanelSelect, PanelTitle, yesOrNo } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { passes, useRequest } from "@/components/record";
import { folderPath, type OpenFolder } from "@/components/record/folderPath";
import { useForm } from "@/components/record/useForm";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { showToast } from "@/platform/toast";
import siteTypeStore from "./types/SiteTypeStore";

interface Setting {
  siteAuditFlag?: boolean | null;
  workSuperviseLogFileUrl?: string | null;
}

/** Whether record sheets are approved, and where they are archived. */
export default function SiteSetting({ navigation }: ScreenProps<"SiteSetting">) {
  const { data, frame } = useLoad(() => siteTypeStore.getSiteSetting(appStore.projectId));
  return (
    <TimeLoadingForPage {...frame}>
      <SettingForm navigation={navigation} initial={data ?? {}} />
    </TimeLoadingForPage>
  );
}

function SettingForm({ navigation, initial }: { navigation: Navigation; initial: Setting }) {
  const [changes, change, open] = useForm<Setting>(navigation, {});
  const request = useRequest();
  // `changes` is spread last so that an edit wins: with true loaded and false chosen, the radio
  // shows false.
  const { siteAuditFlag, workSuperviseLogFileUrl: folder } = { ...initial, ...changes };

  const chooseFolder = () =>
    navigation.navigate("MoveToFolder", {
      isProject: true,
      isSettingLog: true,
      settingCallback: (routes: readonly OpenFolder[]) =>
        change({ workSuperviseLogFileUrl: folderPath(routes) }),
    });
  const save = async () => {
    // Tests the merged folder, so one that was loaded is enough when only the audit answer
    // changed.
    if (!passes([[!folder, "请选择归档目录"]])) return;
    // The rest may have been changed elsewhere.
    const config = { projectId: appStore.projectId, ...changes };
    // A falsy result ends the save here, and neither the form's state nor the success message is
    // touched.
    if (!(await request(() => siteTypeStore.submiSiteSetting(config)))) return;
    open(changes, true);
    showToast("保存成功");
  };
  return (
    <>
      <View style={styles.rows}>
        <PanelTitle text="旁站记录" />
        <PanelRadio
          title="是否需要审核"
          radioOptions={yesOrNo}
          value={siteAuditFlag}
          change={(on) => change({ siteAuditFlag: on })}
        />
        <PanelSelect
          title="归档目录"
          value={folder}
          textColor={colors.accent}
          onPress={chooseFolder}
        />
      </View>
      <PanelButton btnText="保存" onSubmit={save} />
    </>
  );
}

const styles = StyleSheet.create({
  rows: { flex: 1 },
});
