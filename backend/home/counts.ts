/*
 * Counts the records behind the home's to-do lists and cards. projectTodo and companyTodo tell
 * what waits for one user, while workOfToday, problemAnalysis and workFaces sum up a project.
 * Users are first turned into a project member or a company staff record, because most rows name
 * people by those ids and not by the user id. Nothing is stored or cached: the functions filter
 * the collections anew on each call.
 */
import { waitsFor } from "../approval/sheets";
import type { Database } from "../core/database";
import { hasRead, receivedBy } from "../documents/companyDocs";
import { journalTodo } from "../journal/todo";
import { movesOf } from "../machinery/records";
import { mayReview } from "../organisation/rights";
import { listedPatrols } from "../patrol/records";
import { memberOf, staffOf } from "../people/rights";

/** What a user hasn't finished in a project, by kind. */
export function projectTodo(db: Database, projectId: string, userId: string) {
  const member = memberOf(projectId, { db, userId });
  // Someone outside the project gets just the two totals, as zeros; the finer counts are absent,
  // so callers can't rely on them being there.
  if (!member) return { approveNum: 0, unFinishWork: 0 };
  const unFinishSite = db
    .of("sites")
    .filter((row) => row.projectId === projectId && row.supervisorList.includes(member.id))
    .filter((row) => !row.isCommit);
  const unTraceProblem = db
    .of("problems")
    .filter((row) => row.projectId === projectId && !row.isDraft && row.status === "Processing");
  const unFinishTask = db
    .of("tasks")
    .filter((row) => row.projectId === projectId && row.executorId === member.id)
    .filter(({ status }) => status === "NotStart" || status === "Perform").length;
  // Drafts of patrols, inspections and acceptances are told apart by draftType alone, so the same
  // member filter serves the four counts below.
  const draftsOf = (draftType: string) =>
    db
      .of("drafts")
      .filter((row) => row.projectId === projectId && row.personId === member.id)
      .filter((row) => row.draftType === draftType).length;
  const unFinishPatrol = draftsOf("Patrol");
  const unFinishInspect = draftsOf("Inspect");
  const unFinishSiteAccept = draftsOf("SiteAccept");
  const unFinishLotAccept = draftsOf("LotAccept");
  // The acceptance total is returned next to its two parts. With 2 site and 1 lot drafts the
  // fields read 2, 1 and 3, and adding them up would count the drafts twice.
  const unFinishAccept = unFinishSiteAccept + unFinishLotAccept;
  const unFinishRecords = unFinishPatrol + unFinishSite.length + unTraceProblem.length;
  const journals = journalTodo(db, projectId, member.id);
  const docLogNum = db
    .of("postDocs")
    .filter((row) => row.projectId === projectId && row.auditorId === member.id)
    .filter((row) => row.status === "WaitAudit" && !row.isDelete).length;
  // The journal counts are spread first, so a field named below would win over one of the same
  // name. Several fields are sums of others: with logNum 2, unApprovePhaseWork 1 and docLogNum 3,
  // approveNum is 6. A new kind of work has to be added to unFinishWork as well, or the home's
  // total will miss it.
  return {
    ...journals,
    unFinishTask,
    unFinishInspect,
    unFinishSiteAccept,
    unFinishLotAccept,
    unFinishAccept,
    docLogNum,
    approveNum: journals.logNum + journals.unApprovePhaseWork + docLogNum,
    unFinishPatrol,
    unTraceProblem: unTraceProblem.length,
    unFinishSite: unFinishSite.length,
    unFinishWork:
      unFinishRecords +
      unFinishTask +
      unFinishInspect +
      unFinishAccept +
      journals.unFinishPersonLog,
  };
}

export function companyTodo(db: Database, companyId: string, userId: string) {
  // Documents are received by user id, so this count works even for a user without a staff record
  // in the company; the other three are zero then.
  const unread = receivedBy(db, companyId, userId).filter((doc) => !hasRead(doc, userId));
  const joining = db
    .of("joinApplies")
    .filter((row) => row.companyId === companyId && row.status === "Unprocessed");
  const staff = staffOf(companyId, { db, userId });
  // Applications to join count only for staff who may review them; others see 0 however many are
  // unprocessed.
  const joinNum = staff && mayReview(staff, { db }) ? joining.length : 0;
  const flowNum = staff
    ? db.of("flowSheets").filter((row) => row.companyId === companyId && waitsFor(row, staff.id))
        .length
    : 0;
  const checks = db
    .of("companyInspectRecords")
    .filter((row) => !row.sumRecord && row.status === "ToBeSubmit")
    .filter((row) => staff !== undefined && row.checkerIds.includes(staff.id));
  return { flowNum, docNum: unread.length, joinNum, inspectNum: checks.length };
}

/**
 * Compares calendar days in the server's time zone, not a span of 24 hours. Null and empty times
 * give false, and so does an unreadable one, because its date string is "Invalid Date".
 */
