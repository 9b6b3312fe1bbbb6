/*
 * Checks how `groupRules` orders and merges: two rules worth 2 share a group in input order, a
 * null score counts as 0, an unknown code gets an empty name, and 0.5 comes last.
 */
import { groupRules } from "./scores";

const rule = (code: string, score: number | null) => ({
  code,
  score,
  name: null,
  desc: null,
  limitType: null,
  limit: null,
});

test("rules stand by what they are worth, odd values last", () => {
  const groups = groupRules([
    rule("Meeting", 10),
    rule("Punch", 0.5),
    rule("SiteAccept", 2),
    rule("LotAccept", 2),
    rule("unheard of", null),
  ]);
  expect(groups).toEqual([
    { score: 0, names: [""] },
    { score: 2, names: ["进场验收", "工程验收"] },
    { score: 10, names: ["会议纪要"] },
    { score: 0.5, names: ["正常打卡"] },
  ]);
});
