/*
 * Follows written documents from draft to reader: a company document that survives a reload, the
 * count of letters on a project's board, and a project's letter that is approved and then
 * answered. The body of a document is edited inside a frame, so its text is typed and checked
 * through officeText and mustHold, apart from the fields around it. Walks that need a second
 * person sign out and in again, and rely on the backend keeping what the first one wrote. Some
 * people and records are looked up in backend.db instead of being spelled out.
 */
import { notify } from "../backend/messaging/notify";
import type { App } from "./app";
import { goBack, messageGone, openApplication, pressButton, shown, signInTo, write } from "./forms";
import type { Walk } from "./walk";

/** The whole company in a picker of departments, with the number of its people. */
const wholeCompany = ({ page }: App) =>
  page.getByText(/^申安工程监理有限公司\(/).filter({ visible: true });

/**
 * The editor is a page of its own inside a frame, where locators of the outer page don't reach. Of
 * several such frames the last one is taken.
 */
const officeText = ({ page }: App) =>
  page.frameLocator('iframe[title="网页"]').last().locator("textarea");

/**
 * Reads the text once, after the editor has appeared; it doesn't wait for a text that arrives
 * later. The text may stand among others, since includes is enough.
 */
async function mustHold(app: App, text: string) {
  await officeText(app).waitFor();
  const found = await officeText(app).inputValue();
  if (!found.includes(text)) throw new Error(`The letter says ${found}`);
}

const walks: Record<string, Walk> = {
  "a company document outlives the app, and reaches its reader": async (app) => {
    const { page } = app;
    // Used twice, before and after the reload, to reach the same form.
    const open = async () => {
      await app.press("更多");
      await app.see("我管理的");
      await shown(app, "添加").click();
    };
    await app.signIn({ mobile: "13800000001" });
    await open();
    await app.type(officeText(app), "正月初八上班");
    // Text in the frame alone must already count as unsaved, as no field outside it has been
    // filled. Cancelling stays on the form.
    await app.press("返回");
    await app.see("当前内容未提交，确定离开？");
    await app.press("取消");
    await write(app, "标题", "春节放假安排");
    await write(app, "作者", "综合管理部");
    await app.press("类型");
    await app.press("通知");
    await app.press("发出部门");
    await wholeCompany(app).click();
    await app.press("接收范围");
    await wholeCompany(app).click();
    await app.press("确定");
    await app.see("1企业");
    await page.waitForTimeout(1000);
    // Saving belongs to the editor, so both the button and its confirmation are looked for in the
    // frame.
    await page.frameLocator('iframe[title="网页"]').last().getByText("保存").click();
    await page.frameLocator('iframe[title="网页"]').last().getByText("已保存").waitFor();
    await page.waitForTimeout(1000);
    // Loading the page anew drops everything held in memory, so what 继续填写 brings back must have
    // been stored.
    await page.goto(app.url);
    await open();
    await app.press("继续填写");
    await mustHold(app, "正月初八上班");
    await pressButton(app, "发布");
    await app.press("春节放假安排");
    await app.see("综合管理部");

    await app.signOut();
    await app.signIn({ mobile: "13800000002" });
    await app.press("春节放假安排");
    await app.see("查看");
    await page.getByText("综合管理部").waitFor();
    await page.frameLocator("iframe").getByText("正月初八上班").waitFor();
  },

  "the company's manager finds as many letters as a project's board says": async (app) => {
    const { page, backend } = app;
    const { db } = backend;
    const owner = db.of("users").find(({ mobile }) => mobile === "13800000001");
    // The membership through which the account manages a project; its id and project are needed
    // below, after the record is gone.
    const member = db.of("members").find(({ userId, manager }) => userId === owner?.id && manager);
    const { id = "", projectId } = member ?? {};
    await signInTo(app, "项目管理", "13800000001");
    // Once out of the project, the account can reach its board only through its place in the
    // company.
    db.of("members").delete(id);
    await app.press(db.of("projects").get(projectId)?.name ?? "");
    await app.press("项目看板");
    const cell = page.getByRole("button", { name: /收发文$/ });
    // parseInt stops at the first character that isn't a digit, so a cell reading 5 and then its
    // title gives 5. A cell that doesn't start with a number gives NaN, which equals no sum and
    // fails below.
    const said = Number.parseInt(await cell.innerText(), 10);
    await cell.click();
    const count = async (line: RegExp) => {
      // count doesn't wait, so the first line has to be on screen before the lines are counted. A
      // list without lines ends in a timeout here, not in 0.
      await page.getByText(line).filter({ visible: true }).first().waitFor();
      return page.getByText(line).filter({ visible: true }).count();
    };
    const sent = await count(/^发文对象: /);
    await app.press("收文");
    const received = await count(/^发文单位: /);
    // The board has one figure for both directions: with 3 letters sent and 2 received it must say
    // 5.
    if (said !== sent + received) throw new Error(`${said} are not ${sent} and ${received}`);
  },

  "a project's letter: written, approved and answered": async (app) => {
    const { page, backend } = app;
    const auditor = backend.db.of("members").find((member) => member.manager);
    await signInTo(app, "项目收发文管理");
    await shown(app, "添加").click();
    await pressButton(app, "提交");
    await app.see("请输入编号");
    // The button takes no press while the message is up, so the next submit has to wait for it to
    // go.
    await messageGone(app, "请输入编号");
    await app.press("发文类型");
    await app.press("工作联系单");
    await app.press("发文对象");
    await app.press("上海建安第五工程有限公司");
    await app.press("确定");
    // Nobody typed this code; it appears once the type and the recipient are chosen.
    await app.see("LX-001");
    await pressButton(app, "提交");
    await app.see("请选择发文时间");
    await messageGone(app, "请选择发文时间");
    await app.press("发文时间");
    await app.press("确定");
    await pressButton(app, "提交");

    const text = "请于三日内提交脚手架验算书。";
    await app.type(officeText(app), text);
    await page.frameLocator('iframe[title="网页"]').last().getByText("保存").click();
    await page.frameLocator('iframe[title="网页"]').last().getByText("已保存").waitFor();
    await goBack(app);
    await app.press("工作联系单 LX-001");
    // The code is changed after the body was saved, and the body must still be there after the
    // submit.
    await write(app, "发文编号", "LX-002");
    await pressButton(app, "提交");
    await mustHold(app, text);
    await app.press("审核人");
    await app.press(auditor?.name ?? "");
    await pressButton(app, "提交");
    await app.see("提交成功");

    await app.signOut();
    await app.signIn({ mobile: auditor?.mobile ?? "" });
    await app.see("全部应用");
    // The notice is put into the database directly, and pressing it has to lead the auditor to
    // where the letter waits.
    const notice = { type: "DayLogAudit", title: "监理日志待审核", keyId: auditor?.projectId };
    notify(backend.db, auditor?.userId ?? "", notice);
    await page.getByRole("tab", { name: "消息" }).click();
    await app.press("工作通知");
    await app.press(notice.title);
    await app.press("工作联系单 LX-002");
    // The auditor may correct the code before approving, and the text must outlast that too. From
    // here on the letter is found as LX-001.
    await write(app, "发文编号", "LX-001");
    await pressButton(app, "提交");
    await mustHold(app, text);
    // Generating anew would replace the body, so the app asks first, and cancelling must leave the
    // text as it was.
    await app.press("重新生成");
    await app.see("将覆盖当前已有内容，确认重新生成？");
    await app.press("取消");
    await mustHold(app, text);
    await pressButton(app, "通过");
    await app.see("操作成功");
    const letter = backend.db.of("postDocs").find(({ code }) => code === "LX-001");
    // The auditor pressed 提交 as well, on the way to approving, yet the letter must keep its writer
    // as the submitter.
    if (!letter || letter.submitterId === auditor?.id) throw new Error("The auditor submitted it");

    await page.goto(backend.url);
    await openApplication(app, "项目收发文管理");
    await app.press("收文");
    await shown(app, "添加").click();
    await write(app, "收文编号", "HF-002");
    await app.press("收文类型");
    await app.press("回复单");
    await app.press("发文来源");
    // The reply names the letter by the code that the auditor gave it.
    await app.press("工作联系单 LX-001");
    await write(app, "收文主题", "联系单的回复");
    await app.type(page.getByPlaceholder("请输入发文单位"), "上海建安第五工程有限公司");
    await app.press("收文时间");
    await app.press("确定");
    await app.type(page.getByPlaceholder("请输入内容描述"), "已按要求办理");
    await pressButton(app, "提交");
    await app.press("联系单的回复");
    await page.getByRole("button", { name: "详情" }).click();
    await app.see("回复单 HF-002");
  },
};

export default walks;
