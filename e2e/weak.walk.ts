/*
 * Repeats a submission after its answer was lost and checks that the backend holds one record, not
 * two. Most walks fill in a form, hand its button and the mutation's name to `pressTwice`, wait
 * for a text that shows the second press has worked, and then give the matching rows to
 * `expectOne`. That wait has to come before the count, since the table is read at once and isn't
 * polled. Other walks cover records that are alike on purpose, a repeat through the whole form,
 * and one that the user must confirm.
 */
import type { App } from "./app";
import {
  addPhoto,
  choose,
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

/** Presses a button in vain, and again. */
async function pressTwice(app: App, button: string, mutation: string) {
  // The first press runs inside `loseAnswer`, which is told the mutation to interfere with; the
  // second runs undisturbed. The form isn't touched in between, so both presses submit the same
  // values.
  await loseAnswer(app, mutation, () => pressButton(app, button));
  await app.press(button);
}

const walks: Record<string, Walk> = {
  "two alike patrols of one minute stay two, though the line failed in between": async (app) => {
    const { backend } = app;
    // Writes the same place each time, so that the first and the third patrol differ in nothing
    // the user entered.
    const begin = async () => {
      await app.press("单作业面");
      await write(app, "具体位置", "九层北侧");
    };
    const save = () => pressButton(app, "保存");
    await app.signIn({ mobile: "13800000002" });
    await app.press("巡视");
    await begin();
    await save();
    await app.see("今日巡视");
    await begin();
    await loseAnswer(app, "projectPatrolCreate", save, false);
    // The place changes between the failed attempt and the repeat. What is saved must be the new
    // text, with no row left over from the old one.
    await write(app, "具体位置", "九层南侧");
    await save();
    await app.see("今日巡视");
    await begin();
    await loseAnswer(app, "projectPatrolCreate", save);
    await save();
    await app.see("今日巡视");
    // A patrol holds a list of work faces, each with its own place, so the lists are flattened
    // first. A face may have no place, hence the `?.`; the prefix leaves other patrols out.
    const places = backend.db
      .of("patrols")
      .all()
      .flatMap(({ workFace }) => workFace.map(({ location }) => location))
      .filter((place) => place?.startsWith("九层"));
    // Sorting makes the order of the rows irrelevant, and the joined text checks number and values
    // together. The first patrol gives 北侧, the second 南侧 after its change, the third 北侧 again.
    // Were the third taken for a repeat of the first, one 北侧 would be missing.
    if (places.sort().join() !== "九层北侧,九层北侧,九层南侧") throw new Error(places.join());
  },

  "an answer that was lost: a contract is there once": async (app) => {
    const { page, backend } = app;
    await signInTo(app, "合同管理", "13800000001");
    await shown(app, "添加").last().click();
    await choose(app, "合同类型", "监理合同");
    await write(app, "合同编号", "QP-007");
    await app.press("负责部门");
    // The pattern wants the bracket right after the name, so a text with the bare company name
    // doesn't match.
    await page.getByText(/^申安工程监理有限公司\(/).click();
    await choose(app, "合同状态", "执行中");
    await pressTwice(app, "提交", "companyContractCreate");
    // The contract's code on the screen shows that the repeat has been answered; the rows are
    // counted after that.
    await page.getByText(/QP-007/).waitFor();
    expectOne(backend.db.of("contracts").filter(({ code }) => code === "QP-007"));
  },

  "an answer that was lost: a photo is in the gallery once": async (app) => {
    const entries = app.backend.db.of("galleryEntries");
    // The entry has no text of its own to search for, so the walk remembers how many there were.
    // `slice(before)` then gives the ones added since, which relies on new rows coming last.
    const before = entries.all().length;
    await signInTo(app, "工程图库", "13800000001");
    await shown(app, "添加").last().click();
    await addPhoto(app);
    await choose(app, "工作类型", "巡视");
    await choose(app, "单位工程", "2#楼");
    await pressTwice(app, "确定", "projectGalleryCreate");
    await app.see("工程图库");
    expectOne(entries.all().slice(before));
  },

  "an answer that was lost: a watched work goes on": async (app) => {
    const { page, backend } = app;
    await signInTo(app, "旁站");
    await page.getByLabel("添加").last().click();
    await app.press("自定义");
    await choose(app, "单位工程", "1#楼");
    await write(app, "旁站类型", "混凝土浇筑");
    await write(app, "工程部位", "七层梁板");
    await pressTwice(app, "保存", "projectWorkSuperviseModify");
    await app.see("旁站进行中");
    expectOne(backend.db.of("sites").filter(({ location }) => location === "七层梁板"));
  },

  "an answer that was lost: a problem, its draft and the look at it are there once": async (
    app,
  ) => {
    const { backend } = app;
    // A function and not a list, because the table is read anew after the draft, after the
    // submission and after the look at it.
    const found = () => backend.db.of("problems").filter(({ desc }) => desc === "洞口无盖板");
    await signInTo(app, "问题跟踪");
    await shown(app, "添加").last().click();
    await choose(app, "问题类型", "人员问题");
    await choose(app, "严重程度", "严重");
    await write(app, "问题描述", "洞口无盖板");
    await addPhoto(app);
    await pressTwice(app, "保存", "projectProblemDraftSave");
    await app.see("保存成功");
    expectOne(found());
    await pressTwice(app, "提交", "projectProblemCreate");
    await app.see("创建问题成功");
    // Still one row with this description: submitting has to turn the draft into the problem and
    // not put a second one beside it.
    expectOne(found());

    await app.press("洞口无盖板");
    await app.press("添加");
    await pressTwice(app, "提交", "projectProblemTrace");
    await app.see("提交成功");
    // The look is kept inside the problem, so its `traces` are counted and not the rows of a
    // table. If the problem is missing, `expectOne` gets an empty list.
    expectOne(found()[0]?.traces ?? []);
  },

  "an answer that was lost: a sample is there once": async (app) => {
    const { backend } = app;
    await signInTo(app, "检验");
    await shown(app, "添加").click();
    await app.press("见证检验");
    await write(app, "试件名称", "锚具");
    await pressTwice(app, "保存", "projectInspectSave");
    await app.see("已保存进草稿箱");
    // The name lies in the nested `inspectObject`, not on the sheet itself.
    expectOne(backend.db.of("inspects").filter((sheet) => sheet.inspectObject.name === "锚具"));
  },

  "an answer that was lost: accepted goods are there once": async (app) => {
    const { backend } = app;
    await signInTo(app, "进场验收");
    await shown(app, "添加").click();
    await write(app, "名称", "止水钢板");
    await pressTwice(app, "保存", "projectSiteAcceptSave");
    // The label carries the number of drafts, so the screen has to count one as well as the table.
    await shown(app, "草稿箱，1份草稿").waitFor();
    expectOne(backend.db.of("siteAccepts").filter((sheet) => sheet.goods.name === "止水钢板"));
  },

  "an answer that was lost: accepted works are there once": async (app) => {
    const { backend } = app;
    await signInTo(app, "工程验收");
    await shown(app, "添加").click();
    await write(app, "验收部位", "十二层");
    await pressTwice(app, "保存", "projectLotAcceptSave");
    await app.see("已保存进草稿箱");
    expectOne(backend.db.of("lotAccepts").filter((sheet) => sheet.location === "十二层"));
  },

  "an answer that was lost: a machine, an installation and a dangerous work's acceptance": async (
    app,
  ) => {
    const { page, backend } = app;
    await signInTo(app, "机械进退场");
    await app.press("塔式起重机");
    await page.getByLabel("添加").last().click();
    await write(app, "品牌名称", "徐工");
    await write(app, "设备型号", "QTZ80");
    await write(app, "数量", "2");
    await pressTwice(app, "提交", "projectBuildMachineCreate");
    await app.see("徐工 QTZ80");
    expectOne(backend.db.of("machines").filter(({ model }) => model === "QTZ80"));
    // Two steps back, from the machines and from the list of kinds, before the next application
    // can be opened.
    await goBack(app);
    await goBack(app);

    await app.press("双代改造");
    await app.press("管道安装");
    await choose(app, "村庄/社区", "新丰村");
    await write(app, "安装长度(米)", "30");
    await write(app, "安装人员", "王师傅");
    await app.press("安装单位");
    // Any installer will do, so the first radio button that is visible is taken.
    await page.getByRole("radio").filter({ visible: true }).first().click();
    await addPhoto(app);
    await pressTwice(app, "提交", "submitInstall");
    await app.see("已提交");
    expectOne(backend.db.of("installs").filter(({ installUser }) => installUser === "王师傅"));
    await goBack(app);

    await app.press("危大工程");
    await app.press("验收");
    await shown(app, "添加").last().click();
    await write(app, "验收内容", "立杆间距");
    await pressTwice(app, "保存", "dangerousEngineerAcceptSave");
    await app.see("已保存进草稿箱");
    // Three applications are walked in one session; each is checked before the next begins, so a
    // failure points to its own part.
    const accepts = backend.db.of("dangerousAcceptances");
    expectOne(accepts.filter(({ content }) => content === "立杆间距"));
  },

  "an answer that was lost: a manager's presence and an issued document": async (app) => {
    const { backend } = app;
    await signInTo(app, "施工人员", "13800000001");
    await app.press("到岗检查");
    await app.press("未检查");
    await app.press("出勤");
    await pressTwice(app, "确定", "BuildChiefDutyCreate");
    await app.see("核查人: 周建国");
    // The whole table is counted without a filter, so the walk needs it to be empty at the start.
    expectOne(backend.db.of("chiefDuties").all());
    await goBack(app);
    await goBack(app);

    await app.press("工程日历");
    await app.press("发文");
    await shown(app, "添加").last().click();
    await write(app, "发文名称", "关于塔吊限位的通知");
    await write(app, "发文编号", "发-2026-118");
    await app.press("发文时间");
    // Accepts the time that the picker opens with; the walk doesn't depend on which one it is.
    await app.press("确定");
    await choose(app, "发文类型", "监理通知单");
    await choose(app, "选择", "中远市政工程有限公司");
    await write(app, "发文内容", "请于今日内复位全部限位装置。");
    await pressTwice(app, "提交", "projectDocumentPostCreate");
    await app.see("关于塔吊限位的通知");
    const documents = backend.db.of("superviseDocuments");
    expectOne(documents.filter(({ name }) => name === "关于塔吊限位的通知"));
  },

  "an answer that was lost: a task, the minutes of a meeting and a report": async (app) => {
    const { page, backend } = app;
    await signInTo(app, "任务广场", "13800000001");
    // Takes the last of the visible buttons, as more than one in the page may carry this label.
    await page.getByLabel("添加").filter({ visible: true }).last().click();
    await write(app, "任务名称", "复测基坑水位");
    await choose(app, "任务类型", "通用");
    await choose(app, "紧急程度", "紧急");
    await choose(app, "重要程度", "重要");
    await pressTwice(app, "保存", "projectTaskCreate");
    await app.see("复测基坑水位");
    expectOne(backend.db.of("tasks").filter(({ title }) => title === "复测基坑水位"));
    await goBack(app);

    await app.press("会议纪要");
    await page.getByLabel("添加").filter({ visible: true }).last().click();
    await write(app, "会议类型", "监理例会");
    await write(app, "会议主题", "第七十二次例会");
    await choose(app, "记录人", "李晓东");
    await write(app, "会议内容", "冬季施工措施");
    await pressTwice(app, "提交", "projectMeetingCreate");
    await app.see("添加成功");
    expectOne(backend.db.of("meetings").filter(({ title }) => title === "第七十二次例会"));
    await goBack(app);

    // Counted just before the report is written, so that `slice(before)` below leaves out the
    // reports that were there already.
    const before = backend.db.of("workReports").all().length;
    await app.press("工作汇报");
    await app.press("日报");
    await write(app, "今日工作", "检查塔吊限位装置");
    await pressTwice(app, "保存", "workReportCreate");
    await app.see("写汇报");
    expectOne(backend.db.of("workReports").all().slice(before));
  },

  "an answer that was lost: a request and the word on it are there once": async (app) => {
    const { backend } = app;
    // A request keeps its answers as a list of fields, so it is found by the value of any one of
    // them.
    const sheets = () =>
      backend.db
        .of("flowSheets")
        .filter(({ sheetData }) => sheetData.some(({ value }) => value === "增加监理人员一名"));
    await app.signIn({ mobile: "13800000002" });
    await app.press("审批");
    await app.press("通用申请");
    await write(app, "申请内容", "增加监理人员一名");
    await pressTwice(app, "提交", "flowSheetCreate");
    await app.see("我审批的");
    expectOne(sheets());

    // The word on the request is another user's to give, so the session changes here. The sheet
    // stays the same one, which is why `sheets` still finds it below.
    await app.signOut();
    await app.signIn({ mobile: "13800000001" });
    await app.press("审批");
    await app.press("我审批的");
    await app.press("李晓东提交的通用申请审批");
    await app.press("同意");
    await pressTwice(app, "提交", "flowSheetApprove");
    await app.see("审批通过");
    // Other entries in the log don't matter; two with `Approved` would mean that the repeated
    // approval was written down twice.
    expectOne(sheets()[0]?.auditLogs.filter(({ status }) => status === "Approved") ?? []);
  },

  "an answer that was lost: a journal that is with its auditor isn't offered again": async (
    app,
  ) => {
    const { page, backend } = app;
    // Taken from the backend, so that the name pressed below belongs to a member who is a manager
    // there.
    const auditor = backend.db.of("members").find((member) => member.manager);
    await signInTo(app, "项目日志");
    await app.press("监理日志");
    await app.press("待领取");
    await app.press("确定");
    await app.press("审核人");
    await app.press(auditor?.name ?? "");
    await loseAnswer(app, "DayLogCommit", () => pressButton(app, "提交"));
    // There is no second press here: the button itself has to go once the journal is with its
    // auditor. `exact` keeps longer texts that contain the same word from holding up the wait.
    await page.getByText("提交", { exact: true }).waitFor({ state: "hidden" });
  },

  "an answer that was lost: a member's log of the day opens": async (app) => {
    const { backend } = app;
    const before = backend.db.of("personLogs").all().length;
    await signInTo(app, "项目日志");
    await app.press("个人日志");
    // The repeat goes the whole way again, from the add button on, and not just through a second
    // press of 确定. It must still lead to the log that the first attempt made.
    const create = async () => {
      await shown(app, "添加").last().click();
      await app.press("确定");
    };
    await loseAnswer(app, "projectPersonalLogSave", create);
    await create();
    await app.see("提交");
    expectOne(backend.db.of("personLogs").all().slice(before));
  },

  "an answer that was lost: letters go out once": async (app) => {
    const { page, backend } = app;
    await app.signIn({ mobile: "13800000001" });
    await app.press("更多");
    await app.see("我管理的");
    await shown(app, "添加").click();
    await write(app, "标题", "元宵节值班安排");
    await write(app, "作者", "综合管理部");
    await choose(app, "类型", "通知");
    // A locator is looked up at each use, so this one serves both fields; `visible` keeps it to
    // the list that is open at the time.
    const company = page.getByText(/^申安工程监理有限公司\(/).filter({ visible: true });
    await app.press("发出部门");
    await company.click();
    await app.press("接收范围");
    await company.click();
    await app.press("确定");
    await pressTwice(app, "发布", "officialDocCreate");
    await app.see("元宵节值班安排");
    const announcements = backend.db.of("companyDocs");
    expectOne(announcements.filter(({ title }) => title === "元宵节值班安排"));
    await goBack(app);

    await openApplication(app, "项目收发文管理");
    const letters = backend.db.of("postDocs");
    // Read after the announcement is done and before the letter is begun, so that the slice below
    // holds this letter alone.
    const before = letters.all().length;
    await shown(app, "添加").click();
    await choose(app, "发文类型", "工作联系单");
    await choose(app, "发文对象", "上海建安第五工程有限公司");
    await app.press("确定");
    // The letter's number has to be on the form before the walk goes on to its time and submits
    // it.
    await app.see("LX-001");
    await app.press("发文时间");
    await app.press("确定");
    await pressTwice(app, "提交", "projectPostDocumentCreate");
    await app.see("审核人");
    expectOne(letters.all().slice(before));
  },

  "an answer that was lost: one application to a company; advice goes out again only when the user says so":
    async (app) => {
      const { db } = app.backend;
      await app.signIn({ mobile: "13800000002" });
      await app.press("我的");
      await app.press("我的企业");
      await shown(app, "更多").last().click();
      await app.press("加入企业");
      await app.type(app.page.getByPlaceholder("请输入企业名称"), "远航");
      await app.press("远航建设咨询有限公司");
      await write(app, "申请理由", "异地项目支援");
      await pressTwice(app, "提交申请", "companyJoinApplyCreate");
      await app.see("已发送申请");
      expectOne(db.of("joinApplies").filter(({ reason }) => reason === "异地项目支援"));

      await goBack(app);
      await goBack(app);
      await app.press("意见反馈");
      await app.type(app.page.getByPlaceholder(/^请描述问题/), "希望支持离线");
      await loseAnswer(app, "feedbackCreate", () => app.press("确定"));
      // Unlike a repeated form above, this press mustn't send anything by itself: the app asks
      // first, since two equal pieces of advice may both be meant.
      await app.press("确定");
      await app.see("上次提交可能已成功，确定再次提交？");
      // The doubt has to outlive the app. After the restart the draft is taken up again, and the
      // same question must come instead of a second sending.
      await app.page.goto(app.url);
      await app.press("我的");
      await app.press("意见反馈");
      await app.press("继续填写");
      await app.press("确定");
      await app.see("上次提交可能已成功，确定再次提交？");
      await app.press("取消");
      // One row, from the attempt whose answer was lost; neither the two questions nor the
      // cancelling may have added another.
      expectOne(db.of("advices").all());
    },
};

export default walks;
