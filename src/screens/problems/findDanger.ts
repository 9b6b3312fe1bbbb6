import pStore from "@/components/record/PStore";
import type { CheckedDanger } from "./issueParams";

export interface DangerName {
  /** "General" for a danger source, "SeveGreatre" for a dangerous work. */
  hiddenDangerLevel?: string | null;
  /** The danger source's name, or the dangerous work's id. */
  hiddenTypeId?: string | null;
}

/** What is to be checked of a danger; none of one that was only typed. */
export async function findDanger(
  { hiddenDangerLevel, hiddenTypeId }: DangerName,
  projectId: string,
): Promise<CheckedDanger | undefined> {
  if (hiddenDangerLevel === "General") {
    await pStore.haveHiddenDangers(projectId);
    return pStore.hiddenDangers.find(({ name }) => name === hiddenTypeId);
  }
  const find = () => pStore.dangerousEngineers.find((work) => work.hiddenDangerId === hiddenTypeId);
  await pStore.needDangerousEngineers(projectId);
  // A new work is chosen from a list that is newer than what was there.
  if (!find()) await pStore.getDangerousEngineersHiddenDanger(projectId);
  return find();
}
