import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomButton, CustomButtonBorder, FootButtons } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { PanelSelect } from "@/components/form";
import { askFirst, useRequest } from "@/components/record";
import { actOnce } from "@/components/record/sendOnce";
import { useWrite } from "@/components/record/useWrite";
import { OfficePage, type OfficePageRef, WebPage } from "@/components/web";
import type { ScreenProps } from "@/core/navigation/navigation";
import { projectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import siteStore from "./SiteStationRecordStore";

interface Auditor {
  id: string;
  name: string;
}

/** The record sheet: read, edited and submitted by who wrote the record, passed by its auditor. */
export default function EditSiteLog({ navigation, params }: ScreenProps<"EditSiteLog">) {
  const { id, type, submit, signature, isPreview = false } = params;
  /** Counts the sheets written anew: they may keep their address. */
  const [{ uri, edition }, setSheet] = useState({ uri: params.uri, edition: 0 });
  const [auditor, setAuditor] = useState<Auditor>();
  const request = useRequest();
  const write = useWrite();
  /** What no longer waits for its auditor has been decided: that answer was lost. */
  const [sendDecision] = useState(() =>
    actOnce<object>(async () => {
      const site = await siteStore.getProjectWorkSupervise(id);
      return site?.status !== "WaitAudit";
    }),
  );
  const page = useRef<OfficePageRef>(null);
  const current = projectScope();
  const { projectId = current.projectId, memberId = current.memberId } = params;

  const recreate = async () => {
    const address = await request(() => siteStore.recreateLog(id));
    if (address) setSheet({ uri: address, edition: edition + 1 });
  };
  useHeaderAction(navigation, isPreview ? null : "重新生成", () =>
    askFirst("将覆盖当前已有内容，确认重新生成？", recreate),
  );

  /** What was changed on the page has to be there before anybody passes it on. */
  const savePage = () => request(async () => page.current?.save().then(() => true), "保存中");

  const submitSheet = async () => {
    if (type === "waitSubmit" && !auditor) showToast("请选择审批人");
    else if (await savePage()) await submit?.(auditor?.id);
  };
  const chooseAuditor = () =>
    navigation.navigate("SelectAuditor", {
      projectId,
      logType: "Site",
      auditorId: auditor?.id,
      cb: setAuditor,
    });

  const audit = async (isPass: boolean, signatureUrl = "") => {
    const decision = { id, auditMemberId: memberId, isPass, signatureUrl };
    const send = () => siteStore.auditSupervisorSiteLog(decision);
    if (!(await write(() => sendDecision(decision, send)))) return;
    emit("refreshList");
    navigation.goBack();
  };
  const pass = async () => {
    if (!(await savePage())) return;
    if (signature) {
      navigation.navigate("JournalSignature", { cb: (url: string) => audit(true, url) });
    } else audit(true);
  };
  /** What is missing may be written on the sheet; nobody can have written on one that isn't there. */
  const refuse = async () => {
    if (!page.current?.isLoaded() || (await savePage())) await audit(false);
  };

  return (
    <View style={styles.page}>
      {isPreview ? <WebPage uri={uri} /> : <OfficePage key={edition} ref={page} uri={uri} />}
      {type === "waitSubmit" && (
        <PanelSelect title="审核人" value={auditor?.name} onPress={chooseAuditor} />
      )}
      {type && (
        <FootButtons>
          {type === "auditor" && <CustomButtonBorder text="不通过" onPress={refuse} />}
          {type === "auditor" ? (
            <CustomButton text="通过" onPress={pass} />
          ) : (
            <CustomButton text="提交" onPress={submitSheet} />
          )}
        </FootButtons>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
});
