import { areComplete, entryProblem, exitProblem, stayText } from "./stays";

const stays = [
  { inDate: "2023-01-01", outDate: "2023-03-01" },
  { inDate: "2023-04-01", outDate: "" },
];

test("a stay begins when the one before has ended, and ends after it began", () => {
  expect(entryProblem(stays, 1, "2023-02-01")).toBe("进场时间不能小于上次退场时间");
  expect(entryProblem(stays, 1, "2023-03-01")).toBeNull();
  expect(entryProblem(stays, 0, "2020-01-01")).toBeNull();
  expect(exitProblem(stays, 1, "2023-03-31")).toBe("退场时间不能小于进场时间");
  expect(exitProblem(stays, 1, "2023-04-01")).toBeNull();
});

test("only the last stay may be open", () => {
  expect(areComplete([])).toBe(true);
  expect(areComplete(stays)).toBe(true);
  expect(areComplete([...stays, { inDate: "2024-01-01", outDate: "" }])).toBe(false);
  expect(areComplete([{ inDate: "", outDate: "" }])).toBe(false);
});

test("the latest stay is told by duty when it is open", () => {
  expect(stayText(stays, true)).toBe("2023-04-01~至今");
  expect(stayText(stays, false)).toBe("2023-04-01~未知");
  expect(stayText([], false)).toBe("未知~未知");
});
