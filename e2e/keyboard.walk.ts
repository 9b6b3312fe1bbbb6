/*
 * Uses the app by keyboard, to see that everything needed can be reached and that the focus stays
 * where a person expects it. tabTo presses a key until the focused element bears the wanted name;
 * Enter, Space or typing then act on that focus. Every step goes on from where the last one left
 * the focus, so their order matters. Some walks use the mouse to get to the screen in question and
 * turn to the keys there.
 */
import { equal } from "node:assert/strict";
import type { App } from "./app";
import { shown, signInTo } from "./forms";
import type { Walk } from "./walk";

/** More stops than any screen here has. */
const MOST = 60;

/** Goes from stop to stop until one is called this. */
async function tabTo({ page }: App, name: string, key = "Tab") {
  // Collects the stops on the way, each cut to 20 characters, for the message on failure and for
  // walks that check what lies between. The key is pressed before the first look, so an element
  // that has the focus already doesn't count as found.
  const passed: string[] = [];
  while (passed.length < MOST) {
    await page.keyboard.press(key);
    const stop = await page.evaluate(() => {
      const at = document.querySelector(":focus");
      // The aria-label goes first, then the placeholder, then the text. A stop matches if its name
      // contains the wanted one.
      const named = at?.getAttribute("aria-label") ?? at?.getAttribute("placeholder");
      return named ?? at?.textContent ?? "";
    });
    if (stop.includes(name)) return passed;
    passed.push(stop.slice(0, 20));
  }
  throw new Error(`the tab key doesn't reach ${name}, but ${passed.join(", ")}`);
}

const walks: Record<string, Walk> = {
  "a leave is asked for by keyboard alone": async (app) => {
    const { page, backend } = app;
    const { keyboard } = page;
    const press = async (name: string, key = "Enter") => {
      await tabTo(app, name);
      await keyboard.press(key);
    };
    const type = async (name: string, text: string) => {
      await tabTo(app, name);
      await keyboard.type(text);
    };

    await app.open();
    await page.getByPlaceholder("请输入手机号码").waitFor();
    await type("请输入手机号码", "13800000002");
    await press("密码登陆");
    await type("请输入密码", "brellin123");
    // Space, as on any checkbox; Enter wouldn't tick a native one.
    await press("同意用户协议", "Space");
    await press("《用户协议与隐私政策》");
    await press("返回");
    // After the agreement is closed, the focus must be back on its link, so the very next stop is
    // the login button and nothing is passed.
    const passed = await tabTo(app, "登 录");
    if (passed.length > 0) throw new Error(`back on the page, the tab key begins at ${passed[0]}`);
    await keyboard.press("Enter");
    await app.see("全部应用");
    await press("审批");
    await app.see("我审批的");
    await press("请假");
    await app.see("请假类型");

    await press("请假类型");
    await app.see("年假 （剩余5天）");
    await press("年假 （剩余5天）", "Space");
    for (const moment of ["开始时间", "结束时间"]) {
      await press(moment);
      await tabTo(app, "确定");
      // The first column has the years.
      await keyboard.press("Tab");
      // One step down in the column of years moves the moment into the next year, which the check
      // at the end relies on.
      await keyboard.press("ArrowDown");
      // 确定 lies before the columns, hence the way back with Shift.
      await tabTo(app, "确定", "Shift+Tab");
      await keyboard.press("Enter");
      // It closes once the column has come to rest.
      await page.getByText("确定", { exact: true }).waitFor({ state: "hidden" });
    }
    await type("请假事由", "回家探亲");
    await press("提交");
    await app.see("我审批的");
    const sheet = backend.db.of("flowSheets").all().at(-1);
    const answers = sheet?.sheetData.map(({ value }) => value).join(" ") ?? "";
    const nextYear = new Date().getFullYear() + 1;
    // Start and end must both lie in next year, and \1 demands that they are equal: in 2030, both
    // begin with 2031-.
    if (!RegExp(`^annual (${nextYear}-\\S+) \\1 .*回家探亲`).test(answers)) {
      throw new Error(`it says ${answers}`);
    }
  },

  "a question takes the keys, and Escape means 取消": async (app) => {
    const { page } = app;
    await app.signIn({ mobile: "13800000002" });
    await app.see("全部应用");
    for (const name of ["我的", "设置", "退出登录"]) {
      await tabTo(app, name);
      await page.keyboard.press("Enter");
    }
    const question = page.getByRole("alertdialog");
    await question.locator(":focus").getByText("提示").waitFor();
    await page.keyboard.press("Escape");
    await question.waitFor({ state: "hidden" });
    // Enter is pressed without looking for the button again: after Escape the focus must be back
    // on 退出登录, or the question wouldn't return.
    await page.keyboard.press("Enter");
    await tabTo(app, "确定");
    await page.keyboard.press("Enter");
    await app.see("登 录");
  },

  "whoever stays after a question types on where they were": async (app) => {
    const { page } = app;
    await signInTo(app, "巡视");
    await app.press("单作业面");
    const progress = shown(app, "进展情况");
    await app.type(progress, "完成");
    await page.goBack();
    await app.see("当前内容未提交，确定离开？");
    await page.keyboard.press("Escape");
    await page.getByRole("alertdialog").waitFor({ state: "hidden" });
    // Typed without a click, so focus and caret must be back behind 完成; otherwise the field
    // wouldn't read 完成八成.
    await page.keyboard.type("八成");
    equal(await progress.inputValue(), "完成八成");
  },

  "the tab key passes by what a swipe would uncover": async (app) => {
    await app.signIn({ mobile: "13800000002" });
    await app.press("消息");
    await app.see("工作通知");
    // Every stop passed on the way to 消息 is looked at: neither 删除 behind a row nor a button of the
    // home page may be among them.
    const stops = await tabTo(app, "消息");
    if (stops.some((stop) => /删除|全部应用/.test(stop))) {
      throw new Error("an unseen button takes the focus");
    }
  },

  "a filter that the tab key leaves covers no row": async (app) => {
    const { page } = app;
    const wheel = page.getByRole("radiogroup").first();
    await signInTo(app, "问题跟踪");
    await app.press("时间");
    // The row of the range, then its last day.
    await tabTo(app, "结束日期");
    // Since tabTo moves on before it looks, the second call finds the next stop of that name, not
    // the same one.
    await tabTo(app, "结束日期");
    await page.keyboard.press("Enter");
    await wheel.waitFor();
    await tabTo(app, "确定");
    await page.keyboard.press("Enter");
    await wheel.waitFor({ state: "hidden" });
    await tabTo(app, "确定");
    // One more step leads out of the filter, which must close by itself and not lie over the rows
    // that get the focus.
    await page.keyboard.press("Tab");
    await page.getByLabel("关闭筛选").waitFor({ state: "hidden" });
  },
};

export default walks;
