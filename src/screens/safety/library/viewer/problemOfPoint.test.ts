/*
 * Checks how a check point's question turns into a problem and into a rule.
 */
import { asRule, problemOfPoint } from "./problemOfPoint";

const danger = { id: "7", name: "高处作业", checkItemNum: 1, checkPointNum: 1, checkItems: [] };
const item = {
  id: "1",
  name: "临边防护",
  isEnsureProject: true,
  pointNum: 1,
  checkBasis: null,
  checkPoints: [],
};

// The second row has the question word twice, so replacing just the first would fail. The third
// has none and must stay unchanged.
test.each([
  ["是否挂设安全网", "未挂设安全网", "应挂设安全网"],
  ["是否验收、是否挂牌", "未验收、未挂牌", "应验收、应挂牌"],
  ["现场有积水", "现场有积水", "现场有积水"],
])("%s", (name, desc, rule) => {
  expect(problemOfPoint(danger, item, { id: "2", name })).toMatchObject({
    name: "高处作业",
    hiddenPoints: [`【临边防护】 ${name}`],
    desc,
  });
  expect(asRule(name)).toBe(rule);
});
