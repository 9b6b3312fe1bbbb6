/*
 * Turns a patrol into the short texts of its row and gathers patrols by unit project. The text
 * functions are pure and accept missing checks, which read the same as checks that weren't needed.
 */
import { itemsOf } from "@/core/data/graphql";
import type { PatrolDay } from "./MoreRecords";

const NOT_CHECKED = "未检查";

const people = (count: number | null | undefined) => `${count ?? 0} 人`;

/** How many worked where the patrol went. */
export function crewText({ progressCheck }: PatrolDay): string {
  // The empty object makes all three undefined when there is no progress check, which ends in the
  // not-checked wording.
  const { isNeedCheck, builderMan, manageMan } = progressCheck ?? {};
  const builders = isNeedCheck ? people(builderMan) : NOT_CHECKED;
  const managers = isNeedCheck ? people(manageMan) : NOT_CHECKED;
  return `施工人员: ${builders}  管理人员: ${managers}`;
}

export function machinesText({ progressCheck }: PatrolDay): string {
  const [first] = itemsOf(progressCheck?.devices);
  // Needs a first device as well, so a check with an empty device list also reads as not checked.
  const isChecked = progressCheck?.isNeedCheck && first;
  return `机械情况: ${isChecked ? `${first.name} ${first.quantity} 台` : NOT_CHECKED}`;
}

export function dangerText({ securityCheck }: PatrolDay): string {
  if (!securityCheck?.isNeedCheck) return `是否存在安全隐患: ${NOT_CHECKED}`;
  return `是否存在安全隐患: ${itemsOf(securityCheck.dangers).length > 0 ? "是" : "否"}`;
}

export const placeText = ({ unitEngineer, location, job }: PatrolDay) =>
  [unitEngineer?.name, location, job].filter(Boolean).join("+") || "作业面信息待完善";

/** Those of one unit project together, where the first of them stood. */
export function patrolGroup(patrols: readonly PatrolDay[]): PatrolDay[][] {
  const groups = new Map<string | null | undefined, PatrolDay[]>();
  for (const patrol of patrols) {
    const unit = patrol.unitEngineer?.id;
    // Setting a key again keeps its place in the Map, so groups stay in order of first appearance.
    groups.set(unit, [...(groups.get(unit) ?? []), patrol]);
  }
  return [...groups.values()];
}
