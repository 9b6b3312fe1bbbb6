/*
 * Refuses a punch from a phone that points to somebody else, judged by the common phones in the
 * card configs and by the phones used on today's cards. It only reads: punch calls it before
 * storing anything and records a first phone afterwards.
 */
import type { Context } from "../core/area";
import { today } from "../core/days";
import { Refusal } from "../core/errors";
import type { StaffRow } from "../people/records";
import { cardConfigOf } from "./cardConfig";
import { dayId } from "./day";

const texts = {
  NotOnCommonMobilePhone: "不在打卡常用手机上打卡",
  MultipleAccountsUsingThisPhone: "有多账号使用此手机打卡",
  MobilePhoneOfOtherColleagues: "其他同事的考勤常用手机",
};

const refusal = (code: keyof typeof texts) => new Refusal(code, texts[code]);

/** Where the company limits the phones, nobody punches for a colleague without being seen. */
export function mustBeOwnPhone(
  staff: StaffRow,
  { deviceId }: { deviceId?: string | null },
  { db }: Context,
) {
  // Only -1 switches the check off; a company without a config counts as 1 and is checked.
  if ((db.of("attendanceConfigs").get(staff.companyId)?.phoneNum ?? 1) === -1) return;
  const own = cardConfigOf(db, staff.id);
  if (!deviceId) throw refusal("NotOnCommonMobilePhone");

  const colleagues = db
    .of("staffs")
    .filter(({ id, companyId }) => companyId === staff.companyId && id !== staff.id);
  // Colleagues come first, so their phone gets the more telling refusal. Somebody without a common
  // phone yet may pass with a new one.
  if (own.deviceId !== deviceId) {
    const isTheirs = ({ id }: StaffRow) => db.of("staffCardConfigs").get(id)?.deviceId === deviceId;
    if (colleagues.some(isTheirs)) throw refusal("MobilePhoneOfOtherColleagues");
    if (own.deviceId) throw refusal("NotOnCommonMobilePhone");
  }
  const usedIt = ({ id }: StaffRow) =>
    db
      .of("attendanceDays")
      .get(dayId(id, today()))
      ?.cards.some((card) => card.deviceId === deviceId);
  if (colleagues.some(usedIt)) throw refusal("MultipleAccountsUsingThisPhone");
}
