/*
 * Checks the mapping between form and record in both directions, and the rules for when a problem
 * is complete. All cases start from one complete security problem and change only the fields they
 * are about.
 */
import {
  isProblemComplete,
  type ProblemForm,
  toProblemForm,
  toProblemRecord,
} from "./problemForms";

/**
 * It is complete under the default rules. Its level makes hiddenTypeId "21" an id, which travels
 * as dangerousEngineer.id.
 */
const security: ProblemForm = {
  type: "Security",
  severity: "Severe",
  desc: "脚手架缺少连墙件",
  pics: [{ fileType: "Pic", uri: "a.jpg" }],
  discoverPersonId: "7",
  discoveryTime: "2026-12-22 10:00",
  dealType: "Report",
  trackerId: "8",
  unitEngineerId: "3",
  buildOrgId: "5",
  hiddenDangerLevel: "SeveGreatre",
  hiddenTypeId: "21",
  location: "3 号楼",
  hiddenPoints: ["【外架】 连墙件是否齐全"],
  backupName: {
    unitEngineerName: "3 号楼",
    buildOrgName: "华建",
    dangerousEngineerName: "高支模",
    discoverPersonName: "李晓东",
  },
};

// toMatchObject compares only the fields that the fixture has, so further keys added by the
// mapping do not matter.
test("a problem keeps everything on its way through the record and back", () => {
  const { sourceType: _, ...form } = toProblemForm(toProblemRecord(security));
  expect(form).toMatchObject(security);
});

// At the level "General" the same form field holds a name, which has to travel as hiddenTypeName
// instead.
test("a danger source of a general problem stays its name", () => {
  const form = { ...security, hiddenDangerLevel: "General", hiddenTypeId: "临边防护" };
  const record = toProblemRecord(form);
  expect(record).toMatchObject({ hiddenTypeName: "临边防护", dangerousEngineer: { id: null } });
  expect(toProblemForm(record).hiddenTypeId).toBe("临边防护");
});

// Each row gives its title, the fields changed in the fixture, the rules and the expected result.
test.each<[string, Partial<ProblemForm>, object, boolean]>([
  ["all there", {}, {}, true],
  ["no danger source", { hiddenTypeId: "" }, {}, false],
  ["the same where the record names it", { hiddenTypeId: "" }, { requireDanger: false }, true],
  ["a quality problem without its kind", { type: "Quality" }, {}, false],
  ["no picture", { pics: [] }, {}, false],
  ["about people, without a picture", { type: "Personnel", pics: [] }, {}, true],
  [
    "the same where pictures are a must",
    { type: "Personnel", pics: [] },
    { requireImage: true },
    false,
  ],
  ["no builder", { buildOrgId: null }, {}, false],
  ["no builder where none is needed", { buildOrgId: null }, { requireBuildOrg: false }, true],
])("%s", (_, fields, rules, complete) => {
  expect(isProblemComplete({ ...security, ...fields }, rules)).toBe(complete);
});
