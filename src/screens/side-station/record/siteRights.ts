import { itemsOf } from "@/core/data/graphql";
import type { ProjectScope } from "@/core/session/scope";
import type { Site } from "./SiteStationRecordStore";

const MANAGES_SITES = "P_0600";

/**
 * What the user may do with a stored record: its supervisors and the application's managers change
 * it, unless it is with its auditor; whoever committed it deletes it, and until somebody has, those
 * who may change it.
 */
export function siteRights(
  { supervisor, commitPerson, status }: Site,
  { memberId, getAuth }: ProjectScope,
) {
  const isSupervisor = itemsOf(supervisor).some((person) => person.memberId === memberId);
  const mayEdit = status !== "WaitAudit" && (isSupervisor || getAuth(MANAGES_SITES));
  const committer = commitPerson?.memberId;
  return { mayEdit, mayDelete: committer ? committer === memberId : mayEdit };
}
