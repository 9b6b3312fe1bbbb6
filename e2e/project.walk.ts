import type { App } from "./app";
import { pressButton, shown, write } from "./forms";
import type { Walk } from "./walk";

async function openSettings(app: App, mobile: string) {
  await app.open();
  await app.signIn({ mobile });
  await app.press("全部应用");
  await app.press("项目设置");
  await app.press("工程分解");
  await app.see("1#楼");
}

const walks: Record<string, Walk> = {
  "a manager breaks a new unit project down; a patrol picks from it": async (app) => {
    const back = () => shown(app, "返回").last().click();
    await openSettings(app, "13800000001");
    await shown(app, "标段").first().click();
    await app.press("添加标段");
    await write(app, "名称", "精装修标");
    await app.press("确定");
    await app.see("精装修标");
    await back();

    await pressButton(app, "添加单位工程");
    await write(app, "名称", "5#楼");
    await pressButton(app, "保存");
    await app.press("5#楼");
    await app.press("快速引用");
    await shown(app, "主体结构的下级").click();
    await app.press("混凝土结构");
    await app.press("钢筋");
    await app.press("编辑");
    await write(app, "名称", "钢筋工程");
    await pressButton(app, "保存");
    await app.press("编辑");
    await app.press("删除");
    await app.press("确定");
    await app.see("模板");
    await app.page.getByText("钢筋工程").waitFor({ state: "hidden" });

    await back();
    await app.press("配电房");
    await app.press("快速复制");
    await shown(app, "5#楼的下级").waitFor();
    await app.press("5#楼");
    await app.see("混凝土");

    await back();
    await back();
    await back();
    await back();
    await app.press("巡视");
    await app.press("单作业面");
    await app.press("单位工程");
    await app.press("5#楼");
    await shown(app, "选择作业内容").click();
    await shown(app, "模板的下级").click();
    await app.press("二层检验批");
    await app.see("二层检验批");
    await app.see("5#楼");
  },
};

export default walks;
