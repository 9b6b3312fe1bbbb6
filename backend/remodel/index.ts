/*
 * Keeps the records of what was installed in a project's villages, and offers the villages and
 * houses to choose from. Saving a draft and submitting both run through one function, which checks
 * the form, then the right to change a known record, and then merges or inserts. Changing and
 * deleting share the same check of rights. Once submitted, a record cannot be saved as a draft
 * again.
 */
import { type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import { isWithin, now } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { projectFields } from "../people/fields";
import { memberRef } from "../people/memberRef";
import { mustBelong, seen } from "../people/rights";
import type { InstallRow } from "./records";
import { seedInstalls } from "./seed";

/**
 * Without an id the form describes a new record.
 */
type Form = Partial<Omit<InstallRow, "id">> & { id?: string };

interface Query {
  projectId?: string;
  isCommit?: boolean;
  checkUserId?: string;
  startDate?: string;
  endDate?: string;
  pageable?: Pageable;
}

/**
 * Each type is measured by one field: a "Pipe" with length 0 is refused, and so is a "Device"
 * without a house. An unknown type finds no measure and is refused too.
 */
function check(form: Form) {
  const { installType, residentId, installLength, installCount } = form;
  const measure = { Device: residentId, Pipe: installLength, SurgeBox: installCount };
  const missing = !form.villageId || !measure[installType as keyof typeof measure];
  if (missing) throw new Refusal("INSTALL_INCOMPLETE", "请完善安装信息");
}

/** Whoever wrote, committed or checks a record may change it, and so may the project's manager. */
function changeable(id: string, context: Context) {
  const install = context.db.of("installs").get(id);
  if (!install) throw notFound("安装记录");
  const member = mustBelong(install.projectId, context);
  const people = [install.commitUserId, install.checkUserId];
  // Two kinds of id meet here: the writer is stored as a user id, the committer and checker as
  // member ids.
  const isTheirs = install.userId === context.userId || people.includes(member.id);
  if (!isTheirs && !member.manager) throw notAllowed();
  return install;
}

function save({ id, ...form }: Form, isCommit: boolean, context: Context) {
  check(form);
  const { db, userId } = context;
  const known = id ? changeable(id, context) : null;
  // Submitting again is allowed and renews the committer and the time; only the way back to a
  // draft is closed.
  if (known?.isCommit && !isCommit) throw new Refusal("ALREADY_COMMITTED", "安装记录已提交");
  // The stored project goes before the one in the form, so an edit cannot move a record to another
  // project.
  const member = mustBelong(known?.projectId ?? form.projectId, context);
  const committed = {
    isCommit,
    commitUserId: isCommit ? member.id : "",
    commitTime: isCommit ? now() : "",
  };
  // The project and the commit fields come after the form, so whatever the client sent for them is
  // overwritten.
  const fields = { ...form, projectId: member.projectId, ...committed };
  return known
    ? Object.assign(known, fields)
    : db.of("installs").insert({ ...(fields as InstallRow), userId });
}

export default defineArea({
  after: ["project"],
  seed: seedInstalls,
  behindIds: { village: "townVillages", resident: "residents" },

  query: {
    getTownVillage: ({ projectId }, { db }) =>
      db.of("townVillages").filter((village) => village.projectId === projectId),
    getResidentPage: ({ query }, { db }) => {
      const houses = db.of("residents").filter(({ villageId }) => villageId === query.villageId);
      // Only submitted records take a house off the list; a draft leaves it open for choice.
      const equipped = new Set(
        db
          .of("installs")
          .filter(({ isCommit }) => isCommit)
          .map(({ residentId }) => residentId),
      );
      const isOpen = ({ id }: { id: string }) => query.isContainInstall || !equipped.has(id);
      return pageOf(houses.filter(isOpen), query.pageable);
    },
    // A record that is gone answers as an empty object, so its fields read null and no error is
    // raised.
    getInstall: ({ id }, context) => seen(context.db.of("installs").get(id), context) ?? {},
    getInstallPage: ({ query }: { query?: Query }, { db }) => {
      // What is left over, the start and end date, goes to the day filter as it is.
      const { projectId, isCommit, checkUserId, pageable, ...days } = query ?? {};
      const rows = db
        .of("installs")
        .filter(
          (install) =>
            install.projectId === projectId &&
            (typeof isCommit !== "boolean" || install.isCommit === isCommit) &&
            (!checkUserId || install.checkUserId === checkUserId) &&
            isWithin(install.installTime, days),
        );
      return pageOf(rows, pageable);
    },
  },

  mutation: {
    saveInstall: ({ install }, context) => save(install, false, context),
    submitInstall: ({ install }, context) => save(install, true, context),
    delInstall: ({ id }, context) => context.db.of("installs").delete(changeable(id, context).id),
  },

  types: {
    InstallProject: { myMember: projectFields.myMember },
    Install: {
      checkUser: (install: InstallRow, _, { db }) => memberRef(db, install.checkUserId),
      commitUser: (install: InstallRow, _, { db }) => memberRef(db, install.commitUserId),
    },
  },
});
