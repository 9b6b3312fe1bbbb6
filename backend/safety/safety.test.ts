/*
 * Tests the safety area through GraphQL as three users with different rights. The first table
 * covers refusals, the second test importing from the company's library, and the third how one new
 * problem moves the statistics. They share a seeded backend whose rows persist from test to test,
 * so figures are compared before and after instead of with fixed totals.
 */
import { today } from "../core/days";
import { askAs, testBackend } from "../testing";

const backend = testBackend();

const ask = (userId: string, query: string) => askAs(backend, userId, query);

const OWNER = "1";
const SUPERVISOR = "2";
const OUTSIDER = "3";

// Each row is a user, a mutation and the expected error code. The ids point at seeded rows,
// because most lookups report a missing row before they check rights: "1-1-1" is the first check
// item of the first danger in project 1.
test.each([
  [SUPERVISOR, 'hiddenDangerGroupCreate(projectId: "1", name: "新") { id }', "NO_PERMISSION"],
  [SUPERVISOR, 'hiddenDangerDelete(id: "1")', "NO_PERMISSION"],
  [SUPERVISOR, 'hiddenDangerCheckItemDelete(itemId: "1-1-1")', "NO_PERMISSION"],
  [SUPERVISOR, 'hiddenDangerImport(projectId: "1", standardIds: ["1"])', "NO_PERMISSION"],
  [OWNER, 'hiddenDangerGroupDelete(id: "1")', "GROUP_IN_USE"],
  [OWNER, 'hiddenDangerCreate(form: { projectId: "1", name: "新" }) { id }', "NO_GROUP"],
  [OWNER, 'hiddenDangerGroupRename(id: "1", name: " ") { id }', "NO_NAME"],
  [OUTSIDER, 'projectDangerSourceDelete(id: "1")', "NO_PERMISSION"],
  [
    OWNER,
    'projectDangerSourceCreate(form: { projectId: "1", name: "新", isGreat: true }) { id }',
    "NO_ITEMS",
  ],
])("user %s is refused %s", async (userId, operation, code) => {
  // Refusals come back in the errors of the answer instead of rejecting the request, so the code
  // is read from there.
  const { errors } = await ask(userId, `mutation { ${operation} }`);
  expect(errors[0].extensions.code).toBe(code);
});

test("a project gets copies of its company's danger sources, each once", async () => {
  const ofCompany = backend.db.of("companyDangers").find(({ companyId }) => companyId === "1");
  const inProject = () =>
    backend.db
      .of("hiddenDangers")
      .filter(({ projectId, name }) => projectId === "1" && name === ofCompany?.name);
  const take = `mutation { hiddenDangerImport(projectId: "1", standardIds: ["${ofCompany?.id}"]) }`;
  await ask(OWNER, take);
  // The same import again must be skipped, because the project already has a danger of that name.
  await ask(OWNER, take);
  expect(inProject()).toHaveLength(1);

  // Read after the import, since the copied items get fresh random ids.
  const itemId = inProject()[0]?.checkItems[0]?.id;
  await ask(
    OWNER,
    `mutation { hiddenDangerCheckItemEdit(itemId: "${itemId}", name: "改") { id } }`,
  );
  expect(inProject()[0]?.checkItems[0]?.name).toBe("改");
  // The company's item would change as well if the import had shared it instead of copying it.
  expect(ofCompany?.checkItems[0]?.name).not.toBe("改");
});

test("a problem counts on its day, for its danger source and its unit project", async () => {
  const unit = backend.db
    .of("breakdown")
    .find(({ projectId, breakType }) => projectId === "1" && breakType === "Unit");
  // Start and end are the same day, which must give a trend of exactly one entry.
  const params = `params: { projectId: "1", startTime: "${today()}", endTime: "${today()}", type: "Security" }`;
  // Collects six figures from five queries in one request, all as seen by the same user.
  const count = async () => {
    const { data } = await ask(
      SUPERVISOR,
      `{ days: problemAnalysisTrend(${params}) { date count }
         dangers: problemAnalysisCategory(${params}) { name count }
         units: problemAnalysisDistribution(${params}) { unitEngineer { id } count }
         total: checkTotalCount(projectId: "1") { problemAll problemProcess }
         found: getProjectProblemSheets(query: { projectId: "1", hiddenTypeName: "高处作业" }) {
           page { totalElements }
         } }`,
    );
    const { days, dangers, units, total, found } = data;
    expect(days).toHaveLength(1);
    return [
      days[0].count,
      dangers.find(({ name }: { name: string }) => name === "高处作业").count,
      units.find((row: { unitEngineer: { id: string } }) => row.unitEngineer.id === unit?.id).count,
      total.problemAll,
      total.problemProcess,
      found.page.totalElements,
    ];
  };
  const before = await count();
  await ask(
    SUPERVISOR,
    `mutation { projectProblemCreate(form: {
       projectId: "1", type: "Security", severity: "General", desc: "护栏松动", status: "Processing",
       discoveryTime: "${today()} 00:01", unitEngineerId: "${unit?.id}",
       hiddenDangerLevel: "General", hiddenTypeId: "高处作业" }) { id } }`,
  );
  // One open general problem has to raise all six figures by exactly one: its day, its danger, its
  // unit, both totals and the search by danger name. The danger is given by name in hiddenTypeId,
  // which is how the statistics group it.
  expect(await count()).toEqual(before.map((figure) => figure + 1));
});
