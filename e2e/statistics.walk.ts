/*
 * Browser scenarios for the attendance figures, as a manager and as a supervisor see them, and for
 * enrolling a face. They start with `openAttendance` and go down through the pages by visible
 * text. Since the figures depend on the day of the run, the texts are matched by pattern and not
 * by value.
 */
import type { App } from "./app";
import { goBack, pressButton, shown } from "./forms";
import type { Walk } from "./walk";

async function openAttendance(app: App, mobile: string) {
  await app.signIn({ mobile });
  await app.press("考勤");
}

const walks: Record<string, Walk> = {
  "who was late last month, how that person does, and back to the same month": async (app) => {
    const { page, press, see } = app;
    await openAttendance(app, "13800000001");
    await press("统计");
    await press("周月统计");
    await press("月");
    await shown(app, "上个月").click();
    // Read from the page, for instance "05-01 - 05-31", and not computed, so that the scenario
    // holds in any month. The same text must be there at the end.
    const period = await page.getByText(/^\d\d-01 - \d\d-\d\d$/).innerText();
    await press("迟到");
    await page
      .getByText(/^\d+分钟$/)
      .first()
      .click();
    await see("打卡月历");
    // Switching one person's page to weeks must not disturb the month chosen in the overview
    // behind it.
    await press("周");
    await press("迟到次数");
    await goBack(app);
    await page
      .getByText(/^\d+分钟$/)
      .first()
      .waitFor();
    await goBack(app);
    await see(period);
  },

  "the day's punches by category, and one person's calendar": async (app) => {
    const { page, press, see } = app;
    await openAttendance(app, "13800000001");
    await press("统计");
    await press("实时统计");
    await see("打卡人数/应到人数");
    await press("打卡明细");
    // Whatever the hour and the day, somebody works or rests.
    await page.getByText(/^未打卡\(\d+\)$/).click();
    await page.getByText(/^已打卡\(\d+\)$/).click();
    await goBack(app);
    await press("我的");
    await press("打卡月历");
    await see("考勤月历");
  },

  "a supervisor sees their own figures alone": async (app) => {
    await openAttendance(app, "13800000002");
    await app.press("统计");
    await app.see("考勤组: 现场监理组");
    if (await app.page.getByText("周月统计").count()) throw new Error("The company's are shown");
  },

  "a colleague's face is enrolled and deleted again": async (app) => {
    const { page, press, see, backend } = app;
    const { id } = backend.db.of("staffs").find(({ userId }) => userId === "2") ?? { id: "" };
    // A function, so that the stored row is read again after enrolling and after deleting.
    const faceUrl = () => backend.db.of("staffCardConfigs").get(id)?.faceUrl;
    await openAttendance(app, "13800000001");
    await press("设置");
    await press("安全设置");
    await press("人脸录入管理");
    await app.type(page.getByPlaceholder("搜索员工"), "李晓东");
    // Another of that name came before.
    await shown(app, "录入人脸李晓东").last().click();
    await pressButton(app, "拍照");
    await pressButton(app, "提交");
    await shown(app, "删除人脸李晓东").click();
    // The question before deletion is still open here, so the picture must be in the store.
    if (!faceUrl()) throw new Error("The face isn't stored");
    await press("确定");
    await shown(app, "删除人脸李晓东").waitFor({ state: "hidden" });
    // The list has loaded to its end before the store is looked at.
    await see("~ 加载完成 ~");
    if (faceUrl()) throw new Error("The face is still there");
  },
};

export default walks;
