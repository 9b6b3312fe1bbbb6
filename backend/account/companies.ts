/*
 * Founds companies, adds people to their staff, and lets an owner edit, hand over or dissolve a
 * company. Each mutation starts with `ownCompany`, and the two that can't easily be taken back
 * then ask for a code. Rows are changed in place, so the objects that the tables hand out are the
 * ones that count.
 */
import type { AreaPart, Context } from "../core/area";
import type { Database } from "../core/database";
import { today } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { takeOn } from "../organisation/management";
import { isRightCode } from "../people/codes";
import type { CompanyRow, UserRow } from "../people/records";

/** What concerns a company as a whole is its owner's business. */
function ownCompany(id: string, { db, userId }: Context) {
  const company = db.of("companies").get(id);
  if (!company) throw notFound("企业");
  if (company.ownerUserId !== userId) throw notAllowed();
  return company;
}

function needCode(code: string) {
  if (!isRightCode(code)) throw new Refusal("CODE_WRONG", "验证码错误或已过期");
}

/** A company of which a user is the owner and the first of its staff. */
export function foundCompany(
  db: Database,
  fields: Pick<CompanyRow, "name" | "ownerUserId"> & Partial<CompanyRow>,
) {
  // Looked up before anything is inserted, so an unknown owner leaves no half-made company behind.
  const owner = db.of("users").get(fields.ownerUserId);
  if (!owner) throw notFound("用户");
  // `fields` is spread last and beats the defaults: a caller with `openJoinFlag: true` gets an
  // open company. A key that is present wins even when its value is undefined.
  const company = db.of("companies").insert({
    code: "",
    desc: "",
    address: "",
    telephone: "",
    email: "",
    regionCode: "310115",
    logo: "",
    isAuth: false,
    openJoinFlag: false,
    ...fields,
  });
  // Has to exist before the owner joins, since the owner's staff row takes its id.
  const office = db.of("departments").insert({
    companyId: company.id,
    parentId: "0",
    name: "综合部",
    managerStaffId: "",
    isIndependent: false,
    isSubsidiary: false,
  });
  joinCompany(db, company.id, owner, office.id);
  return company;
}

/** Puts a user among a company's staff. */
export const joinCompany = (db: Database, companyId: string, user: UserRow, departmentId = "0") =>
  takeOn(db, {
    companyId,
    departmentId,
    userId: user.id,
    name: user.name,
    mobile: user.mobile,
    sex: user.sex,
    position: "",
    isShowMobile: true,
    entryDate: today(),
  });

export const companyMutation: AreaPart["mutation"] = {
  companyEdit: ({ company: { id, ...fields } }, context) => {
    const company = ownCompany(id, context);
    // A name left out stays as it is; null or blanks are refused.
    if (fields.name !== undefined && !fields.name?.trim()) {
      throw new Refusal("NO_NAME", "请填写企业名称");
    }
    return Object.assign(company, fields);
  },
  companyChangeOwner: ({ companyId, ownerId, code }, context) => {
    const company = ownCompany(companyId, context);
    needCode(code);
    // `ownerId` names a staff row, while the company stores the `userId` found in it. That is why
    // a colleague without an account can't take over.
    const staff = context.db.of("staffs").get(ownerId);
    if (!staff?.isActive || staff.companyId !== companyId) throw notFound("员工");
    if (!staff.userId) throw new Refusal("NO_ACCOUNT", "该员工尚未注册，不能成为拥有者");
    if (staff.userId === context.userId) throw new Refusal("IS_OWNER", "您已是企业拥有者");
    return Object.assign(company, { ownerUserId: staff.userId });
  },
  companyDismiss: ({ companyId, code }, context) => {
    const company = ownCompany(companyId, context);
    needCode(code);
    const { db } = context;
    for (const staff of db.of("staffs").filter((row) => row.companyId === companyId)) {
      db.of("staffs").delete(staff.id);
    }
    for (const project of db.of("projects").filter((row) => row.companyId === companyId)) {
      // The projects are kept and only marked, unlike the staff rows, which are deleted.
      project.sysStatus = "Recycled";
    }
    db.of("companies").delete(companyId);
    // The row has left the table, but the object still answers the fields asked for.
    return company;
  },
};
