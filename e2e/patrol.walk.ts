/*
 * These walks record patrols with their work faces, checks and problems, and compare what the
 * lists show with the rows in the back end. Each new patrol is given a place of its own, by which
 * patrolsAt finds it again, so the same place mustn't be used for two patrols within a walk.
 * Several walks provoke an interruption, such as a refused form, a lost or slow answer, or a
 * change made from another application, and then check that one complete patrol remains.
 */
import type { App } from "./app";
import {
  addPhoto,
  expectOne,
  messageGone,
  openApplication,
  pressButton,
  shown,
  signInTo,
  write,
} from "./forms";
import type { Walk } from "./walk";

/** What every work face needs; unit project and builder come from the last patrol. */
async function fillWorkFace(app: App, place: string) {
  await write(app, "具体位置", place);
  await write(app, "施工作业", "钢筋绑扎");
  await write(app, "进展情况", "完成八成");
  await addPhoto(app);
}

async function openPatrols(app: App, mobile: string) {
  await app.signIn({ mobile });
  await app.press("巡视");
  await app.see("今日巡视");
}

/**
 * A patrol with several work faces is listed once, however many of them match, so expectOne counts
 * patrols and not faces.
 */
const patrolsAt = ({ backend }: App, place: string) =>
  backend.db
    .of("patrols")
    .filter((patrol) => patrol.workFace.some((face) => face.location === place));

