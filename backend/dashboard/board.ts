/*
 * Answers what a project's board shows: problems, work faces, crews, machines, photos and
 * documents. Small helpers pick a project's rows for a period, `grouped` and `tally` condense
 * them, and the queries give them the shape that is asked for. `boardTypes` adds fields that are
 * worked out from their parent, so the briefing and the document counts start from the `projectId`
 * that `getProjectKanbanSupervises` returns.
 */
import { patrolDaysOf } from "../calendar/patrolDay";
import type { AreaPart } from "../core/area";
import type { Database } from "../core/database";
import { dayOf, isWithin, today } from "../core/days";
import type { DangerousWorkRow } from "../dangerous/records";
import { address } from "../files";
import { listedPatrols, type PatrolRow, rangeOf, worksOf } from "../patrol/records";
import { memberRef } from "../people/memberRef";
import type { ProblemRow } from "../problems/records";

interface Range {
  startDate?: string | null;
  endDate?: string | null;
}

const DAY = 86_400_000;
const SHOWN_DAYS = 7;
/**
 * The longest span that is still shown day by day; exactly 62 days between first and last still
 * is, as `timeline` asks for more than this.
 */
const MONTHS = 62 * DAY;

/** The days up to and with this one. */
const daysUpTo = (date: string) =>
  Array.from({ length: SHOWN_DAYS }, (_, at) =>
    new Date(Date.parse(date) - (SHOWN_DAYS - 1 - at) * DAY).toISOString().slice(0, 10),
  );

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/**
 * The days from the first of these to the last, or the months where that is long: single days say
 * nothing then. `length` is that of a point's name.
 */
function timeline(days: readonly string[]) {
  // Without a comparison function `sort` would order the numbers as text.
  const times = days.map((day) => Date.parse(day)).sort((a, b) => a - b);
  const [first = 0] = times;
  // Without any days `first` is 0 and the span becomes minus one day, which makes the array below
  // zero points long.
  const span = (times.at(-1) ?? first - DAY) - first;
  const length = span > MONTHS ? "yyyy-MM".length : "yyyy-MM-dd".length;
  // Days in between without an entry get a point too: from the 1st to the 3rd the span is two days
  // and gives three points. For months the steps are still days, so a name like "2024-05" comes up
  // many times and the set below keeps one of each.
  const points = Array.from({ length: span / DAY + 1 }, (_, at) =>
    new Date(first + at * DAY).toISOString().slice(0, length),
  );
  return { points: [...new Set(points)], length };
}

/** The entries by what `key` says of them, in the order of the first of each. */
function grouped<T>(list: readonly T[], key: (entry: T) => string) {
  // A Map is read in the order in which its keys were added, which gives the order promised above.
  // `key` runs twice for an entry and must answer the same both times.
  const groups = new Map<string, T[]>();
  for (const entry of list) groups.set(key(entry), [...(groups.get(key(entry)) ?? []), entry]);
  return [...groups];
}

/**
 * Patrols that are not committed stay out, so neither the faces nor the photos show them.
 */
const patrolsOf = (db: Database, projectId: string, range: Range) =>
  db
    .of("patrols")
    .filter((row) => row.projectId === projectId && row.isCommit && isWithin(row.startDate, range));

const sitesOf = (db: Database, projectId: string, range: Range) =>
  db
    .of("sites")
    .filter((row) => row.projectId === projectId && row.isCommit && isWithin(row.startTime, range));

/**
 * Drafts never count. The range may be left out, as `problemNum` does to count a work's problems
 * without a period.
 */
const problemsOf = (db: Database, projectId: string, range: Range = {}) =>
  db
    .of("problems")
    .filter((row) => row.projectId === projectId && !row.isDraft)
    .filter((row) => isWithin(row.discoveryTime, range));

const isResolved = ({ status }: ProblemRow) => status === "Resolved";

