/*
 * Checks which text `problemTag` prefers when a record offers several, and what it falls back to.
 */
import { problemTag } from "./items";

const deepPit = { dangerousEngineerType: { name: "深基坑工程" } };

// The fifth row has the level but no hidden type name, so the type's label is used.
test.each([
  [{ type: "Quality", qualityType: "Material" }, "质量问题-材料"],
  [{ type: "Quality" }, "质量问题"],
  [{ type: "Security", qualityType: "Material" }, "安全问题"],
  [{ type: "Security", hiddenDangerLevelName: "General", hiddenTypeName: "临时用电" }, "临时用电"],
  [{ type: "Security", hiddenDangerLevelName: "General" }, "安全问题"],
  [{ type: "Security", dangerousEngineer: deepPit }, "深基坑工程"],
])("%j is tagged %s", (problem, tag) => {
  expect(problemTag(problem)).toBe(tag);
});
