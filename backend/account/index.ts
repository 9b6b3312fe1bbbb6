/*
 * Puts the account area together: its seed, its task for each minute, its queries and mutations,
 * and the fields it adds to types such as Company, Staff and ProjectMember. Requests to join are
 * stored as Unprocessed and announced to whoever decides on them, while requests for new companies
 * wait in `companyRequests` until `everyMinute` founds them. Users' own data, such as number and
 * password, is changed here as well. Resolvers share the tables in `db` and refuse by throwing, so
 * checks come before the first change, except where joining an open company is reported by a
 * throw.
 */
import { type Context, defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { now } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { localTime } from "../core/localTime";
import { makeName, makeRandom } from "../core/random";
import { notify } from "../messaging/notify";
import { letGo } from "../organisation/management";
import { companyApplications, groupsOf, projectApplications } from "../people/applications";
import { isRightCode } from "../people/codes";
import { companyFields, userFields } from "../people/fields";
import type { CompanyRow, MemberRow, StaffRow } from "../people/records";
import { regionOf } from "../people/region";
import { newUser } from "../people/seed";
import { applicationMutation, applicationsOf, staffRights } from "./applicationSettings";
import { companyMutation, foundCompany, joinCompany } from "./companies";
import { appConfigsOf, memberRights } from "./memberRights";
import { memberMutation, memberQuery } from "./members";
import type { ProjectApplyRow } from "./records";

const DAY = 86_400_000;

/**
 * The ids follow the position in the list: 1.0.0 gets "1" and 1.2.0 gets "3". A new version
 * belongs at the end, or the ids of those after it shift.
 */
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

/** What the demonstration's companies and projects have beside what others know of them. */
function seed(db: Database) {
  // Runs before the open company below is founded, so that one doesn't get these two fields.
  for (const company of db.of("companies").all()) {
    Object.assign(company, { staffSize: "Level_4", funType: ["Build", "MunicipalPublic"] });
  }
  // The founder has to be in `users` first, because `foundCompany` looks the owner up and throws
  // if there is none.
  const founder = newUser({ mobile: "13800000006", name: "沈立群" });
  foundCompany(db, {
    name: "城安工程咨询有限公司",
    ownerUserId: db.of("users").insert(founder).id,
    openJoinFlag: true,
  });
  for (const member of db.of("members").all()) {
    // A member's only record starts with the project's planned start; without a project the date
    // is undefined.
    const inDate = db.of("projects").get(member.projectId)?.planStart;
    member.inOutRecords = [{ inDate }];
  }
  // Takes the last member of project 1 who has no account and is no manager; if there is none,
  // nothing is marked.
  const lent = db
    .of("members")
    .filter(({ projectId, userId, manager }) => projectId === "1" && !userId && !manager)
    .at(-1);
  if (lent) lent.transferFlag = true;
  const random = makeRandom(77);
  for (const project of db.of("projects").all().slice(0, 2)) {
    // Counts down so that the oldest request is inserted first: three days ago, then two, then
    // one. Two projects thus get six requests at most. The random part added to 13600000000 has
    // eight digits at most, so each number keeps eleven digits and begins with 136.
    for (let day = 3; day > 0; day -= 1) {
      db.of("projectApplies").insert({
        projectId: project.id,
        userId: "",
        name: makeName(random),
        mobile: String(13600000000 + random.upTo(99_999_999)),
        reason: "调入本项目，请通过",
        status: "Unprocessed",
        applyTime: localTime(Date.now() - day * DAY),
      });
    }
  }
}

interface ApplyForm {
  name?: string | null;
  reason?: string | null;
}

/** The number is the account's, whatever the form says. */
function applicationOf({ name, reason }: ApplyForm, { db, userId }: Context) {
  // The form's name wins if it has one, else the account's is used. A missing or blank reason is
  // refused, and since callers build the request before they insert it, nothing is stored then.
  const user = db.of("users").get(userId);
  if (!reason?.trim()) throw new Refusal("NO_REASON", "请输入申请理由");
  return {
    userId,
    name: name || user?.name || "",
    mobile: user?.mobile ?? "",
    reason,
    status: "Unprocessed",
    applyTime: now(),
  };
}

const placeOf = ({ regionCode }: { regionCode: string }) => regionOf(regionCode);

/**
 * The seed reads companies, projects and members, so the areas that fill those tables are listed
 * in `after`.
 */
export default defineArea({
  after: ["people", "project", "organisation"],
  seed,

  // Nobody is there to read requests for new companies.
  everyMinute: (db) => {
    // `id` is split off so that the company doesn't take over the request's id. The rest already
    // has the names of a company's fields and goes to `foundCompany` as it is.
    for (const { id, ...request } of db.of("companyRequests").all()) {
      foundCompany(db, request);
      // Removed only once the company exists; a request left here would found another one a minute
      // later.
      db.of("companyRequests").delete(id);
    }
  },

  query: {
    ...memberQuery,
    // Finds the text anywhere in a name. Without a name the list is empty rather than holding all
    // companies.
    getCompanies: ({ name }, { db }) =>
      name ? db.of("companies").filter((company) => company.name.includes(name)) : [],
    checkVerificationCode: ({ mobile, code }, { db, userId }) => {
      // The answer depends on the code alone. The number matters only for the mark below, which is
      // set just when it is the caller's own.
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
    ...companyMutation,
    ...memberMutation,
    ...applicationMutation,
    companyCreateApply: ({ companyApply }, { db, userId }) => {
      if (!companyApply.companyName?.trim()) throw new Refusal("NO_NAME", "请填写企业名称");
      // `companyName` becomes `name` here, which lets `everyMinute` hand the stored row on without
      // translating it.
      const { companyName: name, regionCode, staffSize, funType } = companyApply;
      const company = { name, regionCode, staffSize, funType, ownerUserId: userId };
      return db.of("companyRequests").insert(company);
    },
    staffDropOut: ({ staffId }, { db, userId }) => {
      const staff = db.of("staffs").get(staffId);
      // Also covers an id without a staff row: undefined is not the caller's id, so the refusal
      // comes before `staff` is used.
      if (staff?.userId !== userId) throw notAllowed();
      // An owner has to hand the company over with `companyChangeOwner` before leaving, else it
      // would have an owner who isn't on its staff.
      if (db.of("companies").get(staff.companyId)?.ownerUserId === userId) {
        throw new Refusal("IS_OWNER", "企业所有者不能退出企业");
      }
      return letGo(db, staff);
    },
    companyJoinApplyCreate: ({ form }, context) => {
      const { db, userId } = context;
      const { companyId } = form;
      const company = db.of("companies").get(companyId);
      if (!company) throw notFound("企业");
      const staffs = db.of("staffs").filter((staff) => staff.companyId === companyId);
      // Only active rows count, so somebody whose row is no longer active may apply again.
      if (staffs.some((staff) => staff.userId === userId && staff.isActive)) {
        throw new Refusal("ALREADY_JOINED", "您已加入该企业");
      }
      // Only an undecided request stands in the way; once it has another status, a new one can be
      // made.
      const isWaiting = db
        .of("joinApplies")
        .find(
          (apply) =>
            apply.userId === userId &&
            apply.companyId === companyId &&
            apply.status === "Unprocessed",
        );
      if (isWaiting) throw new Refusal("ALREADY_APPLIED", "您已提交申请，请等待审核");
      const user = db.of("users").get(userId);
      // Joins at once and then throws JOIN_SUCCESS, which tells the app that no request is
      // waiting. This comes before `applicationOf`, so an open company takes people even without a
      // reason.
      if (company.openJoinFlag && user) {
        joinCompany(db, companyId, user);
        throw new Refusal("JOIN_SUCCESS", `您已加入${company.name}`);
      }
      const apply = db.of("joinApplies").insert({ ...applicationOf(form, context), companyId });
      // `keyId` ties the notice to the request it is about. Only the owner is told here, whereas a
      // project tells its managers.
      notify(db, company.ownerUserId, {
        type: "CompanyStaffJoinApply",
        msgName: "组织管理",
        title: "您有新的加入申请待审核",
        content: `${apply.name}申请加入${company.name}`,
        keyId: apply.id,
        companyId,
      });
      return apply;
    },
    projectJoinApplyCreate: ({ form }, context) => {
      const { db, userId } = context;
      const { projectId } = form;
      const project = db.of("projects").get(projectId);
      if (!project) throw notFound("项目");
      const members = db.of("members").filter((member) => member.projectId === projectId);
      // Any member row counts here; there is no test for active ones as there is for a company's
      // staff.
      if (members.some((member) => member.userId === userId)) {
        throw new Refusal("ALREADY_JOINED", "您已加入该项目");
      }
      const isWaiting = db
        .of("projectApplies")
        .find(
          (apply) =>
            apply.userId === userId &&
            apply.projectId === projectId &&
            apply.status === "Unprocessed",
        );
      if (isWaiting) throw new Refusal("ALREADY_APPLIED", "您已提交申请，请等待审核");
      const apply = db.of("projectApplies").insert({ ...applicationOf(form, context), projectId });
      // Each manager gets a notice of their own about the same request. A project without managers
      // still stores the request, but tells nobody.
      for (const { userId: managerId } of members.filter(({ manager }) => manager)) {
        notify(db, managerId, {
          type: "ProjectMemberJoinApply",
          msgName: "项目成员",
          title: "您有新的加入申请待审核",
          content: `${apply.name}申请加入${project.name}`,
          keyId: apply.id,
          companyId: project.companyId,
        });
      }
      return apply;
    },
    userEditSavePics: ({ savePics }, { db, userId }) => {
      db.of("users").update(userId, { savePics });
      return savePics;
    },
    userEditMobile: ({ newMobile: mobile, code }, { db, userId }) => {
      if (!isRightCode(code)) throw new Refusal("CODE_WRONG", "验证码错误或已过期");
      // The search includes the caller, so sending the present number again is refused as well.
      if (db.of("users").find((user) => user.mobile === mobile)) {
        throw new Refusal("MOBILE_EXISTS", "该手机号已注册");
      }
      // Colleagues find the new number in their contacts.
      for (const row of [...db.of("staffs").all(), ...db.of("members").all()]) {
        // Staff and member rows hold copies of the number, so all of the user's rows are changed,
        // across companies and projects. Requests already sent keep the old one and are tied to
        // the account by `userId`.
        if (row.userId === userId) row.mobile = mobile;
      }
      return db.of("users").update(userId, { mobile });
    },
    userEditPwdForKep: ({ id, newPwd, oldPwd }, { db, userId }) => {
      // The id in the form must be the caller's own; it can't be used to choose another account.
      if (id !== userId) throw notAllowed();
      if (db.of("users").get(userId)?.password !== oldPwd) {
        throw new Refusal("PASSWORD_WRONG", "旧密码错误");
      }
      return db.of("users").update(userId, { password: newPwd });
    },
  },

  types: {
    Company: {
      region: placeOf,
      // `orgId` picks whose settings are shown: those of one organisation or, when it is missing,
      // of the company as a whole.
      applications: (company: CompanyRow, { orgId }, context) =>
        applicationsOf(company, orgId, context),
    },
    FoundCompany: { region: placeOf, logo: companyFields.logo, logoUrl: companyFields.logoUrl },
    FoundRegion: { parent: ({ code }: { code: string }) => regionOf(code.slice(0, 4)) },
    SavedCompany: {
      logo: companyFields.logo,
      owner: companyFields.owner,
      myPose: companyFields.myPose,
      myStaff: companyFields.myStaff,
    },
    MemberAccount: { avatar: userFields.avatar },
    Project: { region: placeOf },
    Position: { appConfigs: appConfigsOf },
    Staff: {
      myCompanyApps: (staff: StaffRow, _, context) => staffRights(staff, context),
      // Groups the same rights that `myCompanyApps` lists, so the two fields can't disagree about
      // what a person sees.
      myCompanyAppGroups: (staff: StaffRow, _, context) =>
        groupsOf(companyApplications, staffRights(staff, context)),
    },
    ProjectMember: {
      myProjectApps: (member: MemberRow, _, context) => memberRights(member, context),
      myProjectAppGroups: (member: MemberRow, _, context) =>
        groupsOf(projectApplications, memberRights(member, context)),
    },
    ProjectJoinApply: {
      // Read from the account when asked for, so a picture changed after the request shows up.
      // Where no account is found, there is none.
      avatar: (row: ProjectApplyRow, _, { db }) => db.of("users").get(row.userId)?.avatar,
    },
  },
});
