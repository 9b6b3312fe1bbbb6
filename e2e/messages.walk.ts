/*
 * These walks check the chats of one user in the browser while a second connection, made by
 * colleague, sends messages or changes groups from elsewhere. What arrives is awaited on screen,
 * and keptBy reads what the device still stores after a user has gone. Checks that something is
 * absent come after a wait for the state in which it could have appeared, because count() answers
 * at once. The extra connections are closed by the walk that opened them.
 */
import type { Team } from "../src/platform/messaging/types";
import type { App } from "./app";
import { accountOf, colleague } from "./colleague";
import { placeOf } from "./forms";
import type { Walk } from "./walk";

/** The whole of what the browser keeps, as one text. */
const keptBy = ({ page }: App) =>
  page.evaluate(async () => {
    const values = JSON.stringify({ ...localStorage });
    // Opening it would make an empty one.
    if ((await indexedDB.databases()).length === 0) return values;
    const opening = indexedDB.open("bulk");
    // The listener is added in the same turn in which the request is made, so the event can't have
    // passed already. The result may be read only after it.
    await new Promise((resolve) => opening.addEventListener("success", resolve));
    const texts = opening.result.transaction("texts").objectStore("texts").getAll();
    await new Promise((resolve) => texts.addEventListener("success", resolve));
    return values + JSON.stringify(texts.result);
  });

