/*
 * Wraps the store's decisions with what the user sees after them: a toast and, on approval, the
 * page where the new record gets its place. `approve` ends quietly when the write yields nothing,
 * so the toast and the navigation only follow a real answer.
 */
import { useWrite } from "@/components/record/useWrite";
import type { Navigation } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import applyStore, { type Apply } from "./ApplyStore";

/** Lets people in or turns them away; `reject` resolves with whether that was done. */
export function useDecision(navigation: Navigation) {
  const write = useWrite({ isShown: true });
  // The wrapping object keeps a null answer from the server distinct from no result at all for
  // `write.ask`; callers get something falsy in both cases.
  const decide = async <R>(send: () => Promise<R>) =>
    (await write.ask(async () => ({ made: await send() })))?.made;

  /** Whoever is let in still needs a place there: their new record opens. */
  const approve = async (apply: Apply) => {
    if (apply.isProject) {
      const member = await decide(() => applyStore.approveForProject(apply));
      if (!member) return;
      showToast("已同意");
      navigation.push("CreateProjectMember", {
        type: "edit",
        projectId: member.project?.id ?? apply.placeId,
        projectMember: { id: member.id },
      });
      return;
    }
    const staff = await decide(() => applyStore.approveForCompany(apply));
    if (!staff) return;
    showToast("已同意");
    // The staff page is opened with the department it belongs to, so without a department id
    // approval ends at the toast.
    const { id, name } = staff.department ?? {};
    if (id) {
      navigation.push("CreateCompanyStaff", {
        staff: { companyId: apply.placeId, id: staff.id ?? "" },
        department: { id, name: name ?? "" },
      });
    }
  };

  const reject = async (apply: Apply, reason: string) => {
    const isRejected = await write(() => applyStore.reject(apply, reason));
    if (isRejected) showToast("已拒绝");
    return isRejected;
  };
  return { approve, reject };
}
