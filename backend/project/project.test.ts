import { startBackend } from "../server";
import { askAs, type Backend } from "../testing";

let backend: Backend;
beforeEach(async () => {
  backend = await startBackend({ port: 0 });
});
afterEach(() => backend.close());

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
  if (held) held.appCodes = [{ code: "P_0100", roleType: "Manage" }];
  expect(await addSection()).toBeUndefined();
  if (held) held.appCodes = [{ code: "P_0100", roleType: "Visible" }];
  expect(await addSection()).toBe("NO_PERMISSION");

  const staff = db.of("staffs").find((row) => row.companyId === "1" && row.userId === SUPERVISOR);
  db.of("applicationSettings").insert({
    id: "1/0/C_0300",
    enable: true,
    manageStaffIds: [staff?.id ?? ""],
  });
  expect(await addSection()).toBeUndefined();
});
