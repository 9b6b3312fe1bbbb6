/*
 * Tests the statistics on two levels: by writing punches into the database and summing up the
 * days, and by asking queries as users with different rights. The clock is set to a fixed evening,
 * which decides which days are over and which are still to come. All tests share one backend, so
 * what one leaves behind is seen by those after it.
 */
import { groupOf } from "../attendance/groupOf";
import { dayId, judge, momentOf, rowOf } from "../clock/day";
import { askAs, testBackend } from "../testing";
import { readPeriod } from "./staffPeriod";
import { summaryOf } from "./summaries";

// A Wednesday; the supervisor works from 08:30 to 17:30 with a break of an hour.
jest.useFakeTimers({ now: new Date("2026-12-23T20:00"), advanceTimers: true });

const backend = testBackend();

const MANAGER = "1";
const SUPERVISOR = "2";
const GROUP_MANAGER = "5";

/**
 * Gives the first field of the answer, so a query should ask for one thing only. An error isn't
 * thrown but returned as its code, which lets tests compare refusals like any other value.
 */
async function ask(userId: string, query: string, variables = {}) {
  const { data, errors } = await askAs(backend, userId, query, variables);
  return errors ? errors[0].extensions.code : Object.values(data)[0];
}

function staffOf(userId: string) {
  const staff = backend.db.of("staffs").find((row) => row.userId === userId);
  if (!staff) throw new Error("nobody");
  return staff;
}

/** Makes a day what these punches ("HH:mm", "" for none) made of it. */
function work(staffId: string, date: string, punches: string[]) {
  const { db } = backend;
  // Drops what an earlier case stored for this day, so that cases don't build on each other's
  // punches.
  db.of("attendanceDays").delete(dayId(staffId, date));
  const row = rowOf(db, staffId, date);
  row.cards = row.cards.map((card, at) => {
    // Punches belong to cards by position: the first to the start of the shift, the second to its
    // end.
    const time = punches[at];
    if (!time) return card;
    const statuses = judge(date, card, momentOf(date, time), groupOf(db, staffId, date));
    return { ...card, punchTime: `${date} ${time}:00`, statuses };
  });
  // A day without punches stays without a row, as it is for someone who never came.
  if (punches.some(Boolean)) db.of("attendanceDays").insert(row);
}

// From 08:20 to 17:30 is 9 hours 10 minutes; less the break, 8.17 remain, rounded to 8.2. 08:47 is
// 17 minutes after 08:30. Leaving at 17:00 makes 8.5 hours less one, so 7.5. A start at 10:45
// counts as late and as an absence at once, whereas a day without any punch is an absence and has
// no missed cards.
test.each<[string, string[], object]>([
  ["in time", ["08:20", "17:30"], { workHours: 8.2, actualAttendanceDays: 1 }],
  ["late", ["08:47", "17:30"], { lateNum: 1, lateMinutes: 17, absentDays: 0 }],
  ["so late that it is an absence", ["10:45", "17:30"], { lateNum: 1, absentDays: 1 }],
  ["early", ["08:30", "17:00"], { earlyNum: 1, earlyMinutes: 30, workHours: 7.5 }],
  ["without an end", ["08:30", ""], { missCardNum: 1, absentDays: 0, workHours: 0 }],
  ["absent", ["", ""], { missCardNum: 0, absentDays: 1, actualAttendanceDays: 0 }],
])("a day %s", (_, punches, expected) => {
  const staff = staffOf(SUPERVISOR);
  // A week before the fixed clock, so the shift is over and a missing punch is final.
  const day = "2026-12-16";
  work(staff.id, day, punches);
  expect(summaryOf(readPeriod(backend.db, staff, day, day))).toMatchObject(expected);
});

