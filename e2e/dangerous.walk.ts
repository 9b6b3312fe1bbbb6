/*
 * Drives the app through its dangerous works: registering one and accepting it with a problem,
 * attaching a photo whose saving fails once, patrolling at a work, and filing a document in the
 * cabinet. The walks act on visible labels and wait for a text or a control before they rely on
 * it. The first two also read backend.db to compare what was stored with what was entered. Steps
 * within a walk build on each other, because later ones look for the records that earlier ones
 * made.
 */
import type { App } from "./app";
import { addPhoto, choose, goBack, photo, pressButton, shown, signInTo, write } from "./forms";
import type { Walk } from "./walk";

/** Picks an option from the page that a row opens. */
/** The board leads to the single works: `figure` is one of the counts beside a work. */
async function openWork(app: App, work: string, figure: string) {
  await signInTo(app, "项目看板", "13800000001");
  await app.press("施工");
  // The label is the two texts joined without a space, so 地下车库基坑开挖 with 检查次数 looks for
  // 地下车库基坑开挖检查次数.
  await shown(app, `${work}${figure}`).click();
  await shown(app, "危大工程详情").waitFor();
}

const walks: Record<string, Walk> = {
  "a dangerous work is registered, and accepted with a problem": async (app) => {
    const { page, backend } = app;
    await signInTo(app, "危大工程", "13800000001");
    await app.press("危大清单");
    await app.press("新增");
    await choose(app, "危大类型", "深基坑工程");
    await app.press("超规模");
    const desc = shown(app, "规模描述").last();
    // Nobody has typed a description yet: the type and 超规模 together must have filled it in.
    if ((await desc.inputValue()) !== "开挖深度超过 5m") throw new Error("a large pit isn't one");
    await write(app, "规模描述", "搭设高度 9.6m");
    await choose(app, "危大类型", "模板支撑体系");
    // A change of type may replace a description that was filled in, but not one typed by hand, so
    // 9.6m has to survive the switch.
    if ((await desc.inputValue()) !== "搭设高度 9.6m") throw new Error("what was typed is gone");
    await app.press("单位工程");
    await app.press("1#楼");
    await app.press("2#楼");
    await app.press("确定");
    await write(app, "具体位置", "连廊");
    await write(app, "状态", "准备中");
    await pressButton(app, "提交");
    await page.getByText("1#楼 , 2#楼 连廊").waitFor();
    await goBack(app);

    await app.press("验收");
    await shown(app, "添加").last().click();
    await app.press("危大工程");
    await app.press("深基坑工程");
    await app.press("地下车库 A区-2层");
    await app.press("不通过");
    await app.see("点击自动生成");
    // The acceptance was begun for the pit and now moves to the work registered above. The check
    // at the end thus proves that the problem follows the last choice, not the first.
    await app.press("深基坑工程 地下车库 A区-2层");
    await app.press("模板支撑体系");
    await app.press("1#楼,2#楼 连廊");
    await app.press("从隐患库选择");
    await shown(app, "全选立杆").click();
    await app.press("确定");
    await app.press("点击自动生成");
    await pressButton(app, "提交");
    await app.see("请完善问题");
    // The generated problem is refused until it has a photo, so it is opened, given one and
    // confirmed before the second submit.
    await app.press("待完善");
    await addPhoto(app);
    await pressButton(app, "确定");
    await page.getByText("待完善").waitFor({ state: "detached" });
    await pressButton(app, "提交");
    await app.see("提交成功");
    await page.getByText("模板支撑体系 1#楼, 2#楼 连廊").waitFor();

    const [problem] = backend.db.of("problems").filter((row) => row.sourceType === "DangerAccept");
    const work = backend.db.of("dangerousWorks").get(problem?.hiddenTypeId);
    // The work has two buildings and the problem one, which must be the first of them. Without a
    // problem the location is undefined, so this is false and the walk fails below.
    const isThere =
      problem?.location === "连廊" && problem.unitEngineerId === work?.unitEngineerIds[0];
    if (work?.location !== "连廊" || !isThere) throw new Error("the problem isn't the work's");
  },

  "a photo of a dangerous work stays until the work has it, and is there once": async (app) => {
    const { page, backend } = app;
    const work = "地下车库基坑开挖";
    // A function rather than a value, so that each call reads the work's files as they are at that
    // moment.
    const files = () => backend.db.of("dangerousWorks").find(({ name }) => name === work)?.attaches;
    await openWork(app, work, "检查次数");
    await app.press("资料检查");
    await app.see("当前列表为空");
    // The file is stored, then the line fails.
    await page.route("**/graphql", (route) =>
      route.request().postData()?.includes("AttachUpload") ? route.abort() : route.continue(),
    );
    await shown(app, "添加").last().click();
    // The wait starts before the press, or the chooser could open before anybody listens for it.
    const chooser = page.waitForEvent("filechooser");
    await app.press("图片库");
    await (await chooser).setFiles(photo);
    await app.see("重新上传");
    // The retry must get through, so the rule that aborts AttachUpload goes first.
    await page.unroute("**/graphql");
    const uploads: string[] = [];
    // Listening starts after the first upload, so a POST caught here can only come from the retry.
    // The retry should attach the file already stored and send none.
    page.on("request", (request) => {
      if (request.method() === "POST" && request.url().includes("/oss"))
        uploads.push(request.url());
    });
    await app.press("重新上传");
    await page.getByText("重新上传").waitFor({ state: "detached" });
    await shown(app, "更多").last().waitFor();
    // Exactly one file: none means that the retry was lost, two that the photo was attached twice.
    // A work that isn't found gives undefined and fails as well.
    if (files()?.length !== 1) throw new Error(`the work has ${files()?.length} files`);
    if (uploads.length > 0) throw new Error("the photo was uploaded again");
  },

  "a patrol made at a dangerous work counts where the lists show it": async (app) => {
    const { page } = app;
    const work = "地下车库基坑开挖";
    await openWork(app, work, "检查次数");
    await app.press("现场检查");
    await shown(app, "添加").last().click();
    await write(app, "具体位置", "A区东侧");
    await write(app, "施工作业", "土方外运");
    await addPhoto(app);
    await write(app, "进展情况", "按计划进行");
    await app.press(work);
    await addPhoto(app);
    await page.getByRole("button", { name: "检查点" }).last().click();
    await write(app, "检查点", "坑边堆载是否超限");
    await app.press("确定");
    await app.see("未通过");
    await app.press("确定");
    await pressButton(app, "提交");
    await page.getByText("A区东侧").filter({ visible: true }).first().waitFor();
    // Two pages are left, one for each entry; the strings merely tell which.
    for (const _ of ["the work", "the board"]) await goBack(app);
    await app.press("危大工程");
    // The patrol just made has to be in this count, and pressing the count has to lead to the
    // work.
    await app.press("1次");
    await app.see("深基坑工程 地下车库A区-2层");
  },

  "every member keeps files in the cabinet, and finds them": async (app) => {
    const { page } = app;
    // Without a mobile this signs in as a supervisor, not with the account that the walks above
    // name.
    await signInTo(app, "危大工程");
    await app.press("资料");
    await app.press("专家论证");
    await app.see("当前资料柜为空");
    await shown(app, "添加").last().click();
    const chooser = page.waitForEvent("filechooser");
    await shown(app, "上传文件").click();
    const plan = { name: "论证报告.pdf", mimeType: "application/pdf", buffer: Buffer.from("1") };
    await (await chooser).setFiles(plan);
    await app.see("论证报告.pdf");
    await goBack(app);
    await shown(app, "搜索").last().click();
    // Part of the name is enough: 报告 has to find 论证报告.pdf.
    await app.type(page.getByPlaceholder("请输入文件或文件夹名").last(), "报告");
    await app.see("论证报告.pdf");
  },
};

export default walks;
