/*
 * Pins down the wording and the grouping of patrol rows. The tests build patrols from one complete
 * sample and override just the fields they are about. They separate three cases that are easily
 * confused: not checked, checked without findings, and checked with some.
 */
import type { PatrolDay } from "./MoreRecords";
import { crewText, dangerText, machinesText, patrolGroup, placeText } from "./patrolRows";

/**
 * The given fields are spread last so that they win over the sample's, even when they are null.
 */
const patrol = (fields: Partial<PatrolDay>): PatrolDay => ({
  id: "1",
  patrolDate: "2026-12-22 09:00:00",
  unitEngineer: { id: "7", name: "1#楼" },
  location: "三层",
  job: "钢筋绑扎",
  progressCheck: null,
  securityCheck: null,
  ...fields,
});

test("what wasn't looked at is said so", () => {
  // The numbers are filled in on purpose: isNeedCheck being false must hide them.
  const unchecked = patrol({
    progressCheck: {
      isNeedCheck: false,
      manageMan: 3,
      builderMan: 9,
      devices: [{ name: "塔吊", quantity: 1 }],
    },
  });
  expect(crewText(unchecked)).toBe("施工人员: 未检查  管理人员: 未检查");
  expect(machinesText(unchecked)).toBe("机械情况: 未检查");
  expect(dangerText(unchecked)).toBe("是否存在安全隐患: 未检查");
});

test("a check without findings differs from none", () => {
  const checked = patrol({
    progressCheck: { isNeedCheck: true, manageMan: 0, builderMan: 12, devices: [] },
    securityCheck: { isNeedCheck: true, dangers: [] },
  });
  expect(crewText(checked)).toBe("施工人员: 12 人  管理人员: 0 人");
  expect(machinesText(checked)).toBe("机械情况: 未检查");
  expect(dangerText(checked)).toBe("是否存在安全隐患: 否");
  // A danger counts by being in the list, even if its source is null.
  const found = patrol({ securityCheck: { isNeedCheck: true, dangers: [{ dangerSource: null }] } });
  expect(dangerText(found)).toBe("是否存在安全隐患: 是");
});

test("a patrol says what is known of its place", () => {
  expect(placeText(patrol({ location: "" }))).toBe("1#楼+钢筋绑扎");
  expect(placeText(patrol({ unitEngineer: null, location: null, job: null }))).toBe(
    "作业面信息待完善",
  );
});

test("patrols of one unit project stand together", () => {
  const other = { id: "8", name: "2#楼" };
  const patrols = [
    patrol({ id: "a" }),
    patrol({ id: "b", unitEngineer: other }),
    patrol({ id: "c" }),
  ];
  // The third patrol moves up to the first, whose unit it shares, and the second keeps its own
  // group.
  expect(patrolGroup(patrols).map((group) => group.map(({ id }) => id))).toEqual([
    ["a", "c"],
    ["b"],
  ]);
});
