import { useRef, useState } from "react";
import { useHeaderAction } from "@/components/chrome";
import { askFirst } from "@/components/record";
import { actOnce } from "@/components/record/sendOnce";
import { useWrite } from "@/components/record/useWrite";
import {
  type Auditor,
  OfficeFoot,
  OfficePage,
  type OfficePageRef,
  WebPage,
} from "@/components/web";
import type { ScreenProps } from "@/core/navigation/navigation";
import { projectScope } from "@/core/session/scope";
import journalStore from "@/screens/journal/document/JournalStore";
import siteStore from "./SiteStationRecordStore";

/** The record sheet: read, edited and submitted by who wrote the record, passed by its auditor. */
export default function EditSiteLog({ navigation, params }: ScreenProps<"EditSiteLog">) {
  const { id, type, submit, isPreview = false } = params;
  /** Counts the sheets written anew: they may keep their address. */
  const [{ uri, edition }, setSheet] = useState({ uri: params.uri, edition: 0 });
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
    const address = await write.ask(() => siteStore.recreateLog(id), "加载中");
    if (address) setSheet({ uri: address, edition: edition + 1 });
  };
  useHeaderAction(navigation, isPreview ? null : "重新生成", () =>
    askFirst("将覆盖当前已有内容，确认重新生成？", recreate),
  );

  const chooseAuditor = (chosen: Auditor | undefined, take: (auditor: Auditor) => void) =>
    navigation.navigate("SelectAuditor", {
      projectId,
      logType: "Site",
      auditorId: chosen?.id,
      cb: take,
    });
  /** Openers that only know the record can't say how its project has it audited. */
  const needsSignature = async () => {
    const site = await siteStore.getProjectWorkSupervise(id);
    return journalStore.needsSignature("site", site?.project?.id ?? projectId);
  };
  const audit = async (isPass: boolean, signatureUrl = "") => {
    const decision = { id, auditMemberId: memberId, isPass, signatureUrl };
    const send = () => siteStore.auditSupervisorSiteLog(decision);
    if (!(await write(() => sendDecision({ isPass }, send)))) return;
    navigation.goBack();
  };
  return (
    <>
      {isPreview ? <WebPage uri={uri} /> : <OfficePage key={edition} ref={page} uri={uri} />}
      <OfficeFoot
        page={page}
        commit={type && submit}
        chooseAuditor={type === "waitSubmit" ? chooseAuditor : undefined}
        audit={type === "auditor" ? audit : undefined}
        needsSignature={needsSignature}
      />
    </>
  );
}
