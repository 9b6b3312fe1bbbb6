import { useState } from "react";
import { PanelSelect } from "@/components/form";
import { loadChoices } from "@/components/record/loadChoices";
import { useNavigation } from "@/core/navigation/context";
import { showToast } from "@/platform/toast";
import type { JournalKind } from "../kinds";
import { ActionBar } from "./ActionBar";
import journalStore, { type Claimable, type Journal } from "./JournalStore";
import type { JournalOffer } from "./journalAccess";

interface Props {
  kind: JournalKind;
  journal: Journal;
  offer?: JournalOffer | null;
  /** Resolves with false when the document couldn't be saved. */
  savePage: () => Promise<boolean>;
  /** Sends a change under the overlay; resolves with false when it failed. */
  change: (send: () => Promise<unknown>, text?: string) => Promise<boolean>;
  /** A personal log has been committed. */
  onCommitted: () => void;
}

/** The next step of a journal, as far as it is the user's. */
export function JournalFoot({ kind, journal, offer, savePage, change, onCommitted }: Props) {
  const navigation = useNavigation();
  const id = journal.id ?? "";
  const projectId = journal.project?.id ?? "";
  const memberId = journal.project?.myMember?.id ?? "";

  if (offer === "claim") {
    const claim = () => journalStore.claim(kind as Claimable, id, memberId);
    return <ActionBar text="领取" onPress={() => change(claim, "领取中")} />;
  }
  if (kind === "personal") {
    const commit = async () => {
      if (!(await savePage())) return;
      const { date, file, owner } = journal;
      const form = { id, projectId, date, memberId: owner?.id, file };
      if (await change(() => journalStore.commitPersonalLog(form), "提交中")) onCommitted();
    };
    return offer ? <ActionBar text="提交" onPress={commit} /> : null;
  }
  if (offer === "commit") {
    const commit = async (auditMemberId: string) => {
      if (!(await savePage())) return;
      const form = { id, commitMemberId: memberId, auditMemberId };
      await change(() => journalStore.commit(kind, form), "提交中");
    };
    return <CommitBar projectId={projectId} logType={kind} commit={commit} />;
  }
  if (offer !== "audit") return null;

  const audit = (isPass: boolean, signatureUrl = "") => {
    const verdict = { id, auditMemberId: memberId, isPass, signatureUrl };
    return change(() => journalStore.audit(kind, verdict), "提交中");
  };
  const pass = async () => {
    if (!(await savePage())) return;
    let isSigned = false;
    const ask = async () => {
      isSigned = await journalStore.needsSignature(kind, projectId);
    };
    if (!(await loadChoices(ask))) return;
    if (isSigned) {
      navigation.navigate("JournalSignature", { cb: (address) => audit(true, address) });
    } else await audit(true);
  };
  const refusal = { text: "不通过", onPress: () => audit(false) };
  return <ActionBar text="通过" onPress={pass} refusal={refusal} />;
}

interface CommitProps {
  projectId: string;
  logType: string;
  commit: (auditorId: string) => void;
}

/** Hands a journal on to whom its writer chooses. */
function CommitBar({ projectId, logType, commit }: CommitProps) {
  const navigation = useNavigation();
  const [auditor, setAuditor] = useState<{ id: string; name: string }>();
  const choose = () =>
    navigation.navigate("SelectAuditor", {
      projectId,
      logType,
      auditorId: auditor?.id,
      cb: setAuditor,
    });
  return (
    <>
      <PanelSelect title="审核人" value={auditor?.name} onPress={choose} />
      <ActionBar
        text="提交"
        onPress={() => (auditor ? commit(auditor.id) : showToast("请选择审批人"))}
      />
    </>
  );
}
