import { defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import type { MemberRow, ProjectRow } from "../people/records";

interface Range {
  startDate?: string | null;
  endDate?: string | null;
}

const POINTS = 5;

const sum = (list: { totalScore: number }[]) =>
  list.reduce((total, { totalScore }) => total + totalScore, 0);

/** A member's points: so many for each patrol. */
function scoresOf(db: Database, member: MemberRow, { startDate, endDate }: Range) {
  const patrols = db
    .of("patrols")
    .filter((row) => row.patrolManId === member.id && row.isCommit)
    .map((row) => row.startDate.replaceAll("/", "-").slice(0, 10))
    .filter((day) => (!startDate || day >= startDate) && (!endDate || day <= endDate));
  const count = patrols.length;
  return count === 0
    ? []
    : [{ itemCode: "Patrol", itemName: "巡视", count, totalScore: count * POINTS }];
}

/** Places from the highest score down; equal scores share one. */
function ranked<T extends { totalScore: number }>(list: T[]) {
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
      const itemList = scoresOf(db, member, range);
      const position = db.of("positions").get(member.positionId)?.name;
      return { name: member.name, position, itemList, totalScore: sum(itemList) };
    });
  const totalScore = sum(members);
  return {
    projectId: project.id,
    projectName: project.name,
    projectStatus: project.status,
    numOfPerson: members.length,
    totalScore,
    averageScore: Math.round(totalScore / Math.max(members.length, 1)),
    personList: ranked(members),
  };
}

export default defineArea({
  query: {
    getProjectScoreReports: ({ companyId, projectId, pageable, ...range }, { db }) => {
      const projects = db
        .of("projects")
        .filter((project) => project.companyId === companyId)
        .filter((project) => !projectId || project.id === projectId);
      const reports = ranked(projects.map((project) => reportOf(db, project, range)));
      return { data: pageOf(reports, pageable) };
    },
  },
});