/** Finished and open ones. */
const tally = (problems: readonly ProblemRow[]) => {
  // Whatever is not "Resolved" counts as open, so the two figures add up to the number of
  // problems.
  const resolved = problems.filter(isResolved).length;
  return { resolved, unResolved: problems.length - resolved };
};

const unitOf = (db: Database, id: string) => db.of("breakdown").get(id) ?? null;

/**
 * Problems without a unit share the group with the empty key. `getProjectKanbanContructs` shows
 * that group with whatever unit the lookup gives, or null; `byUnit` leaves it out.
 */
const byPlace = (problems: readonly ProblemRow[]) =>
  grouped(problems, ({ unitEngineerId }) => unitEngineerId ?? "");

const byUnit = (problems: readonly ProblemRow[]) => byPlace(problems).filter(([id]) => id !== "");

/**
 * The patrol's own photos come first, then those of one face after another. The lists within a
 * face may be missing, hence the empty defaults.
 */
const photosOf = ({ photos, workFace }: PatrolRow) => [
  ...photos,
  ...workFace.flatMap(({ progressPhotos, safetyCheckPoint, qualityPhotos, certificatePhotos }) => [
    ...(progressPhotos ?? []),
    ...(safetyCheckPoint ?? []).flatMap((check) => check.photos ?? []),
    ...(qualityPhotos ?? []),
    ...(certificatePhotos ?? []),
  ]),
];

/** The eight kinds of records of a period; "Today" goes before its days. */
function briefing(db: Database, projectId: string, type: string, days: Range) {
  const range = type === "Today" ? { startDate: today(), endDate: today() } : days;
  // This checks project and period only. Whether a record counts at all, by `isCommit`, `isDelete`
  // or its status, is for the caller to filter beforehand.
  const own = <T extends { projectId: string }>(rows: T[], time: (row: T) => string | null) =>
    rows.filter((row) => row.projectId === projectId && isWithin(time(row), range)).length;
  const inspects = (inspectType: string) =>
    own(
      db.of("inspects").filter((row) => row.isCommit && row.inspectType === inspectType),
      ({ sampleTime }) => sampleTime,
    );
  // Patrols are taken from `listedPatrols` and not from `patrolsOf`, because this figure has to
  // equal the length of the patrol list, as a test in dashboard.test.ts demands.
  return {
    patrolNum: listedPatrols(db, projectId).filter(
      (row) => row.isCommit && isWithin(row.startDate, range),
    ).length,
    siteNum: own(db.of("sites").all(), ({ startTime }) => startTime),
    siteAcceptNum: own(
      db.of("siteAccepts").filter((row) => row.isCommit),
      ({ enterTime }) => enterTime,
    ),
    engineerAcceptNum: own(
      db.of("lotAccepts").filter((row) => row.isCommit),
      ({ acceptTime }) => acceptTime,
    ),
    witnessInspectNum: inspects("Witness"),
    parallelInspectNum: inspects("Parallel"),
    meetingNum: own(
      db.of("meetings").filter((row) => !row.isDelete),
      ({ time }) => time ?? null,
    ),
    postAndRcvDocNum:
      own(
        // As the list behind the figure shows them.
        db.of("postDocs").filter(({ isDelete, status }) => !isDelete && status !== "WaitAudit"),
        ({ postTime }) => postTime,
      ) + own(db.of("rcvDocs").all(), ({ receiveTime }) => receiveTime),
  };
}

/** Who was at work on all the faces that a patrol saw. */
function crewOf(db: Database, patrol: PatrolRow) {
  // A check that names no number of people adds 0, so one gap does not spoil the sum.
  const checks = patrolDaysOf(db, patrol).map(({ progressCheck }) => progressCheck);
  return {
    builderMan: sum(checks.map(({ builderMan }) => builderMan ?? 0)),
    manageMan: sum(checks.map(({ manageMan }) => manageMan ?? 0)),
  };
}

