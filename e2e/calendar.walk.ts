/*
 * Picks days in the project's calendar and enters documents, minutes and matters for them. The
 * walks start from the calendar with its months folded away, and most of the forms take today by
 * confirming the date picker as it opens. Two walks depend on a day outside the visible week,
 * which has to be reached through the months.
 */
import type { App } from "./app";
import { addPhoto, goBack, messageGone, pressButton, shown, signInTo, write } from "./forms";
import type { Walk } from "./walk";

async function openCalendar(app: App) {
  await signInTo(app, "工程日历");
  await shown(app, "展开月历").waitFor();
}

/**
 * Nothing is chosen in the picker: 确定 accepts the date it opens with.
 */
async function chooseToday(app: App, label: string) {
  await app.press(label);
  await app.press("确定");
}

/** Opens the months and picks the day of 20 days ago: one that no week around today shows. */
async function pickEarlierDay(app: App) {
  const day = new Date();
  // A result below 1 rolls over into the month before: 20 days before 5 March 2026 is 13 February.
  day.setDate(day.getDate() - 20);
  const [year, month, date] = [day.getFullYear(), day.getMonth() + 1, day.getDate()];
  await shown(app, "展开月历").click();
  // The label has no leading zeros, as in 2026年2月13日, while the heading that callers look for has
  // them: 2026年02月13日. Hence the two spellings.
  await shown(app, `${year}年${month}月${date}日`).last().click();
  return `${year}年${String(month).padStart(2, "0")}月${String(date).padStart(2, "0")}日`;
}

const walks: Record<string, Walk> = {
  "another day is picked from the months": async (app) => {
    await openCalendar(app);
    await app.page.getByText(await pickEarlierDay(app)).waitFor();
  },

  "without a network the day on show stays the picked one": async (app) => {
    const { page } = app;
    await openCalendar(app);
    // Looks for the checked day at each use, so the same locator tells later whether the mark has
    // moved.
    const picked = page.getByRole("radio", { checked: true });
    const today = await picked.getAttribute("aria-label");
    // Cuts off the queries only; the page itself is loaded already and goes on working.
    await page.route("**/graphql", (route) => route.abort());
    await pickEarlierDay(app);
    await app.see("查询失败");
    await shown(app, "展开月历").waitFor();
    // The mark is read just once below, so it gets time to move late if it is going to.
    await page.waitForTimeout(700);
    if ((await picked.getAttribute("aria-label")) !== today) throw new Error("the mark has moved");
  },

  "a document is entered, changed and deleted, and the day counts it": async (app) => {
    const { page, backend } = app;
    const documents = () => backend.db.of("superviseDocuments").all();
    // The demonstration may hold documents already, so the walk compares with this count and not
    // with zero.
    const before = documents().length;
    await openCalendar(app);
    await app.press("发文");
    await shown(app, "添加").last().click();
    await write(app, "发文名称", "关于塔吊限位的通知");
    await write(app, "发文编号", "发-2026-118");
    // Sent without a date first, to see the form ask for it. The message has to go before the walk
    // carries on.
    await app.press("提交");
    await app.see("请选择发文日期");
    await messageGone(app, "请选择发文日期");
    await chooseToday(app, "发文时间");
    await app.press("发文类型");
    await app.press("监理通知单");
    await app.press("选择");
    await app.press("中远市政工程有限公司");
    await write(app, "发文内容", "请于今日内复位全部限位装置。");
    await addPhoto(app);
    await pressButton(app, "提交");

    await app.press("关于塔吊限位的通知");
    await page.getByText("| 监理通知单").waitFor();
    await app.press("更多");
    await app.press("编辑");
    await write(app, "发文名称", "关于塔吊限位的补充通知");
    await pressButton(app, "提交");
    await app.see("发文记录");
    await goBack(app);
    await app.see("2项记录");

    await app.press("发文");
    await app.press("关于塔吊限位的补充通知");
    await app.press("更多");
    await app.press("删除");
    await app.press("确认");
    // The count below doesn't wait, so the deletion must have shown on the screen by then.
    await page
      .getByText("关于塔吊限位的补充通知")
      .filter({ visible: true })
      .first()
      .waitFor({ state: "hidden" });
    if (documents().length !== before) throw new Error("the document is still there");
  },

  "a regular meeting's minutes begin with their type": async (app) => {
    await openCalendar(app);
    await app.press("会议纪要");
    await shown(app, "添加").last().click();
    await app.press("监理例会");
    await app.see("新建会议纪要");
    // The type was chosen before the form opened and must already be filled in there.
    await shown(app, "会议类型").last().getByText("监理例会").waitFor();
  },

  "a matter is noted down": async (app) => {
    await openCalendar(app);
    await app.press("重要记事");
    await shown(app, "添加").last().click();
    await write(app, "事项主题", "夜间停电");
    await chooseToday(app, "时间");
    await write(app, "事项内容", "供电公司检修，当晚停工。");
    await pressButton(app, "提交");
    await app.press("夜间停电");
    await app.see("供电公司检修，当晚停工。");
  },
};

export default walks;
