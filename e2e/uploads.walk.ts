/*
 * Drives the app's uploads through slow, cut and unanswered requests, then compares the backend's
 * tables with what was sent. A walk sets up its interference on the page, acts through the screens
 * and reads the rows straight from `backend.db`, so a doubled or missing file shows even where the
 * screen looks right. The route handlers and the walk's body share counters or lists in closures.
 * Going to `app.url` again stands for ending the app and starting it anew.
 */
import { equal } from "node:assert/strict";
import type { Route } from "playwright-core";
import type { App } from "./app";
import { expectOne, goBack, loseAnswer, photo, pressButton, shown, write } from "./forms";
import type { Walk } from "./walk";

/**
 * One picture under twenty names, `site-0.png` to `site-19.png`, so that a doubled file can be
 * told from a missing one.
 */
const photos = Array.from({ length: 20 }, (_, index) => ({ ...photo, name: `site-${index}.png` }));

/** Sends photos into the company's files; the list of uploads opens. */
async function sendPhotos(app: App) {
  await app.signIn({ mobile: "13800000001" });
  await app.press("企业资料");
  await app.see("规章制度");
  await shown(app, "添加").click();
  await shown(app, "相册").click();
  // The wait starts before the press and is awaited after it; begun later, it could miss the
  // event.
  const chooser = app.page.waitForEvent("filechooser");
  await shown(app, "图片库").click();
  await (await chooser).setFiles(photos);
  await app.see("准备上传");
}

const arrived = ({ backend }: App) =>
  backend.db
    .of("boxFiles")
    .filter(({ name }) => name.startsWith("site-"))
    .map(({ name }) => name);

const walks: Record<string, Walk> = {
  "twenty photos over a slow line: each arrives once, also those that fail at first": async (
    app,
  ) => {
    const { page } = app;
    let reads = 0;
    let posts = 0;
    page.on("request", (request) => {
      if (request.postData()?.includes("getCompanyStorageFiles")) reads += 1;
    });
    await page.route("**/oss", async (route) => {
      posts += 1;
      // The third request is dropped after its delay. `posts` counts attempts, so the repeat is
      // the 21st and passes.
      const isLost = posts === 3;
      await new Promise((resolve) => setTimeout(resolve, 300));
      if (isLost) await route.abort();
      else await route.continue();
    });
    await sendPhotos(app);
    // Lists read while signing in and choosing photos don't count towards the limit of two.
    reads = 0;
    await app.press("重新上传");
    await page
      .getByText(/^(准备|正在)上传$/)
      .first()
      .waitFor({ state: "hidden" });
    await goBack(app);
    await app.see("site-19.png");
    const names = arrived(app);
    // The set catches what the length can't: 20 rows with 19 names mean one photo doubled and one
    // missing.
    if (names.length !== 20 || new Set(names).size !== 20) throw new Error(names.join());
    if (posts !== 21 || reads > 2) throw new Error(`${posts} files sent, ${reads} lists read`);
  },

  "photos on their way when the app ends come into their folder, each once": async (app) => {
    const { page, backend } = app;
    const inFolder = () => {
      const folder = backend.db.of("boxFiles").find(({ name }) => name === "规章制度");
      return backend.db.of("boxFiles").filter(({ parentId }) => parentId === folder?.id);
    };
    const before = inFolder().length;
    let tries = 0;
    // `route.fetch` carries the request to the backend but hands the answer to this handler alone.
    // As the route is never fulfilled, the page goes on waiting.
    const hold = async (route: Route) => {
      if (!route.request().postData()?.includes("companyStorageFileCreate"))
        return route.fallback();
      tries += 1;
      // The first gets through, the second doesn't; neither is answered.
      if (tries === 1) await route.fetch();
    };
    await app.signIn({ mobile: "13800000001" });
    await app.press("企业资料");
    await app.press("规章制度");
    await page.route("**/graphql", hold);
    for (const count of ["0/1", "0/2"]) {
      // Nobody presses the same button as fast as this would.
      await page.waitForTimeout(1000);
      await shown(app, "添加").last().click();
      await shown(app, "相册").last().click();
      await shown(app, "拍照").last().click();
      await page.locator("dialog").getByLabel("拍照").click();
      await app.see(count);
    }
    await app.see("正在上传文件");
    // Both requests must have been caught and the first one's row be there, or the restart would
    // meet another state.
    while (tries < 2 || inFolder().length === before) await page.waitForTimeout(100);

    await page.goto(app.url);
    await page.unroute("**/graphql", hold);
    await app.press("企业资料");
    await app.press("有文件上传失败");
    for (let left = 2; left > 0; left -= 1) {
      await app.press("重新上传");
      const told = page.getByRole("alert").getByText("上传成功");
      await told.waitFor();
      // The message has to go before the next round, which would otherwise take it for its own.
      await told.waitFor({ state: "hidden" });
    }
    // The first photo had its row before the restart; a retry that added another would give
    // `before + 3`.
    equal(inFolder().length, before + 2);
    await page.goto(app.url);
    await app.press("企业资料");
    await app.see("规章制度");
    await page.getByText("有文件上传失败").waitFor({ state: "hidden" });
  },

  "a folder whose answer was lost is made once, though the app has ended since": async (app) => {
    const { page, backend } = app;
    const named = () => backend.db.of("boxFiles").filter(({ name }) => name === "冬季施工");
    const open = async () => {
      await app.press("企业资料");
      await app.see("规章制度");
      await shown(app, "添加").click();
      await app.press("文件夹");
    };
    await app.signIn({ mobile: "13800000001" });
    await open();
    await write(app, "文件夹名称", "冬季施工");
    await loseAnswer(app, "createBox", () => app.press("确定"));
    await page.goto(app.url);
    await open();
    // The form comes back with its name, so the next press repeats the request whose answer was
    // lost.
    await app.press("继续填写");
    await pressButton(app, "确定");
    await page.getByText("新建文件夹").waitFor({ state: "hidden" });
    expectOne(named());
  },

  "photos on their way end with the session of who sent them": async (app) => {
    const { page } = app;
    const held: (() => void)[] = [];
    await page.route("**/oss", async (route) => {
      await new Promise<void>((resolve) => held.push(resolve));
      // Continuing fails if the page has dropped the request meanwhile; that mustn't fail the
      // walk.
      await route.continue().catch(() => {});
    });
    await sendPhotos(app);
    await goBack(app);
    await app.see("正在上传文件");
    await goBack(app);
    for (const button of ["我的", "设置", "退出登录", "确定"]) await app.press(button);
    await app.see("登 录");
    await app.signIn({ mobile: "13800000005" });
    await app.see("全部应用");
    // Held until someone else is signed in, so that a late upload would land in the wrong session.
    for (const release of held) release();
    // A row that mustn't come can't be waited for, so late ones get a fixed time to appear.
    await page.waitForTimeout(1500);
    if (held.length > 2 || arrived(app).length > 0) throw new Error(arrived(app).join());
  },
};

export default walks;