/** Each work face of one day with its patrols and side-station records. */
function workFaces(db: Database, projectId: string, date: string) {
  const range = { startDate: date, endDate: date };
  // Patrols and side-station records are brought to the same fields here, so that they can be
  // grouped and summed together; what is particular to one kind sits under `patrol` or `site`.
  // Problems belong to a record through `sourceId`.
  const patrols = patrolsOf(db, projectId, range).map((patrol) => {
    const patrolMan = memberRef(db, patrol.patrolManId);
    return {
      id: patrol.id,
      workFace: rangeOf(db, patrol),
      userName: patrolMan?.name,
      dateTime: patrol.startDate,
      type: "Patrol",
      problems: db.of("problems").filter(({ sourceId }) => sourceId === patrol.id).length,
      ...crewOf(db, patrol),
      patrol: { range: rangeOf(db, patrol), patrolMan },
    };
  });
  const sites = sitesOf(db, projectId, range).map((site) => {
    const unitEngineer = unitOf(db, site.unitEngineerId);
    // The order of the ids is kept, since the first supervisor gives the record its `userName`.
    const supervisorList = site.supervisorList.map((id) => memberRef(db, id));
    return {
      id: site.id,
      workFace: [unitEngineer?.name, site.location].filter(Boolean).join(" "),
      userName: supervisorList[0]?.name,
      dateTime: site.startTime,
      type: "Site",
      problems: db.of("problems").filter(({ sourceId }) => sourceId === site.id).length,
      builderMan: site.builderMan,
      manageMan: site.manageMan,
      site: { unitEngineer, supervisorList, location: site.location },
    };
  });
  // Faces are matched by their text alone. A patrol and a side-station record come together only
  // if `rangeOf` gives exactly the unit's name, a space and the location.
  return grouped([...patrols, ...sites], ({ workFace }) => workFace).map(([workFace, detail]) => ({
    workFace,
    detail,
  }));
}

interface Board extends Range {
  projectId: string;
}

