/*
 * Follows problems from the form to the back end's table: through the draft box to a solution,
 * from a patrol, and with photos on a failing network. Each walk gives its problem a text or a
 * name that it later searches the table by, which makes lost and doubled rows visible. Submissions
 * that lack a photo are tried on purpose and must be refused before the photo is added.
 */
import { addPhoto, choose, goBack, pickPhoto, pressButton, shown, signInTo, write } from "./forms";
import type { Walk } from "./walk";

const walks: Record<string, Walk> = {
  "a problem is kept as a draft, submitted from the draft box, and solved": async (app) => {
    const { page, backend } = app;
    // A function and not a list, because the table is read twice: after submitting for the number
    // of rows, and after solving for the status.
    const found = () => backend.db.of("problems").filter(({ desc }) => desc === "未持证上岗");
    await signInTo(app, "问题跟踪", "13800000001");
    await shown(app, "添加").last().click();
    await choose(app, "问题类型", "人员问题");
    await write(app, "问题描述", "未持证上岗");
    // Leaving with unsaved input must ask first. Cancelling keeps the form and its text, so the
    // save that follows still has something to store.
    await goBack(app);
    await app.see("当前内容未提交，确定离开？");
    await app.press("取消");
    await pressButton(app, "保存");
    await app.see("保存成功");
    await goBack(app);

    await shown(app, "更多").last().click();
    // The number in the label is part of the check: exactly one draft must be waiting.
    await page.getByText("草稿箱(1)").click();
    await app.press("未持证上岗");
    await choose(app, "严重程度", "严重");
    await pressButton(app, "提交");
    await app.see("请上传问题部位图片");
    await addPhoto(app);
    await pressButton(app, "提交");
    await app.see("创建问题成功");
    // Submitting a draft must turn the stored row into the problem. A second row with the same
    // description would make the length 2.
    if (found().length !== 1) throw new Error("One problem has become several");
    await goBack(app);

    await app.press("未持证上岗");
    await app.press("添加");
    await app.press("已解决");
    await pressButton(app, "提交");
    await app.see("提交成功");
    if (found()[0]?.status !== "Resolved") throw new Error("The problem isn't solved");
  },

  "a problem found on a patrol is edited in the problem form and stored with the patrol": async (
    app,
  ) => {
    const { page, backend } = app;
    await app.signIn({ mobile: "13800000001" });
    await app.press("巡视");
    await app.press("单作业面");
    await write(app, "具体位置", "九层");
    // The text to add occurs more than once on this page, so the search is narrowed to the parent
    // of the heading.
    await page.getByText("发现问题").locator("..").getByText("添加").click();
    await write(app, "危险源类型", "临时用电");
    await choose(app, "严重程度", "严重");
    await shown(app, "选择检查点").last().click();
    await shown(app, "全选配电箱").click();
    await app.press("确定");
    await pressButton(app, "确定");
    await app.see("请上传问题部位图片");
    await addPhoto(app);
    await app.press("确定");
    await app.see("发现问题");

    // The problem is opened again from the patrol before anything is submitted, so the edit has to
    // reach the same entry. The name typed here is what the table is searched by below.
    await page.getByText("配电箱未上锁").first().click();
    await write(app, "施工方负责人", "王工");
    await app.press("确定");
    await pressButton(app, "保存");
    await app.see("未提交");
    const found = backend.db.of("problems").filter(({ conUser }) => conUser === "王工");
    // One row must carry both the name from the second edit and the hazard type from the first, so
    // an edit that dropped earlier fields would fail here too.
    if (found.length !== 1 || found[0]?.hiddenTypeId !== "临时用电") {
      throw new Error("The patrol has lost its problem, or doubled it");
    }
  },

  "photos through a bad network: one is slow, one is lost and sent again": async (app) => {
    const { page, backend } = app;
    await signInTo(app, "问题跟踪", "13800000001");
    await shown(app, "添加").last().click();
    await choose(app, "问题类型", "人员问题");
    await choose(app, "严重程度", "严重");
    await write(app, "问题描述", "未戴安全帽");

    let letThrough = () => {};
    const slow = new Promise<void>((resolve) => {
      letThrough = resolve;
    });
    // The upload is held until letThrough runs. With times set to 1 the handler serves one request
    // and then steps aside, so later photos aren't delayed.
    await page.route(/\/oss/, (route) => slow.then(() => route.continue()), { times: 1 });
    await pickPhoto(app);
    // Submitting during the upload must be refused with a message, not store a problem without its
    // photo.
    await pressButton(app, "提交");
    await app.see("上传中，请稍后");
    letThrough();
    // The match is exact because the refusal message begins with the same words and would
    // otherwise be waited for as well.
    await page.getByText("上传中", { exact: true }).waitFor({ state: "detached" });

    // The second photo's first request is cut off. The handler is then used up, so the retry
    // reaches the back end.
    await page.route(/\/oss/, (route) => route.abort(), { times: 1 });
    await pickPhoto(app);
    await app.see("重新上传");
    await app.press("重新上传");
    await page.getByText("重新上传").waitFor({ state: "detached" });
    await page.getByText("上传中", { exact: true }).waitFor({ state: "detached" });
    await pressButton(app, "提交");
    await app.see("创建问题成功");
    const stored = backend.db.of("problems").find(({ desc }) => desc === "未戴安全帽");
    // Two photos were picked, one delayed and one sent twice. Any length but 2 means that one was
    // lost or stored double.
    if (stored?.pics?.length !== 2) throw new Error("A photo is missing");
  },
};

export default walks;
