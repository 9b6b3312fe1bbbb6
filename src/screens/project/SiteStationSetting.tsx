/*
 * Edits two switches of a project and stores them with one button. The values read from the server
 * and those changed here are kept apart: the switches show both laid over each other, but the save
 * sends the changes alone. Flipping a switch therefore sends nothing until the button is pressed.
 */
import { StyleSheet, View } from "react-native";
import { PanelButton, PanelSwitch, PanelTitle } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useForm } from "@/components/record/useForm";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import siteStationSetting, { type SiteRules } from "./SiteStationSettingStore";

/** Whether a project's side-station records are announced and approved. */
export default function SiteStationSetting({
  navigation,
  params,
}: ScreenProps<"SiteStationSetting">) {
  const { projectId } = params;
  /** Only what is changed here is sent: somebody else may have changed the other meanwhile. */
  const [changed, change, open] = useForm<Partial<SiteRules>>(navigation, {});
  const write = useWrite();
  // projectId is given a second time, beside its use in the read, so that the load is tied to the
  // project it is for.
  const { data, frame } = useLoad(
    () => siteStationSetting.getSiteStationSetting(projectId),
    projectId,
  );
  // The later spread wins. If the server has approval off and messages on, and the user turns
  // approval on, rules has both on while changed holds approval alone. Before the answer arrives,
  // a value that is in neither is shown as off.
  const rules = { ...data, ...changed };

  const save = async () => {
    const isStored = await write(() =>
      siteStationSetting.submitSiteStationSetting(projectId, changed),
    );
    // After a failure the changes stay in the form, and the user can press the button again.
    if (!isStored) return;
    // The form opens with the changes it has just stored, not with an empty object: data still
    // holds what was read at the start, and the switches would fall back to it.
    open(changed, true);
    showToast("保存成功");
  };
  return (
    <TimeLoadingForPage {...frame}>
      <PanelTitle text="消息设置" />
      <PanelSwitch
        label="是否推送消息到项目群"
        value={rules.siteSendMessageFlag ?? false}
        onPress={(siteSendMessageFlag) => change({ siteSendMessageFlag })}
      />
      <PanelTitle text="审批设置" />
      <PanelSwitch
        label="旁站记录需要审批"
        value={rules.siteAuditFlag ?? false}
        onPress={(siteAuditFlag) => change({ siteAuditFlag })}
      />
      <View style={styles.space} />
      <PanelButton btnText="保存" onSubmit={save} />
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1 },
});
