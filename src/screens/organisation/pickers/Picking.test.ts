import { CompanyPicking, ProjectPicking } from "./Picking";
import type { CompanyContactParams, MixCompanyContactParams } from "./pickerParams";

const people = [{ id: "a" }, { id: "b" }];
const whole = { id: "0" };
const departments = [{ id: "c" }, { id: "d" }];

test.each<[string, CompanyContactParams | MixCompanyContactParams]>([
  ["已选择: 2人", { type: "staff", staffValue: people }],
  ["已选择: 2部门(含子部门)", { type: "dept", deptValue: departments }],
  ["已选择: 2部门", { type: "dept", deptValue: departments, checkDisableNext: true }],
  ["已选择: 1企业, 2部门(含子部门)", { type: "dept", deptValue: [whole, ...departments] }],
  ["已选择: 2人 , 2部门(含子部门)", { staffValue: people, deptValue: departments }],
  ["已选择: 2人 , 0部门", { staffValue: people, checkDisableNext: false }],
])("the bar says %s", (text, params) => {
  expect(new CompanyPicking(params).summary()).toBe(text);
});

test("people and departments are handed over together, as copies, and once", () => {
  const confirm = jest.fn();
  const picking = new CompanyPicking({ staffValue: people, deptValue: departments, confirm });
  picking.confirm();
  picking.confirm();
  expect(confirm.mock.calls).toEqual([
    [people, departments],
    [[], []],
  ]);
  expect(confirm.mock.calls[0][0][0]).not.toBe(people[0]);
});

test("whom the caller locked is in every answer, also after one that was declined", () => {
  const hand = jest.fn();
  const picking = new ProjectPicking({ chosen: people, locked: ["a"], isSingle: false, hand });
  picking.confirm();
  picking.confirm();
  expect(hand.mock.calls).toEqual([[people], [[{ id: "a" }]]]);
});
