/*
 * Runs a stored log configuration through readSetting and settingForm and looks at what a save
 * would send, then checks the labels that statesOf gives. The settings tests share one config and
 * override single fields by spreading, so no test changes the data of another. No store or screen
 * takes part.
 */
import { readSetting, settingForm, statesOf } from "./logSetting";
import type { LogConfig } from "./ProjectLogConfigStore";

const config: LogConfig = {
  logType: "Day",
  logSwitchFlag: true,
  logAutoCreate: true,
  logFileUrl: "/日志",
  logSignature: true,
  logRule: "Project",
  logMember: {
    memberId: "7",
    member: { id: "7", name: "李工" },
    sectionMembers: [{ sectionId: "a", member: { id: "8", name: "王工" } }],
  },
  statusList: ["Build"],
  logAutoAudit: false,
  logAutoAuditTime: "18:00",
  personLogAutoCommit: false,
  personLogAutoCommitTime: "20:00",
  isAssignAuditor: false,
  auditPersons: [{ id: "9", name: "赵工" }],
};
/**
 * Section b has no claimer in the config, so it shows what an unclaimed section turns into: an
 * entry that holds its sectionId alone.
 */
const sections = [
  { id: "a", sectionName: "一标段" },
  { id: "b", sectionName: "二标段" },
];

test("a save sends the claimers that fit the rule, and the auditors even while they aren't asked", () => {
  const setting = readSetting(config, sections);
  expect(settingForm(setting)).toMatchObject({ logMember: { memberId: "7" }, auditorIds: ["9"] });
  expect(settingForm({ ...setting, claimer: null }).logMember).toEqual({});
  expect(settingForm({ ...setting, logRule: "Unit" }).logMember).toEqual({
    sectionMembers: [{ sectionId: "a", memberId: "8" }, { sectionId: "b" }],
  });
});

test("the settings of personal logs go without auditors", () => {
  const form = settingForm(readSetting({ ...config, logType: "Person" }, sections));
  // Absence is asserted key by key, because toMatchObject would let extra keys pass.
  expect(form).not.toHaveProperty("auditorIds");
  expect(form).not.toHaveProperty("isAssignAuditor");
  expect(form).toMatchObject({ logType: "Person", logAutoCreate: true });
});

test("states keep their value when the rule changes their name", () => {
  const labels = (rule: string) => statesOf(rule).map(({ label }) => label);
  expect(labels("Project")).toEqual(["准备中", "施工中", "已停工", "已验收"]);
  // Section stands here for the rules other than Project, which statesOf treats alike.
  expect(labels("Section")).toEqual(["未开工", "施工中", "已停工", "已竣工"]);
});
