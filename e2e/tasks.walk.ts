/*
 * Browser scenarios for tasks, triggers, meeting minutes and building plans. Each fills in a form,
 * sends it, and then checks the result twice: on the screen and, in most cases, in `backend.db`.
 * Records are found again by the title typed in, so the titles must not occur in the
 * demonstration's data. Small closures such as `task` and `plan` read the store at every call,
 * because the row appears, changes or vanishes in the course of the scenario.
 */
import {
  choose,
  goBack,
  openApplication,
  pressButton,
  recordVideo,
  shown,
  signInTo,
  write,
} from "./forms";
import type { Walk } from "./walk";

const walks: Record<string, Walk> = {
  "what is typed into a task, a trigger or a plan isn't lost without a question": async (app) => {
    // Goes back twice on purpose. The first time the question is answered with 取消 and the text
    // must still be there; the second time it is confirmed, and the form is left without storing
    // anything.
    const leaveAndStay = async (row: string, text: string) => {
      await write(app, row, text);
      await goBack(app);
      await app.see("当前内容未提交，确定离开？");
      await app.press("取消");
      await app.see(text);
      await goBack(app);
      await app.press("确认");
    };
    await app.signIn({ mobile: "13800000001" });
    await app.press("任务广场");
    await shown(app, "添加").last().click();
    await leaveAndStay("任务名称", "复查六层临边");
    await app.press("触发器");
    await shown(app, "添加").last().click();
    await leaveAndStay("任务名称", "清点灭火器");
    // Two steps back, out of the list of triggers and out of that of tasks. Nothing is typed on
    // either page, so no question is expected.
    await goBack(app);
    await goBack(app);
    await openApplication(app, "项目计划");
    await shown(app, "添加").last().click();
    await app.press("周计划");
    await leaveAndStay("备注", "雨季施工");
    await app.see("施工计划");
  },

  "a task is published, claimed, linked to the patrol made for it, and finished": async (app) => {
    const { page, backend } = app;
    const task = () => backend.db.of("tasks").find(({ title }) => title === "复查五层临边");
    await app.signIn({ mobile: "13800000001" });
    await app.press("任务广场");
    await shown(app, "添加").last().click();
    await write(app, "任务名称", "复查五层临边");
    await choose(app, "任务类型", "巡视");
    await pressButton(app, "保存");

    await app.press("复查五层临边");
    await pressButton(app, "领取");
    await app.press("创建");
    await write(app, "具体位置", "五层");
    await pressButton(app, "保存");
    // Only 五层 was typed; the building 2#楼 is what the form had filled in by itself.
    await page.getByText("巡视 2#楼 五层").waitFor();
    if (!task()?.relationId) throw new Error("The patrol isn't linked to its task");

    await app.press("完成");
    // A task can't be finished without a description: the first attempt brings the message, the
    // second, with text, goes through.
    await app.press("提交");
    await app.see("请填写描述");
    await app.type(page.getByPlaceholder("请输入").filter({ visible: true }).last(), "防护已补齐");
    await app.press("提交");
    await app.see("任务已完成");
    await app.see("防护已补齐");
    await app.see("激活");
    if (task()?.status !== "Finish") throw new Error("The task isn't finished");
  },

  "a task for somebody else is found among those that one has published": async (app) => {
    // Ends with a step back, so it leaves the app where it was called. That lets it run both from
    // the task square and from the list of unfinished tasks.
    const findOwn = async () => {
      await app.press("我的");
      await app.press("我发布的");
      await app.see("复查塔吊");
      await goBack(app);
    };
    await app.signIn({ mobile: "13800000001" });
    await app.press("任务广场");
    await shown(app, "添加").last().click();
    await write(app, "任务名称", "复查塔吊");
    await choose(app, "执行人", "李晓东");
    await pressButton(app, "保存");
    await findOwn();
    await app.press("项目待办");
    // Anchored at the start only, so whatever follows the words, such as a number, doesn't matter.
    await app.page.getByText(/^未完成工作/).click();
    await app.press("未完成任务");
    await findOwn();
  },

  "a weekly trigger is set up and paused": async (app) => {
    const { page, backend } = app;
    await app.signIn({ mobile: "13800000001" });
    await app.press("任务广场");
    await app.press("触发器");
    await shown(app, "添加").last().click();
    await choose(app, "周期类型", "每周");
    // The row goes by its present value: the day stands at 周一 until 周五 is chosen. The trigger's
    // page then shows day and time together, in the form 周五09:00.
    await choose(app, "周一", "周五");
    await write(app, "任务名称", "清点工具");
    await write(app, "任务描述", "收工前清点");
    await choose(app, "任务类型", "通用");
    await pressButton(app, "发布");
    await app.press("清点工具");
    await page.getByText(/^周五\d\d:\d\d$/).waitFor();
    await pressButton(app, "暂停");
    await app.see("恢复");
    const trigger = backend.db.of("taskTriggers").find(({ title }) => title === "清点工具");
    if (trigger?.status !== "Paused") throw new Error("The trigger isn't paused");
  },

  "the minutes of a meeting survive a restart before they are sent": async (app) => {
    const { page, backend } = app;
    const open = async () => {
      await openApplication(app, "会议纪要");
      await shown(app, "添加").last().click();
    };
    await app.signIn({ mobile: "13800000001" });
    await open();
    await write(app, "会议类型", "专题会");
    await write(app, "会议主题", "防台风专题");
    await choose(app, "记录人", "李晓东");
    await shown(app, "添加跟踪事项").click();
    await write(app, "事项", "加固围挡");
    await choose(app, "负责人", "周建国");
    await app.press("确定");
    await app.see("1、加固围挡");

    // The reload drops what the page holds in memory, so the topic and the recorder can come back
    // only from a draft kept elsewhere.
    await page.reload();
    await open();
    await app.see("防台风专题");
    await app.see("李晓东");
    // The content was left out so far, and sending must say so and not store the minutes. After it
    // is filled in, the same form is sent again.
    await pressButton(app, "提交");
    await app.see("请输入会议内容");
    await write(app, "会议内容", "落实防台风措施");
    await pressButton(app, "提交");
    await app.see("添加成功");
    await app.press("防台风专题");
    await app.see("1、加固围挡");
    // `filter` and not `find`, because a second copy would go unnoticed otherwise.
    const kept = backend.db.of("meetings").filter(({ title }) => title === "防台风专题");
    if (kept.length !== 1) throw new Error("The minutes are lost, or kept twice");
  },

  "a builder's plan for a week is set out, and deleted": async (app) => {
    const { page, backend } = app;
    // Takes the first weekly plan there is. The last check expects none, so the demonstration must
    // not bring one of its own.
    const plan = () => backend.db.of("buildPlans").find(({ type }) => type === "Week");
    await signInTo(app, "项目计划", "13800000001");
    await shown(app, "添加").last().click();
    await app.press("周计划");
    await write(app, "月份", "5");
    await app.press("周");
    await app.press("第二周");
    await choose(app, "施工单位", "中远市政工程有限公司");
    await app.press("添加单位工程");
    await choose(app, "请选择单位工程", "2#楼");
    await app.press("添加施工作业");
    await write(app, "作业名称", "绑扎钢筋");
    await app.press("提交");
    await app.see("绑扎钢筋");
    // The wait is set up before the recording starts and awaited after it; begun later, it could
    // miss an upload that was already answered.
    const stored = page.waitForResponse((response) => response.url().includes("/oss"));
    await recordVideo(app);
    await stored;
    await pressButton(app, "提交");
    await app.see("创建成功");
    // Month 5 has to turn up as "-05-" in the start date, as in "2027-05-10".
    if (!plan()?.startDate?.includes("-05-")) throw new Error("The plan has another period");

    await app.press("-周计划-第2周");
    await app.see("绑扎钢筋");
    const [video] = (plan()?.files ?? []) as { fileName: string; fileType: string }[];
    if (video?.fileType !== "Video") throw new Error("The video is lost");
    await app.press(video.fileName);
    // A `video` element alone proves little; its time moves past zero only when the stored file
    // really plays.
    await page.waitForFunction(() => (document.querySelector("video")?.currentTime ?? 0) > 0);
    await app.press("返回");
    await app.press("更多");
    await app.press("删除");
    await page.getByText("是", { exact: true }).click();
    await app.see("删除成功");
    if (plan()) throw new Error("The plan is still there");
  },
};

export default walks;
