/*
 * Walks through the places where people, departments and groups are picked: a department's head,
 * new group members, the readers of a document and the target of a forwarded file. `find` picks by
 * name through the search and `row` opens a department in the tree, and walks mix both to show
 * that one selection holds either. Results are checked on screen, and for the department's head in
 * the table as well.
 */
import { deepEqual } from "node:assert/strict";
import type { App } from "./app";
import { goBack, pressButton, shown, signInTo } from "./forms";
import type { Walk } from "./walk";

/** Looks somebody up in the picker on screen. */
async function find(app: App, name: string) {
  // Pages beneath can hold the same words, so the last match is taken, here and below.
  await shown(app, "输入关键词搜索").last().click();
  await app.type(app.page.getByPlaceholder("搜索").last(), name);
  await shown(app, name).last().click();
}

/** A row by the beginning of its text: departments carry the number of their people. */
const row = ({ page }: App, name: string) =>
  page
    .getByText(new RegExp(`^${name}`))
    .filter({ visible: true })
    .last();

async function signIn(app: App) {
  await app.signIn({ mobile: "13800000001" });
}

const walks: Record<string, Walk> = {
  "one person heads a department: found by name, then chosen in the tree": async (app) => {
    const { db } = app.backend;
    const finance = db.of("departments").find(({ name }) => name === "财务部");
    const accountant = db.of("staffs").find(({ departmentId }) => departmentId === finance?.id);
    // A function, so that each check reads the department and its head afresh.
    const head = () => db.of("staffs").get(finance?.managerStaffId)?.name;
    await signInTo(app, "组织管理", "13800000001");
    await row(app, "财务部").click();
    await pressButton(app, "编辑");
    await app.press("部门负责人");
    await find(app, "周建国");
    await app.see("编辑组织");
    await pressButton(app, "保存");
    // Waits for the save to be reported before the table is read.
    await app.see("更新成功");
    deepEqual(head(), "周建国");

    await pressButton(app, "编辑");
    await app.press("部门负责人");
    // Opens the company's level and then the department's, where its own staff is listed.
    await shown(app, "申安工程监理有限公司下级").last().click();
    await shown(app, "财务部下级").last().click();
    await shown(app, accountant?.name ?? "")
      .last()
      .click();
    await app.see("编辑组织");
    await pressButton(app, "保存");
    await app.see("添加员工");
    deepEqual(head(), accountant?.name);
  },

  "people join a group beside the two who are locked": async (app) => {
    await signIn(app);
    await app.press("消息");
    await app.press("张江人工智能岛二期工程项目组");
    await shown(app, "设置").last().click();
    await shown(app, "群成员").last().click();
    await app.press("添加");
    const locked = app.page.getByRole("checkbox", { name: "李晓东" });
    // Forced, because Playwright would otherwise wait for a locked box to become enabled. The
    // count must stay at 0.
    await locked.click({ force: true });
    await app.see("已选择: 0人");
    await app.press("全选");
    // Selecting all takes the three who are free and leaves out the locked ones.
    await app.see("已选择: 3人");
    await app.press("全选");
    await app.see("已选择: 0人");
    await app.press("陈思远");
    await find(app, "林海燕");
    await app.see("已选择: 2人");
    await pressButton(app, "确定");
    // Two locked members and two new ones make four.
    await app.see("群成员(4人)");
    for (const name of ["周建国", "李晓东", "陈思远", "林海燕"]) await app.see(name);
  },

  "a document goes to a department and to a person of another": async (app) => {
    await signInTo(app, "企业发文", "13800000001");
    await shown(app, "添加").last().click();
    await app.press("接收范围");
    await shown(app, "申安工程监理有限公司下级").last().click();
    await row(app, "财务部").click();
    // She comes from another department, so she counts on top of 财务部: one person and one
    // department.
    await find(app, "林海燕");
    await pressButton(app, "确定");
    await app.see("创建发文");
    await app.press("接收范围");
    await app.press("已选择: 1人 , 1部门(含子部门)");
    await app.see("已选列表");
    await shown(app, "移除财务部").last().waitFor();
    await shown(app, "移除林海燕").last().waitFor();
  },

  "a file is forwarded to a group": async (app) => {
    const { page } = app;
    await signIn(app);
    await app.press("企业资料");
    await app.press("监理工作手册.docx");
    await shown(app, "更多").last().click();
    await app.press("转发");
    await app.press("我的群组");
    await app.press("申安监理全员群");
    await app.see("转发成功");
    const tab = page.getByRole("tab", { name: "消息" });
    // Goes back as many pages as it takes. `isVisible` answers at once without waiting, so it
    // suits a loop condition.
    while (!(await tab.isVisible())) await goBack(app);
    await tab.click();
    await app.press("申安监理全员群");
    await page.getByText("监理工作手册.docx").last().waitFor();
  },
};

export default walks;
