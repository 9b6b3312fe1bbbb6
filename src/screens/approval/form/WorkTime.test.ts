/*
 * Tests WorkTime with mocked attendance rules and a plain object as the form. The tests set dates
 * and rule answers, call prepare or dateChanged, and then check both the state of WorkTime and
 * what it wrote into the form. Two of them hold an answer back or change the form while it is on
 * its way.
 */
import type { Answer } from "@/components/customForm/answers";
import type { HolidayBalance } from "./attendanceGql";
import * as attendanceRules from "./attendanceRules";
import { WorkTime } from "./WorkTime";

// The mocked functions return undefined until a test gives them an answer.
jest.mock("./attendanceRules");
jest.mock("@/platform/toast", () => ({ showToast: jest.fn() }));

const rules = jest.mocked(attendanceRules);
const submitter = {
  companyId: "1",
  staffId: "2",
  staffName: "",
  departmentId: "",
  departmentName: "",
};

/**
 * A negative balance means no limit, as WorkTime only counts balances of 0 or more.
 */
const leave = (id: string, name: string, balance: number): HolidayBalance => ({
  id,
  holiday: { id, name, unitType: "Day" },
  balance,
  unitType: "Day",
});

/**
 * The values are exposed so that a test can write to them directly, as a user typing would.
 */
function formOf(values: Record<string, string> = {}) {
  const inputs = ["请假类型", "开始时间", "结束时间", "时长", "加班补偿"].map((title) => ({
    title,
    inputType: "",
  }));
  return {
    inputs,
    values,
    textOf: (title: string) => values[title] ?? "",
    set: (title: string, { text = "" }: Partial<Answer>) => {
      values[title] = text;
    },
  };
}

/**
 * Waits for a timer, by which time the promise callbacks already queued have run.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

test("a leave longer than what is left can't be sent, until it fits or another is chosen", async () => {
  const rows = [leave("annual", "年假", 2), leave("private", "事假", -1)] as const;
  rules.getStaffHolidayBalanceList.mockResolvedValue([...rows]);
  const form = formOf({ 请假类型: "年假", 开始时间: "2026-05-04", 结束时间: "2026-05-05" });
  const time = new WorkTime(form, submitter, "Leave");
  await time.prepare();
  // A sent sheet names its leave; its dates may be in other units.
  expect(form.values).toMatchObject({ 请假类型: "annual", 开始时间: "", 结束时间: "" });
  expect(time.tips).toBe("年假剩余2天");

  const ask = async (days: number) => {
    rules.calculateDuration.mockResolvedValue(days);
    // Set again on each call because choosing a leave clears the dates.
    Object.assign(form.values, { 开始时间: "2026-05-04", 结束时间: "2026-05-06" });
    await time.dateChanged();
    return time.blocked;
  };
  // 3 days exceed the 2 that are left, while exactly 2 still fit.
  expect(await ask(3)).toBe("余额不足");
  expect(await ask(2)).toBe("");
  expect(form.values.时长).toBe("2");
  await ask(3);
  // Choosing another leave lifts the block at once, without a new question.
  time.chooseLeave(rows[1]);
  expect(time.blocked).toBe("");
  // The balance of -1 sets no limit, so even 30 days pass.
  expect(await ask(30)).toBe("");
});

test("the answer to the newest dates counts", async () => {
  const form = formOf({ 开始时间: "2026-05-04 08:30", 结束时间: "2026-05-04 12:00" });
  const time = new WorkTime(form, submitter, "OutWork");
  let late: (hours: number) => void = () => {};
  rules.calculateDuration.mockReturnValueOnce(
    new Promise<number>((resolve) => {
      late = resolve;
    }),
  );
  // Runs up to calculateDuration before it returns, so it takes the pending promise and the next
  // call gets the 8.
  const first = time.dateChanged();
  rules.calculateDuration.mockResolvedValueOnce(8);
  await time.dateChanged();
  // The form waits for the older answer too: it is over only when both have come.
  expect(time.asking).toBe(1);
  late(3.5);
  await first;
  // The late 3.5 belongs to an older round and is dropped, yet it still brings asking down to 0.
  expect([form.values.时长, time.asking]).toEqual(["8", 0]);
});

test("what was typed while an answer was on its way stays", async () => {
  const form = formOf({ 开始时间: "2026-05-04 18:00", 结束时间: "2026-05-04 21:00", 时长: "1" });
  const time = new WorkTime(form, submitter, "OverTime");
  rules.getDateType.mockResolvedValue("Work");
  rules.calculateDuration.mockResolvedValue(3);
  const answer = time.dateChanged();
  // The question was asked while the field held "1"; as it now differs, the answer 3 is not
  // written.
  form.values.时长 = "2.5";
  await answer;
  expect(form.values.时长).toBe("2.5");
});

test("overtime is made good as the day's rule says, or as whoever worked chooses", async () => {
  const pay = (payType: string) => ({ payOvertime: true, payType });
  rules.getStaffOverTimeRule.mockResolvedValue({
    getStaffOverTimeRule: {
      id: "1",
      weekdayDetail: pay("OverTimePay"),
      restDayDetail: pay("EmployeeSelection"),
      holidayDetail: pay("Compensation"),
    },
    getCompanyAttendanceConfig: { id: "1", overTimeUnit: "HalfDay" },
  });
  const form = formOf();
  const time = new WorkTime(form, submitter, "OverTime");
  await time.prepare();
  expect([time.unit, time.unitText]).toEqual(["HalfDay", "天"]);
  // Work comes first and fills in a text, so Rest also shows that the text is cleared once there
  // is a choice.
  for (const [dateType, choosesPay, text] of [
    ["Work", false, "计为加班费"],
    ["Rest", true, ""],
    ["Holiday", false, "计为调休"],
  ] as const) {
    rules.getDateType.mockResolvedValue(dateType);
    // Only the first ten characters are used to find the kind of day. With no end set, no duration
    // is asked for.
    form.values.开始时间 = "2026-05-04+0";
    await time.dateChanged();
    await settle();
    expect([time.choosesPay, form.values.加班补偿]).toEqual([choosesPay, text]);
  }
});

test("whoever worked longer chooses where the day's rule can't be read", async () => {
  // The failure is caught inside WorkTime, so dateChanged still resolves, and the empty pay field
  // opens the choice.
  rules.getDateType.mockRejectedValue({ code: "NETWORK", message: "" });
  const form = formOf({ 开始时间: "2026-05-04 18:00" });
  const time = new WorkTime(form, submitter, "OverTime");
  await time.dateChanged();
  await settle();
  expect(time.choosesPay).toBe(true);
});
