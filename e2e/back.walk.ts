/*
 * Checks what the browser's own back and reload do to open screens and unsaved forms. The walks
 * open a patrol form and type a place into it, which makes it a form with something to lose. That
 * same text later proves that the form is still intact.
 */
import type { App } from "./app";
import { shown } from "./forms";
import type { Walk } from "./walk";

const question = "当前内容未提交，确定离开？";

async function openPatrols(app: App) {
  await app.signIn({ mobile: "13800000002" });
  await app.press("巡视");
  await app.see("今日巡视");
}

async function beginPatrol(app: App) {
  await app.press("单作业面");
  await app.type(shown(app, "具体位置").last(), "九层东侧");
}

const walks: Record<string, Walk> = {
  "the browser's back asks before a form is lost, and leads through the screens": async (app) => {
    const { page } = app;
    await openPatrols(app);
    await beginPatrol(app);
    // The second round shows that 取消 restores the guard: going back must ask again, not only the
    // first time.
    for (let times = 0; times < 2; times += 1) {
      await page.goBack();
      await app.see(question);
      // While it asks, the way back leads nowhere.
      await page.goBack();
      await app.press("取消");
      await page.getByText(question).waitFor({ state: "hidden" });
      await app.see("九层东侧");
    }
    await page.goBack();
    await app.press("确认");
    await app.see("今日巡视");

    // 返回 leaves nothing behind in the browser's history.
    await app.press("更多");
    await shown(app, "返回").click();
    await app.see("今日巡视");
    // A single step back has to reach the home page, which it wouldn't if the closed screen had
    // left an entry.
    await page.goBack();
    await page.getByRole("tab", { name: "首页" }).waitFor();
  },

  "the browser's back closes the camera, and leaves the form under it": async (app) => {
    const { page } = app;
    await openPatrols(app);
    await beginPatrol(app);
    await shown(app, "添加附件").last().click();
    await shown(app, "拍照").click();
    await shown(app, "取消").waitFor();
    await page.goBack();
    await shown(app, "取消").waitFor({ state: "hidden" });
    await app.see("九层东侧");
    // Back was used up by closing the camera, so the question about the form may not have come up.
    if (await page.getByText(question).count()) throw new Error("It asks to leave the form");
  },

  "a page with an unsaved form isn't closed without a question": async (app) => {
    const { page } = app;
    await openPatrols(app);
    await beginPatrol(app);
    const asked = page.waitForEvent("dialog");
    // Not awaited here, because the reload is held up until the dialog is accepted. The wait for
    // the dialog starts before it, so that the event can't be missed.
    const reloaded = page.reload();
    await (await asked).accept();
    await reloaded;
    // The history begins anew with the app.
    await app.press("巡视");
    await app.see("今日巡视");
    await page.goBack();
    await page.getByRole("tab", { name: "首页" }).waitFor();
  },
};

export default walks;
