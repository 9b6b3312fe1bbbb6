/*
 * Answers the queries and mutations about a project's members, its posts and the applications to
 * join it. The mutations check the caller's right to manage the project, find the row that is
 * meant, and refuse or change it. Small guards do that work where several steps share it, and they
 * return the row so that the resolver can write on it directly. Somebody becomes a member either
 * by direct entry or by an approved application, and both ways go through the same checks on post
 * and mobile number. The only state is in the database tables that the context carries.
 */
import type { AreaPart, Context } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { now, today } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { applicationOf, projectApplications } from "../people/applications";
import type { MemberRow, PositionRow } from "../people/records";
import { mayManageProject } from "../project/rights";

const membersOf = (db: Database, projectId: string) =>
  db.of("members").filter((member) => member.projectId === projectId);

/** A member holds a post of the member's own project. */
function needPost(db: Database, projectId: string, positionId?: string | null) {
  // No post at all is accepted. An unknown id gives undefined here, so it is refused in the same
  // way as a post of another project.
  if (positionId && db.of("positions").get(positionId)?.projectId !== projectId) {
    throw notFound("岗位");
  }
}

/** Someone with this number; their account is found by it. */
function enter(
  { db }: Context,
  form: Pick<MemberRow, "projectId" | "name" | "mobile"> & Partial<MemberRow>,
) {
  needPost(db, form.projectId, form.positionId);
  // The mobile number identifies a member within one project; the same number may join others.
  // Leaving clears the member's projectId, so whoever left is not found here and can be entered
  // again.
  if (membersOf(db, form.projectId).some(({ mobile }) => mobile === form.mobile)) {
    throw new Refusal("MEMBER_ALREADY_EXISTS", "该成员已加入项目");
  }
  // The defaults come before the form, so any field that the form carries replaces them, userId
  // included. A key that is present but undefined would replace its default too.
  return db.of("members").insert({
    positionId: "",
    manager: false,
    isActive: true,
    isShowMobile: true,
    dutyFlag: true,
    userId: db.of("users").find(({ mobile }) => mobile === form.mobile)?.id ?? "",
    ...form,
  });
}

/**
 * The project comes from the stored member and not from the request, so the right is checked where
 * the member really belongs.
 */
function memberToChange(id: string, context: Context) {
  const member = context.db.of("members").get(id);
  if (!member) throw notFound("成员");
  mayManageProject(member.projectId, context);
  return member;
}

/**
 * The caller names the project, so two checks are needed: the right to manage it, and that the
 * post is part of it. Without the second, a manager of one project could change a post of another.
 */
function ownPost(id: string, projectId: string, context: Context) {
  mayManageProject(projectId, context);
  const post = context.db.of("positions").get(id);
  if (post?.projectId !== projectId) throw notFound("岗位");
  return post;
}

function applyToDecide(id: string, projectId: string, context: Context) {
  mayManageProject(projectId, context);
  const apply = context.db.of("projectApplies").get(id);
  if (apply?.projectId !== projectId) throw notFound("申请");
  // An application is decided once. A second approval or rejection stops here, before anything is
  // entered or overwritten.
  if (apply.status !== "Unprocessed") throw new Refusal("ALREADY_DONE", "该申请已处理");
  return apply;
}

/** A new post sees whatever nobody has decided for it. */
const newRights = (chosen: PositionRow["appCodes"] | null) =>
  projectApplications.map(
    ({ code }) => chosen?.find((right) => right.code === code) ?? { code, roleType: "Visible" },
  );

