/*
 * Runs GraphQL operations as different users against a test backend and checks who may see or
 * change staff, departments and applications. Ids are looked up in the seeded tables by name or
 * user, and results are read from the answer or straight from the database. Several tests rely on
 * the backend and the test sharing the same row objects.
 */
import { askAs, testBackend } from "../testing";

const backend = testBackend(beforeEach, afterEach);

const ask = (userId: string, query: string) => askAs(backend, userId, query);

const [OWNER, SUPERVISOR, STRANGER, HEAD] = ["1", "2", "3", "5"] as const;

const department = (name: string) =>
  backend.db.of("departments").find((row) => row.name === name)?.id ?? "";
/**
 * An application without an auditTime is still undecided, and only such a one is picked.
 */
const openApply = (companyId: string) =>
  backend.db.of("joinApplies").find((row) => row.companyId === companyId && !row.auditTime)?.id;

test("only who manages people decides, adds and moves them, each within their own", async () => {
  const safety = department("安全质量部");
  const finance = department("财务部");
  const someone = backend.db.of("staffs").find((row) => row.departmentId === finance)?.id;
  const own = backend.db.of("staffs").find((row) => row.departmentId === safety)?.id;
  const person = (deptId: string) =>
    `staffCreate(staff: { companyId: "1", deptId: "${deptId}", name: "新人", mobile: "13000000000" }) { id }`;
  // The head is refused for each operation that reaches into the finance department, even when the
  // person or department moved is their own.
  const refused = [
    [SUPERVISOR, `companyJoinApplyApprove(companyId: "1", applyId: "${openApply("1")}") { id }`],
    [SUPERVISOR, person(finance)],
    [HEAD, person(finance)],
    [HEAD, `staffDelete(staffId: "${someone}")`],
    [HEAD, `staffEdit(staff: { id: "${own}", deptId: "${finance}" }) { id }`],
    [HEAD, `departmentEdit(companyId: "1", deptId: "${safety}", parentId: "${finance}") { id }`],
  ] as const;
  for (const [userId, operation] of refused) {
    const { errors } = await ask(userId, `mutation { ${operation} }`);
    // The operation is compared along with the code so that a failing case in the loop names
    // itself.
    expect([operation, errors?.[0].extensions.code]).toEqual([operation, "NO_PERMISSION"]);
  }
  // The same operation passes in the head's own department, which shows that the refusals above
  // hang on the department and not on the user.
  const { data } = await ask(HEAD, `mutation { ${person(safety)} }`);
  expect(data.staffCreate.id).toBeTruthy();
});

test("people and applicants of companies and projects are not for strangers", async () => {
  for (const query of [
    'getCompanyDepartments(companyId: "1", deptId: "0") { staffs { mobile } }',
    'searchCompanyStaffs(companyId: "1", name: "") { mobile }',
    'getCompanyJoinApplies(companyId: "1") { items { mobile } }',
    'getCompanyStaff(id: "1") { idNumber }',
    'getProject(id: "1") { members { mobile } }',
  ]) {
    const { errors } = await ask(STRANGER, `{ ${query} }`);
    expect(errors[0].extensions.code).toBe("NO_PERMISSION");
  }
});

test("who heads a department sees that part of the company alone", async () => {
  const safety = department("安全质量部");
  const { data } = await ask(
    HEAD,
    `{ getCompanyDepartments(companyId: "1", manageDeptIds: ["${safety}"], deptId: "0") {
      staffNum staffs { id } directChildren { id staffNum } } }`,
  );
  const [top] = data.getCompanyDepartments;
  expect(top.staffs).toEqual([]);
  // The root shows no staff of its own, and its count equals that of the one visible child, so
  // nobody outside that department is counted.
  expect(top.directChildren).toEqual([{ id: safety, staffNum: top.staffNum }]);
});

test("who is taken on without a department stands below the company; who left comes back", async () => {
  const left = backend.db.of("staffs").find((row) => row.userId === SUPERVISOR);
  if (!left) throw new Error("The supervisor isn't on the staff");
  // Changes the stored row directly to stand for somebody who has left.
  left.isActive = false;
  const form = '{ companyId: "1", name: "李晓东", reason: "回来工作" }';
  const joined = await ask(SUPERVISOR, `mutation { companyJoinApplyCreate(form: ${form}) { id } }`);
  const applyId = joined.data.companyJoinApplyCreate.id;
  await ask(
    OWNER,
    `mutation { companyJoinApplyApprove(companyId: "1", applyId: "${applyId}", deptId: "") { id } }`,
  );
  // Checks the old row rather than the answer: had approval inserted a second row, this one would
  // still be inactive. The empty deptId has to arrive as "0".
  expect(left).toMatchObject({ isActive: true, departmentId: "0" });
});

test("who is let go heads no department any more, and is still named", async () => {
  const head = backend.db.of("staffs").find((row) => row.userId === HEAD);
  const { data } = await ask(OWNER, `mutation { staffDelete(staffId: "${head?.id}") }`);
  expect(data.staffDelete).toBe(true);
  expect(
    backend.db.of("departments").find((row) => row.managerStaffId === head?.id),
  ).toBeUndefined();
  // The row must survive, since other records refer to it by id.
  expect(backend.db.of("staffs").get(head?.id)).toMatchObject({ isActive: false });
});