const walks: Record<string, Walk> = {
  "a message moves its session up; a deleted session comes back with the next one": async (app) => {
    const { page } = app;
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await app.see("好的，辛苦！");
    const badge = page.getByRole("tab", { name: "消息" }).getByText(/^\d+$/).first();
    // Read before the message is sent, as the walk expects exactly one more: a badge of 3 has to
    // become 4.
    const before = Number(await badge.innerText());

    const friend = await colleague(app, "13800000005");
    const to = accountOf(app, "13800000002");
    friend.sendText({ scene: "p2p", to, text: "图纸我放在项目部了" });
    await app.see("图纸我放在项目部了");
    await badge.filter({ hasText: String(before + 1) }).waitFor();

    const row = await placeOf(page.getByText("图纸我放在项目部了"));
    // Drags the row 120 pixels to the left at its own height, which uncovers the button for
    // deleting.
    await page.mouse.move(300, row.y);
    await page.mouse.down();
    await page.mouse.move(180, row.y, { steps: 8 });
    await page.mouse.up();
    await page.getByRole("button", { name: "删除" }).click();
    await page.getByText("图纸我放在项目部了").waitFor({ state: "detached" });
    // A reload drops what the page holds in memory, so a session that was merely hidden would show
    // again.
    await page.reload();
    await page.getByRole("tab", { name: "消息" }).click();
    await app.see("工作通知");
    // The server could bring the session back once the line stands, so looking any earlier would
    // prove nothing.
    await page.getByText("连接中").waitFor({ state: "detached" });
    if (await page.getByText("图纸我放在项目部了").count()) throw new Error("The session is back");

    // The same friend writes again: deleting removes the session from the list but doesn't block
    // the next message.
    friend.sendText({ scene: "p2p", to, text: "别忘了带走" });
    await app.see("别忘了带走");
    friend.disconnect();
  },

  "a group of people chosen on two levels of the address book": async (app) => {
    const { page, press, see } = app;
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await page.getByRole("button", { name: "发起" }).click();
    await press("发起群聊");
    await page.getByRole("checkbox", { name: "周建国" }).click();
    await press("申安工程监理有限公司");
    await page.getByRole("button", { name: "安全质量部下级" }).click();
    await page.getByRole("checkbox", { name: "林海燕" }).click();
    await see("已选择: 2人");
    await press("确定");
    await see("周建国、林海燕、李晓东的群聊");

    // What chat settings do, done on the user's other phone.
    const phone = await colleague(app, "13800000002");
    // Takes the last team of the answer as the one just made. slice(-1) of an empty list is empty,
    // which leaves team undefined.
    const [team] = await new Promise<Team[]>((resolve) =>
      phone.request("getTeams", {}, (_, teams) => resolve(teams.slice(-1))),
    );
    const teamId = team?.teamId ?? "";
    // Two people were ticked, and the user who makes the group is the third. A team that isn't
    // there fails here too, so the empty teamId above is never sent.
    if (team?.memberNum !== 3) throw new Error("Not everybody chosen was invited");
    phone.request("updateInfoInTeam", { teamId, muteTeam: true });
    // After the reload the muted mark has to come from what the other phone set, not from anything
    // done on this page.
    await page.reload();
    await page.getByRole("tab", { name: "消息" }).click();
    await page.getByLabel("消息免打扰").waitFor();
    phone.request("removeTeamMembers", { teamId, accounts: [accountOf(app, "13800000002")] });
    await see("您已被移出此群聊");
    phone.disconnect();
  },

  "without a network the tab says so; what was written meanwhile arrives": async (app) => {
    const { page, see } = app;
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await see("好的，辛苦！");
    const friend = await colleague(app, "13800000005");
    // This cuts off the browser's context alone; the friend's connection stays up and can write
    // meanwhile.
    await page.context().setOffline(true);
    await see("连接中");
    friend.sendText({ scene: "p2p", to: accountOf(app, "13800000002"), text: "塔吊先停一下" });
    await see("好的，辛苦！");
    await page.context().setOffline(false);
    await see("塔吊先停一下");
    await page.getByText("连接中").waitFor({ state: "detached" });

    // What is read on screen isn't new any more, also after the line was lost in between.
    await app.press("塔吊先停一下");
    await page.getByLabel("输入消息").waitFor();
    await page.context().setOffline(true);
    // First the break has to show, then its end. Waiting only for "连接中" to be gone would succeed
    // at once, before the page noticed that it was offline.
    await page.getByText("连接中").waitFor({ state: "attached" });
    await page.context().setOffline(false);
    await page.getByText("连接中").waitFor({ state: "detached" });
    friend.sendText({ scene: "p2p", to: accountOf(app, "13800000002"), text: "可以继续了" });
    await see("可以继续了");
    await page.getByRole("button", { name: "返回" }).filter({ visible: true }).click();
    const row = page.getByRole("button").filter({ hasText: "可以继续了", visible: true });
    // Waits for the row to be complete with its sender before the count below, which doesn't wait
    // for a badge to appear.
    await row.getByText("林海燕").waitFor();
    if (await row.getByText(/^\d+$/).count())
      throw new Error("A message that was read counts as new");
    friend.disconnect();
  },

  "whoever signs in next finds nothing of the last user's chats": async (app) => {
    const { page, see, backend } = app;
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await see("好的，辛苦！");
    // Until the histories lie on the device.
    while (!(await keptBy(app)).includes("中午前回复你")) await page.waitForTimeout(100);

    // The session ends from the back end's side, without the user signing out, so the app gets no
    // regular occasion to tidy up. The account is the user's id behind one leading character,
    // which is cut off here.
    backend.sessions.revoke(accountOf(app, "13800000002").slice(1));
    await page.getByRole("tab", { name: "首页" }).click();
    await page.reload();
    await app.signIn({ mobile: "13800000001" });
    await page.getByRole("tab", { name: "消息" }).click();
    await see("申安监理全员群");
    await page.getByText("好的，辛苦！").waitFor({ state: "detached" });
    // The screen may be right while the storage still holds the old texts, so both are checked.
    const kept = await keptBy(app);
    if (/辛苦|中午前回复你/.test(kept)) throw new Error("The last user's chats are still kept");
  },

  "signing out without a network leaves neither words nor names on the device": async (app) => {
    const { page, press, see } = app;
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await see("好的，辛苦！");
    while (!(await keptBy(app)).includes("中午前回复你")) await page.waitForTimeout(100);
    await page.getByRole("tab", { name: "我的" }).click();
    await press("设置");
    // The settings have to be on screen before the network goes, as they might not open without
    // it.
    await see("退出登录");
    await page.context().setOffline(true);
    await press("退出登录");
    await press("确定");
    await see("登 录");
    // Leaves time for writes and deletions still under way, so that the storage is read in its
    // final state.
    await page.waitForTimeout(300);
    // Looks for a colleague's name as well as for words of the chats; the error reports the first
    // text found.
    const left = /辛苦|中午前回复你|林海燕/.exec(await keptBy(app));
    if (left) throw new Error(`Still kept: ${left[0]}`);
  },
};

export default walks;
