/*
 * Walks through account, company and project settings by pressing what a user would press, and
 * fails by a wait that runs out or an error thrown. The functions above the map hold paths that
 * several walks share, and the map ties a title to the steps of one walk. Steps depend on their
 * order, since a press counts on the screen that the step before it opened. Where the screen alone
 * proves too little, a walk reads the tables through `backend.db`, which is within reach because
 * the back end runs in the same process.
 */
import type { App } from "./app";
import { goBack, pressButton, shown, signInTo, write } from "./forms";
import type { Walk } from "./walk";

/** Buttons of the header take a press at a time. */
const confirm = (app: App, text: string) =>
  app.page.getByText(text, { exact: true }).filter({ visible: true }).last().click();

/**
 * Waits for text of the security page before it returns, so that a caller's next press isn't aimed
 * at a screen still opening.
 */
async function openSecurity(app: App, mobile: string) {
  await app.signIn({ mobile });
  await app.press("我的");
  await app.press("设置");
  await app.press("账号与安全");
  await app.see("已设置");
}

/**
 * Needs a screen that shows 加入企业. The search gets the first two characters only, such as 城安 for
 * 城安工程咨询有限公司, and the full name is then pressed among the results. What follows the submission is
 * left to the caller, because some companies take a user on at once and others let the application
 * wait.
 */
async function askToJoin(app: App, company: string, reason: string) {
  await app.press("加入企业");
  await app.type(app.page.getByPlaceholder("请输入企业名称"), company.slice(0, 2));
  await app.press(company);
  await write(app, "申请理由", reason);
  await pressButton(app, "提交申请");
}

