import type { JournalKind } from "../kinds";
import type { Journal } from "./JournalStore";

export type JournalAction = "shareEditing" | "regenerate" | "reopen" | "delete";

export type JournalOffer = "claim" | "commit" | "audit";

interface Access {
  /** What the foot of the page offers. */
  bar: JournalOffer | null;
  menu: JournalAction[];
  /** The document opens for editing rather than to be read. */
  isEditable: boolean;
}

/** Such a log has a page of its own. */
export const isTexts = ({ file, workContent, workSummary, tomorrowPlan }: Journal) =>
  !file?.uri && Boolean(workContent || workSummary || tomorrowPlan);

const isOpen = (status?: string | null) => status === "WaitCommit" || status === "Rejected";

/** A personal log is its member's: once committed it is read until they open it again. */
function personalAccess({ isCommit }: Journal, isOwner: boolean, isReopened: boolean): Access {
  const isOpen = !isCommit || isReopened;
  const own: JournalAction[] = isCommit ? ["reopen", "delete"] : ["delete"];
  return {
    bar: isOpen ? "commit" : null,
    menu: [...(isCommit ? [] : (["regenerate"] as const)), ...(isOwner ? own : [])],
    isEditable: isOpen,
  };
}

interface View {
  /** Seen from the company, a journal is only read. */
  isFromManager?: boolean;
  /** The user has opened their committed log again. */
  isReopened?: boolean;
}

/** What the signed-in user may do with a journal, by its state and their part in it. */
export function journalAccess(journal: Journal, kind: JournalKind, view: View = {}): Access {
  const { isFromManager = false, isReopened = false } = view;
  const me = journal.project?.myMember?.id;
  // Whoever isn't in the project only reads.
  if (!me) return { bar: null, menu: [], isEditable: false };
  const isOwner = journal.owner?.id === me;
  if (kind === "personal") return personalAccess(journal, isOwner, isReopened);

  const { status, allowOtherEdit } = journal;
  const isAuditor = journal.auditMember?.id === me;
  const isSheet = kind === "site";
  const isShared = kind === "day" || kind === "week" || kind === "month";

  const bar = () => {
    // A record sheet belongs to whoever wrote the record.
    if (status === "WaitAccept") return isSheet ? null : "claim";
    if (isOpen(status)) return isOwner ? "commit" : null;
    return status === "WaitAudit" && isAuditor ? "audit" : null;
  };
  const isEditable = () => {
    if (status === "WaitAudit") return isAuditor;
    return isOpen(status) && (isOwner || isSheet || allowOtherEdit === true);
  };
  const isManaged = isOwner && isOpen(status) && !isSheet;
  return {
    bar: isFromManager ? null : bar(),
    menu: isManaged
      ? [...(isShared ? (["shareEditing"] as const) : []), "regenerate", "delete"]
      : [],
    isEditable: isEditable(),
  };
}
