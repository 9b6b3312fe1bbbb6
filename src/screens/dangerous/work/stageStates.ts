export type StageState = "done" | "open" | "waiting";

/** A stage can be signed off once the one before it is; several can be open at a time. */
export const stageStates = (stages: readonly { checkMember?: object | null }[]): StageState[] =>
  stages.map(({ checkMember }, at) => {
    if (checkMember) return "done";
    return at === 0 || stages[at - 1]?.checkMember ? "open" : "waiting";
  });
