/*
 * Tests the account area from outside: each test sends GraphQL operations as one user and checks
 * the answer or the refusal's code. Where an answer would not show the effect, it reads rows from
 * `backend.db`, the same tables the operations change. The tests lean on the seeded records, such
 * as user 1 owning company 1 and user 2 working in its project.
 */
import { askAs, testBackend } from "../testing";
import account from ".";

const backend = testBackend(beforeEach, afterEach);

const ask = (userId: string, query: string) => askAs(backend, userId, query);

const OWNER = "1";
const SUPERVISOR = "2";

// The rows also fix the order of the checks. The supervisor sends the right code 123456 to
// `companyDismiss` and is still refused with NO_PERMISSION, so ownership is tested before the
// code. In `companyChangeOwner`, `ownerId` is the id of a staff row, not of a user: staff 1
// belongs to the company but has no account.
test.each([
  [SUPERVISOR, 'companyEdit(company: { id: "1", name: "新" }) { id }', "NO_PERMISSION"],
  [SUPERVISOR, 'companyDismiss(companyId: "1", code: "123456") { id }', "NO_PERMISSION"],
  [OWNER, 'companyDismiss(companyId: "1", code: "000000") { id }', "CODE_WRONG"],
  [OWNER, 'companyChangeOwner(companyId: "1", ownerId: "1", code: "123456") { id }', "NO_ACCOUNT"],
  [SUPERVISOR, 'projectMemberDelete(id: "3")', "NO_PERMISSION"],
  [
    SUPERVISOR,
    'projectJoinApplyCreate(form: { projectId: "1", reason: "借调" }) { id }',
    "ALREADY_JOINED",
  ],
  [OWNER, 'projectPositionDelete(projectId: "1", id: "1")', "NO_PERMISSION"],
  [
    OWNER,
    'projectMemberCreate(projectMember: { projectId: "1", mobile: "13800000002" }) { id }',
    "MEMBER_ALREADY_EXISTS",
  ],
])("user %s is refused %s", async (userId, operation, code) => {
  const { errors } = await ask(userId, `mutation { ${operation} }`);
  expect(errors[0].extensions.code).toBe(code);
});

test("a company that is dissolved takes its projects along", async () => {
  await ask(OWNER, 'mutation { companyDismiss(companyId: "1", code: "123456") { id } }');
  const { data } = await ask(SUPERVISOR, "{ getUser { memberProjects { id } } }");
  // Dissolving marks the projects as Recycled and leaves their member rows alone, so the list has
  // to come out empty although the supervisor's membership was never deleted.
  expect(data.getUser.memberProjects).toEqual([]);
});

test("a member may do what the post may", async () => {
  // The post is found by its name because its id comes from the seed. The supervisor must hold
  // this very post in project 1, or the edit below would not touch the rights read afterwards.
  const held = backend.db.of("positions").find(({ name }) => name === "监理员");
  const codes = '[{ code: "P_0600", roleType: "Manage" }, { code: "P_0800", roleType: "None" }]';
  await ask(
    OWNER,
    `mutation { projectPositionEdit(projectPosition:
      { id: "${held?.id}", projectId: "1", appCodes: ${codes} }) { id } }`,
  );
  const { data } = await ask(
    SUPERVISOR,
    '{ getProject(id: "1") { myMember { myProjectApps { application { code } isVisible isManager } } } }',
  );
  const rightOn = (code: string) =>
    data.getProject.myMember.myProjectApps.find(
      (right: { application: { code: string } }) => right.application.code === code,
    );
  expect(rightOn("P_0600")).toMatchObject({ isVisible: true, isManager: true });
  expect(rightOn("P_0800")).toMatchObject({ isVisible: false, isManager: false });
  // P_0500 is not among the codes sent, so it falls back to what an application open to everybody
  // gives: seen, but not managed.
  expect(rightOn("P_0500")).toMatchObject({ isVisible: true, isManager: false });
});

test("whoever sees an application that only managers use also manages it", async () => {
  // `staffIds` in the setting takes ids of staff rows, so the user's id has to be turned into one
  // first.
  const staff = backend.db.of("staffs").find((row) => row.userId === SUPERVISOR);
  const rightOnContracts = async () => {
    const { data } = await ask(
      SUPERVISOR,
      `{ getUser(id: "${SUPERVISOR}") { myCompanies(companyId: "1") { myStaff {
        myCompanyApps { application { code } isVisible isManager } } } } }`,
    );
    return data.getUser.myCompanies[0].myStaff.myCompanyApps.find(
      (right: { application: { code: string } }) => right.application.code === "C_0900",
    );
  };
  expect(await rightOnContracts()).toMatchObject({ isVisible: false, isManager: false });
  await ask(
    OWNER,
    `mutation { applicationModify(companyId: "1", appConfig: { orgId: "0", code: "C_0900",
      enable: true, allVisibleFlag: false, staffIds: ["${staff?.id}"] }) { enable } }`,
  );
  // The setting names the supervisor in `staffIds` and nobody as manager. Being chosen is enough
  // here, since the application is not open and its manage type is therefore "Manage".
  expect(await rightOnContracts()).toMatchObject({ isVisible: true, isManager: true });
});

test("a new number reaches the contacts, and the applicant's account is the one let in", async () => {
  const join = 'projectJoinApplyCreate(form: { projectId: "1", reason: "借调" }) { id }';
  const { data } = await ask("5", `mutation { ${join} }`);
  const applyId = data.projectJoinApplyCreate.id;
  // The number changes between the request and its approval. The request keeps the old number, so
  // an approval that matched people by number would miss this account.
  await ask("5", 'mutation { userEditMobile(newMobile: "13700009999", code: "123456") { id } }');
  const staffs = backend.db.of("staffs").filter(({ userId }) => userId === "5");
  expect(staffs.map(({ mobile }) => mobile)).toEqual(staffs.map(() => "13700009999"));
  await ask(
    OWNER,
    `mutation { projectJoinApplyApprove(projectId: "1", applyId: "${applyId}") { id } }`,
  );
  const members = backend.db.of("members").filter(({ projectId }) => projectId === "1");
  expect(members.some(({ userId }) => userId === "5")).toBe(true);
});

test("a request for a company is granted after a minute, with the applicant as its owner", async () => {
  const form = '{ companyName: "新城监理", regionCode: "310115", staffSize: "Level_1" }';
  await ask("3", `mutation { companyCreateApply(companyApply: ${form}) { id } }`);
  // Called by hand, so the test does not wait for the clock.
  account.everyMinute?.(backend.db);
  const { data } = await ask("3", "{ getUser { myCompanies { name myPose owner { name } } } }");
  expect(data.getUser.myCompanies).toEqual([
    { name: "新城监理", myPose: "Owner", owner: { name: "陈思远" } },
  ]);
});

test("a company that takes everybody says so, and has the applicant on its staff", async () => {
  const company = backend.db.of("companies").find(({ openJoinFlag }) => openJoinFlag);
  const form = `{ companyId: "${company?.id}", reason: "应聘" }`;
  const { errors } = await ask("3", `mutation { companyJoinApplyCreate(form: ${form}) { id } }`);
  // Success arrives as an error: the applicant is put on the staff first, then the refusal is
  // thrown. The query below proves that the throw does not undo the new staff row.
  expect(errors[0].extensions.code).toBe("JOIN_SUCCESS");
  const { data } = await ask("3", "{ getUser { myCompanies { id } } }");
  expect(data.getUser.myCompanies).toEqual([{ id: company?.id }]);
});
