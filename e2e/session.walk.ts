/*
 * Browser scenarios about what outlasts a session and what ends with it. The default export maps a
 * sentence to an async function that takes the running app; it drives the interface by its visible
 * texts and reads or alters the server's state directly through `backend.db` and
 * `backend.sessions`. A scenario fails by a wait that runs out or by an error it throws. Changes
 * to stored rows are made before the sign-in, reload or request that has to notice them.
 */
import type { App } from "./app";
import { shown } from "./forms";
import type { Walk } from "./walk";

const home = ({ page }: App) => page.getByRole("tab", { name: "首页" });

/**
 * Looks the row up anew at each call, so a second call after a change in the app reads what is
 * stored by then.
 */
function userOf({ backend }: App, mobile: string) {
  const user = backend.db.of("users").find((row) => row.mobile === mobile);
  if (!user) throw new Error("The demonstration has no such account");
  return user;
}

const walks: Record<string, Walk> = {
  "a sign-in whose data doesn't arrive leaves nothing of the new user": async (app) => {
    const { page } = app;
    await app.signIn({ mobile: "13800000003" });
    await app.press("退出登录");
    await app.see("获取验证码");

    await page.route(/\/graphql/, (route) => route.abort());
    await app.signIn({ mobile: "13800000001" });
    await app.see("网络开小差了");
    // With the line working again, a session left in the browser could open the app after the
    // reload. The sign-in form shows that there is none, and its number is that of the last
    // sign-in that succeeded.
    await page.unroute(/\/graphql/);
    await page.reload();
    await app.see("获取验证码");
    const phone = await page.getByPlaceholder("请输入手机号码").inputValue();
    if (phone !== "13800000003") throw new Error(`The phone field holds "${phone}"`);
  },

  "a session that the back end has ended is over also where a search finds it out": async (app) => {
    await app.open();
    await app.signIn({ mobile: "13800000002" });
    await app.press("消息");
    await shown(app, "通讯录").click();
    await shown(app, "输入关键词搜索").click();
    app.backend.sessions.revoke(userOf(app, "13800000002").id);
    await app.type(app.page.getByPlaceholder("搜索", { exact: true }), "李");
    await app.see("获取验证码");
  },

  "covers are the owner's to change, whoever used the phone before": async (app) => {
    await app.signIn({ mobile: "13800000001" });
    await app.see("封面");
    await app.signOut();
    await app.signIn({ mobile: "13800000002" });
    await app.see("常用应用");
    // `count()` doesn't wait, so it would find nothing on a page not yet drawn; seeing 常用应用 first
    // makes the zero mean something.
    if (await app.page.getByText("封面", { exact: true }).count())
      throw new Error("The supervisor may change the covers");
    await app.signOut();
    await app.signIn({ mobile: "13800000001" });
    await app.see("封面");
  },

  "common applications of a project outlast the time without one": async (app) => {
    const { page, backend } = app;
    const user = userOf(app, "13800000002");
    // Joined into a string before the memberships are switched off, so a later change to the array
    // can't change what is compared.
    const kept = user.commonApps.join();
    for (const { id, userId } of backend.db.of("members").filter(() => true)) {
      if (userId === user.id) backend.db.of("members").update(id, { isActive: false });
    }
    await app.signIn({ mobile: "13800000002" });
    await app.see("审批");
    // Nothing on the screen marks a write that must not happen, so it gets a second to show up in
    // the store.
    await page.waitForTimeout(1000);
    if (userOf(app, "13800000002").commonApps.join() !== kept) throw new Error("Some are gone");
  },

  "a company's new name arrives; without the line the old one stays": async (app) => {
    const { page, backend } = app;
    await app.signIn({ mobile: "13800000002" });
    await app.see("申安工程监理有限公司");
    backend.db.of("companies").update("1", { name: "申安咨询有限公司" });
    await page.reload();
    await app.see("申安咨询有限公司");
    // Now that no answer can come, the new name can only be what the browser has kept.
    await page.route(/\/graphql/, (route) => route.abort());
    await page.reload();
    await app.see("申安咨询有限公司");
  },

  "a colleague entered beforehand begins in the company": async (app) => {
    const { page, backend } = app;
    const account = userOf(app, "13800000004");
    backend.db.of("users").update(account.id, { name: "王小明", regionCode: "310115" });
    // The copy leaves out the `id`, so it isn't inserted under that of the row it came from;
    // `userId` and `name` follow the spread and therefore win.
    const { id: _, ...colleague } = backend.db.of("staffs").find(({ isActive }) => isActive) ?? {};
    backend.db.of("staffs").insert({ ...colleague, userId: account.id, name: "王小明" } as never);
    await app.signIn({ mobile: "13800000004" });
    await app.see("我的信息");
    await app.see("王小明");
    await app.press("保存");
    await home(app).waitFor();
    await page.reload();
    await home(app).waitFor();
  },
};

export default walks;
