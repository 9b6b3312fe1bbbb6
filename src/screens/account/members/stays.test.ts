/*
 * Checks which rule on stays is reported first, and how the latest stay reads as a text.
 */
import { stayChecks, stayText } from "./stays";

const stays = [
  { inDate: "2023-01-01", outDate: "2023-03-01" },
  { inDate: "2023-04-01", outDate: "" },
];

// Leaving and returning on one day is allowed, as the first row shows. The second returns on
// 2023-02-01, before 2023-03-01, which breaks the last rule alone.
test.each([
  ["2023-03-01", "2023-03-01", "", undefined],
  ["2023-03-01", "2023-02-01", "", "进场时间不能小于上次退场时间"],
  ["2022-12-31", "2023-04-01", "", "退场时间不能小于进场时间"],
  ["2023-03-01", "2023-04-01", "2023-03-31", "退场时间不能小于进场时间"],
  ["", "2023-04-01", "", "请完善进退场时间"],
  ["2023-03-01", "", "", "请完善进退场时间"],
])("left %s, came again %s, left %s", (left, cameAgain, leftAgain, problem) => {
  const checks = stayChecks([
    { inDate: "2023-01-01", outDate: left },
    { inDate: cameAgain, outDate: leftAgain },
  ]);
  // Takes the first broken rule, so the order of the checks matters; none broken gives undefined.
  expect(checks.find(([isWrong]) => isWrong)?.[1]).toBe(problem);
});

test("the latest stay is told by duty when it is open", () => {
  expect(stayText(stays, true)).toBe("2023-04-01~至今");
  expect(stayText(stays, false)).toBe("2023-04-01~未知");
  expect(stayText([], false)).toBe("未知~未知");
});
