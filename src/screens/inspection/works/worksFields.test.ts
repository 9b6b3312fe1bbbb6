/*
 * Checks which message an incomplete form gives on commit, that a draft gives none, and how failed
 * points become a suggested problem.
 */
import { newWorks, suggestProblem, type WorksFields, worksChecks } from "./worksFields";

/**
 * Passes every check as it stands, so a row spoils only what it is about.
 */
const works = (fields: Partial<WorksFields> = {}): WorksFields => ({
  ...newWorks(),
  unitEngineerId: "1",
  type: "检验批",
  content: "钢筋",
  buildOrgId: "2",
  ...fields,
});

test.each<[Partial<WorksFields>, string | undefined]>([
  [{}, undefined],
  [{ unitEngineerId: "", type: "" }, "请选择单位工程"],
  [{ isHidden: null }, "请选择是否隐蔽工程"],
  [{ people: [] }, "请选择验收人"],
  [
    {
      checkItems: [
        { name: "A", isPass: true },
        { name: "B", isPass: null },
      ],
    },
    "请完善检查项结果",
  ],
  [{ problems: [{ isComplete: false }] }, "请完善问题信息"],
])("works with %p lack: %s", (fields, message) => {
  // The first failing check wins, so the row without unit and type expects the unit's message.
  const missing = (isCommit: boolean) =>
    worksChecks(works(fields), isCommit).find(([isMissing]) => isMissing)?.[1];
  expect(missing(true)).toBe(message);
  expect(missing(false)).toBeUndefined();
});

test("failed points are numbered among themselves in the problem that the user tracks", () => {
  // 甲 passes, so 乙 and 丙 become 1 and 2 rather than 2 and 3.
  const checkItems = ["甲", "乙", "丙"].map((name) => ({ name, isPass: name === "甲" }));
  const problem = { desc: "1.乙\n2.丙", trackerId: "9" };
  expect(suggestProblem(works({ checkItems }), "9")).toMatchObject(problem);
  expect(suggestProblem(works(), "9")).toBeNull();
});
