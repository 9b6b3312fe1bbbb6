/*
 * Offers courses, their catalogues and each staff member's own list of courses. A course or
 * catalogue with an empty companyId is a recommended one, open to everybody, while the others need
 * the caller to work in that company. Entries of the own list point to courses by id and are open
 * only to those who pass mustBeOwn. Files and covers get their signed addresses when they are
 * asked for.
 */
import type { AreaPart, Context } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { now } from "../core/days";
import { notFound, Refusal } from "../core/errors";
import { store } from "../files/store";
import { mustWorkIn, staffOf } from "../people/rights";
import type { CourseRow, FileRow, SelfCourseRow } from "./records";
import { mustBeOwn } from "./staff";

interface Node {
  id: string;
  parentId: string;
  name: string;
  isRecommend: boolean;
  children: Node[];
}

/**
 * Returns what lies below the parent, not the parent itself, and calls itself for each child until
 * a catalogue has none.
 */
const treeBelow = (db: Database, companyId: string, parentId: string): Node[] =>
  db
    .of("collegeCatalogs")
    .filter((catalog) => catalog.companyId === companyId && catalog.parentId === parentId)
    .map(({ id, name }) => ({
      id,
      parentId,
      name,
      isRecommend: companyId === "",
      children: treeBelow(db, companyId, id),
    }));

/** Whether a catalogue is one of these or lies below one. */
function isWithin(db: Database, catalogId: string, ids: string[]): boolean {
  // Climbs from the catalogue to its parents: with ids ["3"], catalogue "7" under "3" fails here
  // at first and succeeds on the next call.
  if (ids.includes(catalogId)) return true;
  const parent = db.of("collegeCatalogs").get(catalogId)?.parentId;
  // A parent of "0" or a missing catalogue ends the climb.
  return parent !== undefined && parent !== "0" && isWithin(db, parent, ids);
}

/** A course that the caller may see: a recommended one or one of a company they work in. */
function courseOf(id: string, context: Context): CourseRow {
  const course = context.db.of("collegeCourses").get(id);
  if (!course) throw notFound("课程");
  // A recommended course has no company to check.
  if (course.companyId) mustWorkIn(course.companyId, context);
  return course;
}

function selfCourseOf(id: string, context: Context): SelfCourseRow {
  const entry = context.db.of("selfCourses").get(id);
  if (!entry) throw notFound("课程");
  // The entry names its owner, so it has to be found before the check.
  mustBeOwn(entry.staffId, context);
  return entry;
}

export const coursePart: AreaPart = {
  query: {
    getCollegeCourses: (query, context) => {
      const { db } = context;
      const { name, isRecommend, isPublish, catalogIds, pageable } = query;
      // isRecommend wins over a companyId sent along with it, and without either the recommended
      // courses are listed.
      const companyId = isRecommend ? "" : (query.companyId ?? "");
      if (companyId) mustWorkIn(companyId, context);
      // isPublish filters only when it is a boolean, so false asks for the unpublished ones, while
      // null or nothing leaves both in.
      const found = db
        .of("collegeCourses")
        .filter((course) => course.companyId === companyId)
        .filter((course) => typeof isPublish !== "boolean" || course.isPublish === isPublish)
        .filter((course) => !name || course.name.includes(name))
        .filter((course) => !catalogIds?.length || isWithin(db, course.catalogId, catalogIds));
      return pageOf(found, pageable);
    },
    getCollegeCatalogTree: ({ companyId, catalogId, isRecommend }, context) => {
      if (!isRecommend) mustWorkIn(companyId ?? "", context);
      // Without a catalogId the tree starts at the top, whose id is "0".
      const tree = treeBelow(context.db, isRecommend ? "" : companyId, catalogId || "0");
      // The tree can be of any depth, and goes out as one string of JSON.
      return JSON.stringify(tree);
    },
    getCollegeCourse: ({ id }, context) => courseOf(id, context),
    getCollegeSelfCourses: ({ staffId, isHistory, courseName, pageable }, context) => {
      mustBeOwn(staffId, context);
      const found = context.db
        .of("selfCourses")
        .filter((entry) => entry.staffId === staffId && entry.isHistory === isHistory)
        .filter(({ courseId }) => {
          const course = context.db.of("collegeCourses").get(courseId);
          // An entry whose course no longer exists is left out, even without a name to search for.
          return course !== undefined && (!courseName || course.name.includes(courseName));
        });
      return pageOf(found, pageable);
    },
    getCollegeSelfCourseTotal: ({ staffId }, context) => {
      mustBeOwn(staffId, context);
      // Counts current entries and those in the history alike.
      return context.db.of("selfCourses").filter((entry) => entry.staffId === staffId).length;
    },
    getCollegeSelfCourse: ({ id }, context) => selfCourseOf(id, context),
  },

  mutation: {
    collegeSelfCourseCreate: ({ form: { staffId, courseIds } }, context) => {
      mustBeOwn(staffId, context);
      if (!courseIds?.length) throw new Refusal("NO_COURSE", "请选择课程");
      const entries = context.db.of("selfCourses");
      for (const courseId of courseIds) {
        // Called for its checks alone: it throws when the course is missing or belongs to a
        // company where the caller doesn't work.
        courseOf(courseId, context);
        // Looked up anew for each id, so one given twice is entered once. A course already in the
        // history stays there.
        const known = entries.find((row) => row.staffId === staffId && row.courseId === courseId);
        const fresh = { staffId, courseId, isHistory: false, createTime: now() };
        if (!known) entries.insert(fresh);
      }
      return true;
    },
    collegeSelfCourseMove: ({ id, isHistory }, context) =>
      Object.assign(selfCourseOf(id, context), { isHistory }),
    // selfCourseOf refuses other people's entries before anything is deleted.
    collegeSelfCourseDelete: ({ id }, context) =>
      context.db.of("selfCourses").delete(selfCourseOf(id, context).id),
  },

  types: {
    CollegeCourse: {
      // A course without a cover keeps its empty value, so no address is signed for nothing.
      coverUrl: ({ coverUrl }: CourseRow, _, { origin }) =>
        coverUrl && store.signedAddressOf(coverUrl, origin),
      isTest: () => false,
      isRecommend: ({ companyId }: CourseRow) => companyId === "",
      selfCourseTaskId: ({ id, companyId }: CourseRow, args, context) => {
        // A recommended course is asked for without a company: any of the asker's own counts.
        const within = args.companyId || companyId;
        // staffOf may find nobody; the search below allows for that, and the answer is then null.
        const own = within
          ? [staffOf(within, context)]
          : context.db.of("staffs").filter(({ userId }) => userId === context.userId);
        const entry = context.db
          .of("selfCourses")
          .find((row) => row.courseId === id && own.some((staff) => staff?.id === row.staffId));
        return entry?.id ?? null;
      },
    },
    CollegeFile: {
      uri: ({ uri }: FileRow, _, { origin }) => store.signedAddressOf(uri, origin),
      // Only files of type "Other" have a preview page. The uri is encoded because it travels as a
      // single query parameter.
      previewUri: ({ uri, fileType }: FileRow, _, { origin }) =>
        fileType === "Other" ? `${origin}/console/preview?file=${encodeURIComponent(uri)}` : null,
    },
  },
};
