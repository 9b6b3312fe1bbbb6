/*
 * Handles applications to join a company and shows its departments as a tree. Both decisions on an
 * application pass through `openApply`, which checks company, rights and status before anything is
 * written; approving also makes a staff member through `takeOn`. The resolvers under `types` add
 * derived fields to rows, many of them borrowed from the people area. The seed builds on companies
 * and staff, hence `after`.
 */
import { type Context, defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { today } from "../core/days";
import { notFound, Refusal } from "../core/errors";
import { makeName, makeRandom } from "../core/random";
import { companyFields, departmentFields, userFields } from "../people/fields";
import { managedDepartments } from "../people/managedDepartments";
import type { CompanyRow, DepartmentRow, StaffRow } from "../people/records";
import { mustWorkIn } from "../people/rights";
import { managementMutation, managementQuery, takeOn } from "./management";
import type { JoinApplyRow } from "./records";
import { mustReview } from "./rights";

const DAY = 86_400_000;

function seed(db: Database) {
  const random = makeRandom(51);
  const reasons = ["应聘监理员，请通过", "项目借调", "新入职员工", ""];
  for (const company of db.of("companies").all()) {
    const ofCompany = db.of("staffs").filter((staff) => staff.companyId === company.id);
    const owner = ofCompany.find((staff) => staff.userId === company.ownerUserId);
    for (let at = 0; at < 14; at += 1) {
      // Runs from 14 days ago for the first application to one day ago for the last.
      const applyTime = Date.now() - (14 - at) * DAY;
      // An eighth of a day puts the decision three hours after the application. The spread below
      // gives it to the first ten of each company and leaves the last four open.
      const decided = {
        status: "Approved",
        auditTime: new Date(applyTime + DAY / 8).toISOString(),
        auditPersonId: owner?.id,
        departmentId: random.pick(ofCompany).departmentId,
        position: "监理员",
      };
      db.of("joinApplies").insert({
        companyId: company.id,
        userId: "",
        name: makeName(random),
        mobile: String(13700000000 + random.upTo(99_999_999)),
        applyTime: new Date(applyTime).toISOString(),
        reason: random.pick(reasons),
        ...(at < 10 ? decided : { status: "Unprocessed" }),
      });
    }
  }
}

/**
 * Shared start of approving and rejecting. Gives the application and the fields that record who
 * decided and when, or throws; it writes nothing itself.
 */
function openApply(context: Context, applyId: string, companyId: string) {
  const apply = context.db.of("joinApplies").get(applyId);
  // An application to another company counts as not found. Otherwise rights in one company would
  // be enough to decide on another's.
  if (!apply || apply.companyId !== companyId) throw notFound("申请");
  const staff = mustReview(companyId, context);
  // Keeps a decision final: a second approval would take the same person on twice. It comes after
  // the check of rights, so only a reviewer learns the status.
  if (apply.status !== "Unprocessed") throw new Refusal("ALREADY_DONE", "该申请已处理");
  return { apply, decided: { auditTime: new Date().toISOString(), auditPersonId: staff.id } };
}

interface Node {
  id: string;
  name: string;
  children: Node[];
}

/**
 * Looks through the whole list again for the children of each department, and ends at those that
 * have none. It relies on the parents forming no loop.
 */
const treeOf = (departments: DepartmentRow[], parentId: string): Node[] =>
  departments
    .filter((row) => row.parentId === parentId)
    .map(({ id, name }) => ({ id, name, children: treeOf(departments, id) }));

/** The company at the top, then every department that the staff member's own lies in. */
function affiliationOf({ db }: Context, staff: StaffRow) {
  const way = [];
  let department = db.of("departments").get(staff.departmentId);
  // Climbs from the staff member's department to its parents and puts each in front, until an id
  // has no row.
  while (department) {
    way.unshift({ orgId: department.id, orgName: department.name });
    department = db.of("departments").get(department.parentId);
  }
  const company = db.of("companies").get(staff.companyId);
  const { companyId } = staff;
  // With department B inside A, this gives the company at level 0, A at 1 and B at 2.
  return [{ orgId: "0", orgName: company?.name }, ...way].map((org, level) => ({
    ...org,
    companyId,
    level,
  }));
}

export default defineArea({
  after: ["people"],
  seed,
  behindIds: { auditPerson: "staffs" },

  query: {
    ...managementQuery,
    getCompanyJoinApplies: ({ companyId, name, mobile, status, pageable }, context) => {
      // Seeing a company's applications takes the right to review them; without a company no right
      // is needed, as the filter keeps to the caller's own.
      if (companyId) mustReview(companyId, context);
      return pageOf(
        context.db
          .of("joinApplies")
          // Without a company: one's own.
          .filter((row) =>
            companyId ? row.companyId === companyId : row.userId === context.userId,
          )
          .filter((row) => !status || row.status === status)
          .filter((row) => row.name.includes(name ?? "") && row.mobile.includes(mobile ?? "")),
        pageable,
      );
    },
    getCompanyJoinApply: ({ id }, context) => {
      const apply = context.db.of("joinApplies").get(id);
      // Applicants may read their own; anybody else must be a reviewer in the company it went to.
      // An unknown id gives null and no error.
      if (apply && apply.userId !== context.userId) mustReview(apply.companyId, context);
      return apply ?? null;
    },
  },

  mutation: {
    ...managementMutation,
    companyJoinApplyApprove: ({ applyId, companyId, deptId, position }, context) => {
      // Has to come before `takeOn`, so that a refused approval leaves no new staff member behind.
      const { apply, decided } = openApply(context, applyId, companyId);
      // Without a department the person is placed under "0", the id that stands for the top of the
      // company in the tree.
      const staff = takeOn(context.db, {
        companyId,
        departmentId: deptId || "0",
        userId: apply.userId,
        name: apply.name,
        mobile: apply.mobile,
        sex: "male",
        position: position ?? "",
        isShowMobile: true,
        entryDate: today(),
      });
      // The application keeps `deptId` as it was sent, without the "0" used for the staff member.
      const changes = { status: "Approved", departmentId: deptId, position, ...decided };
      context.db.of("joinApplies").update(applyId, changes);
      return staff;
    },
    // `reason` stands in only when `auditOpinion` is left out; a null that was sent stays null.
    companyJoinApplyReject: ({ applyId, companyId, reason, auditOpinion = reason }, context) => {
      const { decided } = openApply(context, applyId, companyId);
      const changes = { status: "Rejected", auditOpinion, ...decided };
      return context.db.of("joinApplies").update(applyId, changes);
    },
  },

  types: {
    JoinApply: {
      // Read from `auditOpinion`, where a rejection stores its reason.
      rejectDesc: (row: JoinApplyRow) => row.auditOpinion ?? null,
      avatar: ({ userId }: JoinApplyRow, _, context) => {
        const user = context.db.of("users").get(userId);
        // If the applicant has no row among the users, the resolver isn't called and there is no
        // picture.
        return user && userFields.avatar(user, {}, context);
      },
    },
    AppliedCompany: { logo: companyFields.logo },
    RecordAccount: { avatar: userFields.avatar, imAccount: userFields.imAccount },
    SavedDepartment: { manager: departmentFields.manager, staffs: departmentFields.staffs },
    Pictured: { avatar: userFields.avatar },
    Company: {
      // Gives JSON text and not nodes, so the client has to parse it.
      departmentTree: (company: CompanyRow, { isManageDept }, context) => {
        const departments = context.db
          .of("departments")
          .filter((row) => row.companyId === company.id);
        // Only this case asks for the caller's rights. Otherwise "0" stands for the whole company
        // and the full tree is given.
        const managed = isManageDept
          ? managedDepartments(mustWorkIn(company.id, context), "C_0100", context)
          : ["0"];
        if (managed.includes("0")) return JSON.stringify(treeOf(departments, "0"));
        // Each managed department becomes a root with all that lies below it, even if it has a
        // parent itself; the levels above it aren't shown.
        const tops = departments.filter(({ id }) => managed.includes(id));
        const nodes = tops.map(({ id, name }) => ({ id, name, children: treeOf(departments, id) }));
        return JSON.stringify(nodes);
      },
    },
    Staff: { affiliation: (staff: StaffRow, _, context) => affiliationOf(context, staff) },
  },
});
