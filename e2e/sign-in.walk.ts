/*
 * Browser scenarios for the ways into the app and out of it: consent and guide pages, sign-in by
 * code or by password, the first profile, and sessions that expire or are revoked. Each gets the
 * running app, presses what a user would press and waits for the text that should follow. Refusals
 * are provoked before the correct entry, on the same form, so they also show that a mistake
 * doesn't block the next try. Reloads stand for restarts of the app and show what the browser has
 * kept.
 */
import type { Walk } from "./walk";

const walks: Record<string, Walk> = {
  "a new phone: consent, guide pages, sign-in by code": async ({
    open,
    press,
    see,
    type,
    page,
  }) => {
    // `fresh` brings up the consent and the guide pages; the scenarios that open the app without
    // it go straight to the sign-in form.
    await open({ fresh: true });
    await see("Brellin服务协议与隐私政策");
    await press("同意");
    await page.getByLabel("第一页，共三页").click();
    await page.getByLabel("第二页，共三页").click();
    await page.getByRole("button", { name: "立即体验" }).click();

    await type(page.getByPlaceholder("请输入手机号码"), "1380000000");
    // Ten digits are one short of a mobile number, so no code can be asked for yet; the eleventh
    // enables the button.
    await page.getByRole("button", { name: "获取验证码", disabled: true }).waitFor();
    await type(page.getByPlaceholder("请输入手机号码"), "13800000001");
    await press("获取验证码");
    await page.getByText(/^\d+s$/).waitFor();
    await page.getByRole("checkbox").click();
    // The wrong code must not use up the right one: 123456 is entered next without a new code
    // being requested.
    await type(page.getByPlaceholder("请输入验证码"), "654321");
    await press("登 录");
    await see("验证码错误或已过期");
    await type(page.getByPlaceholder("请输入验证码"), "123456");
    await press("登 录");
    await page.getByRole("tab", { name: "首页" }).waitFor();
  },

  "no agreement, a wrong password, then the right one; a restart keeps the session": async (
    app,
  ) => {
    const { open, press, see, page } = app;
    await open();
    // The order of the checks shows here: with nothing filled in, the missing agreement is
    // reported first, and the empty fields only once the box is ticked.
    await press("登 录");
    await see("请同意用户协议");
    await page.getByRole("checkbox").click();
    await press("登 录");
    await see("请输入账号或密码");
    await press("密码登陆");
    await app.type(page.getByPlaceholder("请输入手机号码"), "13800000002");
    await app.type(page.getByPlaceholder("请输入密码"), "wrong-password");
    await press("登 录");
    await see("手机号或密码错误");
    await app.type(page.getByPlaceholder("请输入密码"), "brellin123");
    await press("登 录");
    await page.getByRole("tab", { name: "我的" }).click();
    await page.reload();
    await page.getByRole("tab", { name: "首页" }).waitFor();
  },

  "a user without a company finds the ways into one, and can sign out": async (app) => {
    await app.signIn({ mobile: "13800000003" });
    await app.see("加入企业");
    await app.see("申请创建企业");
    await app.press("退出登录");
    await app.see("获取验证码");
    // The number is still there for the next time.
    const phone = await app.page.getByPlaceholder("请输入手机号码").inputValue();
    if (phone !== "13800000003") throw new Error(`The phone field holds "${phone}"`);
  },

  "a new user completes the profile before anything else": async (app) => {
    const { page, press, see } = app;
    await app.open();
    // The link may be written with or without the title marks; the second spelling is tried once
    // the first press has failed.
    await press("《用户协议与隐私政策》").catch(() => press("用户协议与隐私政策"));
    await page.frameLocator("iframe").getByText("您的权利").waitFor();
    await page.getByRole("button", { name: "返回" }).click();
    await app.signIn({ mobile: "13800000004" });
    await see("我的信息");
    await press("保存");
    await see("请填写您的昵称");
    await press("昵称");
    await app.type(page.getByRole("textbox", { name: "昵称" }), "王小明");
    await press("确定");
    await see("王小明");
    await press("所在地区");
    await press("确定");
    await see("修改成功");
    // A button takes no second press while the first is fresh.
    await page.waitForTimeout(2000);
    await press("保存");
    await see("加入企业");
    // After a restart the user must land at the choice of a company again, not at the profile,
    // which shows that the profile was stored.
    await page.reload();
    await see("加入企业");
  },

  "an access token that ran out is renewed unseen; a refused renewal signs out": async (app) => {
    const { backend, page } = app;
    await app.signIn({ mobile: "13800000003" });
    await app.see("加入企业");
    const user = backend.db.of("users").find((row) => row.mobile === "13800000003");
    if (!user) throw new Error("The demonstration has no such account");

    // Expiry leaves the renewal intact, so the same page comes back after the reload. Revoking
    // takes the renewal away too, and the sign-in form appears instead.
    backend.sessions.expire(user.id);
    await page.reload();
    await app.see("加入企业");

    backend.sessions.revoke(user.id);
    await page.reload();
    await app.see("获取验证码");
  },

  "without a back end the app says so, and goes on when it is back": async (app) => {
    const { page } = app;
    await app.signIn({ mobile: "13800000003" });
    await app.see("加入企业");
    // Only data requests are cut off; the page's own files still load, so the app can start and
    // report the failure itself. `unroute` later needs the same pattern to lift this.
    await page.route(/\/(graphql|api)/, (route) => route.abort());
    await page.reload();
    await app.see("网络开小差了");
    await app.see("重新加载");
    await page.unroute(/\/(graphql|api)/);
    await app.press("重新加载");
    await app.see("加入企业");
  },
};

export default walks;
