/*
 * Walks through the file cabinets of a company and of a project: uploading, moving, searching,
 * sharing and choosing a folder for a setting. The helpers press the same words a user would, and
 * `drawing` serves both as the file sent and as the name looked for afterwards. Each step waits
 * for a text of the next screen, which keeps a press from landing in the wrong folder.
 */
import type { App } from "./app";
import { shown, signInTo, write } from "./forms";
import type { Walk } from "./walk";

const drawing = {
  name: "基坑剖面图.pdf",
  mimeType: "application/pdf",
  buffer: Buffer.from("%PDF"),
};

async function openMenu(app: App, item: string, action: string) {
  await shown(app, `更多：${item}`).click();
  await app.press(action);
}

async function uploadDrawing(app: App) {
  await shown(app, "添加").click();
  // Listening starts before the click, or the event could be missed. Awaiting it here would hang,
  // since only the click brings it about.
  const chooser = app.page.waitForEvent("filechooser");
  await shown(app, "上传文件").click();
  await (await chooser).setFiles(drawing);
}

const walks: Record<string, Walk> = {
  "a company's file: uploaded, moved into a new folder, and found there": async (app) => {
    await app.signIn({ mobile: "13800000001" });
    await app.press("企业资料");
    await app.see("规章制度");

    await shown(app, "添加").click();
    await shown(app, "文件夹").click();
    await write(app, "文件夹名称", "施工图纸");
    await app.press("确定");
    await shown(app, "施工图纸").waitFor();

    // The first upload must fail visibly; with the block lifted, the same file goes through.
    await app.page.route("**/oss", (route) => route.abort());
    await uploadDrawing(app);
    await app.see("有文件上传失败");
    await app.page.unroute("**/oss");
    await uploadDrawing(app);
    await openMenu(app, drawing.name, "移动到");
    await app.see("移动到当前目录");
    await shown(app, "施工图纸").click();
    // The empty folder shows that the target has been entered; pressed any sooner, the button
    // would mean the folder the file is already in.
    await app.see("当前资料柜为空");
    await app.press("移动到当前目录");
    await shown(app, drawing.name).waitFor({ state: "hidden" });

    await shown(app, "搜索").click();
    await app.type(app.page.getByPlaceholder("请输入文件或文件夹名"), "剖面");
    await shown(app, drawing.name).waitFor();
    // Finding the folder and then the file inside it proves the move, which the search for the
    // file alone doesn't.
    await app.type(app.page.getByPlaceholder("请输入文件或文件夹名"), "施工图纸");
    await shown(app, "施工图纸").click();
    await shown(app, drawing.name).waitFor();
  },

  "a project's folder is shared with a password": async (app) => {
    const { page, backend } = app;
    await signInTo(app, "项目资料柜", "13800000001");
    await openMenu(app, "监理细则", "分享");
    await app.press("复制私密链接");
    await app.see("已复制到剪贴板");

    // Takes the first share in the table, so none may exist before this walk makes its own.
    const share = backend.db.of("boxShares").all()[0];
    await page.goto(`${backend.url}/share/folder/${share?.id}`);
    // The textbox must still be there after this entry, to take the stored password.
    await app.type(page.getByRole("textbox"), "0000");
    await page.getByRole("button").click();
    await app.type(page.getByRole("textbox"), share?.password ?? "");
    await page.getByRole("button").click();
    await app.see("基坑工程监理细则.docx");
  },

  "a setting takes the folder that was chosen for it": async (app) => {
    await signInTo(app, "项目设置", "13800000001");
    await app.press("项目日志");
    await app.press("监理日志");
    await app.press("归档目录");
    await shown(app, "监理细则").click();
    await app.see("基坑工程监理细则.docx");
    await app.press("设置当前目录");
    await app.see("/监理细则");
  },
};

export default walks;
