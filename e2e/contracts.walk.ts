/*
 * Follows a project from its creation to the archive, and a contract through payment, attachments
 * and a supplement to its deletion. Each walk builds on what it has entered itself, so its steps
 * can't be reordered: the payment needs the plan, and the deletions need the records made before
 * them. Forms are first sent incomplete to see the message, then filled in, and sums are checked
 * where the app works them out.
 */
import type { App } from "./app";
import {
  goBack,
  loseAnswer,
  messageGone,
  photo,
  pressButton,
  shown,
  signInTo,
  write,
} from "./forms";
import type { Walk } from "./walk";

/** Picks a document for whatever `press` opens. */
async function chooseFile(app: App, press: () => Promise<unknown>) {
  // The listener comes before the press that opens the chooser, and is awaited only after it.
  const chooser = app.page.waitForEvent("filechooser");
  await press();
  await (await chooser).setFiles(photo);
}

/**
 * Confirms the date the picker offers without choosing one, then waits until a text that is
 * nothing but a date stands on the page.
 */
async function today(app: App, row: string) {
  await app.press(row);
  await app.press("确定");
  await app.page
    .getByText(/^\d{4}-\d\d-\d\d$/)
    .last()
    .waitFor();
}

const walks: Record<string, Walk> = {
  "a company begins a project, which its people then work in": async (app) => {
    const { page } = app;
    await signInTo(app, "项目管理", "13800000001");
    await app.press("创建项目");
    await pressButton(app, "完成并创建项目");
    await messageGone(app, "请先填写项目名称");
    await write(app, "项目名称", "青浦产业园三期");
    await app.press("项目类型");
    await app.press("房屋建筑工程");
    await app.press("项目所在地");
    await app.see("锦绣小学");
    await app.press("确定");
    await app.type(shown(app, "地址简称"), "三期厂区");
    await app.press("确定");
    await app.press("所属部门");
    await app.press("下级");
    // The bracket after the name opens the number of people, which the pattern leaves open.
    await page.getByText(/^第二监理部\(/).click();
    await app.see("第二监理部");
    await app.press("标签");
    await app.see("市重点工程");
    // Exact, since 添加标签 contains the same word.
    await page.getByText("标签", { exact: true }).last().click();
    await app.type(shown(app, "添加标签"), "示范工地");
    await app.press("确定");
    await app.press("示范工地");
    await app.press("确定");
    await pressButton(app, "完成并创建项目");

    await app.type(page.getByPlaceholder("请输入项目名称"), "青浦");
    await app.see("三期厂区");
    await app.press("青浦产业园三期");
    await app.press("项目设置");
    await app.press("项目基本信息维护");
    await app.see("示范工地");
    await write(app, "项目名称", "青浦产业园四期");
    await pressButton(app, "保存");
    await app.see("青浦产业园四期");
    await app.press("项目归档");
    await app.press("确定");
    await app.see("归档恢复");
    // Two steps lead from the settings through the project to the list, where it must be marked as
    // archived.
    await goBack(app);
    await goBack(app);
    await shown(app, "已归档").waitFor();
  },

  "a contract is signed, paid in part, supplemented and taken back": async (app) => {
    const { page } = app;
    await signInTo(app, "合同管理", "13800000001");
    await shown(app, "添加").click();
    await pressButton(app, "提交");
    await page.getByRole("alert").getByText("请选择合同类型").waitFor({ state: "hidden" });
    await app.press("合同类型");
    await app.press("监理合同");
    await write(app, "合同编号", "QP-001");
    await shown(app, "客户名称").click();
    await app.type(shown(app, "客户名称"), "浦江");
    await app.press("浦江城市建设投资有限公司");
    await write(app, "合同金额(万元)", "100");
    await write(app, "项目投资额(万元)", "2000");
    // The tab key has led on into the next field, which is worked out.
    const rate = await shown(app, "监理费率(%)").inputValue();
    // 100 of 2000 is 5 percent. The field gives text, so it is compared with "5".
    if (rate !== "5") throw new Error(`the rate is ${rate}`);
    await app.press("负责部门");
    await page.getByText(/^申安工程监理有限公司\(/).click();
    await app.press("合同状态");
    await app.press("执行中");
    await pressButton(app, "提交");

    await page.getByText(/QP-001/).click();
    // Six decimals of 万元 reach down to a hundredth of a yuan.
    await app.see("100.000000 (万元)");
    await app.press("回款计划");
    await app.press("设置");
    await shown(app, "输入关键词搜索").last().click();
    // Exact, or the placeholder 输入关键词搜索 would match as well.
    await app.type(page.getByPlaceholder("搜索", { exact: true }), "周建国");
    await shown(app, "周建国").last().click();
    await app.see("设置成功");
    // Leaves the tab and returns, so the person in charge must show up on a newly opened tab.
    await app.press("合同附件");
    await app.press("回款计划");
    await app.see("回款负责人: 周建国");
    await shown(app, "添加").last().click();
    await write(app, "名称", "首付款");
    await write(app, "计划回款金额(元)", "300000");
    await today(app, "回款时间");
    await pressButton(app, "提交");
    await app.press("首付款");
    await shown(app, "添加回款记录").click();
    await write(app, "回款金额(元)", "120000.5");
    await today(app, "回款时间");
    await app.press("提交");
    // What is left of the plan: 300000 − 120000.5 = 179999.5.
    await app.see("179999.5元");
    await goBack(app);
    // The list writes the same sums with thousands separators and two decimals, so 120000.5 is
    // 120,000.50 here.
    await page.getByText(/120,000\.50\/300,000\.00/).waitFor();

    await app.press("回款记录");
    await page.getByText(/120,000\.50/).click();
    await app.press("首付款");
    await app.see("计划回款日期");
    // Exact, to press the record's own plain figure and not a longer text that contains it.
    await page.getByText("120000.5", { exact: true }).filter({ visible: true }).click();
    await app.press("更多");
    await app.press("删除");
    await app.press("确定");
    await app.see("暂无回款记录");
    await goBack(app);
    // The page beneath still belongs to the deleted record and has to say so instead of showing
    // old figures.
    await app.see("该回款记录已删除");
    await goBack(app);
    await app.see("暂无回款");

    await app.press("合同附件");
    await shown(app, "添加").last().click();
    await chooseFile(app, () => app.press("上传文件"));
    await page.getByText(/^周建国 \d{4}/).waitFor();
    await shown(app, "更多").last().click();
    await app.press("删除");
    // The attachment must be gone from the list even though the answer to its deletion is lost.
    await loseAnswer(app, "AttachDelete", () => app.press("确认"));
    await app.see("暂无附件");
    await app.press("补充协议");
    await shown(app, "添加").last().click();
    await write(app, "协议名称", "延期协议");
    await pressButton(app, "提交");
    // A name alone isn't enough: the agreement is refused until a file is attached.
    await messageGone(app, "请添加协议附件");
    await chooseFile(app, () => app.press("添加附件"));
    await app.see("site.png");
    await pressButton(app, "提交");
    await app.see("延期协议");

    await app.press("更多");
    await app.press("删除");
    await app.press("确认");
    await app.see("合同管理");
    // The list has to drop the contract, with its payment plan and supplement still attached to
    // it.
    await page.getByText(/QP-001/).waitFor({ state: "hidden" });
  },
};

export default walks;
