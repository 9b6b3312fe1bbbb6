import type { App } from "./app";
import { pressButton, shown } from "./forms";
import type { Walk } from "./walk";

async function openJournals(app: App, mobile: string) {
  await app.open();
  await app.signIn({ mobile });
  await app.press("全部应用");
  await app.press("项目日志");
  await app.see("待我审核");
}

/** Writes on the office page, which stands in a frame of its own. */
const writeDocument = (app: App, text: string) =>
  app.type(app.page.frameLocator('iframe[title="网页"]').locator("textarea"), text);

const walks: Record<string, Walk> = {
  "a day's journal: claimed, written, handed to an auditor, signed and published": async (app) => {
    const { page, backend } = app;
    const auditor = backend.db.of("members").find((member) => member.manager);
    const journal = backend.db
      .of("journals")
      .filter((row) => row.projectId === auditor?.projectId && row.kind === "Day")
      .find((row) => row.status === "WaitAccept");
    await openJournals(app, "13800000002");
    await app.press("监理日志");
    await app.press("待领取");
    await app.press("确定");
    await app.see("审核人");
    await writeDocument(app, "三号楼十二层浇筑完成");
    await pressButton(app, "提交");
    await app.see("请选择审批人");
    await app.press("审核人");
    await app.press(auditor?.name ?? "");
    await pressButton(app, "提交");
    await page.getByText("提交", { exact: true }).waitFor({ state: "hidden" });
    const text = page.frameLocator('iframe[title="网页"]').getByText("三号楼十二层浇筑完成");
    await text.waitFor();

    await app.signOut();
    await openJournals(app, auditor?.mobile ?? "");
    await app.press("待我审核");
    await app.press(`${journal?.date} 监理日志`);
    await pressButton(app, "通过");
    await app.see("请签名");
    // The page slides in, and takes no strokes meanwhile.
    await page.waitForTimeout(600);
    await page.mouse.move(80, 200);
    await page.mouse.down();
    await page.mouse.move(260, 150, { steps: 8 });
    await page.mouse.up();
    await app.press("确定");
    await page.getByText("不通过").waitFor({ state: "hidden" });
    await text.waitFor();
    if (journal?.status !== "Published" || !journal.signatureUrl) throw new Error("not published");
  },

  "a member's own log of the day, and only one": async (app) => {
    await openJournals(app, "13800000002");
    await app.press("个人日志");
    const add = async () => {
      await shown(app, "添加").last().click();
      await app.press("确定");
    };
    await add();
    await pressButton(app, "提交");
    await shown(app, "更多").click();
    await app.see("编辑");
    await app.press("取消");
    await app.press("返回");
    await add();
    await app.see("该日期已生成日志，不可重复创建");
  },

  "a kind of journal that the project gives up": async (app) => {
    await openJournals(app, "13800000001");
    await app.see("安全日志");
    await app.press("返回");
    await app.press("项目设置");
    await app.press("项目日志");
    await app.press("安全日志");
    await shown(app, "已启用").click();
    await app.page.getByText("确定", { exact: true }).last().click();
    await app.see("已停用");
    await app.press("确定");
    await app.see("已停用");
    await app.press("返回");
    await app.press("返回");
    await app.press("项目日志");
    await app.see("巡视日志");
    if (await app.page.getByText("安全日志").filter({ visible: true }).count()) {
      throw new Error("it is still offered");
    }
  },

  "a document of a work package gets its approver's word": async (app) => {
    const { page } = app;
    await app.open();
    await app.signIn({ mobile: "13800000001" });
    await app.press("全部应用");
    await app.press("阶段工作");
    await app.press("主体结构施工阶段");
    await app.press("高支模专项方案审查");
    await app.press("审批中");
    await pressButton(app, "不通过");
    await app.type(page.getByPlaceholder("请输入"), "缺少计算书");
    await app.press("确定");
    await app.press("审批意见");
    await app.see("缺少计算书");
  },
};

export default walks;
