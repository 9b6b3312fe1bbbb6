/*
 * Checks that written content survives when the app ends, the session ends or an answer gets lost,
 * and that trying again doesn't store a thing twice. A typical walk fills in a form, waits a
 * second for the content to be kept, restarts, takes up what is offered and submits. loseAnswer is
 * given the operation and the press that sends it, after which the app can't know how the request
 * ended. The proof lies in the backend's tables: how many rows came about and what they say.
 */
import { equal } from "node:assert/strict";
import type { App } from "./app";
import {
  addPhoto,
  expectOne,
  goBack,
  loseAnswer,
  openApplication,
  pressButton,
  shown,
  signInTo,
  write,
} from "./forms";
import type { Walk } from "./walk";

const supervisor = "13800000002";

/** Ends the app and starts it anew, as a phone does that needs the memory. */
async function restart(app: App) {
  // Loading the address anew drops all that the page's scripts held in memory but keeps the
  // browser's storage. No sign-in follows, so the session has to survive as well.
  await app.page.goto(app.url);
  await app.see("全部应用");
}

/** All that a patrol of one work face needs, but for its photo. */
async function writePatrol(app: App, place: string) {
  await write(app, "具体位置", place);
  await write(app, "施工作业", "附着检查");
  await write(app, "进展情况", "完成八成");
}

