import type { AreaPart, Context } from "../core/area";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { isRightCode } from "../people/codes";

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

export const companyMutation: AreaPart["mutation"] = {
  companyEdit: ({ company: { id, ...fields } }, context) => {
    const company = ownCompany(id, context);
    if (fields.name !== undefined && !fields.name?.trim()) {
      throw new Refusal("NO_NAME", "请填写企业名称");
    }
    return Object.assign(company, fields);
  },
  companyChangeOwner: ({ companyId, ownerId, code }, context) => {
    const company = ownCompany(companyId, context);
    needCode(code);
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
    db.of("companies").delete(companyId);
    return company;
  },
};
