import type { UploadItem } from "@/components/media";
import type { Check } from "@/components/record/RecordForm";
import { type CheckChoice, pointText } from "../checkChoice";

/** What going through a danger's check points has shown. */
export interface WalkRecord {
  qualifiedItems: readonly string[];
  /** The points that failed; with any of them the rest describes the problem. */
  hiddenPoints: readonly string[];
  desc: string;
  pics: readonly UploadItem[];
  severity: string;
  dealType: string;
  dealDesc: string;
  limitTime: string;
  problemId?: string;
}

const noProblem = {
  desc: "",
  pics: [],
  severity: "General",
  dealType: "Correction",
  dealDesc: "",
  limitTime: "",
  problemId: undefined,
};
export const emptyWalk: WalkRecord = { qualifiedItems: [], hiddenPoints: [], ...noProblem };

/** Without a failed point there is no problem to describe. */
const settled = (walk: WalkRecord): WalkRecord =>
  walk.hiddenPoints.length > 0 ? walk : { ...walk, ...noProblem };

export const withoutPoint = (
  walk: WalkRecord,
  list: "qualifiedItems" | "hiddenPoints",
  index: number,
) => settled({ ...walk, [list]: walk[list].filter((_, at) => at !== index) });

/** Adds what was looked at now; a point that was there before takes its new result. */
export function withChecks(walk: WalkRecord, { checkPoint }: Pick<CheckChoice, "checkPoint">) {
  const checked = checkPoint.flatMap(({ name: item, point }) =>
    point.map(({ name, isPass }) => ({ text: pointText({ name: item }, { name }), name, isPass })),
  );
  const before = (points: readonly string[]) =>
    points.filter((point) => !checked.some(({ text }) => text === point));
  const failed = checked.filter(({ isPass }) => !isPass);
  const said = failed
    .filter(({ text }) => !walk.hiddenPoints.includes(text))
    .map(({ name }) => name.replaceAll("是否", "未"));
  return settled({
    ...walk,
    qualifiedItems: [
      ...before(walk.qualifiedItems),
      ...checked.filter(({ isPass }) => isPass).map(({ text }) => text),
    ],
    hiddenPoints: [...before(walk.hiddenPoints), ...failed.map(({ text }) => text)],
    desc: [walk.desc, ...said].filter(Boolean).join("\n"),
  });
}

export function walkRules(walk: WalkRecord): Check[] {
  const hasProblem = walk.hiddenPoints.length > 0;
  return [
    [hasProblem && !walk.severity, "请选择严重程度"],
    [hasProblem && !walk.desc.trim(), "请填写问题描述"],
    [hasProblem && walk.pics.length === 0, "请上传至少一张图片"],
    [hasProblem && !walk.dealType, "请选择措施类型"],
  ];
}
