/*
 * Records equipment installed in houses and follows the record from draft to deletion. One walk
 * starts from a draft that draftOfYesterday puts straight into the back end's table, since the
 * form can't be made to write on an earlier day. The other goes through the form itself. Both end
 * with an empty list for today, and the second also counts the rows left.
 */
import { localTime } from "../backend/core/localTime";
import type { App } from "./app";
import { addPhoto, messageGone, shown, signInTo, write } from "./forms";
import type { Walk } from "./walk";

/**
 * Rows are recognised by the installer's name, the same one that the walk types into the form. The
 * table is filtered anew at each call.
 */
const installs = ({ backend }: App) =>
  backend.db.of("installs").filter(({ installUser }) => installUser === "王师傅");

/**
 * One day in milliseconds: 24 × 60 × 60 × 1000.
 */
const DAY = 86_400_000;

/** A draft that the user wrote for an earlier day. */
function draftOfYesterday({ backend: { db } }: App, mobile: string) {
  // The member found by mobile number gives the project, and the project gives the village, so the
  // draft belongs where that user will look. Where one is missing, the fields below fall back to
  // empty strings.
  const member = db.of("members").find((row) => row.mobile === mobile);
  const village = db.of("townVillages").find((row) => row.projectId === member?.projectId);
  // isCommit is false and the commit fields are empty, which makes the row a draft. Its time lies
  // exactly one day back: run at noon on the 5th, it says noon on the 4th.
  db.of("installs").insert({
    projectId: member?.projectId ?? "",
    villageId: village?.id ?? "",
    residentId: "",
    installTime: localTime(Date.now() - DAY),
    installUser: "王师傅",
    buildOrgId: "",
    checkUserId: member?.id ?? "",
    installLength: 12,
    installCount: 0,
    installType: "Pipe",
    remark: "",
    photos: [],
    userId: member?.userId ?? "",
    isCommit: false,
    commitUserId: "",
    commitTime: "",
  });
}

const walks: Record<string, Walk> = {
  "yesterday's draft is there today, and goes": async (app) => {
    // The draft must be in the table before signing in, so that the app finds it when it first
    // loads the list.
    draftOfYesterday(app, "13800000002");
    await signInTo(app, "双代改造");
    await app.press("未提交");
    await shown(app, "更多").last().click();
    await app.press("删除");
    await app.press("确认");
    await app.see("删除成功");
    await app.see("今日暂无双代改造");
  },

  "equipment installed in a house: draft, committed, changed, deleted": async (app) => {
    const { page } = app;
    await signInTo(app, "双代改造");
    await app.see("今日暂无双代改造");
    await app.press("设备安装");
    // The house is asked for before the village on purpose, and the app must refuse, since houses
    // are chosen within a village.
    await app.press("房屋信息");
    await app.see("请先选择村庄/社区");
    // The message contains the label that is pressed next, so it has to be gone before that press
    // can only mean the form's field.
    await messageGone(app, "请先选择村庄/社区");
    await app.press("村庄/社区");
    await app.press("新丰村");
    await app.press("房屋信息");
    await app.type(page.getByPlaceholder("输入关键词搜索"), "1-003");
    // The house number is matched with its brackets and among visible radios only, so that the
    // choice hits a result of this search.
    await page.getByRole("radio").filter({ hasText: "(1-003)", visible: true }).click();
    await write(app, "安装人员", "王师傅");
    await app.press("安装单位");
    await page.getByRole("radio").filter({ visible: true }).first().click();
    await addPhoto(app);
    await app.press("保存");

    // Saving has made a draft, which is found under the uncommitted entries. Committing moves it
    // to the other list, where the house number must show.
    await app.press("未提交");
    await app.press("提交");
    await app.press("已提交");
    await app.see("住户编号");
    await app.see("1-003");
    await app.press("编辑");
    await shown(app, "更多").last().click();
    await app.press("删除");
    await app.press("确认");
    await app.see("删除成功");
    await app.see("今日暂无双代改造");
    // An empty list could also come from a filter, so the table itself must have no row left for
    // this installer.
    if (installs(app).length > 0) throw new Error("the record is still there");
  },
};

export default walks;
