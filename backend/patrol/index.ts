/*
 * Defines the patrol area: its seed, a shared web page, queries, mutations and the resolvers for
 * nested fields. List queries narrow the patrols by project and kind, then by the caller's
 * filters, and cut out a page last. Mutations are handed on to the saving code, while the
 * resolvers turn the ids stored in a sheet into members, works and problems when a query asks for
 * them.
 */
import { type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import { dayOf, isWithin, today } from "../core/days";
import { escapeHtml, sendPage } from "../core/http";
import { projectFields } from "../people/fields";
import { memberRef } from "../people/memberRef";
import { memberOf, seen } from "../people/rights";
import { problemsOf, workIdOf, workRef } from "../problems/records";
import {
  listedPatrols,
  type PatrolRow,
  rangeOf,
  recentEntries,
  type SafetyCheck,
  type WorkFace,
  worksOf,
} from "./records";
import { deletePatrol, saveDangerousPatrol, savePatrol, sourceTypeOf } from "./save";
import { seedPatrols } from "./seed";

interface Query {
  projectId?: string;
  patrolManId?: string;
  isTody?: boolean;
  isCommit?: boolean;
  isDangerous?: boolean;
  dangerTypeId?: string;
  unitEngineerId?: string;
  startDate?: string;
  endDate?: string;
  pageable?: Pageable;
}

/** The filters that every list of patrols knows; an empty one lets all through. */
function matches(patrol: PatrolRow, query: Query) {
  // Only a real boolean filters by isCommit, because false is a meaningful choice: it lists the
  // drafts, while undefined or null lists both. A unit matches if at least one work face lies in
  // it.
  const { patrolManId, isCommit, unitEngineerId } = query;
  return (
    (!patrolManId || patrol.patrolManId === patrolManId) &&
    (typeof isCommit !== "boolean" || patrol.isCommit === isCommit) &&
    (!unitEngineerId || patrol.workFace.some((face) => face.unitEngineerId === unitEngineerId)) &&
    (!query.isTody || dayOf(patrol.startDate) === today()) &&
    isWithin(patrol.startDate, query)
  );
}

function listPatrols({ db }: Context, query: Query) {
  // One work of the wanted type is enough; ids that lead to no dangerous work are passed over.
  const ofType = (patrol: PatrolRow) =>
    !query.dangerTypeId ||
    worksOf(patrol).some((id) => db.of("dangerousWorks").get(id)?.typeId === query.dangerTypeId);
  const rows = listedPatrols(db, query.projectId, query.isDangerous).filter(
    (patrol) => matches(patrol, query) && ofType(patrol),
  );
  return pageOf(rows, query.pageable);
}

/**
 * Searches ordinary sheets as well as dangerous ones, since either may hold a safety check that
 * names the work.
 */
const patrolsOfWork = ({ id }: { id: string }, query: Query, { db }: Context) =>
  db.of("patrols").filter((patrol) => worksOf(patrol).includes(id) && matches(patrol, query));

const workOf = (check: SafetyCheck, { db }: Context) => workRef(db, workIdOf(check));

export default defineArea({
  after: ["dangerous", "problems", "builders", "drafts"],
  seed: seedPatrols,

  http: ({ db }) => ({
    "/share/patrol": (_, response, url) => {
      // The key is the last segment of the path, so "/share/patrol/abc" gives "abc"; a query
      // string isn't part of the pathname.
      const key = url.pathname.split("/").at(-1);
      const patrol = db.of("patrols").find((row) => row.shareKey === key);
      // Places and operations are text that members typed, so they are escaped before they go into
      // the page.
      const body = patrol
        ? `<p>${escapeHtml(rangeOf(db, patrol))}</p><p>${escapeHtml(patrol.startDate)}</p>`
        : "<p>该巡视已删除</p>";
      sendPage(response, "巡视记录", body);
    },
  }),

  query: {
    getProjectPatrol: ({ id }, context) => seen(context.db.of("patrols").get(id), context),
    // Without a patrolQuery there is no projectId to match, and the list comes out empty rather
    // than spanning all projects.
    getProjectPatrolList: ({ patrolQuery }, context) => listPatrols(context, patrolQuery ?? {}),
    searchRecentPatrolByKey: (query, { db }) => recentEntries(db, query),
    searchRecentByKey: ({ memberId, key }, { db }) => {
      const names = db
        .of("problems")
        .filter((problem) => problem.discoverPersonId === memberId)
        .filter((problem) => problem.hiddenDangerLevel === "General")
        .map((problem) => problem.hiddenTypeId ?? "")
        .filter((name) => name !== "" && name.includes(key));
      // Reversing puts the latest rows first, and a Set keeps the first place of each name: a, b,
      // c, a becomes a, c, b.
      return [...new Set(names.toReversed())].slice(0, 10);
    },
    sharePatrol: ({ id }, context) => {
      // The link is built only from a patrol that seen gives back; the page behind it asks for
      // nothing but the key.
      const patrol = seen(context.db.of("patrols").get(id), context);
      return patrol ? `${context.origin}/share/patrol/${patrol.shareKey}` : null;
    },
    checkUserIsProjectManager: ({ projectId }, context) =>
      memberOf(projectId, context)?.manager ?? false,
  },

  mutation: {
    projectPatrolCreate: ({ form }, context) => savePatrol(form, context),
    projectPatrolDelete: ({ id }, context) => deletePatrol(id, context),
    dangerousEngineerPatrolSave: ({ form }, context) => saveDangerousPatrol(form, false, context),
    dangerousEngineerPatrolCommit: ({ form }, context) => saveDangerousPatrol(form, true, context),
  },

  types: {
    PatrolProject: { myMember: projectFields.myMember },
    PatrolSheet: {
      // Deleting removes the row outright, so a sheet that can still be read is never a deleted
      // one.
      deleted: () => false,
      patrolMan: (patrol: PatrolRow, _, { db }) => memberRef(db, patrol.patrolManId),
      range: (patrol: PatrolRow, _, { db }) => rangeOf(db, patrol),
      // Has to name the same project, source type and id under which save files the problems, or
      // none are found.
      problems: (patrol: PatrolRow, _, { db }) =>
        problemsOf(db, {
          projectId: patrol.projectId,
          sourceType: sourceTypeOf(patrol),
          sourceId: patrol.id,
        }),
    },
    PatrolWorkFace: {
      conManager: (face: WorkFace, _, { db }) => db.of("buildChiefs").getAll(face.conManagerIds),
    },
    PatrolSafetyCheck: {
      hiddenDangerLevelName: (check: SafetyCheck) => check.hiddenDangerLevel,
      // Only at the "General" level is hiddenTypeId a readable name; for a dangerous work it is
      // the id of that work.
      hiddenTypeName: (check: SafetyCheck) =>
        check.hiddenDangerLevel === "General" ? check.hiddenTypeId : null,
      dangerousEngineer: (check: SafetyCheck, _, context) => workOf(check, context),
      dangerousEngineerType: (check: SafetyCheck, _, context) =>
        workOf(check, context)?.dangerousEngineerType,
    },
    PatrolCertificate: {
      name: ({ id }: { id: string }, _, { db }) => db.of("buildChiefs").get(id)?.name ?? "",
    },
    DangerousEngineer: {
      patrolRecords: (work, { query }, context) =>
        pageOf(patrolsOfWork(work, query ?? {}, context), query?.pageable),
      // Counts by start date and leaves drafts out, unlike patrolRecords, which includes them
      // unless its query says otherwise.
      todayPatrolNum: (work, _, context) =>
        patrolsOfWork(work, { isTody: true, isCommit: true }, context).length,
    },
  },
});
