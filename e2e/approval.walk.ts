/*
 * Takes approval sheets through asking, refusing, signing, cancelling and sending again. One phone
 * plays both the asker and the approver, by signing out and in between the steps. The screen shows
 * what a person is told, while the newest row of the sheets' table shows what was decided. That
 * row is read without waiting, so a walk first waits for a text that appears after the change.
 */
import type { App } from "./app";
import { goBack, placeOf, pressButton, shown, sign, write } from "./forms";
import type { Walk } from "./walk";

const OWNER = "13800000001";
const SUPERVISOR = "13800000002";

async function openApprovals(app: App, mobile: string) {
  await app.signIn({ mobile });
  await app.press("审批");
  await app.see("我审批的");
}

/**
 * Relies on the table keeping the order in which rows were added, and looks anew at every call, so
 * a sheet sent in between is the one found.
 */
const newest = ({ backend }: App) => {
  const sheet = backend.db.of("flowSheets").all().at(-1);
  if (!sheet) throw new Error("there is no sheet");
  return sheet;
};

/**
 * Checks once and doesn't retry: call it after the screen has shown the outcome.
 */
const expectStatus = (app: App, status: string) => {
  if (newest(app).status !== status) throw new Error(`it is ${newest(app).status}`);
};

const rowOf = ({ page }: App, title: string) => page.getByText(title, { exact: true }).first();

const walks: Record<string, Walk> = {
  "a leave is asked for, refused, sent again and granted": async (app) => {
    await openApprovals(app, SUPERVISOR);
    await app.press("请假");
    // Sent empty on purpose, to see the form name the first thing it lacks.
    await app.press("提交");
    await app.see("请选择请假类型");
    await app.page.getByRole("alert").waitFor({ state: "hidden" });
    await app.press("请假类型");
    await app.press("年假 （剩余5天）");
    for (const moment of ["开始时间", "结束时间"]) {
      // The picker is confirmed with the moment it opens on; nothing is chosen in it.
      await app.press(moment);
      await app.press("确定");
    }
    await app.see("时长 (天)");
    await write(app, "请假事由", "回家探亲");
    await pressButton(app, "提交");
    await app.see("我审批的");
    expectStatus(app, "Approving");

    // Signing out ends on the form for signing in, which the next `signIn` needs, since that opens
    // the app only on a blank page.
    await app.signOut();
    await openApprovals(app, OWNER);
    await app.press("我审批的");
    await rowOf(app, "李晓东提交的请假审批").click();
    await app.see("回家探亲");
    await app.press("拒绝");
    await app.type(app.page.getByPlaceholder("请输入审批意见"), "请先安排好旁站");
    await pressButton(app, "提交");
    await app.see("审批拒绝");
    await app.see("请先安排好旁站");
    expectStatus(app, "Reject");

    await app.signOut();
    await openApprovals(app, SUPERVISOR);
    await app.press("我发起的");
    await rowOf(app, "李晓东提交的请假审批").click();
    await app.see("审批拒绝");
    await shown(app, "更多操作").click();
    // The type and the reason come along from the refused sheet, so only the two moments are
    // picked again.
    await app.press("重新申请");
    for (const moment of ["开始时间", "结束时间"]) {
      await app.press(moment);
      await app.press("确定");
    }
    await app.page.waitForTimeout(500);
    await pressButton(app, "提交");
    await app.see("审批中");
    expectStatus(app, "Approving");

    await app.signOut();
    await openApprovals(app, OWNER);
    await app.press("我审批的");
    await rowOf(app, "李晓东提交的请假审批").click();
    await app.press("同意");
    await pressButton(app, "提交");
    await app.see("审批通过");
    expectStatus(app, "Approved");
  },

  "a second tap on 拒绝 refuses nothing, and 提交 counts as soon as its page is open": async (
    app,
  ) => {
    const { page } = app;
    await openApprovals(app, OWNER);
    await app.press("我审批的");
    await rowOf(app, "李晓东提交的用章申请审批").click();
    // The place is measured once and tapped twice by coordinates. A click on the text would look
    // for the button again, whereas these taps hit whatever lies there by then, as a finger does.
    const refuse = await placeOf(page.getByText("拒绝", { exact: true }));
    const tap = () => page.touchscreen.tap(refuse.x + 10, refuse.y + 10);
    await tap();
    await page.waitForTimeout(150);
    await tap();
    // The second tap may not send the refusal: the page that asks to confirm it must still be
    // open.
    await app.see("确认拒绝");
    await goBack(app);
    await app.press("同意");
    // Pressed without a pause after 同意. The request for a signature proves that the press was
    // taken.
    await app.press("提交");
    await app.see("请签名");
  },

  "a sheet that must be signed waits for the signature": async (app) => {
    await openApprovals(app, OWNER);
    await app.press("我审批的");
    await rowOf(app, "李晓东提交的用章申请审批").click();
    await app.press("同意");
    await app.see("请签名");
    await sign(app);
    await pressButton(app, "提交");
    await app.see("周建国(已同意)");
    // One consent doesn't finish this sheet: it passes on to the next approver.
    await app.see("等待林海燕审批中");
  },

  "whoever asks chooses the approver, and what they wrote reads as they typed it": async (app) => {
    // Holds quotes and a backslash before an n. Unescaped once too often, C:\new would turn into
    // C:, a line break and ew.
    const words = '他说"先停工"，见 C:\\new';
    await openApprovals(app, SUPERVISOR);
    await app.press("通用申请");
    await write(app, "申请内容", "增加监理人员一名");
    await write(app, "详细说明", words);
    await pressButton(app, "提交");
    await app.see("我审批的");
    expectStatus(app, "Approving");
    await app.press("我发起的");
    await rowOf(app, "李晓东提交的通用申请审批").click();
    await app.see(words);
    await app.press("更多");
    await app.press("撤销");
    await app.press("确定");
    await app.see("撤销申请");
    expectStatus(app, "Cancel");
    await rowOf(app, "李晓东提交的通用申请审批").click();
    await shown(app, "更多操作").click();
    await app.press("重新申请");
    await app.see("申请内容");
    await pressButton(app, "提交");
    await app.see("审批中");
    // Reads the sheet that was sent again, so the words must have survived the form a second time.
    // A missing entry gives undefined and fails as well.
    const kept = newest(app).sheetData.find(({ title }) => title === "详细说明");
    if (kept?.value !== words) throw new Error(`it says ${kept?.value}`);
  },
};

export default walks;
