/*
 * Walks through the sheets for samples, arriving goods and accepted works, from an empty form to
 * the stored row. Each opens an application's list as the same user, fills in its forms and
 * compares the outcome with the backend's tables. Where a state would take long to reach by hand,
 * a walk writes it into a table row with Object.assign and relies on the page showing it from then
 * on. Several submit too early on purpose, to see that the form names what is lacking.
 */
import type { App } from "./app";
import { addPhoto, expectOne, goBack, pressButton, shown, write } from "./forms";
import type { Walk } from "./walk";

/**
 * Signs in, so a walk calls it once and first. The back button shows that the page of applications
 * has come, and only then is the name clicked; 添加 shows that the list is there.
 */
async function openList(app: App, name: string) {
  await app.signIn({ mobile: "13800000002" });
  await app.press("全部应用");
  await shown(app, "返回").first().waitFor();
  await app.page.getByText(name, { exact: true }).filter({ visible: true }).last().click();
  await shown(app, "添加").waitFor();
}

/** The only record that there is of a kind with these fields. */
const walks: Record<string, Walk> = {
  "a sample: begun, gone on with from the drafts, submitted, its result, and deleted": async (
    app,
  ) => {
    const { page, backend } = app;
    // A function, not a list, so that each call filters the table anew: the same question is asked
    // of the draft, of the judged sheet and after the deletion.
    const samples = () =>
      backend.db.of("inspects").filter((sheet) => sheet.inspectObject.name === "锚具");
    await openList(app, "检验");
    await shown(app, "添加").click();
    await app.press("见证检验");
    await write(app, "试件名称", "锚具");
    await pressButton(app, "保存");
    await app.see("已保存进草稿箱");
    await page.getByText("返回").filter({ visible: true }).last().click();

    // The label holds the number of drafts, so this step also checks that saving left one.
    await shown(app, "草稿箱，1份草稿").click();
    await app.press("锚具");
    await app.press("施工单位");
    await app.press("中远市政工程有限公司");
    await write(app, "试验机构", "浦东建材质量检测站");
    // The rows below come back once its suggestions are closed.
    await page.waitForTimeout(400);
    await app.press("单位");
    await app.press("套");
    await write(app, "数量", "3");
    await addPhoto(app);
    await pressButton(app, "提交");
    // The button for deleting a draft goes away once the sheet is submitted. Reading the table
    // before that could still find the draft.
    await shown(app, "删除草稿").waitFor({ state: "detached" });
    // One row, not two: submitting must turn the draft itself into the sheet.
    if (!expectOne(samples()).isCommit) throw new Error("it is a draft still");

    await page.getByText("返回").filter({ visible: true }).last().click();
    await app.press("锚具");
    await app.press("变更 >");
    await app.press("不合格");
    await write(app, "报告编号", "JC-7");
    await app.press("确定");
    await app.see("JC-7");
    if (expectOne(samples()).status !== "NotPass") throw new Error("the result is lost");

    await app.press("更多");
    await app.press("编辑");
    await shown(app, "更多").last().click();
    await app.press("删除");
    await app.press("确认");
    await shown(app, "添加").waitFor();
    if (samples().length > 0) throw new Error("it is there still");
  },

  "goods come to the site, a sample of them is inspected, and more of them come": async (app) => {
    const { backend, page } = app;
    await openList(app, "进场验收");
    await shown(app, "添加").click();
    await write(app, "名称", "止水钢板");
    // Two models with different units, so that the amounts can't be merged: the detail has to list
    // 0.5吨（A） and 20千克（B） side by side.
    for (const [model, quantity, unit] of [
      ["A", "0.5", "吨"],
      ["B", "20", "千克"],
    ] as const) {
      await shown(app, "添加物料明细").click();
      await write(app, "数量", quantity);
      await app.press("单位");
      await app.press(unit);
      await write(app, "型号", model);
      await app.press("确定");
    }
    await app.press("见证检验");
    // This first try must be refused, as the sample that goes with the goods has no testing
    // institute yet. It goes through after that is filled in.
    await pressButton(app, "提交");
    await app.see("请完善检验");
    await app.press("待完善");
    await write(app, "试验机构", "浦东建材质量检测站");
    await app.press("确定");
    await app.see("检验中");
    await pressButton(app, "提交");
    await app.press("止水钢板（A，B）");
    await app.see("0.5 吨");
    await page.getByText("止水钢板（A，B）").filter({ visible: true }).last().click();
    await page.getByText(/0\.5吨（A）\s+20千克（B）/).waitFor();

    const ofThese = () =>
      backend.db.of("siteAccepts").filter((sheet) => sheet.goods.name === "止水钢板");
    // A sample points to the acceptance it belongs to by sourceId, and each acceptance here must
    // have exactly one.
    const samplesOf = ({ id }: { id: string }) =>
      expectOne(backend.db.of("inspects").filter((sheet) => sheet.sourceId === id));
    const first = expectOne(ofThese());
    // The first sample gets a result straight in the table. A copy that took the result along
    // would then give itself away.
    Object.assign(samplesOf(first), { status: "Pass", testNo: "JC-8" });
    // Two pages were opened on top of the list, the sheet and what it links to, so it takes two
    // steps back.
    for (let level = 0; level < 2; level++) await goBack(app);
    // Before ten in the morning, other goods of the day come first in the list.
    const row = page.getByRole("button").filter({ hasText: "止水钢板（A，B）", visible: true });
    await row.getByLabel("更多").first().click();
    await app.press("复制");
    await app.see("检验中");
    await pressButton(app, "提交");
    await shown(app, "添加").waitFor();
    // The copy is whichever sheet doesn't have the first one's id. Its sample must begin anew as
    // Ongoing, without the number JC-8 or a sampling time.
    const sample = samplesOf(expectOne(ofThese().filter(({ id }) => id !== first.id)));
    if (sample.status !== "Ongoing" || sample.testNo || sample.sampleTime) {
      throw new Error("what just came is tested already");
    }
  },

  "nobody deletes what a colleague has accepted": async (app) => {
    const { backend, page } = app;
    // Sheets refer to members of a project, not to users, so the colleague's member row is looked
    // up for its id.
    const colleague = backend.db
      .of("members")
      .find(({ projectId, userId }) => projectId === "1" && userId === "1");
    // The last row of the project is expected at the top of the list, where the walk opens the
    // first menu.
    const newest = backend.db
      .of("lotAccepts")
      .filter(({ projectId }) => projectId === "1")
      .at(-1);
    const ids = [colleague?.id ?? ""];
    // Makes the colleague author and sole supervisor, and gives the sheet a location by which it
    // can be found on the page.
    Object.assign(newest ?? {}, { supervisorIds: ids, authorId: ids[0], location: "塔吊基础" });
    await openList(app, "工程验收");
    await shown(app, "更多").first().click();
    // 复制 proves that the menu is open; without this wait, a missing 删除 would say nothing.
    await app.see("复制");
    if (await page.getByText("删除", { exact: true }).filter({ visible: true }).count()) {
      throw new Error("a colleague's acceptance can be deleted");
    }
    await app.press("取消");
    await page
      .getByText(/塔吊基础/)
      .first()
      .click();
    await app.see("验收内容");
    if (await shown(app, "更多").count()) throw new Error("it can be changed in its detail");
  },

  "works are accepted with what their standards have checked": async (app) => {
    const { backend } = app;
    await openList(app, "工程验收");
    await shown(app, "添加").click();
    await shown(app, "快速选择基本信息").click();
    // Goes down the tree level by level, from building to structure, until 钢筋 can be chosen at the
    // end.
    for (const level of ["1#楼", "主体结构", "混凝土结构"])
      await shown(app, `${level}的下级`).click();
    await app.press("钢筋");
    await write(app, "验收部位", "十二层");
    // Submitted with no check item answered, which the form must refuse.
    await pressButton(app, "提交");
    await app.see("请完善检查项结果");
    for (const group of [/^主控项/, /^一般项/]) {
      await app.page.getByText(group).filter({ visible: true }).first().click();
      // all() takes what is there at that moment, so the opened group gets 300 ms to show its
      // items.
      await app.page.waitForTimeout(300);
      const answers = app.page.getByText("通过", { exact: true }).filter({ visible: true });
      // Each answer is found by its position among the visible ones, so a click must leave 通过 in
      // place, or later clicks would miss their item.
      for (const answer of await answers.all()) await answer.click();
    }
    await pressButton(app, "提交");
    await app.see("1#楼 十二层 钢筋");
    const works = expectOne(
      backend.db.of("lotAccepts").filter((sheet) => sheet.location === "十二层"),
    );
    if (works.checkItems.length === 0) throw new Error("nothing was checked");
  },
};

export default walks;
