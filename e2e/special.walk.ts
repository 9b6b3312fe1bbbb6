/*
 * Browser scenarios for inspections, those of a project and those that a company scores.
 * `failContent` does the common part: it marks one check point as failed and turns it into a
 * problem; the scenarios then submit and look for the result on the screen or in the store. Where
 * two people matter, a second app is started beside the first on the same back end, and the order
 * in which the two submit and confirm is the point of the scenario. The second app is closed
 * before the first goes on.
 */
import { notify } from "../backend/messaging/notify";
import { type App, startBeside } from "./app";
import { addPhoto, goBack, loseAnswer, pressButton, shown, signInTo, write } from "./forms";
import type { Walk } from "./walk";

/** Finds one content of the open tree wanting, and generates the problem that it amounts to. */
async function failContent(app: App, path: string[], content: string) {
  const { page, press, see } = app;
  // The counter, such as 0/12, opens the tree of contents. A click refuses several matches, so
  // just one counter may be visible here.
  await page
    .getByText(/^\d+\/\d+$/)
    .filter({ visible: true })
    .click();
  for (const item of path) await press(item);
  await see(content);
  await page.getByText("未检查").filter({ visible: true }).first().click();
  await page.getByText("不合格", { exact: true }).filter({ visible: true }).last().click();
  await see("现场描述");
  await write(app, "扣分", "99");
  await addPhoto(app);
  // The first confirmation closes the defect and returns to the content, the second closes the
  // content and returns to the inspection. The problem is generated only after that, from what was
  // found.
  await press("确定");
  await see(content);
  await press("确定");
  await see("检查内容");
  await goBack(app);
  await press("点击自动生成");
  await see("[其它问题]");
}

