import pStore from "@/components/record/PStore";
import type { CheckedDanger } from "./issueParams";
import type { Problem } from "./problemFields";

/** What is to be checked of the danger that a problem is about; none for one that was only typed. */
export async function findDanger(
  { hiddenDangerLevel, hiddenTypeId }: Problem,
  projectId: string,
): Promise<CheckedDanger | undefined> {
  if (hiddenDangerLevel === "General") {
    await pStore.needHiddenDangers(projectId);
    return pStore.hiddenDangers.find(({ name }) => name === hiddenTypeId);
  }
  await pStore.needDangerousEngineers(projectId);
  return pStore.dangerousEngineers.find((work) => work.hiddenDangerId === hiddenTypeId);
}
