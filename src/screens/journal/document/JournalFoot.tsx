/*
 * Turns the offer worked out by journalAccess into the buttons at the foot of a journal and the
 * store calls behind them. Claiming needs just a button, while committing and auditing go through
 * OfficeFoot, which also gets the page's ref. Each call is sent through change, which reloads the
 * journal, so the next offer comes in from outside and nothing is kept here.
 */
import type { RefObject } from "react";
import { type Auditor, OfficeFoot, type OfficePageRef } from "@/components/web";
import { useNavigation } from "@/core/navigation/context";
import type { JournalKind } from "../kinds";
import { ActionBar } from "./ActionBar";
import journalStore, { type Claimable, type Journal } from "./JournalStore";
import type { JournalOffer } from "./journalAccess";

interface Props {
  kind: JournalKind;
  journal: Journal;
  offer?: JournalOffer | null;
  page: RefObject<OfficePageRef | null>;
  /** Sends a change under the overlay; resolves with false when it failed. */
  change: (send: () => Promise<unknown>, text?: string) => Promise<boolean>;
  /** A personal log has been committed. */
  onCommitted: () => void;
}

/** The console answers before the document that it has saved is there to be judged. */
const STORED_AFTER = 1000;
/**
 * Resolves after a fixed 1000 ms, whatever has happened on the server meanwhile.
 */
const untilStored = () => new Promise((resolve) => setTimeout(resolve, STORED_AFTER));

/** The next step of a journal, as far as it is the user's. */
export function JournalFoot({ kind, journal, offer, page, change, onCommitted }: Props) {
  const navigation = useNavigation();
  const id = journal.id ?? "";
  const projectId = journal.project?.id ?? "";
  const memberId = journal.project?.myMember?.id ?? "";

  // The offer is null when nothing is the user's to do, and undefined while the page has no
  // journal.
  if (!offer) return null;
  if (offer === "claim") {
    // The cast holds because journalAccess offers a claim neither for site nor for personal, the
    // two kinds that claimGql lacks.
    const claim = () => journalStore.claim(kind as Claimable, id, memberId);
    return <ActionBar text="领取" onPress={() => change(claim, "领取中")} />;
  }
  // Personal logs go to no auditor, so they have a form of their own. Returning here also narrows
  // kind for the calls to commit and audit below.
  if (kind === "personal") {
    const commit = async () => {
      const { date, file, owner } = journal;
      const form = { id, projectId, date, memberId: owner?.id, file };
      // A failed commit resolves with false, and the log then stays open for another try.
      if (await change(() => journalStore.commitPersonalLog(form), "提交中")) onCommitted();
    };
    return <OfficeFoot page={page} commit={commit} />;
  }
  if (offer === "commit") {
    const commit = (auditMemberId = "") =>
      change(
        () => journalStore.commit(kind, { id, commitMemberId: memberId, auditMemberId }),
        "提交中",
      );
    const choose = (auditor: Auditor | undefined, take: (auditor: Auditor) => void) =>
      navigation.navigate("SelectAuditor", {
        projectId,
        logType: kind,
        auditorId: auditor?.id,
        cb: take,
      });
    return <OfficeFoot page={page} commit={commit} chooseAuditor={choose} />;
  }
  // An audit is offered only to the journal's auditor, so the user's own member id is the
  // auditor's.
  const audit = (isPass: boolean, signatureUrl = "") =>
    change(async () => {
      // The wait runs inside the change, so the overlay covers it too.
      await untilStored();
      return journalStore.audit(kind, { id, auditMemberId: memberId, isPass, signatureUrl });
    }, "提交中");
  return (
    <OfficeFoot
      page={page}
      audit={audit}
      needsSignature={() => journalStore.needsSignature(kind, projectId)}
    />
  );
}
