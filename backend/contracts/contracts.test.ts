/*
 * Tests the contracts area from outside, with GraphQL requests asked as one of three users. The
 * table holds requests that must be refused, each with its error code. The tests after it change
 * something by a mutation and then look at the result, by another query or in the rows of
 * backend.db.
 */
import { askAs, testBackend } from "../testing";

const backend = testBackend(beforeEach, afterEach);

const ask = (userId: string, query: string) => askAs(backend, userId, query);

const OWNER = "1";
const SUPERVISOR = "2";
const NOBODY = "3";

const place = 'location: { latitude: "31.2" }';
/**
 * SUPERVISOR gets through with these same fields further down, so NOBODY's refusal comes from
 * missing rights and not from a missing field.
 */
const complete = `name: "新", departmentId: "1", funType: "Build", ${place}`;

test.each([
  [SUPERVISOR, '{ getCompanyContract(id: "3") { id } }', "NO_PERMISSION"],
  [
    SUPERVISOR,
    '{ getCompanyContracts(query: { companyId: "1" }) { items { id } } }',
    "NO_PERMISSION",
  ],
  [SUPERVISOR, '{ getCompanyContractPlan(id: "3") { id } }', "NO_PERMISSION"],
  [NOBODY, '{ getAllProjectTabs(companyId: "1") }', "NO_PERMISSION"],
  [
    NOBODY,
    `mutation { projectCreate(project: { companyId: "1", ${complete} }) { id } }`,
    "NO_PERMISSION",
  ],
  [
    OWNER,
    `mutation { projectCreate(project: { companyId: "1", name: "新" }) { id } }`,
    "NO_DEPARTMENT",
  ],
  [
    OWNER,
    'mutation { projectEdit(project: { id: "1", departmentId: "999" }) { id } }',
    "NOT_FOUND",
  ],
  [
    SUPERVISOR,
    'mutation { projectEdit(project: { id: "1", name: "新" }) { id } }',
    "NO_PERMISSION",
  ],
  [OWNER, 'mutation { companyContractReturnDelete(id: "1", returnId: "4") { id } }', "NOT_FOUND"],
])("user %s is refused %s", async (userId, query, code) => {
  const { errors } = await ask(userId, query);
  expect(errors[0].extensions.code).toBe(code);
});

test("whoever begins a project can work in it at once", async () => {
  await ask(
    SUPERVISOR,
    `mutation { projectCreate(project: { companyId: "1", ${complete} }) { id } }`,
  );
  const { data } = await ask(
    SUPERVISOR,
    "{ getUser { memberProjects { name planStart myMember { manager } } } }",
  );
  // A new project is expected at the end of the list.
  expect(data.getUser.memberProjects.at(-1)).toMatchObject({
    name: "新",
    myMember: { manager: true },
  });
});

test("a plan that goes leaves what was paid for it", async () => {
  // The starting data must hold a payment that belongs to a plan, or there is nothing to test.
  const paid = backend.db.of("contractReturns").find((row) => Boolean(row.contractPlanId));
  await ask(OWNER, `mutation { companyContractPlanDelete(id: "${paid?.contractPlanId}") }`);
  const { data } = await ask(
    OWNER,
    `{ getContractReturnList(contractId: "${paid?.contractId}") { id contractPlan { id } } }`,
  );
  // The payment is still listed under its contract; just its link to the plan is empty.
  expect(data.getContractReturnList).toContainEqual({ id: paid?.id, contractPlan: null });
});

test("null empties a day, and an empty text doesn't", async () => {
  const contract = backend.db.of("contracts").find((row) => Boolean(row.signDate));
  // The day goes into the query as it stands, so a text brings its own quotes and null comes bare.
  const sign = (day: string) =>
    ask(
      OWNER,
      `mutation { companyContractModify(form: { id: "${contract?.id}", signDate: ${day} }) { id } }`,
    );
  expect((await sign('""')).errors[0].extensions.code).toBe("BLANK_VALUE");
  // This counts on find giving the stored row itself: the mutation's effect is read from it
  // without asking again.
  expect(contract?.signDate).toBeTruthy();
  await sign("null");
  expect(contract?.signDate).toBeNull();
});
