import type { Locator } from "playwright-core";
import type { App } from "./app";

export const photo = {
  name: "site.png",
  mimeType: "image/png",
  buffer: Buffer.from(
    "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==",
    "base64",
  ),
};

export const shown = ({ page }: App, label: string) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true });

export const goBack = (app: App) => shown(app, "返回").last().click();

/** Opens an application from the page that has them all. */
export async function openApplication(app: App, name: string) {
  await app.press("全部应用");
  await shown(app, "返回").first().waitFor();
  await app.page.getByText(name, { exact: true }).filter({ visible: true }).last().click();
}

/** Signs in, as a supervisor unless another is named, and opens an application. */
export async function signInTo(app: App, name: string, mobile = "13800000002") {
  await app.signIn({ mobile });
  await openApplication(app, name);
}

/** Presses a row, and one of the choices that it opens. */
export async function choose(app: App, row: string, option: string) {
  await app.press(row);
  await app.page.waitForTimeout(600);
  await app.page.getByText(option, { exact: true }).filter({ visible: true }).last().click();
  await app.page.waitForTimeout(600);
}

/** Of records that there should be one of: that one. */
export function expectOne<T>(rows: readonly T[]): T {
  const [row] = rows;
  if (!row || rows.length > 1) throw new Error(`${rows.length} records instead of one`);
  return row;
}

/** Where something lies, once it takes presses: on a page just opened nothing does. */
export async function placeOf(part: Locator) {
  await part.click({ trial: true });
  const place = await part.boundingBox();
  if (!place) throw new Error("It isn't on screen");
  return place;
}

/** Draws a stroke on the signature pad. */
export async function sign({ page }: App) {
  const { x, y } = await placeOf(page.getByLabel("签名板"));
  await page.mouse.move(x + 60, y + 60);
  await page.mouse.down();
  await page.mouse.move(x + 160, y + 120, { steps: 6 });
  await page.mouse.up();
}

/** Chooses on a wheel just opened: a press that waited until it takes one would turn it. */
export async function turnTo({ page }: App, entry: string) {
  await page.waitForTimeout(400);
  await page.getByRole("radio", { name: entry, exact: true }).first().click();
}

/** Picks a photo for the last photo row on screen. */
export async function pickPhoto(app: App) {
  await shown(app, "添加附件").last().click();
  const chooser = app.page.waitForEvent("filechooser");
  await shown(app, "图片库").click();
  await (await chooser).setFiles(photo);
}

/** Picks a photo for the last photo row on screen, and waits until it is stored. */
export async function addPhoto(app: App) {
  const stored = app.page.waitForResponse((response) => response.url().includes("/oss"));
  await pickPhoto(app);
  await stored;
}

/** Films with the app's own camera, into the last photo row on screen. */
export async function recordVideo(app: App) {
  await shown(app, "添加附件").last().click();
  await shown(app, "拍摄").click();
  await shown(app, "开始拍摄").click();
  await app.page.waitForTimeout(800);
  await shown(app, "结束拍摄").click();
}

export async function write(app: App, label: string, text: string) {
  await app.type(shown(app, label).last(), text);
  await app.page.keyboard.press("Tab");
}

/** A button takes no second press while the message of the first is shown. */
export const messageGone = ({ page }: App, message: string) =>
  page.getByText(message).waitFor({ state: "hidden" });

/** On one screen, buttons drop what is pressed faster than people press. */
export async function pressButton(app: App, text: string) {
  await app.page.waitForTimeout(1600);
  await app.press(text);
}

/** Does something that gets through while its answer is lost, or that doesn't get through. */
export async function loseAnswer(
  app: App,
  mutation: string,
  act: () => Promise<void>,
  arrives = true,
) {
  const { page } = app;
  const lose = async (route: Parameters<Parameters<typeof page.route>[1]>[0]) => {
    if (!route.request().postData()?.includes(mutation)) return route.fallback();
    if (arrives) await route.fetch();
    await route.abort();
  };
  await page.route("**/graphql", lose);
  await act();
  await app.see("网络开小差了");
  await page.unroute("**/graphql", lose);
  await messageGone(app, "网络开小差了");
}
