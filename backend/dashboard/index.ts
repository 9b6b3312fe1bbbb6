/*
 * Turns recorded project work into points and serves rankings of people and of projects. The
 * points come from one table of rules and are not stored: a report is worked out anew from the
 * rows at each request. Scoring starts at a single project member; a project report adds up its
 * members, while a person report first joins the member rows that share a staff row's mobile
 * number. Both lists are ranked before they are cut into pages, so a place holds for the whole
 * filtered list and not just for the page.
 */
import { defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { isWithin } from "../core/days";
import { departmentLine } from "../people/departmentLine";
import type { MemberRow, ProjectRow } from "../people/records";
import { mustWorkIn } from "../people/rights";
import { staffWith } from "../people/staffWith";
import { boardQueries, boardTypes } from "./board";

interface Range {
  startDate?: string | null;
  endDate?: string | null;
}

/** What each kind of work is worth. */
const rules = [
  { code: "SupervisePatrol", name: "巡视作业面", score: 5 },
  { code: "WorkSupervise", name: "提交旁站记录", score: 10 },
  { code: "WorkSuperviseParticipate", name: "参与旁站", score: 5 },
  { code: "DiscoverProblem", name: "发现问题", score: 3 },
  { code: "ResolveProblem", name: "跟踪问题", score: 3 },
  { code: "Meeting", name: "会议纪要", score: 2 },
  { code: "PersonalDayLog", name: "个人日记", score: 2 },
].map((rule) => ({ ...rule, desc: `每次${rule.score}分`, limitType: "None", limit: 0 }));

/**
 * Takes items, members or anything else with a totalScore, and gives 0 for an empty list.
 */
const sum = (list: { totalScore: number }[]) =>
  list.reduce((total, { totalScore }) => total + totalScore, 0);

/** A member's points, by what they were given for. */
function scoresOf(db: Database, { id }: MemberRow, range: Range) {
  // Rows name a member and not a staff row, so the points belong to one project membership.
  // Uncommitted patrols earn nothing.
  const patrols = db.of("patrols").filter((row) => row.isCommit && row.patrolManId === id);
  // The same site can count twice for one person: listed as supervisor it gives 5, and committed
  // by them another 10, so 15 in all.
  const sites = db.of("sites").filter((row) => row.isCommit && row.supervisorList?.includes(id));
  const submitted = db.of("sites").filter((row) => row.isCommit && row.commitPersonId === id);
  const problems = db.of("problems").filter((row) => !row.isDraft);
  const found = problems.filter((row) => row.discoverPersonId === id);
  // Points go to the single check and not to the problem: whoever checks one problem three times
  // within the range gets 3 × 3 = 9. A problem without traces adds nothing.
  const checks = problems
    .flatMap(({ traces = [] }) => traces)
    .filter((trace) => trace.checkUserId === id);
  const meetings = db.of("meetings").filter((row) => !row.isDelete && row.logPersonId === id);
  const diaries = db.of("personLogs").filter((row) => row.isCommit && row.memberId === id);
  // The keys must match the codes in the rules. A rule without a key here counts as 0 and
  // disappears from the result, with no error. Each kind of work is dated by its own field.
  const counts: Record<string, number> = {
    SupervisePatrol: patrols.filter((row) => isWithin(row.startDate, range)).length,
    WorkSupervise: submitted.filter((row) => isWithin(row.startTime, range)).length,
    WorkSuperviseParticipate: sites.filter((row) => isWithin(row.startTime, range)).length,
    DiscoverProblem: found.filter((row) => isWithin(row.discoveryTime, range)).length,
    ResolveProblem: checks.filter((trace) => isWithin(trace.time, range)).length,
    Meeting: meetings.filter((row) => isWithin(row.time, range)).length,
    PersonalDayLog: diaries.filter((row) => isWithin(row.date, range)).length,
  };
  // Follows the order of the rules and leaves out kinds with no work, so a member without any gets
  // an empty list. Two patrols and one meeting give 2 × 5 = 10 and 1 × 2 = 2.
  return rules.flatMap(({ code, name, score }) => {
    const count = counts[code] ?? 0;
    const totalScore = count * score;
    return count > 0 ? [{ itemCode: code, itemName: name, count, totalScore }] : [];
  });
}

/** Whether a department is one of those asked for, or lies under one; none asks for all. */
const isUnder = (db: Database, asked: readonly (string | null)[] | null | undefined, id: string) =>
  !asked?.length || departmentLine(db, id).some((department) => asked.includes(department));

/** Places from the highest score down; equal scores share one. */
function ranked<T extends { totalScore: number }>(list: T[]) {
  // Sorts a copy, so the caller's list keeps its order. The place is the index of the first entry
  // with the same score plus one: 30, 20, 20, 10 get the places 1, 2, 2, 4.
  const sorted = list.toSorted((a, b) => b.totalScore - a.totalScore);
  return sorted.map((entry) => ({
    ...entry,
    rank: sorted.findIndex(({ totalScore }) => totalScore === entry.totalScore) + 1,
  }));
}

function reportOf(db: Database, project: ProjectRow, range: Range) {
  const members = db
    .of("members")
    .filter((member) => member.projectId === project.id)
    .map((member) => {
      // Members without points stay in the list with an empty itemList and a total of 0, because
      // they count for the average below.
      const itemList = scoresOf(db, member, range);
      const position = db.of("positions").get(member.positionId)?.name;
      return { name: member.name, position, itemList, totalScore: sum(itemList) };
    });
  // The average is taken over all members, including those without points: 25 points among 2
  // members are 12.5, rounded to 13. The divisor is at least 1, so a project without members gets
  // 0 and not NaN.
  const totalScore = sum(members);
  return {
    projectId: project.id,
    projectName: project.name,
    projectStatus: project.status,
    numOfPerson: members.length,
    totalScore,
    averageScore: Math.round(totalScore / Math.max(members.length, 1)),
    // Where nobody has earned anything, nobody is first.
    personList: totalScore > 0 ? ranked(members) : [],
  };
}

/**
 * A filter that is left out, null or empty does not narrow the result. The company is the
 * exception, as it is always compared.
 */
interface PersonQuery extends Range {
  companyId?: string | null;
  projectId?: string | null;
  userId?: string | null;
  departmentIds?: string[] | null;
  position?: string[] | null;
}

/** What the people of a company have earned, in all its projects together or in one. */
function personReports(db: Database, query: PersonQuery) {
  // What remains after taking out the filters is the range of dates, which goes on to scoresOf.
  const { companyId, projectId, userId, departmentIds, position, ...range } = query;
  // Staff with an empty mobile number are dropped because the number is the link to the member
  // rows below: an empty one would match all members whose number is empty too.
  const people = db
    .of("staffs")
    .filter((staff) => staff.companyId === companyId && staff.mobile !== "")
    .filter((staff) => !userId || staff.userId === userId)
    .filter((staff) => !position?.length || position.includes(staff.position))
    .filter((staff) => isUnder(db, departmentIds, staff.departmentId));
  const reports = people.map((staff) => {
    // One person has a member row for each project they are in. The company of the project is
    // checked as well, since the same number may also be found in projects of another company.
    const items = db
      .of("members")
      .filter((member) => member.mobile === staff.mobile)
      .filter((member) => db.of("projects").get(member.projectId)?.companyId === companyId)
      .filter((member) => !projectId || member.projectId === projectId)
      .flatMap((member) => scoresOf(db, member, range));
    // Merges the items of several projects by code, in the order in which the codes first appear.
    // Two patrols in one project and three in another become one item with count 5 and 10 + 15 =
    // 25 points.
    const itemList = [...new Set(items.map(({ itemCode }) => itemCode))].flatMap((code) => {
      const same = items.filter(({ itemCode }) => itemCode === code);
      const count = same.reduce((total, item) => total + item.count, 0);
      return same[0] ? [{ ...same[0], count, totalScore: sum(same) }] : [];
    });
    const { userId: id, name: userName, position: post } = staff;
    return { userId: id, userName, position: post, itemList, totalScore: sum(itemList) };
  });
  // Whoever has no points is left out here, unlike in a project's personList, where they stay as
  // soon as one member has scored.
  return ranked(reports.filter(({ totalScore }) => totalScore > 0));
}

export default defineArea({
  types: boardTypes,
  query: {
    ...boardQueries,
    getPersonScoreReports: ({ pageable, ...query }, context) => {
      // Its result is not used, so it can stop the request only by throwing. It has to come before
      // the report is computed.
      mustWorkIn(query.companyId, context);
      return { data: pageOf(personReports(context.db, query), pageable) };
    },
    getScoreItemConfig: () => rules,
    getCompanyPositions: ({ companyId }, { db }) => {
      const staffs = db.of("staffs").filter((staff) => staff.companyId === companyId);
      // Each position is listed once, and staff without one add no empty entry.
      return [...new Set(staffs.map(({ position }) => position))].filter(Boolean);
    },
    getCompanyApplication: ({ companyId, appCode }, { db }) => {
      const setting = db.of("applicationSettings").get(`${companyId}/0/${appCode}`);
      const manages = staffWith(db, setting?.manageStaffIds).map((manageStaff) => {
        // The scope is the manager's own department. If that is not found the list is empty, so
        // depts never holds undefined.
        const own = db.of("departments").get(manageStaff.departmentId);
        return { manageStaff, managerScope: "Department", depts: own ? [own] : [] };
      });
      return { manages };
    },
    getProjectScoreReports: (
      { companyId, projectId, manageDeptIds, pageable, ...range },
      context,
    ) => {
      const { db } = context;
      mustWorkIn(companyId, context);
      const projects = db
        .of("projects")
        .filter((project) => project.companyId === companyId)
        .filter((project) => !projectId || project.id === projectId)
        .filter((project) => isUnder(db, manageDeptIds, project.departmentId));
      // Ranking comes after the filters, so a project's place is relative to the projects asked
      // for and can change with them.
      const reports = ranked(projects.map((project) => reportOf(db, project, range)));
      return { data: pageOf(reports, pageable) };
    },
  },
});
