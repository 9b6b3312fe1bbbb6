/*
 * Browser scenarios for works watched on the site and for machines that come and go. The longest
 * takes one record from the supervisor's form through a generated sheet to the manager who passes
 * it, and that manager reaches it by a task inserted straight into the store. The location typed
 * into the form is the key by which `siteAt` finds the record again, so it must be unique among
 * the demonstration's sites. Each step needs the one before: numbers, times, photo and check
 * points are filled in before the sheet opens.
 */
import { localTime } from "../backend/core/localTime";
import { weatherOf } from "../backend/people/weather";
import type { App } from "./app";
import {
  addPhoto,
  goBack,
  loseAnswer,
  messageGone,
  pressButton,
  shown,
  signInTo,
  turnTo,
  write,
} from "./forms";
import { beginYesterday, putAway } from "./night";
import type { Walk } from "./walk";

/**
 * Insists on exactly one match, so a record stored twice under the same location fails just as a
 * lost one does.
 */
const siteAt = ({ backend }: App, location: string) => {
  const found = backend.db.of("sites").filter((site) => site.location === location);
  if (found.length !== 1) throw new Error(`${found.length} records instead of one`);
  return found[0];
};

async function openSites(app: App, mobile: string) {
  await app.signIn({ mobile });
  await app.press("旁站");
  await app.see("单位工程");
}

/** Answers every check point, each on its page. */
async function checkAll(app: App) {
  const { page } = app;
  const open = () => page.getByText("未检查", { exact: true }).filter({ visible: true });
  // Counted once at the start. An answered point no longer reads 未检查, so the first one left is the
  // next to answer; with three open points the loop runs for 3, 2 and 1.
  for (let left = await open().count(); left > 0; left -= 1) {
    await open().first().click();
    await app.see("检查标准");
    // `exact` keeps 不符合 out, which contains the same two characters. `all()` takes what is there
    // at that moment without waiting, hence the wait for 检查标准 before it.
    const answers = page.getByText("符合", { exact: true }).filter({ visible: true });
    for (const answer of await answers.all()) await answer.click();
    const blanks = page.getByPlaceholder("请输入", { exact: true }).filter({ visible: true });
    for (const blank of await blanks.all()) await app.type(blank, "180");
    await app.press("确定");
    await app.see("下一步");
  }
}

