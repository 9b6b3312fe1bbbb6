/*
 * Plays conversations, groups, notices and friends in the messages tab, including what happens
 * when the network fails. Where a second person is needed, `colleague` connects one to the same
 * back end without a browser, and the walk disconnects them at its end. Several walks cut the
 * phone's line or block uploads, then restore them and try until it works. Before a walk claims
 * that something is gone, it first waits for a sign that the page has loaded.
 */
import type { Team } from "../src/platform/messaging/types";
import { accountOf, colleague } from "./colleague";
import { pickPhoto, pressButton, write } from "./forms";
import type { Walk } from "./walk";

const walks: Record<string, Walk> = {
  "two people write to each other; one takes a message back": async (app) => {
    const { page, press, see } = app;
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await press("好的，辛苦！");

    const received: string[] = [];
    // Collects what reaches the friend, in order; a message without text is kept as an empty one.
    const friend = await colleague(app, "13800000005", ({ text }) => received.push(text ?? ""));
    const to = accountOf(app, "13800000002");
    friend.sendText({ scene: "p2p", to, text: "塔吊验收几点开始？" });
    await see("塔吊验收几点开始？");

    await app.type(page.getByLabel("输入消息"), "下午两点");
    await page.getByLabel("输入消息").press("Enter");
    await see("下午两点");
    await page.getByRole("button", { name: "表情" }).click();
    await page.getByRole("button", { name: "[大笑]" }).click();
    await press("发送");
    // The messages arrive on the friend's connection, not on the page, so no wait for a text can
    // tell when both are there.
    while (received.length < 2) await page.waitForTimeout(50);
    if (received.join() !== "下午两点,[大笑]") throw new Error(`Received: ${received}`);

    // Held for 800 ms, because a long press opens the message's menu and a short one doesn't.
    await page.getByText("下午两点").filter({ visible: true }).click({ delay: 800 });
    await press("撤回");
    await see("李晓东撤回了一条消息");
    friend.disconnect();
  },

  "what couldn't be sent stays, and goes out again when pressed": async (app) => {
    const { page, press, see } = app;
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await press("好的，辛苦！");
    // Only the browser loses its line; the back end goes on running.
    await page.context().setOffline(true);
    await app.type(page.getByLabel("输入消息"), "基坑西侧有渗水");
    await page.getByLabel("输入消息").press("Enter");
    const again = page.getByRole("button", { name: "发送失败，重新发送" });
    // Waits longer than the page's usual 20 seconds, as the app may take a while to give a message
    // up.
    await again.waitFor({ timeout: 30_000 });
    await page.context().setOffline(false);
    // The line takes a moment to come back; until then a press fails as the first one did.
    while (await again.count()) {
      await again.click();
      // Two seconds without success aren't an error here: the button is still there, and the loop
      // presses it again.
      await again.waitFor({ state: "detached", timeout: 2000 }).catch(() => {});
    }
    await see("基坑西侧有渗水");
  },

  "a deleted message stays away, though the app is closed at once": async (app) => {
    const { page, press, see } = app;
    const message = () => page.getByText("收到，中午前回复你。").filter({ visible: true });
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await press("好的，辛苦！");
    await message().hover();
    // Held down until the menu is there, and not for a fixed time, then released before 删除 is
    // pressed.
    await page.mouse.down();
    await see("删除");
    await page.mouse.up();
    await press("删除");
    await message().waitFor({ state: "detached" });
    // Reloads as soon as the message has left the screen, which leaves the deletion no extra time
    // to be kept.
    await page.reload();
    await page.getByRole("tab", { name: "消息" }).click();
    await page.getByText("连接中").waitFor({ state: "detached" });
    await press("好的，辛苦！");
    // A neighbouring message proves that the conversation is loaded. Without it, the count below
    // could be zero just because nothing is there yet.
    await see("高支模的专项方案发你了，帮忙看下审批意见。");
    if (await message().count()) throw new Error("The message is back");
  },

  "a group's announcement waits in its field until the service has it": async (app) => {
    const { page, press, see } = app;
    const text = "周五停电，请提前备份资料。";
    const open = async () => {
      await page.getByRole("tab", { name: "消息" }).click();
      await press("申安监理全员群");
      await page.getByRole("button", { name: "设置" }).filter({ visible: true }).click();
      await press("点击");
    };
    await app.signIn({ mobile: "13800000001" });
    await open();
    await app.type(page.getByLabel("群公告").filter({ visible: true }), text);
    // Gives the draft a moment to be kept before the page is left; 继续填写 then offers it again.
    await page.waitForTimeout(1000);
    await page.goto(app.url);
    await open();
    await press("继续填写");
    await page.context().setOffline(true);
    await press("完成");
    await see("修改失败，请稍后重试");
    await page.context().setOffline(false);
    await page.getByText("修改失败，请稍后重试").waitFor({ state: "detached" });
    // Until the line is back a press fails as the first one did.
    const field = page.getByLabel("群公告").filter({ visible: true });
    while (await field.count()) {
      // A failed attempt may not cost the text, so it is compared before each new press. The loop
      // ends once the field closes, which means the change was accepted.
      if ((await field.inputValue()) !== text) throw new Error("The text is gone");
      await press("完成");
      await page.waitForTimeout(1000);
    }
    // Opens the field anew, so its value comes from what was stored and not from what was typed.
    await press("点击");
    if ((await field.inputValue()) !== text) throw new Error("Nothing was stored");
  },

  "a complaint whose photo failed sends it again at the next press": async (app) => {
    const { page, press, see, backend } = app;
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await press("好的，辛苦！");
    await page.getByRole("button", { name: "设置" }).filter({ visible: true }).click();
    await press("投诉");
    await press("该账号可能被盗");
    await write(app, "投诉内容", "发来的链接不像本人写的");
    // Only uploads fail; the rest of the form still reaches the back end.
    await page.route("**/oss", (route) => route.abort());
    await pickPhoto(app);
    await see("重新上传");
    await page.unroute("**/oss");
    // This press doesn't send the complaint: it starts the failed upload again and says so. Only
    // the press after the upload has finished sends it.
    await press("提交");
    await see("上传中，请稍后");
    await page.getByText("重新上传").waitFor({ state: "detached" });
    await pressButton(app, "提交");
    await see("提交成功");
    const [advice] = backend.db.of("advices").all();
    if (advice?.complaintType !== "该账号可能被盗") throw new Error(JSON.stringify(advice));
  },

  "a group's new name shows at once; who is removed reads on, but writes no more": async (app) => {
    const { page, press, see } = app;
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await press("申安监理全员群");
    const field = page.getByLabel("输入消息");
    // Proves that the user can write now; otherwise the wait for the field to vanish could succeed
    // before anybody was removed.
    await field.waitFor();

    const owner = await colleague(app, "13800000001");
    // Turns the callback into a promise and ignores its first argument, so only the list of teams
    // counts.
    const teams = await new Promise<Team[]>((resolve) =>
      owner.request("getTeams", {}, (_, all) => resolve(all)),
    );
    const teamId = teams.find(({ name }) => name === "申安监理全员群")?.teamId ?? "";
    // Sent from the owner's connection, so the open page has to learn the name without a reload.
    owner.request("updateTeam", { teamId, name: "公司通知" });
    await see("公司通知");
    const accounts = [accountOf(app, "13800000002")];
    owner.request("removeTeamMembers", { teamId, accounts });
    await see("你被周建国移出群");
    // The conversation stays open for reading, and just the field for writing goes.
    await field.waitFor({ state: "detached" });
    owner.disconnect();
  },

  "a work notice opens the problem that it is about": async (app) => {
    const { page, press, see } = app;
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await press("工作通知");
    await press("问题还未处理完，请及时跟踪。");
    await see("问题详情");
    await see("处理中");
  },

  "a colleague found by number becomes a friend": async (app) => {
    const { page, press, see } = app;
    await app.signIn({ mobile: "13800000002" });
    await page.getByRole("tab", { name: "消息" }).click();
    await page.getByRole("button", { name: "发起" }).click();
    await press("添加好友");
    const byNumber = page.getByRole("button", { name: "输入手机号搜索" });
    await byNumber.click();
    const number = page.getByPlaceholder("输入对方手机号搜索");
    // No user has this number, so the search must say so and leave the field ready for another.
    await app.type(number, "13899999999");
    await press("搜索");
    await see("无法找到该用户，请检查手机号是否正确");
    await app.type(number, "13800000005");
    await press("搜索");
    await press("添加");
    await see("添加成功");
    // Searches the same number again: the answer must now differ, which shows that the friendship
    // was kept.
    await byNumber.click();
    await app.type(number, "13800000005");
    await press("搜索");
    await see("已是好友");
  },
};

export default walks;
