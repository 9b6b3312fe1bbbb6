/*
 * Walks through exams, study tasks and courses, mostly under bad conditions: a lost signal, a
 * closed page, time running out, two devices at once. Requests are blocked in the page and its
 * clock is moved on, while the backend keeps running untouched. Exam rows are taken from the
 * backend's tables and read again as they change, so `until` can wait for an answer or a result
 * that the screen doesn't show.
 */
import { type App, startApp } from "./app";
import { openBrowser } from "./browser";
import { goBack, openApplication, pressButton, shown, signInTo } from "./forms";
import type { Walk } from "./walk";

/** Until it is called off, nothing gets through to the back end. */
async function loseSignal({ page }: App) {
  // Requests fail at once instead of hanging. Only this page is cut off, and only from GraphQL, so
  // it can still be reloaded. The caller has to keep the returned function, which lifts the block.
  await page.route("**/graphql", (route) => route.abort());
  return () => page.unroute("**/graphql");
}

/**
 * Goes from the mobile to the user and from there to the staff row, as exams belong to staff and
 * not to users.
 */
const staffOf = ({ backend: { db } }: App, mobile: string) => {
  const user = db.of("users").find((row) => row.mobile === mobile);
  return db.of("staffs").find(({ userId }) => userId === user?.id)?.id;
};

/**
 * Hands out the row itself, so walks can hold on to it, shorten its duration and watch its answers
 * and status change.
 */
const examOf = (app: App, name: string, mobile: string) => {
  const { db } = app.backend;
  const task = db.of("examTasks").find((row) => row.name === name);
  const staffId = staffOf(app, mobile);
  const exam = db
    .of("requiredExams")
    .find((row) => row.taskId === task?.id && row.staffId === staffId);
  if (!exam) throw new Error(`${name} isn't set`);
  return exam;
};

/** Waits on the phone's own clock, which the exam goes by. */
const waitMinutes = ({ page }: App, minutes: number) =>
  page.evaluate((time) => {
    // Keeps the present `now` and adds to it, so repeated waits add up: one minute is 60,000 ms.
    // The time is passed as an argument because this function runs in the browser and can't see
    // the outer variables. A reload undoes the shift.
    const { now } = Date;
    Date.now = () => now() + time;
  }, minutes * 60_000);

