/*
 * Puts the people area together: its seed, its sign-in paths, the tables behind id fields, the
 * reads of users and projects, and the changes to one's own account. The computed fields of the
 * object types come from the resolvers in fields. Both mutations compare the id they are given
 * with the asker's and refuse another's.
 */
import { defineArea } from "../core/area";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { companyFields, projectFields, userFields } from "./fields";
import { managedDepartments } from "./managedDepartments";
import { seedPeople } from "./seed";
import { signInPaths } from "./signIn";

export default defineArea({
  seed: seedPeople,
  http: signInPaths,
  behindIds: {
    user: "users",
    company: "companies",
    staff: "staffs",
    department: "departments",
    parent: "departments",
    project: "projects",
    member: "members",
    auditMember: "members",
    position: "positions",
  },

  query: {
    getUserSignatureUrl: ({ id }, { db }) => db.of("users").get(id)?.signatureUrl ?? "",
    getUser: ({ id }, { db, userId }) => {
      // With no id, the asker's own account is meant.
      const user = db.of("users").get(id || userId);
      if (user) return user;
      // The app signs out on this code: it speaks of the asker's own account alone.
      throw id && id !== userId ? notFound("用户") : new Refusal("USERID_NOT_FOUND", "用户不存在");
    },
    getProject: ({ id }, { db }) => db.of("projects").get(id),
    getCompanyStaffManageDeptIds: ({ code, staffId }, context) => {
      const staff = context.db.of("staffs").get(staffId);
      // An unknown staff id gives an empty list, not an error.
      return staff ? managedDepartments(staff, code, context) : [];
    },
  },

  mutation: {
    userEditSignatureUrl: ({ userId: id, signatureUrl, signatureMode }, { db, userId }) => {
      if (id !== userId) throw notAllowed();
      return db.of("users").update(id, { signatureUrl, signatureMode });
    },
    // The id may be left out here, unlike for the signature; the update goes by the asker's id
    // either way.
    userActive: ({ id }, { db, userId }) => {
      if (id && id !== userId) throw notAllowed();
      return db.of("users").update(userId, { isActive: true });
    },
  },

  types: {
    User: userFields,
    Company: companyFields,
    Project: projectFields,
  },
});
