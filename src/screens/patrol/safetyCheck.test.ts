/*
 * Pins down which message the rules of a check give first, and how points picked again are merged
 * into those already there.
 */
import type { SafetyCheck } from "./safetyCheck";
import { safetyCheckRules, withPicked } from "./safetyCheck";

/**
 * Needs no hiddenTypeId, as the rule for "General" looks at the name. Changing the level alone
 * therefore fails on the type.
 */
const complete: SafetyCheck = {
  hiddenDangerLevel: "General",
  hiddenTypeName: "高处作业",
  point: [{ name: "防护栏杆", isPass: true }],
  photos: [{ uri: "a" }],
};

test.each<[string | undefined, Partial<SafetyCheck>]>([
  [undefined, {}],
  ["请选择隐患级别", { hiddenDangerLevel: undefined }],
  ["请选择危险源类型", { hiddenTypeName: "" }],
  // A dangerous work counts only when it was chosen.
  ["请选择危险源类型", { hiddenDangerLevel: "SeveGreatre" }],
  ["请添加检查点", { point: [] }],
  ["请添加现场图片", { photos: [] }],
])("asks first for what is missing: %s", (message, fields) => {
  // Rules are pairs of a failed flag and a message; when none fails, the result is undefined, as
  // the first row expects.
  const failed = safetyCheckRules({ ...complete, ...fields }).find(([isMissing]) => isMissing);
  expect(failed?.[1]).toBe(message);
});

test("a point that is looked at again stands there once, with its new result", () => {
  const point = (item: string, isPass: boolean | "") => ({ item, name: "是否变形", isPass });
  expect(withPicked([point("支护", ""), point("脚手架", "")], [point("支护", false)])).toEqual([
    point("支护", false),
    point("脚手架", ""),
  ]);
  // Same name, different item: these are two points.
  expect(withPicked([point("支护", true)], [point("脚手架", true)])).toHaveLength(2);
});
