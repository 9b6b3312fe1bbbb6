import { runInAction } from "mobx";
import appStore from "@/core/session/AppStore";
import { staffOf } from "@/core/session/selection";
import membershipStore from "./MembershipStore";

/**
 * Nobody stays in a company that they have left: the next one takes its place, if there is any.
 * It is read beforehand, so that nothing can fail once the user is out.
 */
export async function companyAfter(leftId: string) {
  if (leftId !== appStore.companyId) return () => {};
  const companies = await membershipStore.getMyCompanies();
  const next = companies.find(({ id }) => id !== leftId);
  return () =>
    runInAction(() => {
      appStore.setCompany({
        companyId: next?.id ?? "",
        name: next?.name ?? "",
        myPose: next?.myPose ?? "",
      });
      appStore.setMyStaff(staffOf(next?.myStaff));
    });
}
