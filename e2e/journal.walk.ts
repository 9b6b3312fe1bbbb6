/*
 * Follows project journals from claiming to publication, along with settings and a work package's
 * document. The text of a journal lives in a frame inside the page, so it is written and read
 * through documentOf, while the buttons around it belong to the page itself. Changes to a journal
 * pass between owner, helper and auditor, and what one wrote is looked for when another opens it.
 * Some walks claim a journal straight in the tables, others do it by the page.
 */
import { type App, startBeside } from "./app";
import { pressButton, shown, sign, signInTo } from "./forms";
import type { Walk } from "./walk";

async function openJournals(app: App, mobile: string) {
  await signInTo(app, "项目日志", mobile);
  await app.see("待我审核");
}

/** The office page stands in a frame of its own. */
const documentOf = (app: App) => app.page.frameLocator('iframe[title="网页"]');

const writeDocument = (app: App, text: string) =>
  app.type(documentOf(app).locator("textarea"), text);

/**
 * Claims a journal without the page: the first unclaimed day journal of project 1 goes to the
 * owner's member row and waits to be submitted. The walks call it before they open the list, which
 * then shows it as the owner's.
 */
function claimedJournal({ backend }: App, owner: string) {
  const { db } = backend;
  const userId = db.of("users").find(({ mobile }) => mobile === owner)?.id;
  const member = db.of("members").find((row) => row.projectId === "1" && row.userId === userId);
  const journal = db
    .of("journals")
    .find((row) => row.projectId === "1" && row.kind === "Day" && row.status === "WaitAccept");
  if (!journal || !member) throw new Error("The demonstration has no such journal");
  // Object.assign returns its target, so callers hold the row that was found, not a copy made
  // here.
  return Object.assign(journal, { acceptMemberId: member.id, status: "WaitCommit" });
}

/** Opens it from the list, whose rows say the day. */
async function openJournal(app: App, { date }: { date: string }) {
  await app.press("监理日志");
  await app.page.getByText(date).filter({ visible: true }).first().click();
  // The text field comes later than the page around it, and writing or leaving before that would
  // act on a document that isn't loaded.
  await documentOf(app).locator("textarea").waitFor();
}