const walks: Record<string, Walk> = {
  "a watched work: checked, written, submitted to an auditor and passed": async (app) => {
    const { page, backend } = app;
    // The first member who manages a project serves as auditor; the project settings, the task and
    // the second sign-in all follow from this row.
    const auditor = backend.db.of("members").find((member) => member.manager);
    const demands = { siteAuditFlag: true, siteLogSignature: true };
    // The returned object is kept because the signature is switched off on it later, which works
    // only while it is the stored row itself.
    const config = backend.db.of("projectConfigs").insert({ id: auditor?.projectId, ...demands });

    await openSites(app, "13800000002");
    await page.getByLabel("添加").last().click();
    await app.press("混凝土浇筑");
    await app.press("下一步");
    await app.see("请填写管理人员数量");
    await messageGone(app, "请填写管理人员数量");
    await app.press("单位工程");
    await app.press("1#楼");
    await write(app, "工程部位", "五层");
    await write(app, "管理人员", "2");
    // A fraction of a person is cut off, not rounded: 12.7 has to be stored as 12, which
    // `builderMan` is checked for below.
    await write(app, "作业人员", "12.7");
    await shown(app, "添加施工机械").click();
    await page.getByPlaceholder("机械类别").click();
    await app.press("混凝土泵车");
    await app.type(page.getByPlaceholder("数量").last(), "1");
    // Written up for a day in another season: half a year away.
    const month = String(((new Date().getMonth() + 6) % 12) + 1).padStart(2, "0");
    await app.press("旁站开始时间");
    // `month` has two digits and lies six months on: in October `getMonth()` is 9, (9 + 6) % 12 +
    // 1 gives 4, hence "04".
    await turnTo(app, month);
    // Confirming while the wheel still turns could take the old month, so the walk waits until the
    // new one is checked.
    await page.getByRole("radio", { name: month, exact: true, checked: true }).first().waitFor();
    await pressButton(app, "确定");
    await app.press("旁站结束时间");
    await pressButton(app, "确定");
    await addPhoto(app);
    await checkAll(app);
    await loseAnswer(app, "projectWorkSuperviseModify", () => pressButton(app, "下一步"));
    // The place changes between the two sends, so the sheet shows which of them it was made from:
    // 五层 alone lacks the last two characters.
    await write(app, "工程部位", "五层梁板");
    await pressButton(app, "下一步");

    const sheet = page.frameLocator('iframe[title="网页"]').last().locator("textarea");
    await sheet.waitFor();
    if (!(await sheet.inputValue()).includes("五层梁板")) throw new Error("It has the old words");
    await app.press("重新生成");
    await app.see("将覆盖当前已有内容，确认重新生成？");
    await app.press("取消");
    const { id: relationId, startTime, weather, builderMan } = siteAt(app, "五层梁板") ?? {};
    if (builderMan !== 12) throw new Error(`${builderMan} people instead of 12`);
    // The weather must belong to the day the work began, not to the day of writing. Searching the
    // JSON text spares the walk the shape of `weather`; characters 5 and 6 of `startTime` are the
    // month, "04" in "2027-04-10".
    const { temperatureRange } = weatherOf(startTime);
    if (!JSON.stringify(weather).includes(temperatureRange) || startTime?.slice(5, 7) !== month) {
      throw new Error("the record has another day's weather");
    }
    await app.press("审核人");
    await app.press(auditor?.name ?? "");
    await pressButton(app, "提交");
    await page.getByText("审核人").waitFor({ state: "hidden" });

    await app.signOut();
    const title = "旁站五层浇筑";
    // `relationId` ties the task to the record, and through it the auditor opens the record from
    // the task.
    backend.db.of("tasks").insert({
      projectId: auditor?.projectId ?? "",
      publisherId: auditor?.id,
      taskTypeKey: "WorkSupervise",
      status: "Finish",
      publishTime: localTime(Date.now()),
      logs: [],
      relationId,
      title,
    });
    await app.signIn({ mobile: auditor?.mobile ?? "" });
    await app.press("任务广场");
    await app.press(title);
    await app.press("混凝土浇筑旁站 五层梁板");
    // The first attempt must stop at the demand for a signature. The second, with
    // `siteLogSignature` off, has to go through without one.
    await pressButton(app, "通过");
    await app.see("请签名");
    await goBack(app);
    Object.assign(config, { siteLogSignature: false });
    await pressButton(app, "通过");
    await app.see(title);
    if (siteAt(app, "五层梁板")?.status !== "Published") throw new Error("it wasn't passed");
  },

  "whoever put the phone away overnight finds the records of the new day": async (app) => {
    const { page, backend } = app;
    const { projectId } = backend.db.of("members").find(({ manager }) => manager) ?? {};
    const site = backend.db.of("sites").find((row) => row.projectId === projectId);
    await beginYesterday(app);
    await openSites(app, "13800000002");
    await app.see("今日");
    // The row changes while the list is already open, so the new place can appear only if the app
    // asks again after it was put away. Should no site be found, the change goes to a throwaway
    // object and the last wait fails.
    Object.assign(site ?? {}, { startTime: localTime(Date.now()), location: "七层梁板" });
    await putAway(app);
    await page.getByText("七层梁板").waitFor();
  },

  "a record begun by mistake is thrown away": async (app) => {
    await openSites(app, "13800000002");
    await app.page.getByLabel("添加").last().click();
    await app.press("自定义");
    await write(app, "工程部位", "六层梁板");
    await app.press("保存");
    await app.press("旁站进行中");
    await app.see("六层梁板");
    await shown(app, "更多").click();
    await app.press("删除");
    await app.press("确认");
    await app.see("单位工程");
    await app.page.getByText("旁站进行中").waitFor({ state: "hidden" });
  },

  "machines come to the site and leave it": async (app) => {
    const { page } = app;
    await signInTo(app, "机械进退场");
    await app.press("塔式起重机");
    await page.getByLabel("添加").last().click();
    await write(app, "品牌名称", "徐工");
    await write(app, "设备型号", "QTZ80");
    await write(app, "数量", "2");
    await app.press("提交");
    await app.press("徐工 QTZ80");
    await shown(app, "添加退场信息").click();
    // Two machines came, so three can't leave: the form names the 2 that remain. Taking away
    // exactly 2 leaves none, and the entry turns to 已退场.
    await write(app, "退出数量", "3");
    await pressButton(app, "提交");
    await app.see("在场数量仅剩2台");
    await write(app, "退出数量", "2");
    await pressButton(app, "提交");
    await app.see("已退场");
  },
};

export default walks;
