import { type Context, defineArea } from "../core/area";
import { pageOf, type Row } from "../core/collection";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { localTime } from "../core/localTime";
import { isRightCode } from "../people/codes";
import { regionOf } from "../people/region";

const versions = [
  ["1.0.0", "2026-01-05"],
  ["1.1.0", "2026-04-20"],
  ["1.2.0", "2026-08-11"],
].map(([name, date], at) => ({
  id: String(at + 1),
  name,
  date,
  isPublish: true,
  publishTime: date,
}));

interface ProjectApplyRow {
  id: string;
  projectId: string;
  userId: string;
  name: string;
  mobile: string;
  reason: string;
  status: string;
  applyTime: string;
}

declare module "../core/database" {
  interface Records {
    projectApplies: ProjectApplyRow;
    companyRequests: Row & Record<string, unknown>;
  }
}

interface ApplyForm {
  name?: string | null;
  reason?: string | null;
}

/** The number is the account's, whatever the form says. */
function applicationOf({ name, reason }: ApplyForm, { db, userId }: Context) {
  const user = db.of("users").get(userId);
  if (!reason?.trim()) throw new Refusal("NO_REASON", "请输入申请理由");
  return {
    userId,
    name: name || user?.name || "",
    mobile: user?.mobile ?? "",
    reason,
    status: "Unprocessed",
    applyTime: localTime(Date.now()),
  };
}

const placeOf = ({ regionCode }: { regionCode: string }) => regionOf(regionCode);

export default defineArea({
  query: {
    getCompanies: ({ name }, { db }) =>
      name ? db.of("companies").filter((company) => company.name.includes(name)) : [],
    checkVerificationCode: ({ mobile, code }, { db, userId }) => {
      const isRight = isRightCode(code);
      // Whoever has just shown that the phone is theirs may set a password without the old one.
      if (isRight && db.of("users").get(userId)?.mobile === mobile) {
        db.of("users").update(userId, { provenAt: Date.now() });
      }
      return isRight;
    },
    getVersionUpdates: ({ pageable }, { origin }) =>
      pageOf(
        versions.map((version) => ({ ...version, address: `${origin}/help/versions` })),
        pageable,
      ),
  },

  mutation: {
    companyCreateApply: ({ companyApply }, { db, userId }) => {
      if (!companyApply.companyName?.trim()) throw new Refusal("NO_NAME", "请填写企业名称");
      return db.of("companyRequests").insert({ ...companyApply, ownerId: userId });
    },
    staffDropOut: ({ staffId }, { db, userId }) => {
      const staff = db.of("staffs").get(staffId);
      if (staff?.userId !== userId) throw notAllowed();
      if (db.of("companies").get(staff.companyId)?.ownerUserId === userId) {
        throw new Refusal("IS_OWNER", "企业所有者不能退出企业");
      }
      return db.of("staffs").update(staffId, { isActive: false });
    },
    projectMemberDelete: ({ id }, { db, userId }) => {
      if (db.of("members").get(id)?.userId !== userId) throw notAllowed();
      db.of("members").update(id, { isActive: false });
      return true;
    },
    companyJoinApplyCreate: ({ form }, context) => {
      const { db, userId } = context;
      const { companyId } = form;
      if (!db.of("companies").get(companyId)) throw notFound("企业");
      const staffs = db.of("staffs").filter((staff) => staff.companyId === companyId);
      if (staffs.some((staff) => staff.userId === userId)) {
        throw new Refusal("ALREADY_JOINED", "您已加入该企业");
      }
      const isWaiting = db
        .of("joinApplies")
        .find(
          (apply) =>
            apply.userId === userId &&
            apply.companyId === companyId &&
            apply.status === "Unprocessed",
        );
      if (isWaiting) throw new Refusal("ALREADY_APPLIED", "您已提交申请，请等待审核");
      return db.of("joinApplies").insert({ ...applicationOf(form, context), companyId });
    },
    projectJoinApplyCreate: ({ form }, context) => {
      const { db } = context;
      if (!db.of("projects").get(form.projectId)) throw notFound("项目");
      const { projectId } = form;
      return db.of("projectApplies").insert({ ...applicationOf(form, context), projectId });
    },
    userEditSavePics: ({ savePics }, { db, userId }) => {
      db.of("users").update(userId, { savePics });
      return savePics;
    },
    userEditMobile: ({ newMobile: mobile, code }, { db, userId }) => {
      if (!isRightCode(code)) throw new Refusal("CODE_WRONG", "验证码错误或已过期");
      if (db.of("users").find((user) => user.mobile === mobile)) {
        throw new Refusal("MOBILE_EXISTS", "该手机号已注册");
      }
      return db.of("users").update(userId, { mobile });
    },
    userEditPwdForKep: ({ id, newPwd, oldPwd }, { db, userId }) => {
      if (id !== userId) throw notAllowed();
      if (db.of("users").get(userId)?.password !== oldPwd) {
        throw new Refusal("PASSWORD_WRONG", "旧密码错误");
      }
      return db.of("users").update(userId, { password: newPwd });
    },
  },

  types: { Company: { region: placeOf }, Project: { region: placeOf } },
});
