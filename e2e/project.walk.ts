/*
 * Exercises the project settings as a manager and as someone who may only look. The longest walk
 * builds a tree of works below a new unit project, level by level with breakDown, then uses
 * templates, deletion and copying on it and finally picks a node of it in a patrol. The others
 * check that the screen is right after lost answers, that a builder's section is replaced and not
 * added to, and that reading rights hide or refuse changes.
 */
import type { App } from "./app";
import { goBack, loseAnswer, messageGone, pressButton, shown, signInTo, write } from "./forms";
import type { Walk } from "./walk";

/** Says what stands below the node on screen, adds the first of it, and opens that. */
async function breakDown(app: App, childType: string, name: string) {
  // Expects a node that has no type below it yet. The name typed for the type becomes part of the
  // next button's label. The walk ends up on the new child, so calls in a row go one level deeper
  // each time.
  await pressButton(app, "添加下级类型");
  await app.type(app.page.getByPlaceholder("请输入").filter({ visible: true }), childType);
  await app.press("确定");
  await pressButton(app, `添加${childType}`);
  await write(app, "名称", name);
  await pressButton(app, "保存");
  // The message has to go first, so that it can't lie over the row that is pressed next.
  await messageGone(app, "新建成功");
  await app.press(name);
}

const walks: Record<string, Walk> = {
  "a manager breaks a new unit project down; a patrol picks from it": async (app) => {
    const { page, backend } = app;
    await signInTo(app, "项目设置", "13800000001");
    await app.press("工程分解");
    await app.see("1#楼");
    await shown(app, "标段").first().click();
    await app.press("添加标段");
    await write(app, "名称", "精装修标");
    await app.press("确定");
    await app.see("精装修标");
    await goBack(app);

    // The section name also occurs inside longer labels, so the match is exact. Choosing the new
    // section narrows the list, which is empty until a unit project is added.
    await page.getByRole("button", { name: "标段", exact: true }).last().click();
    await app.press("精装修标");
    await app.see("暂无单位工程");
    await pressButton(app, "添加单位工程");
    await write(app, "名称", "5#楼");
    await pressButton(app, "保存");
    await app.press("5#楼");
    await breakDown(app, "分部工程", "主体结构");
    await breakDown(app, "子分部工程", "混凝土结构");
    await breakDown(app, "分项工程", "钢筋");

    await app.press("编辑");
    await write(app, "名称", "钢筋工程");
    await goBack(app);
    await app.see("当前内容未提交，确定离开？");
    await app.press("取消");
    await pressButton(app, "保存");
    await app.press("快速引用");
    // The source tree starts closed, and each level must be opened before the next can be found.
    await shown(app, "主体结构的下级").click();
    await shown(app, "混凝土结构的下级").click();
    await app.press("模板");
    await app.see("二层检验批");
    await app.press("一层检验批");
    await app.press("编辑");
    await app.press("删除");
    await app.press("确定");
    await app.see("二层检验批");
    // Of the two lots from the template the first is gone and the second stays. This sets up the
    // check of codes below.
    await page.getByText("一层检验批").waitFor({ state: "hidden" });
    await messageGone(app, "删除成功");
    await pressButton(app, "添加检验批");
    await write(app, "名称", "三层检验批");
    await pressButton(app, "保存");
    await app.see("三层检验批");
    // The pattern matches the second and third lots only. Reversed, the later one comes first, as
    // long as the table keeps the order of insertion. The deletion matters here: numbering by
    // counting siblings would find one left and give the new lot number 2, which the remaining lot
    // may already have.
    const codes = backend.db.of("breakdown").filter(({ name }) => /^[二三]层检验批$/.test(name));
    const [third, second] = codes.toReversed();
    if (third?.code === second?.code) throw new Error("two nodes have one code");

    // Four steps: from the lowest node over its two parents to the unit project, and from there to
    // the list.
    for (let level = 0; level < 4; level++) await goBack(app);
    // The filter button now bears the chosen section's name. It is set back to all, because the
    // next project to open lies outside that section.
    await page.getByRole("button", { name: "精装修标", exact: true }).click();
    await app.press("全部");
    await app.press("配电房");
    await app.press("快速复制");
    await shown(app, "5#楼的下级").waitFor();
    await app.press("5#楼");
    await app.see("主体结构");

    for (let level = 0; level < 4; level++) await goBack(app);
    // The patrol must offer the same tree, with the renamed node and the lots that are left.
    await app.press("巡视");
    await app.press("单作业面");
    await app.press("单位工程");
    await app.press("5#楼");
    await shown(app, "选择作业内容").click();
    await shown(app, "主体结构的下级").click();
    await shown(app, "混凝土结构的下级").click();
    await shown(app, "钢筋工程的下级").click();
    await app.press("二层检验批");
    await app.see("二层检验批");
    await app.see("5#楼");
  },

  "what was copied and deleted on a weak line shows at once": async (app) => {
    const { page } = app;
    await signInTo(app, "项目设置", "13800000001");
    await app.press("工程分解");
    await app.press("配电房");
    await app.press("快速复制");
    // The press is passed in as a function, so that loseAnswer can have the named request in hand
    // before the press sends it.
    await loseAnswer(app, "projectEngineerCopy", () => app.press("1#楼"));
    await app.press("屋面");
    await app.press("编辑");
    await app.press("删除");
    await loseAnswer(app, "projectEngineerDelete", () => app.press("确定"));
    await goBack(app);
    // The page behind the form belongs to the deleted node and must say so. One step further back,
    // the parent must list the copied nodes without it.
    await app.see("该工程已删除");
    await goBack(app);
    await app.see("主体结构");
    await page.getByText("屋面").waitFor({ state: "hidden" });
  },

  "a builder moved to another section has that one alone": async (app) => {
    const { backend } = app;
    await signInTo(app, "项目设置", "13800000001");
    await app.press("参建单位");
    await app.press("上海建安第五工程有限公司");
    // The builder's present section is opened, its old choice pressed and another chosen. The
    // saved row must then hold the new section alone.
    await app.press("土建一标 (总承包)");
    await app.press("土建一标");
    await app.press("机电安装标");
    await app.press("确定");
    await app.see("机电安装标 (总承包)");
    await pressButton(app, "保存");
    // The list's add button shows that the form has closed after saving. Only then is the table
    // read.
    await shown(app, "添加").waitFor();
    const { db } = backend;
    const builder = db
      .of("projectOrgs")
      .find((org) => org.projectId === "1" && org.companyName === "上海建安第五工程有限公司");
    const sections = builder?.orgSections.map((scope) => db.of("sections").get(scope.sectionId));
    // Joined names reveal a leftover too: two sections would give both names with a comma. Without
    // a builder the result is undefined, which also fails the comparison.
    const names = sections?.map((section) => section?.sectionName).join();
    if (names !== "机电安装标") throw new Error(`it has ${names}`);
  },

  "whoever may only see the settings reads them": async (app) => {
    const { page, backend } = app;
    // Counts at once and doesn't wait, so it must follow a step that has seen the page's content.
    // On a page still loading it would pass for nothing.
    const missing = async (name: string) => {
      const found = page.getByText(name, { exact: true }).filter({ visible: true });
      if ((await found.count()) > 0) throw new Error(`${name} is offered`);
    };
    // The rights of all posts in the project are cut before signing in, so that the app starts
    // with them.
    for (const post of backend.db.of("positions").filter(({ projectId }) => projectId === "1")) {
      post.appCodes = [{ code: "P_0100", roleType: "Visible" }];
    }
    await signInTo(app, "项目设置");
    await app.see("参建单位");
    await missing("项目日志");
    await app.press("参建单位");
    await app.see("上海建安第五工程有限公司");
    if ((await shown(app, "添加").count()) > 0) throw new Error("units can be added");
    await goBack(app);

    await app.press("工程分解");
    await app.see("1#楼");
    await missing("添加单位工程");
    await shown(app, "标段").first().click();
    await app.see("土建一标");
    // Here the button to delete is still on screen, so the refusal has to come after confirming,
    // and the section must remain in the list.
    await shown(app, "删除土建一标").click();
    await app.press("确定");
    await app.see("您没有权限进行此操作");
    await app.see("土建一标");
    await goBack(app);
    await app.press("配电房");
    await app.see("暂无分解");
    await missing("编辑");
    await missing("添加下级类型");
  },
};

export default walks;