const walks: Record<string, Walk> = {
  "a patrol with a failed check: draft, reopened, submitted, seen by a colleague": async (app) => {
    const { page } = app;
    await openPatrols(app, "13800000002");
    await app.press("单作业面");
    await app.press("提交");
    await app.see("请填写施工作业内容");
    // The old message has to go first, or it might still cover the form or be taken for the answer
    // to a later press.
    await messageGone(app, "请填写施工作业内容");
    await fillWorkFace(app, "七层东侧");

    await shown(app, "质量检查").click();
    await addPhoto(app);
    await page.getByRole("button", { name: "检查点" }).click();
    await write(app, "检查点", "保护层厚度不足");
    await app.press("确定");
    await app.see("质量检查中存在异常");
    await app.press("点击自动生成");
    // The generated problem still lacks details, so submitting is refused, whereas saving it as a
    // draft is allowed.
    await app.press("提交");
    await app.see("请完善问题");
    await messageGone(app, "请完善问题");
    await app.press("保存");

    await app.see("未提交");
    await page.getByText("七层东侧").first().click();
    await app.see("1. 保护层厚度不足");
    // Without the unfinished problem nothing stands in the way of submitting any more.
    await shown(app, "删除问题").click();
    // The new place tells the submitted patrol from the draft, which was listed as "七层东侧".
    await write(app, "具体位置", "七层西侧");
    await app.press("提交");
    await app.see("今日巡视");
    await page.getByText("七层西侧").first().waitFor();
    // If the draft had stayed beside the submitted patrol, its mark would still be shown. The
    // count below wouldn't notice, as it looks for the new place only.
    await page.getByText("未提交").waitFor({ state: "hidden" });
    expectOne(patrolsAt(app, "七层西侧"));

    // Another user sees nothing of what the first one's form held, so the patrol has to come from
    // the back end.
    await app.signOut();
    await openPatrols(app, "13800000001");
    await page.getByText("七层西侧").first().waitFor();
  },

  "a safety check with points of the library; the patrol is read, changed and read again": async (
    app,
  ) => {
    const { page } = app;
    await openPatrols(app, "13800000002");
    await app.press("单作业面");
    await fillWorkFace(app, "六层南侧");
    await shown(app, "安全检查").click();
    await app.press("确定");
    await app.see("请选择隐患级别");
    await app.press("隐患级别");
    await app.press("一般危险源");
    await shown(app, "选择危险源").click();
    await app.press("高处作业");
    await addPhoto(app);
    await page.getByRole("button", { name: "检查点" }).last().click();
    // Part of the text is typed and the full point is then picked from what the library offers.
    await app.type(shown(app, "检查点").last(), "安全网");
    await app.press("是否挂设密目安全网");
    await app.press("确定");
    await app.see("未通过");
    await app.press("确定");
    // The one point checked has failed, hence none passed and one problem.
    await app.see("合格项(0)  问题项(1)");
    await app.press("提交");

    await page.getByText("六层南侧").first().click();
    await app.see("安全检查-高处作业");
    await app.see("未通过");
    await shown(app, "更多").click();
    await app.press("编辑");
    await write(app, "具体位置", "六层北侧");
    await pressButton(app, "提交");
    await app.see("巡视记录详情");
    await page.getByText("六层北侧").filter({ visible: true }).waitFor();
  },

  "a standard not met and a certificate not brought become two problems": async (app) => {
    const { page } = app;
    await openPatrols(app, "13800000002");
    await app.press("单作业面");
    await fillWorkFace(app, "八层");
    await shown(app, "质量检查").click();
    await addPhoto(app);
    await app.press("质量库");
    await app.press("主体结构(6)");
    // Turning this switch marks the standard as not met; nothing is typed for it.
    await page.getByRole("switch", { name: "截面尺寸是否符合设计要求" }).click();
    await app.press("确定");
    await shown(app, "证书检查").click();
    await addPhoto(app);
    await page.getByRole("button", { name: "人员" }).last().click();
    await app.press("曹志强");
    await app.press("未带");
    await app.press("完成");
    await app.see("质量检查、证书检查中存在异常");
    await app.press("点击自动生成");
    await app.press("待完善");
    await addPhoto(app);
    await pressButton(app, "确定");
    await pressButton(app, "提交");
    // One standard that isn't met and one certificate left at home make a total of two, both
    // unresolved.
    await app.see("问题: 总数(2)  未解决(2)");
    expectOne(patrolsAt(app, "八层"));
  },

  "three work faces; what was changed isn't left unasked": async (app) => {
    await openPatrols(app, "13800000002");
    await app.press("多作业面");
    // All three faces belong to one patrol, which is submitted once after the loop. Finding it by
    // its last face shows that the face added last was kept too.
    for (const place of ["一层", "二层", "三层"]) {
      await shown(app, "添加作业面").click();
      await fillWorkFace(app, `${place}北侧`);
      await app.press("完成");
      await app.page.getByText(`${place}北侧`).waitFor();
    }
    // Leaving with unsent changes asks first; cancelling returns to the form with the three faces
    // still in it.
    await shown(app, "返回").click();
    await app.see("当前内容未提交，确定离开？");
    await app.press("取消");
    await app.press("提交");
    await app.see("已提交");
    expectOne(patrolsAt(app, "三层北侧"));
  },

  "an answer that was lost: pressed again, the patrol is there once": async (app) => {
    const { page } = app;
    await openPatrols(app, "13800000002");
    await app.press("单作业面");
    await fillWorkFace(app, "九层");
    await page.route("**/graphql", async (route) => {
      // Other requests pass unchanged. The one that creates the patrol is really carried out by
      // fetch, and only its answer is dropped by abort, so the back end has the patrol while the
      // user reads of a failure.
      if (!route.request().postData()?.includes("projectPatrolCreate")) return route.continue();
      await route.fetch();
      await route.abort();
    });
    await app.press("提交");
    await app.see("网络开小差了");
    await page.unroute("**/graphql");
    await messageGone(app, "网络开小差了");
    // The second press sends the same patrol again. Unless the back end recognised it, there would
    // be two at "九层".
    await app.press("提交");
    await app.see("今日巡视");
    await page.getByText("九层").first().waitFor();
    expectOne(patrolsAt(app, "九层"));
  },

  "a slow answer doesn't undo what was typed": async (app) => {
    const { page } = app;
    // The clock has to be installed before the form sets its timer, or fastForward couldn't move
    // it on.
    await page.clock.install();
    await openPatrols(app, "13800000002");
    let answer = () => {};
    // The function given to a Promise runs at once, so answer is the real resolve before any
    // request is held. All held requests wait for this one promise, and later ones pass straight
    // through once it is resolved.
    const slow = new Promise<void>((resolve) => {
      answer = resolve;
    });
    await page.route("**/graphql", (route) => slow.then(() => route.continue()));
    await app.press("单作业面");
    // The form waits that long, and then lets its user begin.
    await app.see("加载中");
    // Comes after the loading message, because the form's timer must be running before time is
    // moved on by ten seconds.
    await page.clock.fastForward(10_000);
    await write(app, "具体位置", "十层北侧");
    await write(app, "进展情况", "完成三成");
    answer();
    await app.see("上海建安第五工程有限公司");
    await pressButton(app, "保存");
    await app.see("未提交");
    const [face] = patrolsAt(app, "十层北侧")[0]?.workFace ?? [];
    // The two fields come from different sides: the progress was typed before the answer, the
    // builder arrived with it. Losing either means that one has overwritten the other.
    if (face?.completion !== "完成三成" || !face.buildOrgId) throw new Error(JSON.stringify(face));
  },

  "a dangerous work's patrol: a problem first, then the work; changed from elsewhere, it stays one":
    async (app) => {
      const { page, backend } = app;
      const patrols = backend.db.of("patrols");
      await signInTo(app, "危大工程");
      await app.press("巡视");
      await shown(app, "添加").last().click();
      // Goes from the heading to its parent element, so that the button for adding a problem is
      // meant and not another one with the same label.
      await page.getByText("发现问题").locator("..").getByText("添加").click();
      await write(app, "问题描述", "坑边堆载过多");
      await addPhoto(app);
      await pressButton(app, "确定");
      // The work is chosen only after the problem was written, so the problem has to take over the
      // place and the builder afterwards.
      await app.press("危大工程");
      await app.press("深基坑工程");
      await app.press("地下车库 A区-2层");
      await app.see("未检查");
      await addPhoto(app);
      await page.getByText("坑内是否有积水").click();
      await app.press("不通过");
      await app.press("确定");
      await pressButton(app, "提交");
      await page.getByText("未解决(1)").first().waitFor();

      const problem = backend.db.of("problems").find((row) => row.desc === "坑边堆载过多");
      const work = backend.db.of("dangerousWorks").get(problem?.hiddenTypeId);
      // The label pressed above was "地下车库 A区-2层"; the problem keeps "A区-2层" as its location and
      // the unit project as an id of its own.
      const isThere = problem?.location === "A区-2层" && problem.unitEngineerId;
      if (!isThere || !work || problem.buildOrgId !== work.buildOrgId) {
        throw new Error("the problem isn't where the work is");
      }
      const patrol = patrols.get(problem.sourceId);
      // One point was answered, with a fail. The others were never touched and must not be stored
      // as passed, so no true may occur.
      const results = patrol?.workFace[0]?.safetyCheckPoint?.[0]?.point?.map(
        ({ isPass }) => isPass,
      );
      if (results?.includes(true)) throw new Error("what nobody looked at has passed");

      // Loads the app afresh and opens the patrol through another application, whose form might
      // treat it like an ordinary one.
      await page.goto(backend.url);
      await openApplication(app, "安全管理");
      await page.getByText("A区-2层").first().click();
      await app.see("危大类型");
      await shown(app, "更多").click();
      await app.press("编辑");
      await app.type(page.getByPlaceholder("请输入备注"), "堆载已移走");
      await pressButton(app, "提交");
      await app.see("堆载已移走");
      const changed = patrols.get(problem.sourceId);
      // The patrol has one photo of its own, as the other was added to the problem. The edit
      // changed only the remark, so the mark and the photo have to survive it.
      if (!changed?.isDangerous || changed.photos.length !== 1) {
        throw new Error("the patrol has become an ordinary one");
      }
    },

  "an ordinary patrol with two photos takes at most 20 taps": async (app) => {
    const { page } = app;
    await app.signIn({ mobile: "13800000002" });
    await app.see("巡视");
    // The handle keeps a living object inside the page, so jsonValue reads the final sum later on.
    // The listener is added after signing in, whose taps therefore don't count, and it captures,
    // so a handler that stops the event can't hide a tap. A reload in between would lose it.
    const taps = await page.evaluateHandle(() => {
      const count = { sum: 0 };
      addEventListener("pointerdown", () => (count.sum += 1), true);
      return count;
    });
    await app.press("巡视");
    await app.press("单作业面");
    await shown(app, "施工作业").click();
    await app.press("钢筋绑扎");
    await shown(app, "进展情况").click();
    await page.keyboard.type("完成八成");
    await addPhoto(app);
    await addPhoto(app);
    await app.press("提交");
    await app.see("已提交");
    // Picking a photo takes two taps more in the phone's own gallery.
    const { sum } = await taps.jsonValue();
    // Two photos add four taps, so 16 counted taps still pass and 17 don't.
    if (sum + 4 > 20) throw new Error(`${sum} taps`);
  },
};

export default walks;
