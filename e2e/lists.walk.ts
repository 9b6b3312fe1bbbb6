/*
 * These walks try lists under strain: many rows, a failed page, a late measurement, unreadable
 * filter choices and a range of days. Playwright routes make requests fail at a chosen moment and
 * have to be taken off before the retry is pressed, or the retry would fail as well. Rows are put
 * straight into the back end's table, so the page learns of them only by asking again.
 */
import type { App } from "./app";
import { openApplication, placeOf, signInTo, turnTo } from "./forms";
import type { Walk } from "./walk";

/**
 * Also the base for the limit on mounted rows: 300 * 0.7 allows 210, and 211 fail.
 */
const MANY = 300;

/** Problems older than those of the demonstration, and so below them. */
function addProblems({ backend }: App) {
  const problems = backend.db.of("problems");
  const model = problems.find(({ desc, isDraft }) => desc === "配电箱未上锁" && !isDraft);
  if (!model) throw new Error("The demonstration has no such problem");
  // The id is left out so that the copies don't carry the model's own.
  const { id: _, ...fields } = model;
  for (let at = 1; at <= MANY; at += 1) {
    // Sixty minutes serve 300 rows, five rows to each: numbers 5, 65, 125, 185 and 245 all get
    // "08:05". The list therefore has to page through rows with equal times.
    const minute = String(at % 60).padStart(2, "0");
    problems.insert({ ...fields, desc: `旧问题${at}`, discoveryTime: `2020-01-01 08:${minute}` });
  }
  // The date lies far ahead, so that a row inserted later belongs above the rest.
  return (desc: string) => problems.insert({ ...fields, desc, discoveryTime: "2099-01-01 08:00" });
}

const walks: Record<string, Walk> = {
  "a long list: few rows are mounted, a lost page is asked for again, pulling down refreshes":
    async (app) => {
      const { page } = app;
      // Has to come before signing in, so that the first load already finds the old problems.
      const addNewest = addProblems(app);
      await signInTo(app, "问题跟踪", "13800000001");
      await placeOf(page.getByText("配电箱未上锁").first());

      await page.mouse.move(180, 400);
      // Cut off before scrolling, so that it is the request for a further page that fails while
      // the first rows are already there.
      await page.route(/\/graphql/, (route) => route.abort());
      await page.mouse.wheel(0, 3000);
      await app.see("加载失败，点击重试");
      // The list may try once more by itself, as its length settles; people read before they press.
      await page.waitForTimeout(500);
      await app.see("加载失败，点击重试");
      await page.unroute(/\/graphql/);
      await app.press("加载失败，点击重试");

      const end = page.getByText("没有更多了");
      // Ends after 200 turns at the latest, about 12 seconds of pauses. If the end wasn't reached
      // by then, the wait below fails the walk.
      for (let turn = 0; turn < 200 && !(await end.isVisible()); turn += 1) {
        await page.mouse.wheel(0, 2000);
        await page.waitForTimeout(60);
      }
      await end.waitFor();
      // count() takes what is in the document, on screen or not, which is what tells a windowed
      // list from one that keeps all its rows.
      const mounted = await page.getByText(/^旧问题\d+$/).count();
      if (mounted > MANY * 0.7) throw new Error(`${mounted} rows are mounted`);

      addNewest("刚发现的问题");
      await page.mouse.wheel(0, -100_000);
      await app.see("配电箱未上锁");
      // The finger goes down 160 pixels in 8 moves of 20. It is let go only once the list says
      // that releasing will refresh, since an earlier release might not.
      await page.mouse.move(180, 200);
      await page.mouse.down();
      await page.mouse.move(180, 360, { steps: 8 });
      await app.see("松开刷新");
      await page.mouse.up();
      await app.see("刚发现的问题");
    },

  "a list that is measured after its first page has come goes on to the next": async (app) => {
    const { page, press } = app;
    // An init script runs from the next page load on, hence before signing in. It holds back
    // observe by 300 ms, so that the first page can arrive before the list knows its height. At
    // the end nth(15), which counts from zero, waits for the sixteenth row, one more than the
    // first page holds.
    await page.addInitScript(() => {
      const { observe } = ResizeObserver.prototype;
      ResizeObserver.prototype.observe = function (...given) {
        setTimeout(() => observe.apply(this, given), 300);
      };
    });
    await signInTo(app, "考勤", "13800000001");
    await press("设置");
    await press("安全设置");
    await press("人脸录入管理");
    // The first page holds 15.
    await page
      .getByLabel(/^录入人脸/)
      .nth(15)
      .waitFor();
  },

  "a list is there though what its filters offer can't be read, until it is asked for again":
    async (app) => {
      const { page } = app;
      // Only the query for the filter choices is aborted; the list's own requests fall through. A
      // request without a body gives null and counts as another one.
      const isChoices = (body: string | null) => body?.includes("getProblemFilterChoices") ?? false;
      await app.signIn({ mobile: "13800000001" });
      await page.route(/\/graphql/, (route) =>
        isChoices(route.request().postData()) ? route.abort() : route.fallback(),
      );
      await openApplication(app, "问题跟踪");
      await app.see("配电箱未上锁");
      await app.press("施工单位");
      await app.see("重新加载");
      await page.unroute(/\/graphql/);
      await app.press("重新加载");
      await app.press("全部");
      await app.see("配电箱未上锁");
    },

  "a list is narrowed to a range of days, each turned on a wheel of its own": async (app) => {
    const { page } = app;
    const year = new Date().getFullYear();
    const confirm = () => page.getByText("确定", { exact: true }).last().click();
    // The buttons that show a full date: the first is the start of the range, the last its end.
    const days = page.getByRole("button", { name: /^\d{4}-\d\d-\d\d$/ });
    await signInTo(app, "问题跟踪", "13800000001");
    await app.see("配电箱未上锁");

    await app.press("时间");
    await app.press("时间段");
    await days.first().click();
    await turnTo(app, String(year - 1));
    await confirm();
    // Waits until the start shows the new year, so that the end isn't opened while the first wheel
    // is still closing.
    await days
      .first()
      .filter({ hasText: String(year - 1) })
      .waitFor();
    await days.last().click();
    // The end is confirmed without turning the wheel, so it stays in the current year. The
    // confirmation after it is for the range as a whole.
    await confirm();
    await days
      .last()
      .filter({ hasText: String(year) })
      .waitFor();
    await confirm();
    // If the year were 2030, this would match "2029-… - 2030-…", start and end in one text.
    await page.getByText(new RegExp(`^${year - 1}-\\S+ - ${year}-\\S+$`)).waitFor();
    await app.see("配电箱未上锁");
  },
};

export default walks;