async function until(isSo: () => boolean, what: string) {
  for (let tries = 0; !isSo(); tries += 1) {
    // Gives up after 51 waits of 100 ms, a little over five seconds, with a last look before
    // throwing.
    if (tries > 50) throw new Error(what);
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

async function openExams(app: App) {
  await openApplication(app, "企业学院");
  await app.press("考试任务");
}

const walks: Record<string, Walk> = {
  "exam answers survive a lost signal and a closed app, and count": async (app) => {
    const { page, press, see } = app;
    const mobile = "13800000002";
    await app.signIn({ mobile });
    await openExams(app);
    await press("监理基础知识测试");
    await press("进入考试");
    await press("100 立方米");
    // The first answer was given with a signal, so only the second depends on the phone's storage.
    const findSignal = await loseSignal(app);
    await press("下一题");
    await press("全程在场");
    await see("网络不佳，答案已存在手机上，稍后自动保存");
    // Reloads while still cut off. With the signal back first, the open page could send the answer
    // itself and nothing would be proved.
    await page.reload();
    await findSignal();

    await openExams(app);
    const exam = examOf(app, "监理基础知识测试", mobile);
    // Waits before the exam is opened again, so the answer has to arrive without that. A is the
    // second question's 全程在场.
    await until(
      () => exam.answers[1]?.result === "A",
      "The answer of the closed app never arrived",
    );
    await press("监理基础知识测试");
    await pressButton(app, "进入考试");
    // Two of five questions are answered, so the exam goes on at the third.
    await see("3/5");
    await press("提交");
    await see("试卷还未完成，确认提交吗？");
    await press("确定");
    await press("不及格");
    await press("全部试题");
    await see("20分");
  },

  "an exam whose time runs out while it is handed in arrives once there is a signal": async (
    app,
  ) => {
    const { page, press, see } = app;
    const mobile = "13800000001";
    await app.signIn({ mobile });
    const exam = examOf(app, "安全生产月考", mobile);
    // Must be set before the exam is opened; one minute on the phone's clock then ends it.
    exam.duration = 1;
    await openExams(app);
    await press("安全生产月考");
    await press("进入考试");
    await see("1/10");
    await press("责令其立即整改");
    let giveUp = () => {};
    // The executor runs at once, so `giveUp` is the real resolver by the time it is called below.
    const hanging = new Promise<void>((resolve) => (giveUp = resolve));
    // Requests hang until `giveUp`, then fail. That keeps the hand-in under way while the time
    // runs out.
    await page.route("**/graphql", (route) => hanging.then(() => route.abort()));
    await press("提交");
    await press("确定");
    await see("提交中");
    await waitMinutes(app, 1);
    await see("考试时间已结束");
    giveUp();
    await see("正在交卷，答案不会丢失");
    // Makes sure nothing got through yet, so that the result below can only come from a later
    // attempt.
    if (exam.status !== "NotFinish") throw new Error("Handed in without a signal");
    await page.unroute("**/graphql");
    await press("查看分数");
    await until(() => exam.status === "NotPass", "The exam was never handed in");
    if (!exam.answers[0]?.result) throw new Error("The answer is lost");
    await page.getByText("不及格").nth(1).waitFor();
  },

  "a question that the end of the time leaves open does nothing more": async (app) => {
    const { press, see } = app;
    const mobile = "13800000002";
    await app.signIn({ mobile });
    const exam = examOf(app, "安全生产月考", mobile);
    exam.duration = 1;
    await openExams(app);
    await press("安全生产月考");
    await press("进入考试");
    await see("1/10");
    const findSignal = await loseSignal(app);
    await press("提交");
    await see("试卷还未完成，确认提交吗？");
    await waitMinutes(app, 1);
    await see("正在交卷，答案不会丢失");
    // The dialog was opened before the time ran out and is confirmed after it, while the hand-in
    // is already going on.
    await press("确定");
    await findSignal();
    await press("查看分数");
    await until(() => exam.status === "NotPass", "The exam was never handed in");
  },

  "answers given on two devices are both there": async (app) => {
    const name = "监理基础知识测试";
    const mobile = "13800000002";
    const exam = examOf(app, name, mobile);
    const browser = await openBrowser();
    // Shares the backend with the first app, so both devices work on one and the same exam row.
    const other = await startApp(browser, app.backend);
    for (const device of [app, other]) {
      await device.signIn({ mobile });
      await openExams(device);
      await device.press(name);
      await device.press("进入考试");
      await device.see("1/5");
    }
    // Cuts off the first device only; the second still reaches the backend.
    const findSignal = await loseSignal(app);
    await app.press("100 立方米");
    await app.see("网络不佳，答案已存在手机上，稍后自动保存");
    await other.press("下一题");
    await other.press("全程在场");
    await until(() => exam.answers[1]?.result === "A", "The second device's answer didn't arrive");
    await browser.close();
    await findSignal();
    // Leaving and entering again brings the first device both its own kept answer and the one from
    // the other device.
    await goBack(app);
    await app.press(name);
    await pressButton(app, "进入考试");
    await app.see("3/5");
    await app.press("提交");
    await app.press("确定");
    await until(() => exam.status !== "NotFinish", "The exam was never handed in");
    // Open questions join as empty strings, so answers to the first two of five give "B A" and
    // trailing blanks, which `trim` removes. A lost first answer would leave just "A".
    const given = exam.answers.map(({ result }) => result).join(" ");
    if (given.trim() !== "B A") throw new Error(`Of the answers these are left: ${given}`);
  },

  "a lesson that is opened counts for its study task": async (app) => {
    const { press, see } = app;
    await signInTo(app, "企业学院");
    await press("学习任务");
    await press("混凝土专项学习");
    for (const lesson of ["坍落度与试块.docx", "养护要求.docx", "测温布点.docx"]) {
      await press(lesson);
      // The lesson's name in this label shows that it has really opened; going back sooner might
      // not count.
      await shown(app, `${lesson}，选择课件`).waitFor();
      await goBack(app);
    }
    await press("标准做法示例.png");
    await shown(app, "放大图片").waitFor();
    await goBack(app);
    await see("任务详情");
    await app.page.getByText("0%").waitFor({ state: "detached" });
    await goBack(app);
    // `nth` counts from zero, so this waits for a second 已完成.
    await app.page.getByText("已完成").nth(1).waitFor();
  },

  "a recommended course is joined, put aside, taken up again and deleted": async (app) => {
    const { page, press, see } = app;
    const course = "危大工程管理规定解读";
    await signInTo(app, "企业学院");
    await press("课程学习");
    await press("课程库");
    await press("企业资源");
    await shown(app, "推荐资源下级").click();
    await press("法规标准");
    await press(course);
    await pressButton(app, "加入学习");
    await press("更多");
    await press("移出课程");
    await see("开始学习");

    await goBack(app);
    await press("历史记录");
    await shown(app, `更多${course}`).click();
    await press("加入学习列表");
    // Only visible matches count, so the same name on a hidden page doesn't hold up the wait.
    await page.getByText(course).filter({ visible: true }).waitFor({ state: "detached" });
    await press("正在学习");
    await press(course);
    await press("更多");
    await press("移出课程");
    await see("考试任务");

    await press("课程学习");
    await press("历史记录");
    await shown(app, `更多${course}`).click();
    await press("删除");
    await press("确认");
    await page.getByText(course).filter({ visible: true }).waitFor({ state: "detached" });
    const { db } = app.backend;
    const { id } = db.of("collegeCourses").find(({ name }) => name === course) ?? {};
    // The name has gone from the screen; this checks that the row has gone from the table too.
    if (db.of("selfCourses").find(({ courseId }) => courseId === id)) {
      throw new Error("The course is still in the list");
    }
  },
};

export default walks;
