/*
 * Drives the attendance page of a running app through the words on its screen, and reaches into
 * the same app's backend tables to set the scene and to check results. Rows are prepared before
 * `openClock` signs in and opens the page, so that the page meets them as they should be. A walk
 * fails when an awaited text doesn't come up or when a stored row isn't what the steps should have
 * left.
 */
import { localTime } from "../backend/core/localTime";
import type { App } from "./app";
import { goBack, pressButton, shown, write } from "./forms";
import { beginYesterday, DAY, leaveOpen } from "./night";
import type { Walk } from "./walk";

const SUPERVISOR = "13800000002";

const staffIn = ({ backend }: App) => {
  const staff = backend.db.of("staffs").find(({ mobile }) => mobile === SUPERVISOR);
  if (!staff) throw new Error("The supervisor isn't there");
  return staff;
};

/** Work that lasts from midnight to midnight: walks run at all hours and on all days. */
function workAlways({ backend }: App) {
  // Work ends at 23:59, so a second punch soon after the first counts as leaving early at nearly
  // any hour.
  const shiftTimes = [{ workStart: "00:00+0", workEnd: "23:59+0" }];
  const days = ["Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday", "Sunday"];
  for (const group of backend.db.of("attendanceGroups").all()) {
    // 1440 is 24 × 60, the minutes of a full day.
    const weekDays = days.map((day) => ({ flexMinutes: 1440, isOpenSet: false, shiftTimes, day }));
    // Changes the row objects in place; no separate call stores them.
    Object.assign(group, { flexMinutes: 1440, restOnHoliday: false, weekDays });
  }
}

async function openClock(app: App) {
  await app.signIn({ mobile: SUPERVISOR });
  await app.press("考勤");
}

const walks: Record<string, Walk> = {
  "work begins in time and ends early, with the reason": async (app) => {
    workAlways(app);
    await openClock(app);
    await app.see("已进入考勤范围");
    await shown(app, "上班打卡").click();
    await pressButton(app, "我知道了");
    await shown(app, "早退打卡").click();
    await app.type(app.page.getByPlaceholder("请填写打卡备注（选填）"), "去医院");
    await pressButton(app, "提交");
    await pressButton(app, "我知道了");
    await app.see("早退");
    await app.see("更新打卡>");
  },

  "whoever leaves the page open overnight punches in the morning": async (app) => {
    workAlways(app);
    await beginYesterday(app);
    await openClock(app);
    // The first ten characters are the date, and YYYY-MM-DD becomes YYYY.MM.DD, as the page writes
    // it. Seeing yesterday here proves that the page is the old one before it is left open.
    await app.see(
      localTime(Date.now() - DAY)
        .slice(0, 10)
        .replaceAll("-", "."),
    );
    await leaveOpen(app);
    await shown(app, "上班打卡").click();
    await app.see("我知道了");
  },

  "a punch from outside and from a strange phone: over the map, and with the face": async (app) => {
    const { page, backend } = app;
    workAlways(app);
    const { id } = staffIn(app);
    const config = { startNotice: false, startMinute: 0, endNotice: false, endMinute: 0 };
    const phone = { deviceId: "another", deviceName: "另一部手机" };
    // The row goes under the staff's own id, and its device is not the one the walk runs on.
    backend.db.of("staffCardConfigs").insert({ id, ...config, ...phone, faceUrl: "" });
    // Set before the page opens, so its first position is already outside.
    await page.context().setGeolocation({ latitude: 31.3, longitude: 121.6 });
    await openClock(app);
    await shown(app, "外勤上班打卡").click();
    await app.type(page.getByPlaceholder("请输入备注"), "去业主单位");
    // Whoever breaks off finds the remark again.
    await goBack(app);
    await shown(app, "外勤上班打卡").click();
    await app.press("重新定位");
    // The button pressed before ends in 上班打卡, so this pattern can't match it.
    await page.getByText(/外勤打卡$/).click();
    await app.see("录入成功后，可进行人脸打卡");
    await pressButton(app, "拍照");
    await pressButton(app, "提交");
    await pressButton(app, "我知道了");
    await app.see("外勤");
    const punched = backend.db
      .of("attendanceDays")
      .find((day) => day.staffId === id && day.cards[0]?.isFaceCard === true);
    // The remark was typed once, before going back, so finding it stored proves that it outlived
    // the break. A day that wasn't found fails here too.
    if (punched?.cards[0]?.remark !== "去业主单位") throw new Error("The punch isn't stored");
  },

  "a missed punch is found in the calendar and made up for": async (app) => {
    const { page, backend } = app;
    const { id } = staffIn(app);
    const [missed] = backend.db
      .of("attendanceDays")
      .filter((day) => day.staffId === id && day.cards.some(({ punchTime }) => !punchTime));
    if (!missed) throw new Error("Nothing was missed");
    await openClock(app);
    await app.press("统计");
    await app.press("打卡月历");
    // `Number` drops leading zeros, "03" becoming 3, as the calendar's labels have none.
    const [year, month, day] = missed.date.split("-").map(Number);
    // Either text will do, so the walk runs on working days and days off.
    await page.getByText(/^(默认班次|当前休息日)$/).waitFor();
    // `getMonth` counts from zero. One step back reaches last month and no further, so the missed
    // day must lie in this month or that one.
    if (month !== new Date().getMonth() + 1) await shown(app, "上个月").click();
    await page
      .getByRole("radio", { name: `${year}年${month}月${day}日` })
      .first()
      .click();
    await app.see("缺卡");
    await page.getByText("申请补卡>").last().click();
    await write(app, "补卡原因", "手机没电");
    await pressButton(app, "提交");
    await app.see("补卡·审批中");
  },
};

export default walks;