export const boardQueries: AreaPart["query"] = {
  getProjectKanbanContructs: ({ projectId, ...range }, { db }) => ({
    project: db.of("projects").get(projectId) ?? null,
    problemInfo: byPlace(problemsOf(db, projectId, range)).map(([id, problems]) => ({
      unitEngineer: unitOf(db, id),
      ...tally(problems),
      details: grouped(problems, ({ type }) => type ?? "").map(([type, same]) => ({
        type,
        ...tally(same),
      })),
    })),
  }),
  // Only the frame is returned; `workBriefing` and `projectDocumentCount` are worked out from its
  // `projectId` under `KanbanSupervises`. With `||` an empty date also means today.
  getProjectKanbanSupervises: ({ projectId, date }, { db }) => ({
    project: db.of("projects").get(projectId) ?? null,
    date: date || today(),
    projectId,
  }),
  // Gives seven days, oldest first, with the date asked for as the last. Each day searches patrols
  // and sites anew, and its name loses the year: "2001-05-06" becomes "05-06".
  getWorkFaceCount: ({ projectId, date }, { db }) =>
    daysUpTo(date ?? today()).map((day) => {
      // People are added up over records, not faces, so a crew noted by a patrol and by a
      // side-station record on the same day counts in both.
      const faces = workFaces(db, projectId ?? "", day);
      const records = faces.flatMap(({ detail }) => detail);
      return {
        time: day.slice(5),
        workFace: faces.length,
        builderMan: sum(records.map(({ builderMan }) => builderMan ?? 0)),
        manageMan: sum(records.map(({ manageMan }) => manageMan ?? 0)),
      };
    }),
  getMachineCount: ({ projectId, date }, { db }) => {
    // Arrivals go by the machine's own entry, departures by the single entries of `outList`: of
    // five that came together, two can leave on one day and three on another.
    const machines = db.of("machines").filter((row) => row.projectId === projectId);
    return daysUpTo(date ?? today()).map((day) => ({
      time: day.slice(5),
      inCount: sum(
        machines.filter((row) => dayOf(row.enterTime) === day).map(({ quantity }) => quantity),
      ),
      outCount: sum(
        machines
          .flatMap(({ outList }) => outList)
          .filter(({ outTime }) => dayOf(outTime) === day)
          .map(({ quantity }) => quantity),
      ),
    }));
  },
  getProblemCount: ({ projectId, type, ...range }, { db }) => {
    const problems = problemsOf(db, projectId ?? "", range).filter((row) => row.type === type);
    // The points span all problems of this type, even those without a unit, so that the units
    // share the same dates and show 0 where they have none.
    const { points, length } = timeline(problems.map((row) => dayOf(row.discoveryTime)));
    // Must be cut to the same length as the points, or nothing would match: with months,
    // "2024-05-03" has to become "2024-05".
    const pointOf = (row: ProblemRow) => dayOf(row.discoveryTime).slice(0, length);
    const units = byUnit(problems);
    return {
      buildOrgCount: grouped(problems, ({ buildOrgId }) => buildOrgId ?? "").map(([id, own]) => ({
        buildOrgId: id,
        buildOrg: db.of("projectOrgs").get(id) ?? null,
        count: own.length,
      })),
      unitCount: units.map(([id, own]) => ({
        unitEngineerId: id,
        unitEngineer: unitOf(db, id),
        detail: points.map((date) => ({
          date,
          count: own.filter((row) => pointOf(row) === date).length,
        })),
      })),
      unitCountList: units.map(([id, own]) => {
        const { resolved, unResolved } = tally(own);
        const unitEngineer = unitOf(db, id);
        return {
          unitEngineerId: id,
          unitEngineer,
          total: own.length,
          resolved,
          processing: unResolved,
        };
      }),
    };
  },
  getWorkFaceList: ({ projectId, date }, { db }) => workFaces(db, projectId ?? "", date ?? today()),
  getDangerousEngineersCount: ({ projectId }, { db }) => {
    const works = db.of("dangerousWorks").filter((work) => work.projectId === projectId);
    // A work on two units counts once for each of them, so the counts can add up to more than the
    // number of works.
    const units = works.flatMap(({ unitEngineerIds }) => unitEngineerIds);
    return grouped(units, (id) => id).map(([id, same]) => ({
      unitEngineerId: id,
      unitEngineer: unitOf(db, id),
      count: same.length,
    }));
  },
  getFaceWorkPhoto: ({ projectId, date }, { db }) => {
    const day = date ?? today();
    return patrolsOf(db, projectId ?? "", { startDate: day, endDate: day }).map((patrol) => ({
      id: patrol.id,
      workFace: rangeOf(db, patrol),
      fileInfo: photosOf(patrol),
    }));
  },
};

/**
 * Resolvers for single fields, which get the parent object first: for `DangerousEngineer` that is
 * the row of the work.
 */
export const boardTypes: AreaPart["types"] = {
  WorkFaceFile: { uri: address, processUri: address },
  DangerousEngineer: {
    // Counts resolved problems as well as open ones, whenever they were found.
    problemNum: ({ id, projectId }: DangerousWorkRow, _, { db }) =>
      problemsOf(db, projectId).filter((row) => row.hiddenTypeId === id).length,
    onSiteNum: ({ id, projectId }: DangerousWorkRow, _, { db }) =>
      patrolsOf(db, projectId, {}).filter((patrol) => worksOf(patrol).includes(id)).length,
  },
  KanbanSupervises: {
    workBriefing: ({ projectId }: Board, { type, ...range }, { db }) =>
      briefing(db, projectId, type ?? "", range),
    projectDocumentCount: ({ projectId }: Board, range, { db }) => {
      const files = db
        .of("boxFiles")
        .filter((file) => file.projectId === projectId && file.isFile)
        .filter((file) => isWithin(file.createTime, range));
      // One entry for each file, with repeats: two files of the same day make one point with a
      // `fileNum` of 2.
      const days = files.map(({ createTime }) => dayOf(createTime));
      const { points, length } = timeline(days);
      return points.map((date) => ({
        date,
        fileNum: days.filter((day) => day.slice(0, length) === date).length,
      }));
    },
  },
};
