import { useRequest } from "@/components/record";
import type { Navigation } from "@/core/navigation/navigation";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import applyStore, { type Apply } from "./ApplyStore";

/**
 * The lists of applications, and what counts them, read anew: after a refusal, too, since a
 * colleague may have been faster.
 */
function readAnew({ isProject }: Apply) {
  emit("refreshList");
  if (!isProject) emit("refreshCompanyUPNum");
}

/** Lets people in or turns them away; both resolve with whether that was done. */
export function useDecision(navigation: Navigation) {
  const request = useRequest();

  /** Whoever is let in still needs a place there: their new record opens. */
  const approve = async (apply: Apply) => {
    if (apply.isProject) {
      const member = await request.ask(() => applyStore.approveForProject(apply));
      readAnew(apply);
      if (!member) return false;
      showToast("已同意");
      navigation.push("CreateProjectMember", {
        type: "edit",
        projectId: member.project?.id ?? apply.placeId,
        projectMember: { id: member.id },
      });
      return true;
    }
    const staff = await request.ask(() => applyStore.approveForCompany(apply));
    readAnew(apply);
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
    const isRejected = await request(() => applyStore.reject(apply, reason));
    readAnew(apply);
    if (isRejected) showToast("已拒绝");
    return isRejected;
  };
  return { approve, reject };
}