const isToday = (time: string | null | undefined) =>
  Boolean(time) && new Date(time ?? "").toDateString() === new Date().toDateString();

/** Today's records of a project, or of one of its members alone. */
export function workOfToday(db: Database, projectId: string, userId?: string) {
  // Stays undefined when no user is asked for and also when the user is no member, so isCounted
  // has to test userId itself to tell the two cases apart.
  const memberId = userId && memberOf(projectId, { db, userId })?.id;
  // Without a userId everyone's records count; with one, the record must carry that user's member
  // id.
  const isCounted = (id: string | null | undefined) => userId === undefined || id === memberId;
  const patrols = listedPatrols(db, projectId)
    .filter((row) => row.isCommit && isToday(row.startDate))
    .filter((row) => isCounted(row.patrolManId));
  const problems = problemsOf(db, projectId)
    .filter((row) => isToday(row.discoveryTime))
    .filter((row) => isCounted(row.discoverPersonId));
  const sites = db
    .of("sites")
    .filter((row) => row.projectId === projectId && isToday(row.startTime))
    .filter((row) => row.supervisorList.some(isCounted));
  // A machine counts once however many moves it has today. The day and the recorder are tested on
  // the same move, so a colleague's move today together with the user's move of last week doesn't
  // count.
  const machines = db
    .of("machines")
    .filter((row) => row.projectId === projectId)
    .filter((row) =>
      movesOf(row).some(({ time, recorderId }) => isToday(time) && isCounted(recorderId)),
    );
  const goods = db
    .of("siteAccepts")
    .filter((row) => row.projectId === projectId && row.isCommit && isToday(row.enterTime))
    .filter((row) => row.acceptPersonIds.some(isCounted));
  const works = db
    .of("lotAccepts")
    .filter((row) => row.projectId === projectId && row.isCommit && isToday(row.acceptTime))
    .filter((row) => row.supervisorIds.some(isCounted));
  const samples = db
    .of("inspects")
    .filter((row) => row.projectId === projectId && row.isCommit && isToday(row.sampleTime))
    .filter((row) => isCounted(row.witnessUserId));
  // The Accept row is the sum of the two rows after it: 2 goods and 1 works give 3, 2 and 1.
  // Adding up the whole list would count acceptances twice.
  return [
    { typeCode: "Patrol", typeName: "巡视", quantity: patrols.length },
    { typeCode: "Site", typeName: "旁站", quantity: sites.length },
    { typeCode: "Accept", typeName: "验收", quantity: goods.length + works.length },
    { typeCode: "SiteAccept", typeName: "进场验收", quantity: goods.length },
    { typeCode: "EngineerAccept", typeName: "工程验收", quantity: works.length },
    { typeCode: "Inspect", typeName: "检验", quantity: samples.length },
    { typeCode: "Problem", typeName: "问题", quantity: problems.length },
    { typeCode: "BuildMachine", typeName: "机械进退场", quantity: machines.length },
  ];
}

/**
 * Leaves out drafts, for today's work and the problem analysis alike.
 */
const problemsOf = (db: Database, projectId: string) =>
  db.of("problems").filter((row) => row.projectId === projectId && !row.isDraft);

/** A project's problems of a type, in all and for each unit project. */
export function problemAnalysis(db: Database, projectId: string, type: "Quality" | "Security") {
  const problems = problemsOf(db, projectId).filter((row) => row.type === type);
  const resolved = problems.filter((row) => row.status === "Resolved");
  const countIn = (list: typeof problems, unit: string) =>
    list.filter((row) => row.unitEngineerId === unit).length;
  // Problems without a unit project are dropped here by the empty array, yet they remain in
  // totalNum. The unit totals can therefore add up to less: of 5 problems with one unassigned, the
  // units share 4.
  const units = [...new Set(problems.flatMap((row) => row.unitEngineerId ?? []))];
  return {
    type,
    totalNum: problems.length,
    resolvedNum: resolved.length,
    unResolveNum: problems.length - resolved.length,
    unitStats: units.map((unit) => ({
      unitEngineer: db.of("breakdown").get(unit),
      total: countIn(problems, unit),
      resolved: countIn(resolved, unit),
    })),
  };
}

/** The work faces that today's patrols have seen, for each unit project. */
export function workFaces(db: Database, projectId: string) {
  // Flattens the patrols into their work faces, so a patrol with three faces adds 3, and a face
  // seen by two patrols adds 2.
  const faces = db
    .of("patrols")
    .filter((row) => row.projectId === projectId && row.isCommit && isToday(row.startDate))
    .flatMap((row) => row.workFace);
  const units = [...new Set(faces.flatMap((face) => face.unitEngineerId ?? []))];
  return {
    totalNum: faces.length,
    normalNum: faces.length,
    problemNum: 0,
    unitStats: units.map((unit) => ({
      unitEngineer: db.of("breakdown").get(unit),
      total: faces.filter((face) => face.unitEngineerId === unit).length,
    })),
  };
}
