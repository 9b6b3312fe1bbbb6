/*
 * Drives the running app through four choosing flows: codes scanned from album pictures, managers
 * on a work face, a place on the map, and a place to clock in. The walks act through the page and
 * the helpers from ./forms. What the screen can't prove is read from the back end's tables, which
 * the first two walks reach through app.backend. The default export maps titles to walks, and
 * run.ts calls each with an app of its own.
 */
import { join } from "node:path";
import { findPlaces } from "../backend/amap/places";
import type { App } from "./app";
import { pressButton, shown, signInTo, write } from "./forms";
import type { Walk } from "./walk";

/** Shows the scanner a code from the album, as a camera would see it. */
async function scan(app: App, picture: string) {
  const { page } = app;
  await page.getByRole("tab", { name: "消息" }).click();
  await page.getByLabel("扫一扫").click();
  // The wait for the file chooser starts before the album is pressed, because an event that fired
  // before anyone listened would be missed. It is awaited only on the next line but one, once the
  // press has caused it.
  const chooser = page.waitForEvent("filechooser");
  await app.press("相册");
  await (await chooser).setFiles(join(__dirname, "pictures", picture));
}

/**
 * The keys are titles for people: run.ts prints them with the result and hands them to takePicture
 * when a walk throws.
 */
const walks: Record<string, Walk> = {
  "codes: a friend's card, and the web console that wants to sign in": async (app) => {
    const { backend, page } = app;
    await app.signIn({ mobile: "13800000002" });
    await scan(app, "friend.png");
    await app.see("添加成功");
    const own = "2";
    const isFriend = backend.db
      .of("friendships")
      .find(({ userId, friendId }) => userId === own && friendId === "5");
    // The message on screen could appear without anything being stored, so the friendship row is
    // looked up as well, from the side of the user who scanned.
    if (!isFriend) throw new Error("They are no friends");

    // The console gets its answer also when the access token has just run out.
    await scan(app, "console-sign-in.png");
    await app.see("网页端登录确认");
    // The session is expired after the confirmation page has opened and before the button is
    // pressed, so the approval itself is the request that meets a stale token.
    backend.sessions.expire(own);
    await app.press("登录网页端");
    await app.see("成功");
    const granted = backend.db.of("consoleSignIns").get("desk");
    if (granted?.userId !== own) throw new Error("The console may not sign in");
    // Seeing the tab bar again shows that the expired token did not throw the user out to the
    // sign-in page.
    await page.getByRole("tab", { name: "消息" }).waitFor();
  },

  "the managers on a work face: found by name, trimmed, handed over in order": async (app) => {
    const { backend, page } = app;
    const [first, second, third] = backend.db
      .of("buildChiefs")
      .filter(({ projectId }) => projectId === "1");
    if (!first || !second || !third) throw new Error("The demonstration has no managers");
    // A name may stand in several places, some of them hidden, so the row is the first visible
    // match. The locator is evaluated anew at each use and so follows the list as it is filtered.
    const row = (name: string) => page.getByText(name).filter({ visible: true }).first();

    await app.signIn({ mobile: "13800000002" });
    await app.press("巡视");
    await app.press("单作业面");
    await page.getByRole("button", { name: "明细" }).first().click();
    await row(third.name).click();
    await row(second.name).click();
    await app.type(page.getByPlaceholder("请输入姓名"), first.name);
    // Waiting until the second manager's row has left the page proves that the filter has taken
    // effect before the next click. That manager was picked already, so the count of three below
    // also shows that filtering drops no choice.
    await row(second.name).waitFor({ state: "detached" });
    await row(first.name).click();
    await app.press("已选择: 3人");
    await page.getByLabel(`移除${second.name}`).click();
    await app.press("确定");

    await row(first.name).waitFor();
    const text = await page.locator("body").innerText();
    if (text.includes(second.name)) throw new Error("Somebody who was taken out again is there");
    // The picks were third, second, first. With the second removed, the third must still stand
    // before the first, which differs from the table's order and so tells the order of picking
    // from the order of storage.
    if (text.indexOf(third.name) > text.indexOf(first.name)) throw new Error("Out of order");
  },

  "a place found on the map is there when the map is opened again": async (app) => {
    const { page } = app;
    const [place] = findPlaces("公园");
    if (!place) throw new Error("The town has no park");
    await signInTo(app, "组织管理", "13800000001");
    await pressButton(app, "添加组织");
    await write(app, "组织名称", "驻场办公室");
    await app.press("所在地");
    // A search without results comes first, so that the later hit must come from a new search and
    // not from a list that was there already.
    await app.type(page.getByPlaceholder("搜索"), "没有这个地方");
    await app.see("没有找到相关地点");
    await app.type(page.getByPlaceholder("搜索"), "公园");
    await app.press(place.address);
    await app.see(place.name);
    await app.press("确定");
    await app.see(place.address);
    await pressButton(app, "保存");

    await page.getByText(/^驻场办公室/).click();
    await pressButton(app, "编辑");
    // Pressing the stored address in the edit form opens the map again, where name and address
    // must both be back.
    await app.press(place.address);
    await app.see("位置");
    await app.see(place.name);
    await app.see(place.address);
  },

  "a place to clock in is the one under the pin, however late the map's answers": async (app) => {
    const { page } = app;
    await app.signIn({ mobile: "13800000001" });
    await app.press("考勤");
    await app.press("设置");
    await shown(app, "添加").click();
    await write(app, "考勤组名称", "公园组");
    await app.press("新增考勤地点");
    await page
      .getByText(/^上海市/)
      .filter({ visible: true })
      .first()
      .waitFor();

    // The geocoder's answer is held by a promise that the walk resolves itself. The executor runs
    // at once, so answer is already the real resolver when the route handler is installed.
    let answer = () => {};
    const isAsked = new Promise<void>((resolve) => {
      answer = resolve;
    });
    await page.route("**/geocode/regeo?**", async (route) => {
      await isAsked;
      await route.continue();
    });
    const nearby = page.getByRole("radio").filter({ visible: true }).nth(2);
    // The radio's text has several lines and the last is taken as the address. For "A\nB" that
    // gives "B", which the form must show at the end.
    const address = (await nearby.innerText()).split("\n").at(-1) ?? "";
    await nearby.click();
    // This confirmation comes while the address request is still held, so the app must show that
    // it is loading. Only after answer() has run and the loading text is hidden does the second
    // confirmation count.
    await pressButton(app, "确定");
    await app.see("加载中");
    answer();
    await page.getByText("加载中").first().waitFor({ state: "hidden" });
    await pressButton(app, "确定");
    await shown(app, "考勤组名称").waitFor();
    await app.see(address);
  },
};

export default walks;