export const memberQuery: AreaPart["query"] = {
  // Heads are counted from the members at each call, so no stored total has to be kept right when
  // somebody joins, moves or leaves.
  getPositionGroup: ({ projectId }, { db }) =>
    db
      .of("positions")
      .filter((post) => post.projectId === projectId)
      .map(({ id, name }) => ({
        id,
        title: name,
        staffNum: membersOf(db, projectId).filter((member) => member.positionId === id).length,
      })),
  getMicroApplications: () => projectApplications.map(({ code }) => applicationOf(code)),
  // A filter that is left out lets every row through. Name and mobile match on any part, so "138"
  // finds each number that contains it, while the status must be equal.
  getProjectJoinApplies: ({ projectId, name, mobile, status, pageable }, context) => {
    mayManageProject(projectId, context);
    const applies = context.db
      .of("projectApplies")
      .filter((row) => row.projectId === projectId && (!status || row.status === status))
      .filter((row) => row.name.includes(name ?? "") && row.mobile.includes(mobile ?? ""));
    return pageOf(applies, pageable);
  },
  getProjectJoinApply: ({ id }, context) => {
    const apply = context.db.of("projectApplies").get(id);
    // Applicants may read their own application; anybody else has to manage the project. An
    // unknown id gives null and no refusal.
    if (apply && apply.userId !== context.userId) mayManageProject(apply.projectId, context);
    return apply ?? null;
  },
};

export const memberMutation: AreaPart["mutation"] = {
  projectMemberCreate: ({ projectMember: form }, context) => {
    mayManageProject(form.projectId, context);
    return enter(context, form);
  },
  // The id and projectId are taken out of the form, so an edit can neither rename the row's key
  // nor move the member to another project. The post is checked against the stored project for the
  // same reason.
  projectMemberEdit: ({ projectMember: { id, projectId: _, ...form } }, context) => {
    const member = memberToChange(id, context);
    needPost(context.db, member.projectId, form.positionId);
    return Object.assign(member, form);
  },
  projectMemberDelete: ({ id }, context) => {
    const { db, userId } = context;
    const member = db.of("members").get(id);
    if (!member) throw notFound("成员");
    // Members may take themselves out; removing somebody else needs the right to manage.
    if (member.userId !== userId) mayManageProject(member.projectId, context);
    if (member.manager) throw new Refusal("IS_MANAGER", "项目管理员不能退出项目");
    // Records go on naming whoever has left.
    db.of("members").update(id, { isActive: false, projectId: "" });
    return true;
  },

  // isSystem is set after the form's fields, so a request cannot make a system post. If the form
  // chooses a right for one application, the others are filled in as "Visible".
  projectPositionCreate: ({ projectPosition: form }, context) => {
    mayManageProject(form.projectId, context);
    return context.db
      .of("positions")
      .insert({ ...form, appCodes: newRights(form.appCodes), isSystem: false });
  },
  projectPositionEdit: ({ projectPosition: { id, projectId, name, appCodes } }, context) => {
    const post = ownPost(id, projectId, context);
    // A system post keeps its name whatever was sent, but its rights can still change. The list of
    // rights replaces the old one as a whole.
    return Object.assign(post, { appCodes, name: post.isSystem ? post.name : name });
  },
  projectPositionDelete: ({ projectId, id }, context) => {
    if (ownPost(id, projectId, context).isSystem) throw notAllowed();
    // Deleting a post that is still held would leave members with a positionId that leads nowhere.
    if (membersOf(context.db, projectId).some((member) => member.positionId === id)) {
      throw new Refusal("POST_IN_USE", "该岗位下有项目成员，不能删除");
    }
    return context.db.of("positions").delete(id);
  },

  projectJoinApplyApprove: ({ projectId, applyId }, context) => {
    const apply = applyToDecide(applyId, projectId, context);
    const { name, mobile } = apply;
    // The userId is passed on only where the application has one. An empty one would replace the
    // account that enter finds by the mobile number.
    const account = apply.userId ? { userId: apply.userId } : {};
    const inDate = today();
    // The member is entered before the application is marked. If enter refuses, for instance
    // because the number has already joined, the application stays undecided and can still be
    // rejected.
    const member = enter(context, {
      projectId,
      name,
      mobile,
      ...account,
      inOutRecords: [{ inDate }],
    });
    Object.assign(apply, { status: "Approved", auditTime: now() });
    return member;
  },
  projectJoinApplyReject: ({ projectId, applyId, reason }, context) =>
    Object.assign(applyToDecide(applyId, projectId, context), {
      status: "Rejected",
      rejectDesc: reason,
      auditTime: now(),
    }),
};
