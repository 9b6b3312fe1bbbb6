/*
 * Checks which form of progress a phase's row gets, and how its plan dates are joined.
 */
import { planText, progressOf } from "./phaseWork";

// The same "Completed" at 100 gives a word for a work package but a full bar for any other phase.
// "NotStarted" at 30 shows that a package's word ignores its percentage.
test.each([
  [true, "OnGoing", 0, { percent: 0 }],
  [true, "NotStarted", 30, { text: "未开始", color: "#FFB00C" }],
  [true, "Completed", 100, { text: "已完成", color: "#35B2FF" }],
  [true, null, 50, null],
  [false, "OnGoing", 0, null],
  [false, "Completed", 100, { percent: 100 }],
])("package: %s, %s at %s%%", (isWorkPackage, status, progress, shown) => {
  expect(progressOf({ isWorkPackage, status, progress })).toEqual(shown);
});

test("a plan names the dates that it has", () => {
  expect(planText({ planStartDate: "2026-01-01", planEndDate: "2026-02-01" })).toBe(
    "2026-01-01 至 2026-02-01",
  );
  expect(planText({ planEndDate: "2026-02-01" })).toBe("2026-02-01");
});
