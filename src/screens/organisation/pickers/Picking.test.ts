import type { HandOver } from "@/core/navigation/useHandOver";
import { CompanyPicking, ProjectPicking } from "./Picking";
import type { CompanyContactParams, MixCompanyContactParams } from "./pickerParams";

/**
 * Only an answer of false counts as declined; a confirm that returns nothing is accepted.
 */
const handOver: HandOver = async (confirm) => (await confirm()) !== false;
const people = [{ id: "a" }, { id: "b" }];
/**
 * The id "0" is counted as 企业 and not among the departments, hence 1企业, 2部门 for this one and two
 * others.
 */
const whole = { id: "0" };
const departments = [{ id: "c" }, { id: "d" }];

// checkDisableNext works in opposite directions: with a type, true drops the (含子部门) ending;
// without one, false does.
test.each<[string, CompanyContactParams | MixCompanyContactParams]>([
  ["已选择: 2人", { type: "staff", staffValue: people }],
  ["已选择: 2部门(含子部门)", { type: "dept", deptValue: departments }],
  ["已选择: 2部门", { type: "dept", deptValue: departments, checkDisableNext: true }],
  ["已选择: 1企业, 2部门(含子部门)", { type: "dept", deptValue: [whole, ...departments] }],
  ["已选择: 2人 , 2部门(含子部门)", { staffValue: people, deptValue: departments }],
  ["已选择: 2人 , 0部门", { staffValue: people, checkDisableNext: false }],
])("the bar says %s", (text, params) => {
  expect(new CompanyPicking(params, handOver).summary()).toBe(text);
});

test("people and departments are handed over together, as copies", () => {
  const confirm = jest.fn();
  new CompanyPicking({ staffValue: people, deptValue: departments, confirm }, handOver).confirm();
  expect(confirm.mock.calls).toEqual([[people, departments]]);
  expect(confirm.mock.calls[0][0][0]).not.toBe(people[0]);
});

test("the one that was declined can be pressed again, a list that was declined stays", async () => {
  const confirm = jest.fn(() => false);
  // The declined entry is removed again, so the second press chooses it anew and confirm is called
  // twice.
  const one = new ProjectPicking({ isSingle: true, handOver, confirm });
  await one.press(one.people, { id: "a" });
  await one.press(one.people, { id: "a" });
  expect(confirm.mock.calls).toEqual([[[{ id: "a" }]], [[{ id: "a" }]]]);

  const several = new ProjectPicking({ chosen: people, isSingle: false, handOver, confirm });
  await several.confirm();
  expect(several.people.items).toEqual(people);
});
