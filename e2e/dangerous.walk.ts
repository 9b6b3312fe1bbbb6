import type { App } from "./app";
import { addPhoto, pressButton, shown, write } from "./forms";
import type { Walk } from "./walk";

async function openDangerous(app: App, mobile: string) {
  await app.open();
  await app.signIn({ mobile });
  await app.press("全部应用");
  await app.press("危大工程");
}

/** Picks an option from the page that a row opens. */
async function choose(app: App, row: string, option: string) {
  await app.press(row);
  await app.page.waitForTimeout(600);
  await app.page.getByText(option, { exact: true }).filter({ visible: true }).last().click();
  await app.page.waitForTimeout(600);
}

const walks: Record<string, Walk> = {
  "a dangerous work is registered, and accepted with a problem": async (app) => {
    const { page, backend } = app;
    await openDangerous(app, "13800000001");
    await app.press("危大清单");
    await app.press("新增");
    await choose(app, "危大类型", "模板支撑体系");
    await app.press("超规模");
    await app.press("单位工程");
    await app.press("1#楼");
    await app.press("2#楼");
    await app.press("确定");
    await write(app, "具体位置", "连廊");
    await write(app, "状态", "准备中");
    await pressButton(app, "提交");
    await page.getByText("1#楼 , 2#楼 连廊").waitFor();
    await shown(app, "返回").last().click();

    await app.press("验收");
    await shown(app, "添加").last().click();
    await app.press("危大工程");
    await app.press("模板支撑体系");
    await app.press("1#楼,2#楼 连廊");
    await app.press("从隐患库选择");
    await shown(app, "全选立杆").click();
    await app.press("确定");
    await app.press("不通过");
    await app.press("点击自动生成");
    await pressButton(app, "提交");
    await app.see("请完善问题");
    await app.press("待完善");
    await addPhoto(app);
    await pressButton(app, "确定");
    await page.getByText("待完善").waitFor({ state: "detached" });
    await pressButton(app, "提交");
    await app.see("提交成功");
    await page.getByText("模板支撑体系 1#楼, 2#楼 连廊").waitFor();

    const [problem] = backend.db.of("problems").filter((row) => row.sourceType === "DangerAccept");
    const work = backend.db.of("dangerousWorks").get(problem?.hiddenTypeId);
    if (work?.location !== "连廊") throw new Error("the problem isn't the work's");
  },

  "every member keeps files in the cabinet, and finds them": async (app) => {
    const { page } = app;
    await openDangerous(app, "13800000002");
    await app.press("资料");
    await app.press("专家论证");
    await app.see("当前资料柜为空");
    await shown(app, "添加").last().click();
    const chooser = page.waitForEvent("filechooser");
    await shown(app, "上传文件").click();
    const plan = { name: "论证报告.pdf", mimeType: "application/pdf", buffer: Buffer.from("1") };
    await (await chooser).setFiles(plan);
    await app.see("论证报告.pdf");
    await shown(app, "返回").last().click();
    await page.getByRole("search").filter({ visible: true }).last().click();
    await app.type(page.getByPlaceholder("请输入文件或文件夹名").last(), "报告");
    await app.see("论证报告.pdf");
  },
};

export default walks;
