/*
 * Sends mutations to a test backend and checks who may change a project's setup and when a unit
 * project or a builder may be deleted. Rights are altered by writing to the database rows between
 * requests, so the steps within a test build on the state the earlier ones left and can't be
 * reordered.
 */
import { askAs, testBackend } from "../testing";

const backend = testBackend(beforeEach, afterEach);

const SUPERVISOR = "2";

/** The code with which the supervisor's new contract section is refused; none when it is there. */
async function addSection() {
  const { errors } = await askAs(
    backend,
    SUPERVISOR,
    `mutation { conContractSectionCreate(conContractSection:
      { projectId: "1", sectionCode: "04", sectionName: "精装修标" }) { id } }`,
  );
  return errors?.[0].extensions.code;
}

test("a project is set up by its manager, a post for it, or the company's project office", async () => {
  expect(await addSection()).toBe("NO_PERMISSION");

  const { db } = backend;
  const member = db.of("members").find((row) => row.projectId === "1" && row.userId === SUPERVISOR);
  const held = db.of("positions").get(member?.positionId);
  // This relies on get handing out the stored row itself, so that the next request sees the new
  // rights.
  if (held) held.appCodes = [{ code: "P_0100", roleType: "Manage" }];
  expect(await addSection()).toBeUndefined();
  // The same code held as "Visible" isn't enough; it has to be "Manage".
  if (held) held.appCodes = [{ code: "P_0100", roleType: "Visible" }];
  expect(await addSection()).toBe("NO_PERMISSION");

  const staff = db.of("staffs").find((row) => row.companyId === "1" && row.userId === SUPERVISOR);
  // The post still holds only "Visible", so the request below can pass only through runsProjects,
  // the company's side of mayManageProject.
  db.of("applicationSettings").insert({
    id: "1/0/C_0300",
    enable: true,
    manageStaffIds: [staff?.id ?? ""],
  });
  expect(await addSection()).toBeUndefined();
});

test("units and builders go only while no record names them, and only from one's own project", async () => {
  const { db } = backend;
  const codeOf = async (userId: string, operation: string) =>
    (await askAs(backend, userId, `mutation { ${operation} }`)).errors?.[0].extensions.code;
  const unit = db.of("problems").find(({ projectId }) => projectId === "1")?.unitEngineerId;
  const deleteUnit = (id?: string | null) => `projectEngineerDelete(projectId: "1", id: "${id}")`;
  expect(await codeOf("1", deleteUnit(unit))).toBe("ENGINEER_IN_USE");
  // A copy of the refused unit under an id that no record names, so being unused is what makes the
  // difference.
  const fresh = db.of("breakdown").insert({ ...db.of("breakdown").get(unit), id: "new" } as never);
  expect(await codeOf("1", deleteUnit(fresh.id))).toBeUndefined();

  const builder = db.of("projectOrgs").find((org) => org.projectId === "1" && org.type === "CON");
  const manager = db.of("members").find((row) => row.projectId === "6" && row.manager);
  const deleteBuilder = (projectId: string) =>
    `projectOrgDelete(projectId: "${projectId}", orgId: "${builder?.id}")`;
  // The manager of project 6 claims their own project but names a builder of project 1. The check
  // goes by the project stored on the builder's row, so the claim gains nothing.
  expect(await codeOf(manager?.userId ?? "", deleteBuilder("6"))).toBe("NO_PERMISSION");
  expect(await codeOf("1", deleteBuilder("1"))).toBe("ORG_IN_USE");
});
