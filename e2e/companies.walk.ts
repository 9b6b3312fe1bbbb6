/*
 * Signs in a user who belongs to two companies, sends a reminder from the one not on screen, and
 * punches from it. The staff row found at the start gives the reminder its company and is what the
 * stored punch is compared with.
 */
import { notify } from "../backend/messaging/notify";
import { pressButton, shown } from "./forms";
import type { Walk } from "./walk";

const MOBILE = "13800000005";

const walks: Record<string, Walk> = {
  "a reminder from the user's other company punches there": async (app) => {
    const { backend, page } = app;
    const { db } = backend;
    const company = db.of("companies").find(({ name }) => name === "远航建设咨询有限公司");
    // The same mobile has a staff row in each company, so the company must match too.
    const staff = db
      .of("staffs")
      .find(({ mobile, companyId }) => mobile === MOBILE && companyId === company?.id);
    if (!staff?.userId) throw new Error("There is no other company");
    // Without a group's hours nobody is late, whenever this runs.
    const groups = db.of("attendanceGroups");
    for (const { id } of groups.filter((group) => group.companyId === staff.companyId)) {
      groups.delete(id);
    }
    await app.signIn({ mobile: MOBILE });
    await app.see("申安工程监理有限公司");
    const { companyId } = staff;
    const reminder = { type: "CompanyCardNotice", msgName: "上班打卡提醒", startFlag: true };
    notify(db, staff.userId, { ...reminder, companyId });
    await page.getByRole("tab", { name: "消息" }).click();
    await app.press("工作通知");
    await app.press("立即打卡");
    await shown(app, "上班打卡").click();
    await pressButton(app, "我知道了");
    // Keeps the days whose first card is punched; the last of them is taken for the new punch,
    // which relies on new rows coming last.
    const punched = db.of("attendanceDays").filter(({ cards }) => Boolean(cards[0]?.punchTime));
    if (punched.at(-1)?.staffId !== staff.id) throw new Error("The punch went elsewhere");
  },
};

export default walks;
