/*
 * Decides who in a company sees and who manages each application. The owner's choices are stored
 * by `applicationModify`, one row for each company, organisation and application; `applicationsOf`
 * shows them with defaults filled in, and `staffRights` applies them to one person. All of them
 * build the row's key with `idOf`, so they must agree on the organisation's id, where "0" stands
 * for the company itself.
 */
import type { AreaPart, Context } from "../core/area";
import { notAllowed } from "../core/errors";
import {
  type ApplicationRow,
  applicationOf,
  companyApplications,
  rightsOf,
} from "../people/applications";
import type { CompanyRow, DepartmentRow, StaffRow } from "../people/records";
import { staffWith } from "../people/staffWith";

const ORGANISATION = "C_0100";
/** Without these nobody could set up the company. */
const needed = [ORGANISATION, "C_1600"];
const forReading = ["C_1100", "C_1500"];

/**
 * An application that isn't open is "Manage", and `staffRights` relies on this: whoever is chosen
 * for such an application manages it too.
 */
const manageTypeOf = ({ code, open }: ApplicationRow) => {
  if (!open) return "Manage";
  return forReading.includes(code) ? "Work" : "ManageAndWork";
};

/**
 * Company 1, organisation 0 and C_0900 give "1/0/C_0900".
 */
const idOf = (companyId: string, orgId: string, code: string) => `${companyId}/${orgId}/${code}`;

function settingOf(company: CompanyRow, orgId: string, row: ApplicationRow, { db }: Context) {
  const stored = db.of("applicationSettings").get(idOf(company.id, orgId, row.code));
  // No department is found for the company as a whole, and its own name is shown instead.
  const department = db.of("departments").get(orgId);
  return {
    org: { id: orgId, name: department?.name ?? company.name },
    application: {
      ...applicationOf(row.code),
      manageType: manageTypeOf(row),
      forceEnabled: needed.includes(row.code),
      appPlats: ["APP"],
    },
    enable: stored?.enable ?? true,
    allVisibleFlag: stored?.allVisibleFlag ?? row.open,
    staffs: staffWith(db, stored?.staffIds),
    departments: db.of("departments").getAll(stored?.deptIds),
    manageStaffs: staffWith(db, stored?.manageStaffIds),
    manageDepartments: db.of("departments").getAll(stored?.manageDeptIds),
  };
}

export const applicationsOf = (company: CompanyRow, orgId: string, context: Context) =>
  companyApplications.map((row) => settingOf(company, orgId || "0", row, context));

export const applicationMutation: AreaPart["mutation"] = {
  applicationModify: ({ companyId, appConfig: { orgId, code, ...fields } }, context) => {
    const { db, userId } = context;
    const company = db.of("companies").get(companyId);
    const row = companyApplications.find((application) => application.code === code);
    // An unknown code or company gets the same refusal as a user who isn't the owner.
    if (!row || company?.ownerUserId !== userId) throw notAllowed();
    db.of("applicationSettings").insert({ id: idOf(companyId, orgId, code), ...fields });
    return settingOf(company, orgId, row, context);
  },
};

/** What a person may do in the company, as their organisation has set it up. */
export function staffRights(staff: StaffRow, { db }: Pick<Context, "db">) {
  // Runs from the person's own department up to the topmost one and ends when a `parentId` finds
  // no row. The parents must therefore never form a circle.
  const departments: DepartmentRow[] = [];
  let department = db.of("departments").get(staff.departmentId);
  while (department) {
    departments.push(department);
    department = db.of("departments").get(department.parentId);
  }
  // The list goes upwards, so `find` takes the nearest independent department or subsidiary, and
  // its settings count instead of the company's.
  const org = departments.find((row) => row.isIndependent || row.isSubsidiary)?.id ?? "0";
  const isOwner = db.of("companies").get(staff.companyId)?.ownerUserId === staff.userId;
  // Naming a department also covers everybody in the departments below it, because `departments`
  // holds all those above the person.
  const isNamed = (staffIds?: string[] | null, deptIds?: string[] | null) =>
    staffIds?.includes(staff.id) === true || departments.some(({ id }) => deptIds?.includes(id));

  const isHead = db
    .of("departments")
    .all()
    .some((row) => row.managerStaffId === staff.id);

  // `at` pairs each right with its application, so `rightsOf` has to keep the order of
  // `companyApplications`.
  return rightsOf(companyApplications, isOwner).map((right, at) => {
    const row = companyApplications[at];
    const code = row?.code ?? "";
    // Who heads a department looks after its people.
    const isNeeded = code === ORGANISATION && isHead;
    const setting = db.of("applicationSettings").get(idOf(staff.companyId, org, code));
    if (!setting) return { ...right, isVisible: right.isVisible || isNeeded };
    // Needed applications stay on even if the stored row says `enable: false`; a row without the
    // field counts as on.
    const isOn = needed.includes(code) || setting.enable !== false;
    const isChosen = setting.allVisibleFlag === true || isNamed(setting.staffIds, setting.deptIds);
    const isManager =
      isOwner ||
      isNamed(setting.manageStaffIds, setting.manageDeptIds) ||
      (isChosen && row && manageTypeOf(row) === "Manage");
    // A manager sees the application without being among those chosen to see it.
    const isSeen = isManager || isNeeded || isChosen;
    return { ...right, isManager: isOn && isManager === true, isVisible: isOn && isSeen };
  });
}
