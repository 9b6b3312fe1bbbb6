import { observer } from "mobx-react";
import { useCallback, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { PanelButton, PanelSwitch, PanelTitle } from "@/components/form";
import { TimeLoadingForPage } from "@/components/loading";
import { singleRequest } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { showToast } from "@/platform/toast";
import siteStationSetting from "./SiteStationSettingStore";

/** Whether a project's side-station records are announced and approved. */
const SiteStationSetting = observer(({ params }: ScreenProps<"SiteStationSetting">) => {
  const { projectId } = params;
  const { siteAuditFlag, siteSendMessageFlag } = siteStationSetting;
  const request = useRef(singleRequest()).current;
  const load = useCallback(() => {
    siteStationSetting.getSiteStationSetting(projectId).catch(dealSysError);
  }, [projectId]);
  useEffect(load, [load]);

  const save = async () => {
    const send = () => siteStationSetting.submitSiteStationSetting(projectId);
    if (await request(send, "提交中")) showToast("保存成功");
  };
  return (
    <View style={styles.page}>
      <TimeLoadingForPage
        timeFirstLoad
        loading={!siteStationSetting.isLoaded(projectId)}
        failed={siteStationSetting.isFailed()}
        reload={load}
      >
        <PanelTitle text="消息设置" />
        <PanelSwitch
          label="是否推送消息到项目群"
          value={siteSendMessageFlag}
          onPress={(on) => siteStationSetting.setState({ siteSendMessageFlag: on })}
        />
        <PanelTitle text="审批设置" />
        <PanelSwitch
          label="旁站记录需要审批"
          value={siteAuditFlag}
          onPress={(on) => siteStationSetting.setState({ siteAuditFlag: on })}
        />
        <View style={styles.space} />
        <PanelButton btnText="保存" onSubmit={save} />
      </TimeLoadingForPage>
    </View>
  );
});

export default SiteStationSetting;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  space: { flex: 1 },
});
