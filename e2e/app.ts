import { mkdirSync } from "node:fs";
import type { Browser, Locator, Page } from "playwright-core";
import { startBackend } from "../backend/server";
import type { Backend } from "../backend/testing";
import { WEB_ROOT } from "../tools/buildWeb";
import { TODAY } from "./today";

/** What a new installation shows first is skipped unless a walk is about it. */
const seenBefore = { "accept-permission": "true", appVersion: "1.0.0" };

interface SignIn {
  mobile: string;
}

/** The app in a phone-sized browser, with a back end of its own or, for a colleague, another's. */
export async function startApp(browser: Browser, shared?: Backend) {
  const backend = shared ?? (await startBackend({ port: 0, webRoot: WEB_ROOT }));
  const phone = await browser.newContext({
    viewport: { width: 375, height: 667 },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: "zh-CN",
    permissions: ["geolocation", "camera"],
    geolocation: { latitude: 31.2304, longitude: 121.4737 },
  });
  if (TODAY) await phone.clock.install({ time: Date.now() });
  const page: Page = await phone.newPage();
  page.setDefaultTimeout(20_000);

  const type = async (field: Locator, text: string) => {
    await field.click();
    // Whoever sees no caret presses once more: a page just opened takes no press yet.
    const isReady = await field.evaluate((input) => input === document.activeElement);
    if (!isReady) {
      await page.waitForTimeout(300);
      await field.click();
    }
    await page.keyboard.press("ControlOrMeta+a");
    await page.keyboard.type(text);
  };

  const press = (text: string) =>
    page.getByText(text, { exact: true }).filter({ visible: true }).first().click();

  // Right after a screen was closed, the app may still go back through its history, which ends a load.
  const start = () => page.goto(backend.url).catch(() => page.goto(backend.url));

  /** Opens the app as on a phone that has had it for a while, or as newly installed. */
  const open = async ({ fresh = false } = {}) => {
    if (!fresh) {
      await page.addInitScript((values) => {
        for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value);
      }, seenBefore);
    }
    await start();
  };

  return {
    backend,
    page,
    url: backend.url,

    open,

    /** Presses a field where it is drawn and types over what stands in it. */
    type,

    /** Opens the app, too, where nobody has yet. */
    async signIn({ mobile }: SignIn) {
      if (page.url() === "about:blank") await open();
      await type(page.getByPlaceholder("请输入手机号码"), mobile);
      await page.getByText("密码登陆").click();
      await type(page.getByPlaceholder("请输入密码"), "brellin123");
      await page.getByRole("checkbox").click();
      await page.getByText("登 录").click();
    },

    /** Starts the app anew and signs out there. */
    async signOut() {
      await start();
      await press("我的");
      await press("设置");
      await press("退出登录");
      await press("确定");
      await page.getByText("登 录").waitFor();
    },

    see: (text: string) =>
      page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor(),

    press,

    async takePicture(name: string) {
      mkdirSync("dist/pictures", { recursive: true });
      const path = `dist/pictures/${name.replace(/[^\p{L}\p{N}]+/gu, "-")}.png`;
      await page.screenshot({ path }).catch(() => {});
      return path;
    },

    async close() {
      await phone.close();
      if (!shared) await backend.close();
    },
  };
}

export type App = Awaited<ReturnType<typeof startApp>>;

/** The phone of somebody who works with the first one's user. */
export function startBeside({ page, backend }: App) {
  const browser = page.context().browser();
  if (!browser) throw new Error("No browser");
  return startApp(browser, backend);
}