test("leave that was granted excuses from a day, and is counted; days to come count for nothing", () => {
  const { db } = backend;
  const staff = staffOf(SUPERVISOR);
  // Leaves the day without punches, so only an excuse can keep it from being an absence.
  work(staff.id, "2026-12-22", ["", ""]);
  const [sheet] = db.of("flowSheets").all();
  const leave = db.of("flowApps").find(({ appType }) => appType === "Leave");
  if (!sheet || !leave) throw new Error("no leave");
  const dataOf = (values: Record<string, string>) =>
    Object.entries(values).map(([title, value]) => ({ inputType: "", title, value }));
  const day = { 请假类型: "annual", 开始时间: "2026-12-22", 时长: "1", unitType: "Day" };
  const ask = { ...sheet, flowAppId: leave.id, staffId: staff.id, sheetData: dataOf(day) };
  // The sheet is copied from an existing one, whose id must not be carried over.
  const { id } = db.of("flowSheets").insert({ ...ask, id: undefined, status: "Approving" });
  const figures = () => summaryOf(readPeriod(db, staff, "2026-12-22", "2026-12-22"));
  // Leave that still waits for approval excuses nothing and adds no hours.
  expect(figures()).toMatchObject({ absentDays: 1, leaveHours: 0 });
  db.of("flowSheets").update(id, { status: "Approved" });
  expect(figures()).toMatchObject({ absentDays: 0, leaveHours: 8 });
  // The period is cut at today, the 23rd, which lies before its first day, so no day is read.
  expect(readPeriod(db, staff, "2026-12-24", "2026-12-31").days).toEqual([]);

  // With leave until 10:00, a punch at 10:20 is 20 minutes late and not the 110 it would be from
  // 08:30. The sheet is changed before the call of work, which judges the punches and stores the
  // result.
  const morning = { 开始时间: "2026-12-22 08:30", 结束时间: "2026-12-22 10:00" };
  db.of("flowSheets").update(id, { sheetData: dataOf({ ...day, ...morning }) });
  work(staff.id, "2026-12-22", ["10:20", "17:30"]);
  expect(figures()).toMatchObject({ lateNum: 1, lateMinutes: 20 });
  // Otherwise the leave would count in the December figures of the tests that follow.
  db.of("flowSheets").delete(id);
});

const period = { companyId: "1", startDate: "2026-12-01", endDate: "2026-12-31" };

test("a figure of the company is as high as its list is long", async () => {
  const figures = await ask(
    MANAGER,
    `query($companyId: String!, $startDate: String!, $endDate: String!) {
      getAttendanceCompanyStat(companyId: $companyId, startDate: $startDate, endDate: $endDate) {
        Late: lateNum Early: earlyNum MissCard: missCardNum Absent: absentNum OutWork: outWorkNum
      }
    }`,
    period,
  );
  // The aliases in the query are the category names, so each key of the answer serves as the type
  // of the list.
  for (const [type, count] of Object.entries(figures as Record<string, number>)) {
    // One entry per page is enough, as totalElements counts the whole list.
    const query = { ...period, type, pageable: { page: 0, size: 1 } };
    const list = await ask(
      MANAGER,
      `query($query: AttendanceSumQuery!) {
        getCompanyAttendanceSummary(query: $query) { page { totalElements } }
      }`,
      { query },
    );
    // The type stands on both sides so that a failure shows which category is wrong.
    expect([type, list]).toEqual([type, { page: { totalElements: count } }]);
    // Without this, a category that nobody falls into would pass with 0 on both sides.
    expect(count).toBeGreaterThan(0);
  }
});

test("the company's figures are for those who look after attendance, a group's for its manager", async () => {
  const expected = (userId: string) =>
    ask(
      userId,
      `{ getAttendanceRealTimeStat(companyId: "1", date: "2026-12-22") { groupStaffNum } }`,
    ) as Promise<{ groupStaffNum: number }>;
  const [all, own] = [await expected(MANAGER), await expected(GROUP_MANAGER)];
  expect(own.groupStaffNum).toBeGreaterThan(0);
  expect(own.groupStaffNum).toBeLessThan(all.groupStaffNum);
  // The supervisor neither manages attendance nor any group, so they are refused instead of
  // getting a count of 0.
  expect(await expected(SUPERVISOR)).toBe("NO_PERMISSION");

  const personal = (userId: string, of: string) =>
    ask(
      userId,
      `{ getAttendanceStaffStat(
        staffId: "${staffOf(of).id}", startDate: "2026-12-01", endDate: "2026-12-31"
      ) { id } }`,
    );
  // Anyone may read their own figures, even without looking after attendance.
  expect(await personal(SUPERVISOR, SUPERVISOR)).toEqual({ id: staffOf(SUPERVISOR).id });
  expect(await personal(SUPERVISOR, MANAGER)).toBe("NO_PERMISSION");
});

test("a face is deleted by whoever manages attendance alone", async () => {
  const { id } = staffOf(SUPERVISOR);
  const remove = `mutation { companyStaffFaceUrlDelete(staffId: "${id}") { id } }`;
  const missing = '{ getCompanyNotEnterFaceUrlNum(companyId: "1") }';
  const before = await ask(MANAGER, missing);
  await ask(
    SUPERVISOR,
    `mutation { companyStaffCardConfigModify(form: { staffId: "${id}", faceUrl: "face.jpg" }) { faceUrl } }`,
  );
  expect(await ask(SUPERVISOR, remove)).toBe("NO_PERMISSION");
  // The supervisor could enter their own face, which takes one off the count, and the refused
  // deletion hasn't put it back.
  expect(await ask(MANAGER, missing)).toBe(Number(before) - 1);
  expect(await ask(MANAGER, remove)).toEqual({ id });
  expect(await ask(MANAGER, missing)).toBe(before);
});
