/*
 * Drives the home page in a browser by its visible labels, as two different users. Each walk gets
 * a running app, signs in, acts, and checks either the page or the backend's tables, which it
 * reads directly. A failed assertion or a wait that runs out throws and so fails the walk. Since
 * counts and text lists are read without waiting, each walk first waits for something that shows
 * the page has arrived.
 */
import { deepEqual } from "node:assert/strict";
import type { App } from "./app";
import { photo, placeOf, shown, write } from "./forms";
import type { Walk } from "./walk";

/**
 * Hidden back buttons are dropped before the first is taken, as a click on a hidden one would wait
 * until it times out.
 */
const goBack = ({ page }: App) =>
  page.getByRole("button", { name: "返回" }).filter({ visible: true }).first().click();

/**
 * Reads the texts in document order, so the result tells how the cards are arranged. The anchors
 * demand a whole text, and the filter keeps the first of equal ones: a, b, a gives a, b.
 */
const textsOf = async ({ page }: App, names: string[]) => {
  const all = await page.getByText(new RegExp(`^(${names.join("|")})$`)).allTextContents();
  return all.filter((text, at) => all.indexOf(text) === at);
};

const walks: Record<string, Walk> = {
  "the owner keeps covers and cards; their order outlives a restart": async (app) => {
    const { page, see, press } = app;
    await app.signIn({ mobile: "13800000001" });
    await press("封面");
    await see("封面轮播图(2/5)");
    await press("下移");
    await see("新人上手指南");
    await press("编辑");
    await press("自定义链接");
    await write(app, "标题", "上手");
    await goBack(app);
    await see("当前内容未提交，确定离开？");
    await press("确认");
    await press("删除");
    await press("确认");
    await see("封面轮播图(1/5)");
    await goBack(app);

    await press("添加");
    const handle = await placeOf(page.getByLabel("拖动项目积分排名"));
    const [x, y] = [handle.x + 10, handle.y + 10];
    await page.mouse.move(x, y);
    await page.mouse.down();
    // Ten moves of 11 pixels each, not one jump of 110, so that the page sees a drag in progress.
    await page.mouse.move(x, y - 110, { steps: 10 });
    await page.mouse.up();
    await page.getByRole("button", { name: "添加质量问题" }).click();
    await page.getByLabel("拖动质量问题").waitFor();
    await goBack(app);

    // The reload empties the page's memory, so the order read below must come from what was
    // stored.
    await page.reload();
    await see("质量问题");
    // One list gives both the names to look for and the order expected; a missing card fails the
    // comparison too.
    const cards = ["项目积分排名", "我的今日工作", "项目今日工作", "安全问题", "质量问题"];
    deepEqual(await textsOf(app, cards), cards);
  },

  "a supervisor switches the project, keeps applications at hand, follows a count": async (app) => {
    const { page, see, press } = app;
    await app.signIn({ mobile: "13800000002" });
    await see("张江人工智能岛二期工程");
    // The project's name has to be awaited first: on a page that is still empty, zero would prove
    // nothing.
    deepEqual(await page.getByText("封面", { exact: true }).count(), 0);

    await page.getByRole("button", { name: "切换企业项目" }).click();
    await page.getByRole("radio", { name: "临港滴水湖站综合交通枢纽" }).click();
    await see("临港滴水湖站综合交通枢纽");

    await press("全部应用");
    await press("设置常用应用");
    await page.getByRole("button", { name: "移除巡视" }).click();
    await page.getByRole("button", { name: "添加会议纪要" }).click();
    await press("保存");
    await see("我的待办");
    await see("会议纪要");

    await press("企业待办");
    await see("审批");
    deepEqual(
      await page.getByText("组织管理", { exact: true }).filter({ visible: true }).count(),
      0,
    );
    await goBack(app);
    await press("项目待办");
    await page.getByText(/^未完成工作/).click();
    await see("未完成巡视");
  },

  "a user changes the own picture": async (app) => {
    const { page, backend } = app;
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "我的" }).click();
    await shown(app, "我的信息").click();
    await shown(app, "更换头像").click();
    // Listening starts before the press, since an event that fires earlier would be missed.
    const chooser = page.waitForEvent("filechooser");
    await app.press("选择照片");
    await (await chooser).setFiles(photo);
    const mine = () => backend.db.of("users").find(({ mobile }) => mobile === "13800000002");
    // The picture is stored some time after the choice, so the row is polled 50 times at 100 ms,
    // about five seconds.
    for (let tries = 0; !mine()?.avatar && tries < 50; tries += 1) await page.waitForTimeout(100);
    if (!mine()?.avatar) throw new Error("The picture isn't stored");
  },

  "a card that can't be read holds up nothing": async (app) => {
    const { page, see } = app;
    await app.open();
    // Set up before signing in, so that the first requests for cards and covers fail already;
    // other requests go through.
    await page.route(/\/graphql/, (route) =>
      /getCardList|getCover/.test(route.request().postData() ?? "")
        ? route.abort()
        : route.continue(),
    );
    await app.signIn({ mobile: "13800000001" });
    await see("巡视");
    await see("我的待办");
  },
};

export default walks;
