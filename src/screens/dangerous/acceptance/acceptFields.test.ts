/*
 * Tests the conversions between a stored acceptance, a copy and the form, and the messages that
 * hold back a commit. The data is cut down to the fields each case needs, hence the casts.
 */
import {
  type AcceptFields,
  acceptChecks,
  copyOf,
  newAccept,
  toAcceptFields,
  toAcceptInput,
} from "./acceptFields";
import type { Accept, ListedAccept } from "./DangerousAcceptStore";

/**
 * isMaster and desc are there to prove that fields without an input survive the round trip.
 */
const failed = { name: "坑内是否有积水", isPass: false, isMaster: true, desc: "东南角" };

test("an acceptance that is sent again keeps what no form shows", () => {
  const problem = { id: "7", hiddenDangerLevelName: "SeveGreatre", dangerousEngineer: { id: "3" } };
  const accept = { id: "1", dangerEngineerId: "3", checkItems: [failed], problems: [problem] };
  const sent = toAcceptInput(toAcceptFields(accept as unknown as Accept), "9");
  expect(sent.checkItems).toEqual([failed]);
  // The hiddenTypeId comes from the problem's own dangerousEngineer, as the conversion sees
  // nothing but the problem.
  expect(sent.problems).toEqual([expect.objectContaining({ id: "7", hiddenTypeId: "3" })]);
});

test("a copy begins with every check passed and nothing else found", () => {
  const listed = { dangerEngineerId: "3", checkItems: [failed], isPass: false };
  const form = newAccept(copyOf(listed as unknown as ListedAccept));
  expect(form).toMatchObject({ work: { id: "3" }, isPass: true, problems: [], files: [] });
  // The source failed both as a whole and in its one check, yet the copy has both as passed.
  expect(form.checkItems.map(({ isPass }) => isPass)).toEqual([true]);
});

test("what a submission lacks is told one by one; a draft may lack anything", () => {
  const start: AcceptFields = {
    ...newAccept(),
    problems: [{ isComplete: false }],
    supervisors: [],
    acceptTime: "",
  };
  // The steps add up, and each one cures just the lack reported before it. Their order must follow
  // that of acceptChecks. The failed check in the third step is enough, since only an empty list
  // is refused.
  const steps: Partial<AcceptFields>[] = [
    {},
    { work: { id: "3" } as AcceptFields["work"] },
    { checkItems: [failed] },
    { problems: [{ isComplete: true }] },
    { supervisors: [{ id: "1", name: "周建国" }] },
    { acceptTime: "2026-12-22 08:00" },
  ];
  let form = start;
  const firstOf = (isCommit: boolean) =>
    acceptChecks(form, isCommit).find(([isMissing]) => isMissing)?.[1];
  expect(firstOf(false)).toBeUndefined();
  const told = steps.map((step) => {
    form = { ...form, ...step };
    return firstOf(true);
  });
  expect(told).toEqual([
    "请选择危大工程",
    "请添加检查项",
    "请完善问题",
    "请选择验收人",
    "请选择验收时间",
    undefined,
  ]);
});