const walks: Record<string, Walk> = {
  "a project's inspection is set up, run, filled in and ended": async (app) => {
    const { page, press, see, backend } = app;
    await signInTo(app, "专项检查", "13800000001");
    await see("安全文明施工月度检查");
    await shown(app, "添加").last().click();
    await write(app, "任务名称", "节前安全检查");
    await press("检查类型");
    await press("安全");
    await press("检查模板");
    await press("安全文明施工检查评分表");
    await press("确定");
    await press("添加");
    await write(app, "等级名称", "达标");
    await app.type(page.getByLabel("最高分数").filter({ visible: true }), "100");
    await press("确定");
    // Only the highest score was typed; the lower bound of 0 comes from the form.
    await see("达标（0分 < 分数 < 100分)");
    await press("参与人");
    await press("周建国");
    // One confirmation closes the choice of people, the next one stores the inspection.
    await press("确定");
    await press("确定");
    await see("节前安全检查");

    // Takes the top entry, which has to be the inspection just set up and not the one that the
    // demonstration brings along.
    await shown(app, "更多").first().click();
    await press("开始新任务");
    await press("开始时间");
    await page.getByText("确定", { exact: true }).filter({ visible: true }).last().click();
    await press("确定");
    await press("我的任务");
    await press("节前安全检查");
    await see("检查内容");
    await failContent(app, ["文明施工", "材料管理"], "材料分类码放整齐并挂牌标识");
    await pressButton(app, "提交");
    await see("已提交");

    await press("任务管理");
    await shown(app, "更多").first().click();
    await press("结束");
    await press("确定");
    // `nth` counts from zero, so this waits for a second 已完成; a single one on the page isn't
    // enough.
    await page.getByText("已完成").nth(1).waitFor();
    await press("节前安全检查");
    await see("合格(0) 不合格(1)");
    await press("[其它问题]");
    await see("问题来源");
    // The problem must have reached the project's own list and be a draft no longer, which the
    // summary on the screen alone wouldn't prove.
    const found = backend.db.of("problems").find(({ desc }) => desc?.includes("材料分类") ?? false);
    if (!found || found.isDraft) throw new Error("The project doesn't know of the problem");
  },

  "an inspection that was deleted without an answer is gone at once": async (app) => {
    const { page, press, see } = app;
    const name = "安全文明施工月度检查";
    await signInTo(app, "专项检查", "13800000001");
    await see(name);
    await shown(app, "更多").first().click();
    await press("删除");
    await loseAnswer(app, "TaskTypeDelete", () => press("确定"));
    // `detached` demands that the entry leaves the page altogether; one that is merely hidden
    // doesn't count.
    await page.getByText(name).waitFor({ state: "detached" });
  },

  "a second checker joins what they found to the company's summary": async (app) => {
    const { press, see } = app;
    await signInTo(app, "工程检查评分");
    await press("待提交");
    await see("检查内容");
    await failContent(app, ["安全管理", "安全检查"], "按规定开展日常及定期安全检查并留有记录");
    await pressButton(app, "提交");
    await see("汇总模式");
    await pressButton(app, "确定");
    await press("已提交");
    await press("李晓东 >");
    await press("汇总结果");
    await see("未下发");
  },

  "of two checkers who submit at the same time, the summary holds what both have found": async (
    app,
  ) => {
    // Stops at the question of how to summarise, without confirming, so that both phones can stand
    // there at once.
    const submit = async (phone: App, mobile: string, path: string[], content: string) => {
      await signInTo(phone, "工程检查评分", mobile);
      await phone.press("待提交");
      await phone.see("检查内容");
      await failContent(phone, path, content);
      await pressButton(phone, "提交");
      await phone.see("汇总模式");
    };
    const rules = "按规定开展日常及定期安全检查并留有记录";
    const storage = "材料分类码放整齐并挂牌标识";
    await submit(app, "13800000002", ["安全管理", "安全检查"], rules);
    const colleague = await startBeside(app);
    await submit(colleague, "13800000005", ["文明施工", "材料管理"], storage);
    // The colleague confirms first, which makes the summary on the other phone out of date. Its
    // first confirmation is therefore turned down with a message, and the second has to build on
    // the findings of both.
    await pressButton(colleague, "确定");
    await colleague.see("已提交");
    await colleague.close();
    await pressButton(app, "确定");
    await app.see("其他参与人刚刚提交，请重新确认汇总结果");
    await pressButton(app, "确定");
    await app.see("已提交");
    // Each summary becomes one text. Both findings must be in the same one: two summaries with one
    // finding each would mean that the checkers had not been joined.
    const found = app.backend.db
      .of("companyInspectRecords")
      .filter(({ sumRecord }) => sumRecord === true)
      .map((record) => record.problems.map(({ desc }) => desc).join());
    if (!found.some((text) => text.includes(rules) && text.includes(storage))) {
      throw new Error("somebody's findings are lost");
    }
  },

  "a notice leads to the inspections of its own project": async (app) => {
    const { page, press, see, backend } = app;
    await app.signIn({ mobile: "13800000001" });
    await see("首页");
    const { db } = backend;
    const userId = db.of("users").find(({ mobile }) => mobile === "13800000001")?.id ?? "";
    // The user only takes part there, and manages the current project.
    const projectId = db
      .of("members")
      .find((member) => member.userId === userId && !member.manager)?.projectId;
    // The notice carries a project other than the current one, so opening it has to lead there,
    // and going back has to end in that project's list.
    const notice = { type: "ProjectSpecialInspectCreate", title: "另一个项目的检查", projectId };
    notify(db, userId, notice);
    await page.getByRole("tab", { name: "消息" }).click();
    await press("工作通知");
    await press(notice.title);
    await press("主体结构实体质量检查");
    await see("检查时间");
    await goBack(app);
    await see("安全文明施工月度检查");
    // `count()` doesn't wait; the list has been seen by then, so a missing button really is
    // missing.
    if (await shown(app, "添加").count()) throw new Error("Somebody else's project can be set up");
  },
};

export default walks;
