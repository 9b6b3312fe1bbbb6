import { tellLists, useWrite } from "@/components/record/useWrite";
import type { Navigation } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import applyStore, { type Apply } from "./ApplyStore";

/** Lets people in or turns them away; both resolve with whether that was done. */
export function useDecision(navigation: Navigation) {
  const write = useWrite();
  const decide = async <R>(send: () => Promise<R>) => {
    const answer = await write.ask(async () => ({ made: await send() }));
    // A colleague may have been faster.
    if (!answer) tellLists();
    return answer?.made;
  };

  /** Whoever is let in still needs a place there: their new record opens. */
  const approve = async (apply: Apply) => {
    if (apply.isProject) {
      const member = await decide(() => applyStore.approveForProject(apply));
      if (!member) return false;
      showToast("已同意");
      navigation.push("CreateProjectMember", {
        type: "edit",
        projectId: member.project?.id ?? apply.placeId,
        projectMember: { id: member.id },
      });
      return true;
    }
    const staff = await decide(() => applyStore.approveForCompany(apply));
    if (!staff) return false;
    showToast("已同意");
    const { id, name } = staff.department ?? {};
    if (id) {
      navigation.push("CreateCompanyStaff", {
        staff: { companyId: apply.placeId, id: staff.id ?? "" },
        department: { id, name: name ?? "" },
      });
    }
    return true;
  };

  const reject = async (apply: Apply, reason: string) => {
    const isRejected = await decide(() => applyStore.reject(apply, reason).then(() => true));
    if (isRejected) showToast("已拒绝");
    return isRejected === true;
  };
  return { approve, reject };
}
