/*
 * Pins down the texts of a list row and the condition for its mark of shared editing.
 */
import { isEditedByMany, peopleOf, scopeOf, titleOf } from "./journalRow";

/**
 * `ListedJournal` demands a status, though titles, scopes and people don't depend on it.
 */
const row = { status: "WaitCommit" };

test("a journal is called by its period", () => {
  expect(titleOf("day", { ...row, date: "2026-12-21" })).toBe("2026-12-21 监理日志");
  // Without a `date`, `createTime` steps in and is cut to its day.
  expect(titleOf("site", { ...row, createTime: "2026-12-21 08:30:00" })).toBe(
    "2026-12-21 旁站记录",
  );
  // A month may come with or without its hyphen; both read "2026-12".
  expect(titleOf("week", { ...row, month: "202612", week: 3 })).toBe("2026-12 第3周 监理周报");
  expect(titleOf("month", { ...row, month: "2026-12" })).toBe("2026-12 监理月报");
  // A title that came along wins over one made from the period.
  expect(titleOf("day", { ...row, title: "十二月二十一日" })).toBe("十二月二十一日");
});

test("a row tells the part of the project that it covers, and who has it", () => {
  expect(scopeOf({ ...row, logRuleType: "Project" })).toBe("");
  expect(scopeOf({ ...row, logRuleType: "Section", buildOrg: { sectionName: "一标段" } })).toBe(
    "标段: 一标段",
  );
  expect(scopeOf({ ...row, logRuleType: "Unit", unitEngineer: { name: "1#楼" } })).toBe(
    "单位工程: 1#楼",
  );
  const auditMember = { name: "Hello World" };
  // On a day log this name stands for nobody; the week log below shows it like any other.
  expect(peopleOf("day", { ...row, auditMember })).toEqual(["领取人:无"]);
  expect(peopleOf("week", { ...row, auditMember })).toEqual(["领取人:无", "审核人:Hello World"]);
  expect(peopleOf("site", row)).toEqual(["施工单位: ", "旁站人:无"]);
});

test("only a journal that is still being written is edited by many", () => {
  expect(isEditedByMany({ status: "Rejected", allowOtherEdit: true })).toBe(true);
  expect(isEditedByMany({ status: "Published", allowOtherEdit: true })).toBe(false);
});
