/*
 * Tests the rules for a finished record and the form in which it is sent. Each case starts from
 * one record that passes every check and spoils a few fields, so a message can only come from
 * those.
 */
import { newSite, type SiteFields, siteChecks, toSiteInput } from "./siteFields";

const photo = { status: "done", fileType: "Pic", fileName: "a.jpg", uri: "a", size: 3 } as const;
/**
 * Has no check points and no problems: empty lists pass their checks.
 */
const complete: SiteFields = {
  ...newSite({ name: "混凝土浇筑" }),
  manageMan: 2,
  builderMan: 12,
  location: "五层梁板",
  unitEngineerId: "1",
  startTime: "2026-03-01 09:00",
  endTime: "2026-03-01 12:00",
  attaches: [photo],
};

/**
 * Gives the message of the first failed check, or undefined when all pass.
 */
const firstOf = (fields: Partial<SiteFields>, isComplete = true) =>
  siteChecks({ ...complete, ...fields }, isComplete).find(([failed]) => failed)?.[1];

const open = [{ content: [{ contentType: "Check", name: "振捣是否密实" }] }];

// Rows that break two rules pin the order as well: with neither type nor manageMan, the type is
// asked for first.
test.each<[string | undefined, Partial<SiteFields>]>([
  [undefined, {}],
  ["请填写旁站类别", { workSuperviseType: "", manageMan: null }],
  ["请填写管理人员数量", { manageMan: null, builderMan: null }],
  ["请完善作业人员", { workPerson: [{ name: "钢筋工", count: null }] }],
  ["请完善施工机械", { conMaterial: [{ name: "", count: 1 }], location: "" }],
  ["请填写旁站部位", { location: "", unitEngineerId: "" }],
  ["请选择结束时间", { endTime: "", attaches: [] }],
  ["开始时间不能大于结束时间", { endTime: "2026-03-01 08:00" }],
  ["请完善施工准备", { readyCheckPoints: open, processCheckPoints: open }],
  ["请完善问题", { problems: [{ desc: "漏振", isComplete: false }] }],
])("the record sheet waits: %s", (message, fields) => expect(firstOf(fields)).toBe(message));

test("a save waits for nothing", () => {
  expect(firstOf({ workSuperviseType: "", manageMan: null, endTime: "" }, false)).toBeUndefined();
});

test("a cleared number is sent as none, and an open question without a verdict", () => {
  const sent = toSiteInput(
    {
      ...complete,
      builderMan: null,
      workPerson: [{ name: "钢筋工", count: null }],
      processCheckPoints: [{ content: [{ contentType: "Check", name: "", isPass: null }] }],
    },
    "7",
  );
  // The record has no id yet, hence "create".
  expect(sent).toMatchObject({ id: "create", builderMan: 0, workPerson: [{ count: 0 }] });
  // The key itself has to be missing; null wouldn't do.
  expect(sent.processCheckPoints?.[0]?.content?.[0]).not.toHaveProperty("isPass");
});
