import type { App } from "./app";
import { messageGone, pressButton, shown, write } from "./forms";
import type { Walk } from "./walk";

/** The whole company in a picker of departments, with the number of its people. */
const wholeCompany = ({ page }: App) =>
  page.getByText(/^申安工程监理有限公司\(/).filter({ visible: true });

const walks: Record<string, Walk> = {
  "a company document reaches its reader, and its publisher sees that": async (app) => {
    const { page } = app;
    await app.open();
    await app.signIn({ mobile: "13800000001" });
    await app.press("更多");
    await app.see("我管理的");
    await shown(app, "添加").click();
    await write(app, "标题", "春节放假安排");
    await write(app, "作者", "综合管理部");
    await app.press("类型");
    await app.press("通知");
    await app.press("发出部门");
    await wholeCompany(app).click();
    await app.press("接收范围");
    await wholeCompany(app).click();
    await app.press("确定");
    await app.see("全企业");
    await pressButton(app, "发布");
    await app.press("春节放假安排");
    await app.see("综合管理部");

    await app.signOut();
    await app.open();
    await app.signIn({ mobile: "13800000002" });
    await app.press("春节放假安排");
    await app.see("查看");
    await page.getByText("综合管理部").waitFor();
  },

  "a project's letter: written, approved and answered": async (app) => {
    const { page, backend } = app;
    const auditor = backend.db.of("members").find((member) => member.manager);
    await app.open();
    await app.signIn({ mobile: "13800000002" });
    await app.press("全部应用");
    await app.press("项目收发文管理");
    await shown(app, "添加").click();
    await pressButton(app, "提交");
    await app.see("请输入编号");
    await messageGone(app, "请输入编号");
    await app.press("发文类型");
    await app.press("工作联系单");
    await app.press("发文对象");
    await app.press("上海建安第五工程有限公司");
    await app.press("确定");
    await app.see("LX-001");
    await pressButton(app, "提交");
    await app.press("审核人");
    await app.press(auditor?.name ?? "");
    await pressButton(app, "提交");
    await app.see("提交成功");

    await app.signOut();
    await app.open();
    await app.signIn({ mobile: auditor?.mobile ?? "" });
    await app.press("全部应用");
    await app.press("项目收发文管理");
    await app.press("工作联系单 LX-001");
    await pressButton(app, "通过");
    await app.see("操作成功");

    await app.press("收文");
    await shown(app, "添加").click();
    await write(app, "收文编号", "HF-002");
    await app.press("收文类型");
    await app.press("回复单");
    await app.press("发文来源");
    await app.press("工作联系单 LX-001");
    await write(app, "收文主题", "联系单的回复");
    await app.type(page.getByPlaceholder("请输入发文单位"), "上海建安第五工程有限公司");
    await app.type(page.getByPlaceholder("请输入内容描述"), "已按要求办理");
    await pressButton(app, "提交");
    await app.press("联系单的回复");
    await page.getByRole("button", { name: "详情" }).click();
    await app.see("回复单 HF-002");
  },
};

export default walks;