const walks: Record<string, Walk> = {
  "what a colleague and the auditor write into a journal reaches those who come after": async (
    app,
  ) => {
    const [owner, helper] = ["13800000002", "13800000001"];
    const journal = claimedJournal(app, owner);
    await openJournals(app, owner);
    await openJournal(app, journal);
    await writeDocument(app, "基坑已回填");
    await shown(app, "更多").click();
    // Until the owner allows several writers, the journal is theirs; this lets the helper write
    // into it as well.
    await app.press("开启多人编辑");

    // A second app runs beside the first with its own sign-in, so both users have the same journal
    // open at once.
    const colleague = await startBeside(app);
    await openJournals(colleague, helper);
    await openJournal(colleague, journal);
    await documentOf(colleague).getByText("基坑已回填").waitFor();
    await writeDocument(colleague, "塔吊已验收");
    const writer = app.backend.db.of("users").find(({ mobile }) => mobile === helper);
    // The helper's session expires between writing and leaving. What they wrote must be saved all
    // the same, with no new sign-in; the search for 塔吊已验收 further down proves it.
    app.backend.sessions.expire(writer?.id ?? "");
    await colleague.press("返回");
    await colleague.see("监理日志");

    await app.press("审核人");
    // The walk needs this manager to be the helper signed in on the second app, who looks for the
    // journal under 待我审核 afterwards.
    const auditor = app.backend.db.of("members").find((member) => member.manager);
    await app.press(auditor?.name ?? "");
    await pressButton(app, "提交");
    // The button goes once the journal is handed over. The colleague may look for it only after
    // that.
    await app.page.getByText("提交", { exact: true }).waitFor({ state: "hidden" });

    await colleague.press("返回");
    await colleague.press("待我审核");
    await colleague.press(`${journal.date} 监理日志`);
    await documentOf(colleague).getByText("塔吊已验收").waitFor();
    // Typed as a whole text: what the helper wrote before, with the auditor's remark added.
    await writeDocument(colleague, "塔吊已验收。缺验收照片");
    await pressButton(colleague, "不通过");
    // The refusal has to be through before the second app is closed, or it could be cut off.
    await colleague.page.getByText("不通过").waitFor({ state: "hidden" });
    await colleague.close();

    await app.press("返回");
    await openJournal(app, journal);
    await documentOf(app).getByText("缺验收照片").waitFor();
  },

  "a journal whose answer is lost is written once": async (app) => {
    const { page, backend } = app;
    const count = () => backend.db.of("journals").all().length;
    await openJournals(app, "13800000002");
    await app.press("监理日志");
    await shown(app, "添加").last().click();
    await app.press("时间");
    await page.getByText("确定", { exact: true }).last().click();
    await page.getByText("单位工程", { exact: true }).click();
    await page.getByText("单位工程", { exact: true }).last().click();
    await app.press("2#楼");
    const before = count();
    // Makes sure that a single request is lost; the next one gets its answer.
    let isLost = false;
    await page.route("**/graphql", async (route) => {
      const isAsked = route.request().postData()?.includes("DayLogCreate");
      if (isLost || !isAsked) return route.continue();
      isLost = true;
      // The request is carried out first and its answer dropped afterwards, so the journal exists
      // while the page believes that the network failed.
      await route.fetch();
      await route.abort();
    });
    await app.press("确定");
    await app.see("网络开小差了");
    await app.press("确定");
    await documentOf(app).getByText("单位工程：2#楼").waitFor();
    // The second 确定 must lead to the journal already stored: with 5 before, there are 6 now, not
    // 7.
    if (count() !== before + 1) throw new Error(`${count() - before} journals were written`);
  },

  "a journal that can't be saved isn't left without a question": async (app) => {
    const { page } = app;
    const journal = claimedJournal(app, "13800000002");
    await openJournals(app, "13800000002");
    await openJournal(app, journal);
    // Left once without a change, and opened again right away: no question may stand in the way
    // when there is nothing to save.
    await app.press("返回");
    await openJournal(app, journal);
    await writeDocument(app, "雨天停工");
    // From here on nothing reaches the office address, so the save on leaving fails and the page
    // has to ask.
    await page.route("**/console/office**", (route) => route.abort());
    await app.press("返回");
    await app.see("当前内容未提交，确定离开？");
    await app.press("取消");
    // With the way free again, the same press saves and leaves. The text found on opening it once
    // more proves that 取消 kept it.
    await page.unroute("**/console/office**");
    await app.press("返回");
    await openJournal(app, journal);
    await documentOf(app).getByText("雨天停工").waitFor();
  },

  "a personal log whose document is missing has it written, and is submitted": async (app) => {
    const { db } = app.backend;
    await openJournals(app, "13800000002");
    await app.press("个人日志");
    await shown(app, "添加").last().click();
    await app.press("确定");
    await documentOf(app).locator("textarea").waitFor();
    // The log just made is the last row. It is held on to, so that its isCommit can be read at the
    // end.
    const log = db.of("personLogs").all().at(-1);
    // With its key changed, the log no longer leads to its document, and the page reports it as
    // missing.
    Object.assign(log ?? {}, { key: "" });
    await app.press("返回");
    await app.press("待提交");
    await app.see("日志不存在，请领取后重新生成");
    await shown(app, "更多").click();
    // Writes the document anew for the same log, which must then be fit for submitting.
    await app.press("重新生成");
    await app.press("确定");
    await documentOf(app).locator("textarea").waitFor();
    await pressButton(app, "提交");
    await app.page.getByText("提交", { exact: true }).waitFor({ state: "hidden" });
    if (!log?.isCommit) throw new Error("The log isn't submitted");
  },

  "a day's journal: claimed, written, handed to an auditor, signed and published": async (app) => {
    const { page, backend } = app;
    const auditor = backend.db.of("members").find((member) => member.manager);
    // Chosen from the auditor's project before anything is claimed. The walk needs it to be the
    // one that 待领取 opens, as its date and status are read later.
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
    // Too early on purpose: without an auditor the journal must not go out.
    await pressButton(app, "提交");
    await app.see("请选择审批人");
    await app.press("审核人");
    await app.press(auditor?.name ?? "");
    await pressButton(app, "提交");
    await page.getByText("提交", { exact: true }).waitFor({ state: "hidden" });
    // A locator searches again whenever it is used, so this one also serves after the auditor has
    // signed in.
    const text = page.frameLocator('iframe[title="网页"]').getByText("三号楼十二层浇筑完成");
    await text.waitFor();

    await app.signOut();
    await openJournals(app, auditor?.mobile ?? "");
    await app.press("待我审核");
    await app.press(`${journal?.date} 监理日志`);
    await pressButton(app, "通过");
    await app.see("请签名");
    await sign(app);
    await app.press("确定");
    // The note must be seen before its end is awaited: waiting for hidden is fulfilled at once
    // while it hasn't appeared yet.
    await app.see("提交中");
    await page.getByText("提交中").waitFor({ state: "hidden" });
    await text.waitFor();
    // Both must hold: the journal is published, and the signature is stored with it.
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
    // The same steps for the same date again, which must now be refused.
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
    // The last 确定 belongs to the question that has just opened; one further up the page may bear
    // the same text.
    await app.page.getByText("确定", { exact: true }).last().click();
    await app.see("已停用");
    await app.press("确定");
    await app.see("已停用");
    await app.press("返回");
    await app.press("返回");
    await app.press("项目日志");
    // Another kind must have appeared before the absence of 安全日志 means anything, as the count
    // below doesn't wait.
    await app.see("巡视日志");
    if (await app.page.getByText("安全日志").filter({ visible: true }).count()) {
      throw new Error("it is still offered");
    }
  },

  "a document of a work package gets its approver's word": async (app) => {
    const { page } = app;
    await signInTo(app, "阶段工作", "13800000001");
    await app.press("主体结构施工阶段");
    await app.press("高支模专项方案审查");
    await app.press("审批中");
    await pressButton(app, "不通过");
    await app.type(page.getByPlaceholder("请输入"), "缺少计算书");
    await app.press("确定");
    // The approver's words must be found again among the opinions, not just be accepted by the
    // dialog.
    await app.press("审批意见");
    await app.see("缺少计算书");
  },
};

export default walks;
