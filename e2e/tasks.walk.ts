import { pressButton, shown, write } from "./forms";
import type { Walk } from "./walk";

const walks: Record<string, Walk> = {
  "a task is published, claimed, linked to the patrol made for it, and finished": async (app) => {
    const { page, backend } = app;
    const task = () => backend.db.of("tasks").find(({ title }) => title === "复查五层临边");
    await app.open();
    await app.signIn({ mobile: "13800000001" });
    await app.press("任务广场");
    await shown(app, "添加").last().click();
    await write(app, "任务名称", "复查五层临边");
    await app.press("任务类型");
    await page.getByText("巡视", { exact: true }).filter({ visible: true }).last().click();
    await page.waitForTimeout(600);
    await pressButton(app, "保存");

    await app.press("复查五层临边");
    await pressButton(app, "领取");
    await app.press("创建");
    await write(app, "具体位置", "五层");
    await pressButton(app, "保存");
    await page.getByText("巡视 2#楼 五层").waitFor();
    if (!task()?.relationId) throw new Error("The patrol isn't linked to its task");

    await app.press("完成");
    await app.press("提交");
    await app.see("请填写描述");
    await page.getByPlaceholder("请输入").filter({ visible: true }).last().fill("防护已补齐");
    await app.press("提交");
    await app.see("任务已完成");
    await app.see("防护已补齐");
    await app.see("激活");
    if (task()?.status !== "Finish") throw new Error("The task isn't finished");
  },
};

export default walks;
