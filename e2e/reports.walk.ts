import type { App } from "./app";
import { addPhoto, messageGone, pressButton, write } from "./forms";
import type { Walk } from "./walk";

async function openReports(app: App, mobile: string) {
  await app.open();
  await app.signIn({ mobile });
  await app.press("全部应用");
  await app.press("工作汇报");
  await app.see("写汇报");
}

const walks: Record<string, Walk> = {
  "a daily report: a draft, submitted, read by whom it is for": async (app) => {
    const { page } = app;
    await openReports(app, "13800000002");
    await app.press("日报");
    await app.press("提交");
    await app.see("请输入今日工作");
    await write(app, "今日工作", "检查塔吊限位装置");
    await addPhoto(app);
    await pressButton(app, "保存");
    await app.press("我发出的");
    await app.see("草稿");
    await page
      .getByText(/日 日报/)
      .first()
      .click();
    await app.see("检查塔吊限位装置");
    await app.press("更多");
    await app.press("提交");
    await page.getByText("草稿").first().waitFor({ state: "hidden" });
    await messageGone(app, "已提交");

    await app.signOut();
    await openReports(app, "13800000001");
    await app.press("我收到的");
    await page
      .getByText(/日 日报/)
      .first()
      .click();
    await app.see("检查塔吊限位装置");
    if (await page.getByText("更多").filter({ visible: true }).count()) {
      throw new Error("another's report can be changed");
    }
  },
};

export default walks;
