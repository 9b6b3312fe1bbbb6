import type { App } from "./app";
import { addPhoto, pressButton, shown, write } from "./forms";
import type { Walk } from "./walk";

async function choose(app: App, row: string, option: string) {
  await app.press(row);
  await app.page.getByText(option, { exact: true }).filter({ visible: true }).last().click();
  await app.page.waitForTimeout(600);
}

const walks: Record<string, Walk> = {
  "a problem is kept as a draft, submitted from the draft box, and solved": async (app) => {
    const { page, backend } = app;
    const found = () => backend.db.of("problems").filter(({ desc }) => desc === "未持证上岗");
    await app.open();
    await app.signIn({ mobile: "13800000001" });
    await app.press("全部应用");
    await app.press("问题跟踪");
    await shown(app, "添加").last().click();
    await choose(app, "问题类型", "人员问题");
    await write(app, "问题描述", "未持证上岗");
    await pressButton(app, "保存");
    await app.see("保存成功");
    await shown(app, "返回").last().click();

    await shown(app, "更多").last().click();
    await page.getByText("草稿箱(1)").click();
    await app.press("未持证上岗");
    await choose(app, "严重程度", "严重");
    await pressButton(app, "提交");
    await app.see("请上传问题部位图片");
    await addPhoto(app);
    await pressButton(app, "提交");
    await app.see("创建问题成功");
    if (found().length !== 1) throw new Error("One problem has become several");
    await shown(app, "返回").last().click();

    await app.press("未持证上岗");
    await app.press("添加");
    await app.press("已解决");
    await pressButton(app, "提交");
    await app.see("提交成功");
    if (found()[0]?.status !== "Resolved") throw new Error("The problem isn't solved");
  },
};

export default walks;
