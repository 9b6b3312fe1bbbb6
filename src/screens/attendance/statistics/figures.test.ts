/*
 * Checks what the statistics pages show for given back-end answers. One test hands a partial staff
 * answer straight to staffFigures; the other replaces the query method of the shared real-time
 * store's client, so the store builds its categories from fixed counts.
 */
import realTimeDetail from "./RealTimeDetailStore";
import type { StaffStat } from "./StatisticsStore";
import { staffFigures } from "./staffFigures";

/**
 * The answer is keyed by the query's name, as the store reads it. A second call puts a new answer
 * on the same spy.
 */
const answer = (name: string, data: object) =>
  jest.spyOn(realTimeDetail.graphClient, "queryWrap").mockResolvedValue({ [name]: data });

test("a staff member's figures carry their units, each kind of leave stands for itself", () => {
  // The cast lets most fields be left out, which is what puts the zero fallbacks to the test.
  const stat = {
    lateInfo: { lateNum: 2, lateMinutes: 35, details: ["12-14 迟到18分钟", null] },
    overtimeInfo: { overtime: "3小时", details: null },
    leaveDetails: [
      { holidayId: "annual", holidayName: "年假", duration: "2天", details: ["12-01"] },
      { holidayId: "sick", holidayName: "病假", duration: null, details: [] },
    ],
  } as unknown as StaffStat;
  const rows = staffFigures(stat);
  expect(rows.map(({ label, value }) => `${label} ${value}`)).toEqual([
    "出勤天数 0天",
    "休息天数 0天",
    "迟到次数 2次，共35分钟",
    "早退次数 0次，共0分钟",
    "缺卡次数 0次",
    "旷工天数 0天",
    "外勤次数 0次",
    "外出 0",
    "出差 0",
    "年假 2天",
    "病假 0",
    "加班 3小时",
    "补卡申请 0次",
  ]);
  // Row 2 is the late one; the null among its details is dropped.
  expect(rows[2]?.details).toEqual(["12-14 迟到18分钟"]);
});

test("a day's list offers the categories that somebody is in", async () => {
  answer("getAttendanceRealTimeCardedDetail", { allCardNum: 3, lateNum: 0, outWorkNum: 2 });
  expect(await realTimeDetail.getAttendanceRealTimeCardedDetail("OutWork")).toEqual({
    type: "OutWork",
    total: 3,
    tags: [
      { type: "All", label: "全部", count: 3 },
      { type: "OutWork", label: "外勤", count: 2 },
    ],
    staffs: [],
  });
  // toMatchObject still compares arrays in full, so the empty tags prove that allMissCardNum alone
  // brings up no category.
  answer("getAttendanceRealTimeUnCardDetail", { allUnCardNum: 0, allMissCardNum: 4 });
  expect(await realTimeDetail.getAttendanceRealTimeUnCardDetail()).toMatchObject({
    type: "AllUnCard",
    total: 0,
    tags: [],
  });
});