const walks: Record<string, Walk> = {
  "a patrol from before the restart isn't taken for the one whose answer was lost": async (app) => {
    const patrols = app.backend.db.of("patrols");
    // Rows that exist already are counted, so that slice(before) later gives just those the walk
    // has added. This needs new rows to come last.
    const before = patrols.all().length;
    const begin = async () => {
      await openApplication(app, "巡视");
      await app.press("单作业面");
      await writePatrol(app, "九层");
      await addPhoto(app);
    };
    await app.signIn({ mobile: supervisor });
    await begin();
    await pressButton(app, "提交");
    await app.see("今日巡视");
    await restart(app);
    await begin();
    // The form still says 九层 here, the same as the patrol submitted before the restart. An app
    // that searched for its lost patrol by content could mistake that one for it.
    await loseAnswer(app, "projectPatrolCreate", () => pressButton(app, "提交"), false);
    await write(app, "具体位置", "十层");
    await pressButton(app, "提交");
    await app.see("今日巡视");
    const places = patrols.all().slice(before);
    // Two rows must result: the earlier patrol untouched, and the second with its corrected place.
    // Had the earlier one been taken for the lost one, the list would be just 十层.
    equal(places.map(({ workFace }) => workFace[0]?.location).join(), "九层,十层");
  },

  "a half-written patrol outlives the app, and so does what is known of its last try": async (
    app,
  ) => {
    const { backend, page } = app;
    const patrols = backend.db.of("patrols");
    const before = patrols.all().length;
    // Demands exactly one new patrol on each call, so the later call also proves that the second
    // submit changed the row and added none.
    const place = () => expectOne(patrols.all().slice(before)).workFace[0]?.location;
    const open = async () => {
      await openApplication(app, "巡视");
      await app.press("单作业面");
    };
    await app.signIn({ mobile: supervisor });
    await open();
    await writePatrol(app, "九层");
    await addPhoto(app);
    // Content is kept a little after the typing, so a restart without this pause could come too
    // early and lose it.
    await page.waitForTimeout(1000);
    await restart(app);
    await open();
    // The time of writing depends on the clock, so just its form is checked: month-day, then
    // hour:minute.
    await page.getByText(/^有未提交的内容（\d\d-\d\d \d\d:\d\d），是否继续填写？$/).waitFor();
    await app.press("继续填写");
    await loseAnswer(app, "projectPatrolCreate", () => pressButton(app, "提交"));
    equal(place(), "九层");

    // Without an answer the app must go on offering the content, even though the patrol is stored
    // by now.
    await restart(app);
    await open();
    await app.press("继续填写");
    await write(app, "具体位置", "九层东侧");
    await pressButton(app, "提交");
    await app.see("今日巡视");
    equal(place(), "九层东侧");
    await app.press("单作业面");
    // The offer would need a moment to appear, and count() doesn't wait. Without the pause the
    // check would pass too early.
    await page.waitForTimeout(1000);
    if (await page.getByText(/^有未提交的内容/).count()) throw new Error("it is offered again");
  },

  "a problem outlives the end of the session, which says so": async (app) => {
    const { backend, page } = app;
    const user = backend.db.of("users").find(({ mobile }) => mobile === supervisor);
    await signInTo(app, "问题跟踪");
    await shown(app, "添加").last().click();
    await write(app, "问题描述", "洞口无盖板");
    await page.waitForTimeout(1000);
    // Ends the session at the backend while the page still takes itself for signed in, so the save
    // is what finds out. It comes after the pause, when the text has been kept.
    backend.sessions.revoke(user?.id ?? "");
    await pressButton(app, "保存");
    await app.see("登录已失效，请重新登录");
    await app.signIn({ mobile: supervisor });
    await openApplication(app, "问题跟踪");
    // The same user is back after signing in anew, and the text from the ended session must be
    // offered to them.
    await shown(app, "添加").last().click();
    await app.press("继续填写");
    await pressButton(app, "保存");
    await app.see("保存成功");
    // The save that was turned away must have left no row, so there is one problem and not two.
    expectOne(backend.db.of("problems").filter(({ desc }) => desc === "洞口无盖板"));
  },

  "a look at a problem outlives the app, with its photo": async (app) => {
    const { backend, page } = app;
    // Collects the matching traces of all problems, so a second one would be noticed wherever it
    // was stored.
    const looks = () =>
      backend.db
        .of("problems")
        .all()
        .flatMap(({ traces }) => traces ?? [])
        .filter((trace) => trace?.desc === "盖板已补齐");
    const open = async () => {
      await openApplication(app, "问题跟踪");
      await page.getByText("处理中").filter({ visible: true }).last().click();
      await app.press("添加");
      await app.see("现场图片");
    };
    await app.signIn({ mobile: supervisor });
    await open();
    await write(app, "备注", "盖板已补齐");
    await addPhoto(app);
    await page.waitForTimeout(1000);
    await restart(app);
    await open();
    await app.press("继续填写");
    await loseAnswer(app, "projectProblemTrace", () => pressButton(app, "提交"));
    // The restart now comes after a lost answer: the trace may be stored already, yet the app
    // still offers it.
    await restart(app);
    await open();
    await app.press("继续填写");
    await pressButton(app, "提交");
    await app.see("提交成功");
    // One trace with one picture: the second try has doubled neither the look nor its photo.
    equal(expectOne(looks())?.pics?.length, 1);
  },

  "a work face outlives the app within the patrol that it belongs to, and no other": async (
    app,
  ) => {
    const { page, backend } = app;
    const patrols = backend.db.of("patrols");
    // A patrol and a work face within it are separate pages, each with unfinished content of its
    // own. The walk opens them by separate helpers to see which page offers what.
    const openPatrol = async () => {
      await openApplication(app, "巡视");
      await app.press("多作业面");
    };
    const openFace = async () => {
      await shown(app, "添加作业面").click();
      await app.see("进展情况");
    };
    await app.signIn({ mobile: supervisor });
    await openPatrol();
    await openFace();
    await writePatrol(app, "九层");
    await addPhoto(app);
    await page.waitForTimeout(1000);
    // The newest patrol proposes another place by now.
    const [newest] = patrols.filter(({ projectId }) => projectId === "1").at(-1)?.workFace ?? [];
    // Puts 1#楼 into the newest patrol, from which a new one takes its proposal. The kept face was
    // written for 2#楼, and the text awaited after 完成 shows that it still says so.
    const unit = backend.db.of("breakdown").find(({ name }) => name === "1#楼");
    Object.assign(newest ?? {}, { unitEngineerId: unit?.id });
    await restart(app);
    await openPatrol();
    // It seems to be gone: they look again.
    await goBack(app);
    await app.press("多作业面");
    await openFace();
    await app.press("继续填写");
    await pressButton(app, "完成");
    await page
      .getByText(/【2#楼】.九层/)
      .filter({ visible: true })
      .waitFor();
    // A second face is begun in the same patrol and left unfinished, to be there when the patrol
    // is given up below.
    await openFace();
    await write(app, "具体位置", "十层");
    await page.waitForTimeout(1000);
    await restart(app);
    await openPatrol();
    // Starting the patrol over must also discard the face 十层 that was begun in it; the new
    // patrol's face page may not offer it.
    await app.press("重新填写");
    await openFace();
    await page.waitForTimeout(1000);
    if (await page.getByText(/^有未提交的内容/).count()) throw new Error("It is offered anew");
  },

  "a judged inspection outlives the app, page by page": async (app) => {
    const { page } = app;
    // Three pages lie on top of one another here: the sheet, its contents and the detail of one
    // item. Each keeps its own state, so each has to offer it again after a restart.
    const open = async () => {
      await openApplication(app, "工程检查评分");
      await app.press("待提交");
      await app.see("检查内容");
    };
    const openContents = async () => {
      // The counter of the items is the way into the contents. It is matched by its form, digits
      // on both sides of a slash, because the numbers change.
      await page.getByText(/^\d+\/\d+$/).click();
      for (const item of ["安全管理", "安全检查"]) await app.press(item);
      await app.see("按规定开展日常及定期安全检查并留有记录");
    };
    await app.signIn({ mobile: supervisor });
    await open();
    await openContents();
    await page.getByText("未检查").filter({ visible: true }).first().click();
    await page.getByText("不合格", { exact: true }).filter({ visible: true }).last().click();
    await write(app, "扣分", "99");
    await write(app, "现场描述", "缺少十二月的检查记录");
    await page.waitForTimeout(1000);
    await restart(app);
    await open();
    await openContents();
    // Taken up from the outside in: first the contents with their judgements, then the detail of
    // the item. The two 确定 that follow hand the result back the same way, from the detail to the
    // contents and on to the sheet.
    await app.press("继续填写");
    await shown(app, "检查详情").first().click();
    await app.press("继续填写");
    await app.press("确定");
    await app.see("按规定开展日常及定期安全检查并留有记录");
    await pressButton(app, "确定");
    await page.waitForTimeout(1000);
    // By now the judgement has reached the sheet, so after this restart the sheet alone must bring
    // it back.
    await restart(app);
    await open();
    await app.press("继续填写");
    await app.press("点击自动生成");
    // The generated text is made from the judged items, so the description in it proves that the
    // judgement came through both restarts.
    await page.getByText(/缺少十二月的检查记录/).waitFor();
  },

  "minutes whose answer was lost come back as long as they say more than is stored": async (
    app,
  ) => {
    const { backend, page } = app;
    const open = async () => {
      await openApplication(app, "会议纪要");
      await shown(app, "添加").last().click();
    };
    await app.signIn({ mobile: supervisor });
    await open();
    await write(app, "会议类型", "监理例会");
    await write(app, "会议主题", "第七十三次例会");
    await app.press("记录人");
    await page.getByText("李晓东", { exact: true }).filter({ visible: true }).last().click();
    await write(app, "会议内容", "冬季施工措施");
    await loseAnswer(app, "projectMeetingCreate", () => pressButton(app, "提交"));
    // Changed after the lost try, so the form now says more than the stored minutes do, and that
    // is what must come back.
    await write(app, "会议内容", "冬季施工措施，塔吊附着");
    await restart(app);
    await open();
    // The operation is Modify now, not Create: the app has to recognise that its first try was
    // stored and change that row.
    await loseAnswer(app, "projectMeetingModify", () => pressButton(app, "提交"));
    await goBack(app);
    await shown(app, "添加").last().click();
    // The second try was stored too, so the form holds nothing that the backend lacks. Instead of
    // an offer there is word that it was submitted.
    await app.see("上次的会议纪要已提交");
    const found = backend.db.of("meetings").filter(({ title }) => title === "第七十三次例会");
    equal(expectOne(found).content, "冬季施工措施，塔吊附着");
  },

  "who applies for the same again is heard, though the first answer was lost": async (app) => {
    const { backend } = app;
    // Looks for the exact text with 一名, so a sheet that says 两名 wouldn't be counted.
    const sheets = () =>
      backend.db
        .of("flowSheets")
        .filter(({ sheetData }) => sheetData.some(({ value }) => value === "增加监理人员一名"));
    const open = async () => {
      await openApplication(app, "审批");
      await app.press("通用申请");
    };
    await app.signIn({ mobile: supervisor });
    await open();
    await write(app, "申请内容", "增加监理人员一名");
    await loseAnswer(app, "flowSheetCreate", () => pressButton(app, "提交"));
    await write(app, "申请内容", "增加监理人员两名");
    await pressButton(app, "提交");
    // The changed text is a different application, so sending it could make a second one. The app
    // has to ask first, and the walk declines.
    await app.see("修改前的申请已提交，确定再次提交？");
    await app.press("取消");
    await write(app, "申请内容", "增加监理人员一名");
    await restart(app);
    await open();
    // The form is back to what the lost try said, and that try was stored, so the app reports it
    // as done and the text has to be written again.
    await app.see("上次的申请已提交");
    await write(app, "申请内容", "增加监理人员一名");
    await pressButton(app, "提交");
    await app.see("我审批的");
    // One from the try whose answer was lost, and one that was asked for on purpose after the app
    // had said so.
    equal(sheets().length, 2);
  },

  "a task that got through unanswered stays with whoever has taken it since": async (app) => {
    const open = async () => {
      await openApplication(app, "任务广场");
      await shown(app, "添加").last().click();
    };
    await app.signIn({ mobile: "13800000001" });
    await open();
    await write(app, "任务名称", "复查六层临边");
    await loseAnswer(app, "createProjectTask", () => pressButton(app, "保存"));
    const task = expectOne(
      app.backend.db.of("tasks").filter(({ title }) => title === "复查六层临边"),
    );
    // Meanwhile user 2 has taken the task and finished it. Saving the old form again must not
    // write the former executor over this.
    Object.assign(task, { status: "Finish", executorId: "2", result: "护栏已补齐" });
    await restart(app);
    await open();
    await app.press("继续填写");
    await pressButton(app, "保存");
    await app.see("触发器");
    // task is the stored row itself, so this reads its state after the save.
    equal(task.executorId, "2");
  },

  "a leave whose answer was lost is asked for once": async (app) => {
    const { backend, page } = app;
    const sheets = backend.db.of("flowSheets");
    const before = sheets.all().length;
    await signInTo(app, "审批");
    await app.press("请假");
    await app.press("请假类型");
    await page.getByText(/^年假/).click();
    // Both moments are confirmed as proposed; the walk is about the number of sheets, not their
    // times.
    for (const moment of ["开始时间", "结束时间"]) {
      await app.press(moment);
      await app.press("确定");
    }
    await write(app, "请假事由", "回家探亲");
    await loseAnswer(app, "flowSheetCreate", () => pressButton(app, "提交"));
    // The same content is sent again unchanged, which must lead to the sheet already stored:
    // before + 1, not before + 2.
    await pressButton(app, "提交");
    await app.see("我审批的");
    equal(sheets.all().length, before + 1);
  },

  "a report that was submitted without an answer is no draft after a save": async (app) => {
    const { backend } = app;
    // The beginning 检查塔吊 fits the first text and the changed one, so a second report would be
    // found whichever it held.
    const reports = () =>
      backend.db
        .of("workReports")
        .filter(({ sheetData }) => sheetData.some(({ value }) => value?.startsWith("检查塔吊")));
    await signInTo(app, "工作汇报");
    await app.press("日报");
    await write(app, "今日工作", "检查塔吊");
    await loseAnswer(app, "workReportCreate", () => pressButton(app, "提交"));
    await write(app, "今日工作", "检查塔吊限位");
    // Saving normally keeps a draft, but this report was submitted by the try before. Its row must
    // stay committed.
    await pressButton(app, "保存");
    await app.see("写汇报");
    equal(expectOne(reports()).isCommit, true);
  },
};

export default walks;
