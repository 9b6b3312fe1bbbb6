import type { CheckItem, CheckPoint, DangerDetail } from "./HiddenDangerStore";

/** Check points ask whether it is so. A problem says that it isn't, and a rule that it should be. */
const asProblem = (question: string) => question.replaceAll("是否", "未");
export const asRule = (question: string) => question.replaceAll("是否", "应");

/** What a new problem takes over from the check point that has failed. */
export function problemOfPoint(danger: DangerDetail, item: CheckItem, point: CheckPoint) {
  const question = point.name ?? "";
  return {
    id: danger.id,
    name: danger.name,
    hiddenPoints: [`【${item.name ?? ""}】 ${question}`],
    desc: asProblem(question),
    problemType: "Security",
    hiddenDangerLevel: "General",
  };
}
