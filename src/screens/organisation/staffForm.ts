import type { Check } from "@/components/record/RecordForm";
import { formatDate, toDate } from "@/core/utils/dates";
import { vaildatePhone } from "@/core/utils/validators";
import type { NewStaff } from "./CreateStaffStore";

/** A staff member as the form edits them; what it doesn't show goes back as it was read. */
export type StaffForm = NewStaff & { id?: string | null };

/**
 * The end of a probation of so many months. A day that the last month lacks runs over into the next:
 * the 31st of January and one month give the 2nd or 3rd of March.
 */
export function plannedPromotion(entryDate: string, months: number | null | undefined): string {
  const entry = toDate(entryDate);
  const end = new Date(entry.getFullYear(), entry.getMonth() + (months ?? 0), entry.getDate());
  return formatDate(end, "yyyy-MM-dd");
}

const isAfter = (a: string | null | undefined, b: string | null | undefined) =>
  Boolean(a && b && toDate(a) > toDate(b));

/** What is sent of somebody new: without a probation there is no end of one, whatever was chosen. */
export function newStaffOf(form: StaffForm): StaffForm {
  const { planPromotionDate, promotionDate, ...rest } = form;
  return form.promotionType === "NoPromotion" ? rest : form;
}

function probationChecks(form: StaffForm, now: Date): Check[] {
  const { promotionType: state, promotionDate, planPromotionDate, entryDate } = newStaffOf(form);
  const lies = promotionDate ? toDate(promotionDate) > now : undefined;
  return [
    [!state, "请选择转正状态"],
    [state === "Promotion" && !promotionDate, "请填写实际转正日期"],
    [state === "Promotion" && lies === true, "已转正状态下实际转正日期必须小于等于当前日期"],
    [state === "NotYetPromotion" && lies === false, "待转正状态下实际转正日期必须大于当前日期"],
    [isAfter(entryDate, promotionDate), "实际转正日期必须大于入职日期"],
    [isAfter(entryDate, planPromotionDate), "计划转正日期必须大于入职日期"],
  ];
}

/** What a staff record needs; the probation is only asked for when somebody is taken on. */
export const staffChecks = (form: StaffForm, now = new Date()): Check[] => [
  [!form.name?.trim(), "请填写姓名"],
  [!vaildatePhone(form.mobile?.trim() ?? ""), "请输入正确格式手机号"],
  [!form.deptId, "请选择部门"],
  [!form.entryDate, "请选择入职时间"],
  ...(form.id ? [] : probationChecks(form, now)),
];
