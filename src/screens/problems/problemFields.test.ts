/*
 * Checks a problem's way through its form: how it is opened, which rule complains first, how a
 * stored record becomes a form and is sent again, and how it is handed back to a record that holds
 * it. The validation cases start from one complete problem and change a detail, so that each
 * message can be traced to its cause.
 */
import type { ProjectScope } from "@/core/session/scope";
import type { ProblemSheet } from "./ProblemStore";
import {
  describePoints,
  handedBack,
  openingProblem,
  type Problem,
  problemRules,
  sentProblem,
  storedProblem,
} from "./problemFields";

const member = { projectId: "p1", memberId: "m1", memberName: "张工" } as ProjectScope;
/**
 * The least demanding use: no picture, contractor or dangerous work is asked for. Cases switch on
 * what they need.
 */
const use = {
  sourceType: "Inspect",
  isDangerous: false,
  requireImage: false,
  requireBuildOrg: false,
};

/**
 * Has to satisfy all the rules under `use`; otherwise the first row, which expects no message,
 * fails and the others may report the wrong one.
 */
const complete: Problem = {
  type: "Personnel",
  severity: "General",
  desc: "未戴安全帽",
  dealType: "Report",
  discoverPersonId: "m1",
  discoveryTime: "2026-05-01 08:00",
  pics: [],
};
/**
 * Each rule is a pair of a condition and its message. The first truthy condition decides, so the
 * order of the rules matters; undefined means that nothing is missing.
 */
const complaint = (problem: Problem, how: Partial<typeof use> = {}) =>
  problemRules({ ...complete, ...problem }, { ...use, ...how }).find(([missing]) => missing)?.[1];

// Two blanks count as no description. A Security problem needs both a picture and a danger source,
// so those rows supply one and leave out the other. An empty object is enough to count as a
// picture.
it.each<[string | undefined, Problem, Partial<typeof use>]>([
  [undefined, {}, {}],
  ["请输入问题描述", { desc: "  " }, {}],
  ["请上传问题部位图片", { type: "Security", hiddenTypeId: "脚手架" }, {}],
  ["请上传问题部位图片", {}, { requireImage: true }],
  ["请选择危险源", { type: "Security", pics: [{}] }, {}],
  // The patrol or the inspection that holds the problem says what it is about.
  [
    undefined,
    { type: "Security", pics: [{}] },
    { isDangerous: true, sourceType: "DangerEngineerPatrol" },
  ],
  [undefined, { type: "Security", pics: [{}] }, { sourceType: "ProjectSpecialInspect" }],
  ["请选择发现人", { discoverPersonId: "" }, {}],
  [undefined, { discoverPersonId: "", checkItem: "临边" }, { sourceType: "SpecialInspect" }],
  ["请选择施工单位", {}, { requireBuildOrg: true }],
])("says %s", (message, problem, how) => expect(complaint(problem, how)).toBe(message));

it("starts a dangerous work's problem where the work is, and keeps who found it", () => {
  // The expected unitEngineerId and buildOrgId come from this nested work, whose own id becomes
  // hiddenTypeId. The finder is given as an empty string and has to be filled in from the member.
  const engineer = {
    id: "w1",
    location: "基坑南侧",
    unitEngineers: [{ id: "u1", name: "1#楼" }],
    buildOrg: { id: "o1", companyName: "建安五公司" },
  };
  const problem = openingProblem(
    {
      isDangerous: true,
      hiddenDanger: { engineer, label: "深基坑 1#楼" },
      problemItem: { type: "Security", discoverPersonId: "", backupName: {} },
    },
    member,
  );
  expect(problem).toMatchObject({
    hiddenTypeId: "w1",
    location: "基坑南侧",
    unitEngineerId: "u1",
    buildOrgId: "o1",
    discoverPersonId: "m1",
    backupName: { buildOrgName: "建安五公司", discoverPersonName: "张工" },
  });
});

it("reads a stored problem so that saving it again loses nothing", () => {
  // The work lies at "南侧" but the problem at "三层". The problem's own location must survive the
  // round trip, and the nested ids must come back as flat fields.
  const record = {
    id: "7",
    type: "Security",
    desc: "无护栏",
    hiddenDangerLevelName: "SeveGreatre",
    dangerousEngineer: { id: "w1", location: "南侧", dangerousEngineerType: { name: "深基坑" } },
    hiddenPoints: ["【临边】 是否有护栏"],
    unitEngineer: { id: "u1", name: "1#楼" },
    location: "三层",
    conUser: "王工",
    pics: [{ uri: "a.png", fileType: "Pic", fileName: "a", size: 3 }],
  } as unknown as ProblemSheet;
  const problem = storedProblem(record);
  expect(problem.backupName?.dangerousEngineerName).toContain("深基坑");
  expect(sentProblem(problem, "p1", "Inspect")).toMatchObject({
    id: "7",
    hiddenDangerLevel: "SeveGreatre",
    hiddenTypeId: "w1",
    hiddenPoints: ["【临边】 是否有护栏"],
    unitEngineerId: "u1",
    location: "三层",
    conUser: "王工",
    pics: [{ uri: "a.png", fileType: "Pic", fileName: "a", size: 3 }],
  });
});

it("hands a problem back without a source of its own", () => {
  // The source and the picture's status are set here just to show that both are stripped.
  const problem = handedBack({ ...complete, sourceType: "Patrol", pics: [{ status: "online" }] });
  expect(problem).not.toHaveProperty("sourceType");
  expect(problem.pics?.[0]).not.toHaveProperty("status");
});

it("turns failed points into sentences", () => {
  // Only the first "是否" of a point turns into "未", while choiceOf replaces each one. The second
  // entry has no item in brackets and adds no text.
  expect(describePoints(["【临边】 是否有护栏，是否牢固", "没有检查项"])).toBe(
    "临边 未有护栏，是否牢固\n",
  );
});
