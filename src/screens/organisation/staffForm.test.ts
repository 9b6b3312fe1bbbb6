/*
 * Checks the date arithmetic for the end of a probation and the messages that stop a staff form
 * from being saved. The form cases each change a few fields of one valid form and expect the first
 * failing message, so the order of the checks matters as well.
 */
import { plannedPromotion, type StaffForm, staffChecks } from "./staffForm";

// 31 January plus one month is 31 February; 2024 has 29 days there, so two run over to 2 March.
// The second row crosses a year, and null counts as no months.
test.each([
  ["2024-01-31", 1, "2024-03-02"],
  ["2026-11-15", 3, "2027-02-15"],
  ["2026-11-15", null, "2026-11-15"],
])("%s and %s months end on %s", (entry, months, end) =>
  expect(plannedPromotion(entry, months)).toBe(end),
);

/**
 * Months count from 0, so this is noon on 10 June 2026: the 10th passes as reached, the 11th lies
 * ahead.
 */
const now = new Date(2026, 5, 10, 12);
/**
 * Without a probation, both of its dates are ignored, so cases about them must also set
 * promotionType, except the one that proves this.
 */
const valid: StaffForm = {
  name: "王工",
  mobile: "13800000009",
  deptId: "3",
  entryDate: "2026-03-01",
  promotionType: "NoPromotion",
};

test.each<[string | undefined, Partial<StaffForm>]>([
  [undefined, {}],
  ["请填写姓名", { name: "  " }],
  ["请输入正确格式手机号", { mobile: "8613800000009" }],
  ["请选择部门", { deptId: "" }],
  ["请选择转正状态", { promotionType: undefined }],
  ["请填写实际转正日期", { promotionType: "Promotion" }],
  [undefined, { promotionType: "Promotion", promotionDate: "2026-06-10" }],
  [
    "已转正状态下实际转正日期必须小于等于当前日期",
    { promotionType: "Promotion", promotionDate: "2026-06-11" },
  ],
  [
    "待转正状态下实际转正日期必须大于当前日期",
    { promotionType: "NotYetPromotion", promotionDate: "2026-06-10" },
  ],
  ["实际转正日期必须大于入职日期", { promotionType: "Promotion", promotionDate: "2026-02-28" }],
  [undefined, { promotionType: "Promotion", promotionDate: "2026-03-01" }],
  [
    "计划转正日期必须大于入职日期",
    { promotionType: "NotYetPromotion", planPromotionDate: "2026-02-28" },
  ],
  [undefined, { promotionDate: "2026-02-28", planPromotionDate: "2026-02-28" }],
  [undefined, { id: "7", promotionType: undefined }],
])("saving says %s", (message, fields) =>
  expect(staffChecks({ ...valid, ...fields }, now).find(([failed]) => failed)?.[1]).toBe(message),
);
