/*
 * Takes photos through the gallery: adding, labelling, filtering, recycling and restoring them,
 * repeating a creation whose answer was lost, and looking at what an ordinary member may edit.
 * Expected names, counts and owners come from backend.db, so the walks compare the screen with the
 * records, or the records with what was pressed. The second walk counts the entries before it adds
 * its own, and judges just the ones that follow.
 */
import type { App } from "./app";
import { addPhoto, goBack, loseAnswer, pressButton, shown, signInTo } from "./forms";
import type { Walk } from "./walk";

async function openGallery(app: App, mobile: string) {
  await signInTo(app, "工程图库", mobile);
  await shown(app, "添加").waitFor();
}

const walks: Record<string, Walk> = {
  "a photo is added under a new kind of work, found by it, recycled and restored": async (app) => {
    const { backend, page } = app;
    const labels = backend.db.of("galleryLabels").all();
    // A locator is looked up anew at each use, so this one serves for the gallery, the filtered
    // list and the recycle bin alike.
    const added = page.getByLabel(/^测量:2#楼/).filter({ visible: true });
    await openGallery(app, "13800000001");
    await shown(app, "添加").last().click();
    await app.press("确定");
    await app.see("请上传至少一张图片");
    await addPhoto(app);
    await app.press("工作类型");
    await pressButton(app, "+ 新增工作类型");
    await app.type(page.getByPlaceholder("请填写类型名"), "测量");
    await app.press("确定");
    await app.press("测量");
    await app.press("单位工程");
    await app.press("2#楼");
    await app.press("标签");
    // The second label is pressed before the first, and the form must list them in the order of
    // pressing, not in that of the list.
    await page.getByRole("checkbox").filter({ visible: true }).nth(1).click();
    await page.getByRole("checkbox").filter({ visible: true }).nth(0).click();
    await app.press("确定");
    await app.see(`${labels[1]?.name},${labels[0]?.name}`);
    await pressButton(app, "确定");
    await added.waitFor();

    await app.press("工作类型");
    await page.getByRole("radio", { name: "测量" }).click();
    await app.press("筛选");
    await page.getByRole("radio", { name: "周建国" }).click();
    await page.getByRole("checkbox", { name: labels[1]?.name }).click();
    await app.press("确定");
    await added.waitFor();
    await app.press("选择");
    await added.click();
    await app.see("已选中1个图片");
    await app.press("回收");
    await added.waitFor({ state: "hidden" });

    await app.press("更多");
    await app.press("回收站");
    await added.click();
    await shown(app, "恢复").click();
    await app.see("暂无数据");
    await goBack(app);
    await added.waitFor();
  },

  "a photo taken out after a lost answer leaves the gallery, too, and one added comes once": async (
    app,
  ) => {
    const entries = app.backend.db.of("galleryEntries");
    // Entries from this position on are the walk's own, as long as all() lists new ones last.
    const before = entries.all().length;
    await openGallery(app, "13800000002");
    await shown(app, "添加").last().click();
    await addPhoto(app);
    await addPhoto(app);
    for (const [row, option] of [
      ["工作类型", "旁站"],
      ["单位工程", "2#楼"],
    ] as const) {
      await app.press(row);
      await app.press(option);
      // The remark is on the form, so seeing it means that the choice is made and the next row can
      // be pressed.
      await app.see("备注");
    }
    // The creation reaches the backend and just its answer is lost, so both photos are stored
    // although the app reports a failure.
    await loseAnswer(app, "projectGalleryCreate", () => pressButton(app, "确定"));
    // One of the two stored photos is taken out and a third put in, and the next two submits send
    // the changed set.
    await app.page.getByLabel(/^删除/).first().click();
    await addPhoto(app);
    await loseAnswer(app, "projectGalleryCreate", () => pressButton(app, "确定"));
    await pressButton(app, "确定");
    await app.see("创建成功");
    const kept = entries.all().slice(before);
    // Three entries for three photos: the one taken out is recycled, the other two are kept. If a
    // repeated submit stored a photo again, there would be a fourth entry and the texts would
    // differ.
    if (kept.map(({ isRecycled }) => isRecycled).join() !== "true,false,false") {
      throw new Error(`${kept.length} photos, not two of three`);
    }
  },

  "an ordinary member changes only what is their own": async (app) => {
    const { backend, page } = app;
    // Entries name their committer by membership, not by user, so the id of this user's membership
    // in the project is needed for the comparison below.
    const own = backend.db
      .of("members")
      .find((row) => row.projectId === "1" && row.userId === "2")?.id;
    await openGallery(app, "13800000002");
    // Reversed, the list starts with the entry stored last.
    const [newest] = backend.db
      .of("galleryEntries")
      .filter((entry) => entry.projectId === "1")
      .toReversed();
    await page.getByLabel(`${newest?.commitTime}`).first().waitFor();
    const pictures = await page
      .getByLabel(/:.*\d\d:\d\d/)
      .locator("img")
      .evaluateAll((images) => images.map((image) => image.getAttribute("src") ?? ""));
    const whole = pictures.filter((address) => !address.includes("x-oss-process"));
    const small = pictures.length - whole.length;
    // Pictures from the file store must be asked for in a reduced size, which x-oss-process in the
    // address shows. Whole ones may come from elsewhere, and at least 9 small ones are needed so
    // that an empty grid doesn't pass.
    if (small < 9 || whole.some((address) => address.includes("/oss/"))) {
      throw new Error(`The grid loads ${small} small pictures, and whole ones: ${whole}`);
    }
    await page.getByLabel(`${newest?.commitTime}`).first().click();
    await shown(app, "下载").waitFor();
    const mayEdit = (await shown(app, "编辑").count()) > 0;
    // Checks both ways: the button must be there for one's own photo, and missing for somebody
    // else's.
    if (mayEdit !== (newest?.committorId === own))
      throw new Error("the wrong photos can be edited");
  },
};

export default walks;
