/*
 * Runs walk records through passing, failing, removing and checking again, without any screen.
 */
import { emptyWalk, walkRules, withChecks, withoutPoint } from "./walkRecord";

const check = (name: string, isPass: boolean) => ({
  checkPoint: [{ name: "配电箱", point: [{ name, isPass }] }],
});
/**
 * Gives the message of the first broken rule, so the order in walkRules decides the result.
 */
const complaint = (walk: typeof emptyWalk) => walkRules(walk).find(([missing]) => missing)?.[1];

it("describes a problem while a point fails, and forgets it with the last one", () => {
  const passed = withChecks(emptyWalk, check("是否接地", true));
  expect(complaint(passed)).toBeUndefined();

  const failed = withChecks(passed, check("是否上锁", false));
  expect(failed).toMatchObject({
    qualifiedItems: ["【配电箱】 是否接地"],
    hiddenPoints: ["【配电箱】 是否上锁"],
    desc: "未上锁",
  });
  // Severity has its default and desc was made from the point's name, so the missing picture is
  // the first complaint.
  expect(complaint(failed)).toBe("请上传至少一张图片");
  // The changed severity shows that removal resets the problem fields too.
  expect(withoutPoint({ ...failed, severity: "Severe" }, "hiddenPoints", 0)).toEqual(passed);
});

it("moves a point that passes now out of the problem", () => {
  const failed = withChecks(emptyWalk, check("是否上锁", false));
  expect(withChecks(failed, check("是否上锁", true))).toEqual({
    ...emptyWalk,
    qualifiedItems: ["【配电箱】 是否上锁"],
  });
});
