/*
 * Fills in forms that carry files while the network misbehaves: an acceptance with a photo, a
 * video and a document, an approval with a signature, and a request for a company. The helpers
 * hold back or drop a single upload through meddle, and the walks then check that the form refuses
 * to be sent too early and recovers afterwards. At the end expectFiles compares the stored record
 * with what was picked and fetches each file from its address.
 */
import type { Route } from "playwright-core";
import type { App } from "./app";
import {
  photo,
  pickPhoto,
  pressButton,
  recordVideo,
  shown,
  sign,
  signInTo,
  turnTo,
  write,
} from "./forms";
import type { Walk } from "./walk";

const document = {
  name: "验收记录.pdf",
  mimeType: "application/pdf",
  buffer: Buffer.from("%PDF-1.4"),
};

/** Meddles with the next file that is sent; what is read meanwhile passes. */
function meddle({ page }: App, handle: (route: Route) => Promise<void>) {
  // Each call has its own flag, so several can be in force at once. Playwright asks the latest
  // route first, and fallback hands on what that one doesn't want to the earlier ones.
  let isNext = true;
  return page.route(/\/oss/, (route) => {
    if (!isNext || route.request().method() !== "POST") return route.fallback();
    // Cleared before the handler runs: while one file is held, the next must already pass.
    isNext = false;
    return handle(route);
  });
}

const loseUpload = (app: App) => meddle(app, (route) => route.abort());

/** The next file waits until it is let through. */
async function holdUpload(app: App) {
  // The promise runs its function at once, so this empty one is replaced before holdUpload
  // returns, and the caller gets the real release.
  let letThrough = () => {};
  const held = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  await meddle(app, (route) => held.then(() => route.continue()));
  return letThrough;
}

/**
 * Waits until no file is on its way and none asks to be sent again. It passes at once if neither
 * text is there, so the files must have been added before.
 */
const allStored = async ({ page }: App) => {
  for (const state of ["上传中", "重新上传"]) {
    await page.getByText(state, { exact: true }).first().waitFor({ state: "detached" });
  }
};

async function addDocument(app: App) {
  const chooser = app.page.waitForEvent("filechooser");
  await app.press("添加附件");
  await (await chooser).setFiles(document);
  await app.see(document.name);
}

/** The files of a record must be there, and come back from where they are said to lie. */
async function expectFiles({ page }: App, stored: unknown, kinds: readonly string[]) {
  // A record without files counts as an empty list. The kinds are compared in order, so
  // Pic,Video,Other isn't the same as Video,Pic,Other.
  const files = (stored ?? []) as { fileType: string; uri: string }[];
  const found = files.map(({ fileType }) => fileType).join();
  if (found !== kinds.join()) throw new Error(`it has the files ${found}`);
  for (const { uri } of files) {
    const answer = await page.request.get(uri);
    if (!answer.ok()) throw new Error(`${uri} can't be read`);
  }
}

const walks: Record<string, Walk> = {
  "an acceptance with a problem, photos, a video and a document fails its checks, and is sent over a bad network":
    async (app) => {
      const { page, backend } = app;
      await signInTo(app, "危大工程", "13800000001");
      await app.press("验收");
      await shown(app, "添加").last().click();
      await write(app, "验收内容", "第一道支撑");
      await pressButton(app, "提交");
      await app.see("请选择危大工程");

      await app.press("危大工程");
      await app.press("深基坑工程");
      await app.press("地下车库 A区-2层");
      await app.press("不通过");
      await app.press("点击自动生成");
      await app.press("不合格");
      await write(app, "意见", "整改后复验");
      await app.press("验收时间");
      await turnTo(app, "2025");
      await app.press("确定");

      // The photo is held, and 上传中 is awaited before the second rule is set. That rule would be
      // asked first, and would otherwise drop the photo instead of the video.
      const letThrough = await holdUpload(app);
      await pickPhoto(app);
      await app.see("上传中");
      await loseUpload(app);
      await recordVideo(app);
      await app.see("重新上传");
      await addDocument(app);
      await pressButton(app, "提交");
      await app.see("请完善问题");
      await app.press("待完善");
      await pressButton(app, "确定");
      await app.see("请上传问题部位图片");
      await pickPhoto(app);
      await pressButton(app, "确定");
      await page.getByText("待完善").waitFor({ state: "detached" });

      // With the photo still held, a submit must be turned down rather than store a record without
      // it.
      await pressButton(app, "提交");
      // The lost video goes out again with that.
      await app.see("上传中，请稍后");
      letThrough();
      await allStored(app);
      await pressButton(app, "提交");
      await app.see("提交成功");

      const accept = backend.db
        .of("dangerousAcceptances")
        .find(({ content }) => content === "第一道支撑");
      if (accept?.isPass !== false || !accept.acceptTime?.startsWith("2025")) {
        throw new Error("what was chosen is lost");
      }
      // The photo was picked first but arrives last, and must still come first.
      await expectFiles(app, accept.files, ["Pic", "Video", "Other"]);
    },

  "an approval is given with a photo, a document and a signature, two of them lost once": async (
    app,
  ) => {
    const { page, backend } = app;
    await app.signIn({ mobile: "13800000001" });
    await app.press("审批");
    await app.press("我审批的");
    await app.press("李晓东提交的用章申请审批");
    await app.press("同意");
    await app.type(page.getByPlaceholder("请输入审批意见"), "同意用章");
    const chooser = page.waitForEvent("filechooser");
    await shown(app, "选择图片").click();
    await shown(app, "图片库").click();
    await (await chooser).setFiles(photo);
    await shown(app, `删除${photo.name}`).waitFor();
    await addDocument(app);
    await allStored(app);
    await pressButton(app, "提交");
    await page.getByRole("alert").getByText("请签名").waitFor();
    await sign(app);
    // Set after the photo and the document are stored, so the file that is lost is one that the
    // submit sends.
    await loseUpload(app);
    await pressButton(app, "提交");
    await app.see("网络开小差了");
    // The same press again has to be enough: nothing is picked or signed anew.
    await pressButton(app, "提交");
    await app.see("周建国(已同意)");

    const logs = backend.db
      .of("flowSheets")
      .all()
      .flatMap((sheet) => sheet.auditLogs);
    const log = logs.find(({ comment }) => comment === "同意用章");
    await expectFiles(app, log?.attaches, ["Other", "Pic"]);
    // The signature is kept as a bare address, so it is wrapped to look like a file and goes
    // through the same check.
    await expectFiles(app, [{ fileType: "signature", uri: log?.signatureUrl }], ["signature"]);
  },

  "a company is asked for in a chosen region": async (app) => {
    await app.signIn({ mobile: "13800000003" });
    await app.press("申请创建企业");
    await write(app, "企业名称", "华东监理有限公司");
    await pressButton(app, "提交申请");
    await app.see("请选择企业地区信息");
    await app.press("所在地区");
    await app.press("江苏省");
    await app.press("苏州市");
    await app.press("确定");
    await app.page.getByText(/^江苏省.*苏州市/).waitFor();
    await app.press("渠道来源");
    await app.press("朋友介绍");
    await pressButton(app, "提交申请");
    await app.see("申请提交成功");
    const [request] = app.backend.db.of("companyRequests").all();
    // The code has to belong to the city chosen above. A missing request turns into the text
    // undefined, and fails too.
    if (!String(request?.regionCode).startsWith("3205")) throw new Error("it is elsewhere");
  },
};

export default walks;
