/*
 * Browser scenarios in which two phones work on the same record at once, and neither may undo what
 * the other has stored. `startBeside` opens the second app on the same back end; the first phone
 * takes up the record before the second changes it, so it sends from an outdated copy. The stored
 * row is then compared: photos from both sides, the corrected words, the status that the other has
 * set. `site` and `problem` are references to stored rows, which is why they can be read at the
 * end without a new search.
 */
import { equal } from "node:assert/strict";
import { localTime } from "../backend/core/localTime";
import { type App, startBeside } from "./app";
import {
  addPhoto,
  loseAnswer,
  openApplication,
  pressButton,
  shown,
  signInTo,
  write,
} from "./forms";
import type { Walk } from "./walk";

const [owner, supervisor] = ["13800000001", "13800000002"];
const place = "七层梁板";

/** A work that both watch today, with nothing missing but photos. */
function watchedByBoth({ backend: { db } }: App) {
  // The phone numbers lead to the users, and these to their memberships in project "1";
  // `supervisorList` takes the ids of the memberships, not of the users.
  const users = db.of("users").filter(({ mobile }) => [owner, supervisor].includes(mobile));
  const members = db
    .of("members")
    .filter(({ projectId, userId }) => projectId === "1" && users.some(({ id }) => id === userId));
  const site = db.of("sites").find(({ projectId }) => projectId === "1");
  if (!site) throw new Error("The demonstration has no such record");
  // `Object.assign` alters the row in the store and returns that same object. The times are cut to
  // 16 characters, which ends them at the minute, and the work ends one hour after it began.
  return Object.assign(site, {
    supervisorList: members.map(({ id }) => id),
    startTime: localTime(Date.now()).slice(0, 16),
    endTime: localTime(Date.now() + 3_600_000).slice(0, 16),
    location: place,
    status: "OnGoing",
    isCommit: false,
    log: null,
  });
}

async function openSite(app: App) {
  await openApplication(app, "旁站");
  await app.page.getByText(place).click();
  await app.see("现场图片");
}

async function signInToSite(app: App, mobile: string) {
  await app.signIn({ mobile });
  await openSite(app);
}

/** The page closes once the record is stored. */
async function send(app: App, button = "保存") {
  await pressButton(app, button);
  await app.page.getByText("现场图片").waitFor({ state: "detached" });
}

const walks: Record<string, Walk> = {
  "two who watch one work both keep their photos, though the line fails at first": async (app) => {
    const site = watchedByBoth(app);
    await signInToSite(app, supervisor);
    const colleague = await startBeside(app);
    await signInToSite(colleague, owner);
    // Both have the record open without photos by now. Were a save to replace the whole list, the
    // later one would drop the earlier photo.
    await addPhoto(colleague);
    await addPhoto(app);
    await app.type(app.page.getByPlaceholder("请输入备注"), "浇筑正常");
    await send(colleague);
    await loseAnswer(app, "getProjectWorkSupervise", () => pressButton(app, "保存"), false);
    // After the failure the page is still open with photo and remark, and the same button is
    // pressed again. Two photos in the end mean one from each phone, and none stored twice.
    await send(app);
    equal(site.attaches.length, 2);
    equal(site.remark, "浇筑正常");
    await colleague.close();
  },

  "a photo that outlives the app joins what a colleague has added since": async (app) => {
    const site = watchedByBoth(app);
    await signInToSite(app, supervisor);
    await addPhoto(app);
    // Gives the app time to put the photo by before the page is loaded anew.
    await app.page.waitForTimeout(1000);
    const colleague = await startBeside(app);
    await signInToSite(colleague, owner);
    await addPhoto(colleague);
    await send(colleague);
    await colleague.close();
    // Loading the address again empties the page's memory; 继续填写 then has to bring back the unsent
    // photo, and saving it must keep the colleague's.
    await app.page.goto(app.url);
    await app.see("全部应用");
    await openSite(app);
    await app.press("继续填写");
    await send(app);
    equal(site.attaches.length, 2);
  },

  "what a colleague adds while the record sheet is read is submitted with it": async (app) => {
    const site = watchedByBoth(app);
    await signInToSite(app, supervisor);
    await addPhoto(app);
    await pressButton(app, "下一步");
    await app.page.frameLocator('iframe[title="网页"]').locator("textarea").waitFor();
    const colleague = await startBeside(app);
    await signInToSite(colleague, owner);
    await addPhoto(colleague);
    await send(colleague);
    await colleague.close();
    // The sheet was opened before the colleague's photo existed, yet submitting has to close the
    // record with both.
    await send(app, "提交");
    equal(site.isCommit, true);
    equal(site.attaches.length, 2);
  },

  "a problem that is solved while somebody corrects its words stays solved": async (app) => {
    const { db } = app.backend;
    const problem = db
      .of("problems")
      .find(
        ({ projectId, status, isDraft }) =>
          projectId === "1" && status === "Processing" && !isDraft,
      );
    if (!problem) throw new Error("The demonstration has no such problem");
    // Gives the problem words of its own, by which both phones can find it on the screen.
    Object.assign(problem, {
      desc: "洞口无盖板",
      discoveryTime: localTime(Date.now()).slice(0, 16),
    });
    const open = async (phone: App) => {
      await signInTo(phone, "问题跟踪", owner);
      await phone.press("洞口无盖板");
    };
    await open(app);
    // The form is opened while the problem still counts as `Processing`. It is submitted only
    // after the colleague has solved it, so it may change the words but must not bring the old
    // status back.
    await shown(app, "更多").last().click();
    await app.press("编辑");
    await write(app, "问题描述", "洞口盖板缺失");
    await addPhoto(app);
    const colleague = await startBeside(app);
    await open(colleague);
    await colleague.press("添加");
    await colleague.press("已解决");
    await addPhoto(colleague);
    await pressButton(colleague, "提交");
    await colleague.see("提交成功");
    await colleague.close();
    await pressButton(app, "提交");
    await app.see("修改问题成功");
    equal(problem.desc, "洞口盖板缺失");
    equal(problem.status, "Resolved");
  },
};

export default walks;
