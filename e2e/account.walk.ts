import type { App } from "./app";
import { pressButton, shown, write } from "./forms";
import type { Walk } from "./walk";

/** Buttons of the header take a press at a time. */
const confirm = (app: App, text: string) =>
  app.page.getByText(text, { exact: true }).filter({ visible: true }).last().click();

async function openSecurity(app: App, mobile: string) {
  await app.open();
  await app.signIn({ mobile });
  await app.press("我的");
  await app.press("设置");
  await app.press("账号与安全");
  await app.see("已设置");
}

const walks: Record<string, Walk> = {
  "a forgotten password is replaced after a code": async (app) => {
    const { backend } = app;
    const passwordOf = () =>
      backend.db.of("users").find(({ mobile }) => mobile === "13800000002")?.password;
    await openSecurity(app, "13800000002");
    await app.press("密码");
    await write(app, "旧密码", "wrong-one1");
    await write(app, "新密码", "site2027");
    await confirm(app, "完成");
    await app.see("旧密码错误");

    await app.press("忘记密码");
    await shown(app, "验证码").fill("000000");
    await app.see("验证码错误");
    await shown(app, "验证码").fill("123456");
    await write(app, "密码", "site2027");
    await confirm(app, "完成");
    await app.see("账户与安全");
    await app.see("修改成功");
    if (passwordOf() !== "site2027") throw new Error("The new password isn't kept");
  },

  "the account moves to another number": async (app) => {
    await openSecurity(app, "13800000002");
    await app.press("手机号码");
    await app.page.getByRole("button", { name: "更换手机号", exact: true }).click();
    await write(app, "手机号", "13700001234");
    await pressButton(app, "下一步");
    await shown(app, "验证码").fill("123456");
    await app.see("账户与安全");
    await app.see("13700001234");
  },

  "a user asks to join a company, and the application shows": async (app) => {
    const { backend } = app;
    const mobile = "13800000002";
    const user = backend.db.of("users").find((row) => row.mobile === mobile);
    const own = backend.db.of("staffs").filter((staff) => staff.userId === user?.id);
    const other = backend.db
      .of("companies")
      .find((company) => !own.some((staff) => staff.companyId === company.id));
    if (!other) throw new Error("The demonstration has no company to join");
    await app.open();
    await app.signIn({ mobile });
    await app.press("我的");
    await app.press("我的企业");
    await shown(app, "更多").last().click();
    await app.press("加入企业");
    await app.page.getByPlaceholder("请输入企业名称").fill(other.name.slice(0, 2));
    await app.press(other.name);
    await write(app, "申请理由", "项目借调");
    await pressButton(app, "提交申请");
    await app.see("已发送申请");
    await shown(app, "返回").last().click();
    await shown(app, "更多").last().click();
    await app.press("我的申请记录");
    await app.see("待审核");
  },
};

export default walks;
