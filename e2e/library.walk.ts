/*
 * These walks press through the app as a user would and then look into the back end's tables,
 * since what a page shows doesn't prove what was stored. The first follows one danger source from
 * the settings to a problem and on to the statistics; the second defines a source with a hidden
 * danger and its measure. The steps build on one another: names typed early are what later steps
 * press and look up, so a changed text has to change in both places.
 */
import { addPhoto, goBack, pressButton, shown, signInTo, write } from "./forms";
import type { Walk } from "./walk";

const walks: Record<string, Walk> = {
  "a danger source is written into the library, and a point of it becomes a problem": async (
    app,
  ) => {
    const { page, press, see, backend } = app;
    await signInTo(app, "安全管理", "13800000001");
    await press("危险源");
    await press("配置");
    await press("添加隐患类型");
    await write(app, "名称", "冬期施工");
    await pressButton(app, "完善检查项");
    await see("当前列表为空");
    await pressButton(app, "添加检查项");
    await write(app, "检查项名称", "防滑措施");
    await pressButton(app, "完善检查点");
    await pressButton(app, "添加检查点");
    await app.type(shown(app, "检查点"), "坡道是否清除积雪");
    await press("确定");
    await see("坡道是否清除积雪");

    for (let level = 0; level < 3; level += 1) await goBack(app);
    await press("冬期施工");
    await see("1个检查项，1个检查点");
    await press("生成问题单");
    // The walk types no description. The point asks "坡道是否清除积雪", and this negated statement of it
    // can only come from the app.
    await see("坡道未清除积雪");
    await press("严重程度");
    await press("一般");
    await addPhoto(app);
    await press("施工单位");
    await press("上海建安第五工程有限公司");
    await pressButton(app, "提交");
    await see("1个检查项，1个检查点");
    // The type is identified by its name here, not by a generated id. A problem that wasn't stored
    // gives undefined and fails the same check.
    const problem = backend.db.of("problems").find(({ desc }) => desc === "坡道未清除积雪");
    if (problem?.hiddenTypeId !== "冬期施工") throw new Error("The problem isn't about the danger");

    await goBack(app);
    await press("今日安全问题");
    await see("坡道未清除积雪");
    await press("统计分析");
    await see("隐患趋势分析");
    await page.getByRole("button", { name: "冬期施工" }).click();
    await see("安全问题");
    await see("坡道未清除积雪");
  },

  "a project defines a danger source with what may come of it": async (app) => {
    const { press, see, backend } = app;
    await signInTo(app, "基础数据", "13800000001");
    await press("危险源定义");
    await shown(app, "添加").last().click();
    await write(app, "危险源名称", "基坑坍塌");
    await press("重大");
    await press("安全隐患项");
    await shown(app, "添加").last().click();
    await write(app, "安全隐患名称", "坡顶堆载超限");
    await press("危险等级");
    await press("显著");
    await press("c.培训与教育");
    await press("保存");
    await see("坡顶堆载超限");
    await goBack(app);
    await see("当前存在1项隐患");
    await pressButton(app, "提交");
    await press("基坑坍塌");
    await see("危险源详情");
    const stored = backend.db.of("dangerSources").find(({ name }) => name === "基坑坍塌");
    // join() on a list of one gives that entry itself. A second measure would add a comma, and a
    // missing list gives undefined, so both fail here.
    if (stored?.dangerItems[0]?.controlMeasures?.join() !== "c.培训与教育")
      throw new Error("The measures aren't stored");
  },
};

export default walks;
