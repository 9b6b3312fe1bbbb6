/*
 * Tests what a choice of work does to the checks and problems of the form. The store's lookup of
 * last checks is replaced by answers that are prepared one at a time, so each choice that reaches
 * the store needs its own call of lastChecks first.
 */
import { AcceptForm } from "./AcceptForm";
import type { AcceptedWork } from "./acceptFields";
import acceptStore from "./DangerousAcceptStore";

jest.mock("@/platform/toast", () => ({ showToast: () => {} }));
jest.mock("@/platform/splash", () => ({ hideSplash: () => {} }));

const workAt = (id: string, location: string) => {
  const unitEngineers = [{ id: `unit ${id}`, name: location }];
  return { id, location, unitEngineers, dangerousEngineerType: null } as AcceptedWork;
};
const pit = workAt("1", "A区");
const crane = workAt("2", "东侧");

const lastChecks = (...names: string[]) =>
  jest
    .spyOn(acceptStore, "getAcceptDangerCheckItems")
    .mockResolvedValueOnce(names.map((name) => ({ name, isPass: true })));

const namesOf = ({ form }: AcceptForm) => form.checkItems.map(({ name }) => name);

test("the problem of what failed is the work's that is accepted in the end", async () => {
  const record = new AcceptForm();
  lastChecks("积水", "监测");
  await record.chooseWork(pit);
  // Nobody has judged yet, and both filled-in items are passed.
  expect(record.hasFailure).toBe(false);
  record.setCheckItems((items) => items.map((item) => ({ ...item, isPass: false })));
  // The two failed items no longer equal what was filled in, so this answer is added to them
  // instead of replacing them.
  lastChecks("吊索具");
  await record.chooseWork(crane);
  expect(record.hasFailure).toBe(true);
  record.generateProblem();
  expect(record.form.problems).toEqual([
    expect.objectContaining({ hiddenTypeId: "2", unitEngineerId: "unit 2", location: "东侧" }),
  ]);
  record.setCheckItems((items) => items.map((item) => ({ ...item, isPass: true })));
  expect(record.hasFailure).toBe(false);
});

test("a choice of work leaves what was judged, and the same work changes nothing", async () => {
  const record = new AcceptForm();
  lastChecks("积水", "监测");
  await record.chooseWork(pit);
  record.setCheckItems(([first, ...others]) => [{ ...first, isPass: false }, ...others]);
  // A new object with the same id returns before the lookup, so no answer is prepared for it.
  await record.chooseWork({ ...pit });
  expect(namesOf(record)).toEqual(["积水", "监测"]);
  lastChecks("积水", "吊索具");
  await record.chooseWork(crane);
  // "积水" was judged and stays, "监测" was untouched and goes, "吊索具" is new.
  expect(namesOf(record)).toEqual(["积水", "吊索具"]);
  expect(record.form.checkItems[0]?.isPass).toBe(false);
});
