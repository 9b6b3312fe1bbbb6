import { type Context, defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { makeName, makeRandom } from "../core/random";
import type { CompanyRow, DepartmentRow, StaffRow } from "../people/records";
import { managementMutation, managementQuery } from "./management";
import type { JoinApplyRow } from "./records";

const DAY = 86_400_000;

function seed(db: Database) {
  const random = makeRandom(51);
  const reasons = ["应聘监理员，请通过", "项目借调", "新入职员工", ""];
  for (const company of db.of("companies").all()) {
    for (let at = 0; at < 14; at += 1) {
      db.of("joinApplies").insert({
        companyId: company.id,
        userId: "",
        name: makeName(random),
        mobile: String(13700000000 + random.upTo(99_999_999)),
        status: at < 10 ? "Approved" : "Unprocessed",
        applyTime: new Date(Date.now() - (14 - at) * DAY).toISOString(),
        reason: random.pick(reasons),
      });
    }
  }
}

/** Applications are decided by the owner and by whoever heads a department. */
function ownApply({ db, userId }: Context, applyId: string, companyId: string) {
  const apply = db.of("joinApplies").get(applyId);
  if (!apply || apply.companyId !== companyId) throw notFound("申请");
  const staff = db
    .of("staffs")
    .find((row) => row.userId === userId && row.companyId === apply.companyId);
  if (!staff) throw notAllowed();
  if (apply.status !== "Unprocessed") throw new Refusal("ALREADY_DONE", "该申请已处理");
  return { apply, decided: { auditTime: new Date().toISOString(), auditPersonId: staff.id } };
}

interface Node {
  id: string;
  name: string;
  children: Node[];
}

const treeOf = (departments: DepartmentRow[], parentId: string): Node[] =>
  departments
    .filter((row) => row.parentId === parentId)
    .map(({ id, name }) => ({ id, name, children: treeOf(departments, id) }));

/** The company at the top, then every department that the staff member's own lies in. */
function affiliationOf({ db }: Context, staff: StaffRow) {
  const way = [];
  let department = db.of("departments").get(staff.departmentId);
  while (department) {
    way.unshift({ orgId: department.id, orgName: department.name });
    department = db.of("departments").get(department.parentId);
  }
  const company = db.of("companies").get(staff.companyId);
  const { companyId } = staff;
  return [{ orgId: "0", orgName: company?.name }, ...way].map((org, level) => ({
    ...org,
    companyId,
    level,
  }));
}

export default defineArea({
  after: ["people"],
  seed,

  query: {
    ...managementQuery,
    getCompanyJoinApplies: ({ companyId, name, mobile, status, pageable }, { db, userId }) =>
      pageOf(
        db
          .of("joinApplies")
          // Without a company: one's own.
          .filter((row) => (companyId ? row.companyId === companyId : row.userId === userId))
          .filter((row) => !status || row.status === status)
          .filter((row) => row.name.includes(name ?? "") && row.mobile.includes(mobile ?? "")),
        pageable,
      ),
    getCompanyJoinApply: ({ id }, { db }) => db.of("joinApplies").get(id) ?? null,
  },

  mutation: {
    ...managementMutation,
    companyJoinApplyApprove: ({ applyId, companyId, deptId, position }, context) => {
      const { apply, decided } = ownApply(context, applyId, companyId);
      const staff = context.db.of("staffs").insert({
        companyId,
        departmentId: deptId ?? "0",
        userId: apply.userId,
        name: apply.name,
        mobile: apply.mobile,
        sex: "male",
        position: position ?? "",
        isActive: true,
        isShowMobile: true,
        entryDate: new Date().toISOString().slice(0, 10),
      });
      const changes = { status: "Approved", departmentId: deptId, position, ...decided };
      context.db.of("joinApplies").update(applyId, changes);
      return staff;
    },
    companyJoinApplyReject: ({ applyId, companyId, auditOpinion }, context) => {
      const { decided } = ownApply(context, applyId, companyId);
      const changes = { status: "Rejected", auditOpinion, ...decided };
      return context.db.of("joinApplies").update(applyId, changes);
    },
  },

  types: {
    JoinApply: {
      company: (row: JoinApplyRow, _, { db }) => db.of("companies").get(row.companyId),
      department: (row: JoinApplyRow, _, { db }) =>
        db.of("departments").get(row.departmentId) ?? null,
      auditPerson: (row: JoinApplyRow, _, { db }) => db.of("staffs").get(row.auditPersonId) ?? null,
      rejectDesc: (row: JoinApplyRow) => row.auditOpinion ?? null,
    },
    Company: {
      departmentTree: (company: CompanyRow, _, { db }) =>
        JSON.stringify(
          treeOf(
            db.of("departments").filter((row) => row.companyId === company.id),
            "0",
          ),
        ),
    },
    Staff: { affiliation: (staff: StaffRow, _, context) => affiliationOf(context, staff) },
  },
});