const walks: Record<string, Walk> = {
  "a forgotten password is replaced after a code": async (app) => {
    const { backend } = app;
    // A function, not a value: the row is looked up when it is called, so the check at the end
    // reads the password as it is then.
    const passwordOf = () =>
      backend.db.of("users").find(({ mobile }) => mobile === "13800000002")?.password;
    await openSecurity(app, "13800000002");
    await app.press("密码");
    // Wrong on purpose: the form has to refuse it and stay open, for the way to 忘记密码 starts there.
    await write(app, "旧密码", "wrong-one1");
    await write(app, "新密码", "site2027");
    await confirm(app, "完成");
    await app.see("旧密码错误");

    await app.press("忘记密码");
    // No button is pressed after the code: typing its last digit is enough to have it checked.
    await app.type(shown(app, "验证码"), "000000");
    await app.see("验证码错误");
    // Typing replaces the refused code, because `type` selects what the field holds first.
    await app.type(shown(app, "验证码"), "123456");
    await write(app, "密码", "site2027");
    await confirm(app, "完成");
    await app.see("修改成功");
    await app.see("账户与安全");
    // The message on the screen could appear without anything being stored, so the table has the
    // last word.
    if (passwordOf() !== "site2027") throw new Error("The new password isn't kept");
  },

  "the account moves to another number": async (app) => {
    await openSecurity(app, "13800000002");
    await app.press("手机号码");
    await app.page.getByRole("button", { name: "更换手机号", exact: true }).click();
    await write(app, "手机号", "13700001234");
    await pressButton(app, "下一步");
    // The complete code moves the app on by itself here too, and the new number must then show on
    // the security page.
    await app.type(shown(app, "验证码"), "123456");
    await app.see("账户与安全");
    await app.see("13700001234");
  },

  "a user asks to join a company, and the application shows": async (app) => {
    const { backend } = app;
    const mobile = "13800000002";
    const user = backend.db.of("users").find((row) => row.mobile === mobile);
    const own = backend.db.of("staffs").filter((staff) => staff.userId === user?.id);
    // Takes the first company in which the user has no staff row: with rows for companies 1 and 2,
    // that is the first one with another id.
    const other = backend.db
      .of("companies")
      .find((company) => !own.some((staff) => staff.companyId === company.id));
    if (!other) throw new Error("The demonstration has no company to join");
    await app.signIn({ mobile });
    await app.press("我的");
    await app.press("我的企业");
    await shown(app, "更多").last().click();
    await askToJoin(app, other.name, "项目借调");
    await app.see("已发送申请");
    await goBack(app);
    await shown(app, "更多").last().click();
    await app.press("我的申请记录");
    await app.see("待审核");
  },

  "who has no company works in the one that takes them on at once": async (app) => {
    // With no company yet, this user finds 加入企业 right after signing in, so the walk doesn't go
    // through 我的.
    await app.signIn({ mobile: "13800000003" });
    await askToJoin(app, "城安工程咨询有限公司", "应聘监理员");
    await app.see("您已加入城安工程咨询有限公司");
    await app.see("我加入的企业");
    await goBack(app);
    await app.see("常用应用");
    await app.see("城安工程咨询有限公司");
  },

  "a company that takes one on at once stands among one's own": async (app) => {
    await app.signIn({ mobile: "13800000005" });
    await app.press("我的");
    await app.press("我的企业");
    await app.see("远航建设咨询有限公司");
    await shown(app, "更多").last().click();
    await askToJoin(app, "城安工程咨询有限公司", "应聘监理员");
    await app.see("您已加入城安工程咨询有限公司");
    // `see` takes a match on whatever is visible, so the name is looked for only once the
    // application's screen is out of sight.
    await app.page.getByText("申请加入").waitFor({ state: "hidden" });
    await app.see("城安工程咨询有限公司");
  },

  "an owner renames a company, then dissolves it and works on in the next": async (app) => {
    const { backend, page } = app;
    // Searches by role and takes the last visible match, whereas `press` takes the first match of
    // any text. That tells the button 解散企业 from other places with the same words.
    const button = (name: string) =>
      page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();
    await app.signIn({ mobile: "13800000005" });
    await app.press("我的");
    await app.press("我的企业");
    await app.press("远航建设咨询有限公司");
    await app.press("管理");
    await app.press("基本信息");
    await write(app, "企业名称", "远航咨询");
    // Leaving with a changed name must raise the question. 取消 keeps the form and the new name,
    // which the later 确定 then stores together with the address.
    await goBack(app);
    await app.see("当前内容未提交，确定离开？");
    await app.press("取消");
    // An address without an @ has to be refused before the valid one is tried.
    await write(app, "企业邮箱", "office");
    await confirm(app, "确定");
    await app.see("邮箱格式有误");
    await write(app, "企业邮箱", "office@example.com");
    await confirm(app, "确定");
    await app.press("远航咨询");
    await app.press("管理");
    await app.press("解散企业");
    await app.press("获取验证码");
    await write(app, "验证码", "000000");
    await button("解散企业").click();
    await pressButton(app, "确定解散");
    await app.see("验证码错误或已过期");
    // Matches a text of digits and an s alone, such as 58s: the countdown for a new code goes on
    // after a wrong one.
    await page
      .getByText(/^\d+s$/)
      .filter({ visible: true })
      .waitFor();
    await page.waitForTimeout(1600);
    // Nothing was typed since the refusal, yet the app asks for a code: the wrong one was cleared
    // from the field.
    await button("解散企业").click();
    await app.see("请输入验证码");
    await write(app, "验证码", "123456");
    await page.waitForTimeout(1600);
    await button("解散企业").click();
    await pressButton(app, "确定解散");
    await app.see("我的企业");
    await app.see("申安工程监理有限公司");
    // Waits until the name has left the page altogether; being covered by another screen wouldn't
    // do.
    await page.getByText("远航咨询").waitFor({ state: "detached" });
    if (backend.db.of("companies").get("2")) throw new Error("The company is still there");
    await goBack(app);
    await page.getByRole("tab", { name: "首页" }).click();
    await app.see("申安工程监理有限公司");
  },

  "a manager lets somebody into the project and gives them a post of its own": async (app) => {
    const { backend, page } = app;
    await signInTo(app, "项目设置", "13800000001");
    await app.press("项目岗位");
    await shown(app, "添加").last().click();
    await write(app, "岗位名称", "测量员");
    await app.press("旁站");
    await app.press("可管理");
    await pressButton(app, "新建");
    await app.see("测量员");
    await goBack(app);

    await app.press("项目成员");
    await app.press("成员审核");
    await app.press("同意");
    await app.press("人员岗位");
    await app.press("测量员");
    await pressButton(app, "保存");
    await app.see("编辑成功");
    await goBack(app);
    await app.press("岗位");
    // The number in brackets counts who holds the post, so the label exists only after the member
    // was given it.
    await app.press("测量员 (1)");
    await app.see("岗位: 测量员");
    // The new post must replace the old one, not stand beside it.
    await page.getByText("岗位: 监理员").waitFor({ state: "detached" });
    const rights = backend.db.of("positions").find(({ name }) => name === "测量员")?.appCodes;
    // Gives undefined when the post or the code is missing, which differs from both expected
    // rights, so a post that wasn't stored fails the check as well.
    const rightOn = (wanted: string) => rights?.find(({ code }) => code === wanted)?.roleType;
    // What nobody chose read "仅可见" in the form, also for what other posts don't see.
    if (rightOn("P_0600") !== "Manage" || rightOn("P_1400") !== "Visible") {
      throw new Error("The post has other rights than its form showed");
    }
  },

  "an application is switched off for those who may not use it": async (app) => {
    const { page } = app;
    await signInTo(app, "企业设置", "13800000001");
    await app.press("企业学院");
    await page.getByRole("switch", { name: "启用状态" }).click();
    await confirm(app, "保存");
    await app.see("机构");
    await goBack(app);
    await goBack(app);
    await app.press("全部应用");
    // Seeing another application first proves that the list is filled. On a page still empty, the
    // wait below would succeed at once and prove nothing.
    await app.see("企业设置");
    await page.getByText("企业学院").waitFor({ state: "detached" });
  },

  "the applications of a branch are set one after the other, and stay its own": async (app) => {
    const { db } = app.backend;
    const branch = db.of("departments").find(({ name }) => name === "苏州分公司");
    if (!branch) throw new Error("There is no branch");
    await signInTo(app, "企业设置", "13800000001");
    await app.press("机构");
    await app.press(branch.name);
    for (const name of ["企业学院", "工作汇报"]) {
      await app.press(name);
      await app.page.getByRole("switch", { name: "启用状态" }).click();
      await confirm(app, "保存");
      // Back on the branch's page before the next name is pressed; otherwise the second round
      // could start on the screen of the first.
      await app.see(branch.name);
    }
    // Compares the whole table, so a row for the company itself or for another department fails
    // the walk too.
    const set = db.of("applicationSettings").all();
    // Ids join company, department and application: a branch with id 7 gives 1/7/C_1500 and
    // 1/7/C_1900. Their order counts, as the lists are compared as joined text.
    const wanted = ["C_1500", "C_1900"].map((code) => `1/${branch.id}/${code}`);
    if (set.map(({ id }) => id).join() !== wanted.join()) {
      throw new Error(`Set were ${set.map(({ id }) => id).join()}`);
    }
  },
};

export default walks;
