/*
 * Covers the quality library from both ends: points picked from it fill in a new problem, and a
 * project imports a branch and adds a point of its own. Numbers in brackets after a node count its
 * check points, so they serve as checks before and after a change. Both walks end with the stored
 * row, where the description or the point's place in the tree must be right.
 */
import { addPhoto, goBack, pressButton, shown, signInTo } from "./forms";
import type { Walk } from "./walk";

const walks: Record<string, Walk> = {
  "check points chosen from the library describe a problem, which today's list then shows": async (
    app,
  ) => {
    // press and see are taken off the app and called on their own, which works only while they
    // don't depend on this.
    const { page, press, see, backend } = app;
    await signInTo(app, "质量管理");
    await press("检查标准");
    await page.getByLabel(/^主体结构.*的下级$/).click();
    await page.getByText("混凝土结构(6)").click();
    await page.getByText("生成问题单").filter({ visible: true }).first().click();

    await shown(app, "选择检查点").click();
    await press("工艺");
    await page.getByText("混凝土结构(7)").click();
    // The two points are picked in the reverse of the order in which the description must number
    // them, so a text that merely followed the clicks would fail below.
    await shown(app, "选择养护是否及时").click();
    await shown(app, "选择浇筑是否连续并振捣密实").click();
    await press("确定");
    await see("创建问题");
    await press("严重程度");
    await press("一般");
    await addPhoto(app);
    await press("施工单位");
    await press("上海建安第五工程有限公司");
    await pressButton(app, "提交");
    await see("创建问题成功");
    // Takes the last row of the table as the problem just created.
    const problem = backend.db.of("problems").all().at(-1);
    const chosen = "1.浇筑是否连续并振捣密实\n2.养护是否及时\n";
    if (problem?.desc !== chosen || problem.qualityType !== "Crafts") {
      throw new Error(`The problem is another: ${problem?.desc}`);
    }
    for (let level = 0; level < 2; level += 1) await goBack(app);
    await see("今日质量问题");
    // The second point's text must be visible in today's list, not just present in a page that
    // lies behind it.
    await page.getByText("浇筑是否连续并振捣密实").filter({ visible: true }).waitFor();
  },

  "a project takes in a part of the company's library and adds a point of its own": async (app) => {
    const { page, press, see, backend } = app;
    await signInTo(app, "规范库", "13800000001");
    await press("质量标准库");
    await press("配置");
    await press("导入");
    await press("建筑节能");
    await press("确定");
    // The app answers the import with a notice to look again later, so the walk leaves the page
    // and finds the branch in the tree.
    await see("导入时间较长，请稍后查看");
    await goBack(app);
    await page.getByLabel(/^建筑节能.*的下级$/).click();
    await page.getByText("围护结构节能(1)").click();

    await press("配置");
    await see("围护结构节能");
    await shown(app, "添加主控项").click();
    await app.type(shown(app, "检查内容"), "保温板表面是否平整");
    await press("确定");
    await see("保温板表面是否平整");
    await goBack(app);
    // The imported branch held one point, shown as (1) above. With the added one it must be two,
    // here and again in the tree after going back.
    await see("2个检查点");
    await shown(app, "搜索").click();
    // Only a middle part of the point's name is typed, so the search must match inside names and
    // include the project's own points.
    await app.type(page.getByPlaceholder("搜索"), "表面是否平整");
    await press("确定");
    await press("保温板表面是否平整");
    await see("暂无参考法规");
    for (let level = 0; level < 2; level += 1) await goBack(app);
    await see("围护结构节能(2)");
    const point = backend.db.of("qualityPoints").find(({ name }) => name === "保温板表面是否平整");
    // The pointId is the path of the node the point was added under, parent first. Another value
    // would mean that it was stored in a different place.
    if (point?.pointId !== "建筑节能/围护结构节能") throw new Error("It is filed elsewhere");
  },
};

export default walks;
