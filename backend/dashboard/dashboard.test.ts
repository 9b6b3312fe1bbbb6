/*
 * Checks scores and board figures from outside: queries go to a test backend as user "1", while
 * the tests read and insert rows directly in its database to know what to expect. Exact figures
 * are asked for periods in 2001 and 1999, and hold only as long as no other records fall into
 * them.
 */
import { localTime } from "../core/localTime";
import { askAs, testBackend } from "../testing";

const backend = testBackend();

/**
 * Turns the first error of an answer into an exception, so that a failing query shows its message
 * and not a missing field later on.
 */
async function ask(query: string) {
  const { data, errors } = await askAs(backend, "1", query);
  if (errors) throw new Error(errors[0].message);
  return data;
}

/**
 * Returns just the project ids, in the order of the ranking. `JSON.stringify` writes the
 * departments as a quoted list, which GraphQL reads as its own list syntax.
 */
const projectsUnder = async (companyId: string, departments: string[]) => {
  const { getProjectScoreReports } = await ask(`{ getProjectScoreReports(
    companyId: "${companyId}", manageDeptIds: ${JSON.stringify(departments)}, mode: 0
  ) { data { items { projectId } } } }`);
  const items: { projectId: string }[] = getProjectScoreReports.data.items;
  return items.map(({ projectId }) => projectId);
};

test("projects are ranked for a department and those under it", async () => {
  const { db } = backend;
  const project = db.of("projects").get("1");
  const own = db.of("departments").get(project?.departmentId);
  if (!project || !own) throw new Error("No such project");
  // A department below the project's own. The project must not appear under it, since the search
  // goes down from a department and not up; without such a department an id that matches none
  // serves as well.
  const other = db
    .of("departments")
    .find((row) => row.companyId === project.companyId && row.parentId === own.id);
  expect(await projectsUnder(project.companyId, [own.id])).toContain("1");
  expect(await projectsUnder(project.companyId, [own.parentId])).toContain("1");
  expect(await projectsUnder(project.companyId, [other?.id ?? "none"])).not.toContain("1");
});

test("a meeting's minutes earn their writer points", async () => {
  const { db } = backend;
  const member = db.of("members").find((row) => row.projectId === "1" && row.userId === "1");
  const companyId = db.of("projects").get("1")?.companyId;
  // `logPersonId` names the writer, who is the one to earn the points.
  const fields = { projectId: "1", isDelete: false, shareKey: "", logPersonId: member?.id };
  db.of("meetings").insert({ ...fields, time: "2001-02-03 09:00:00" });
  const { getProjectScoreReports } = await ask(`{ getProjectScoreReports(
    companyId: "${companyId}", projectId: "1", startDate: "2001-02-01", endDate: "2001-02-28", mode: 0
  ) { data { items { totalScore personList { name itemList { itemCode count } } } } } }`);
  const [report] = getProjectScoreReports.data.items;
  // The total is in points and `count` in records: a single meeting is worth 2 points here.
  expect(report.totalScore).toBe(2);
  expect(report.personList[0]).toEqual({
    name: member?.name,
    itemList: [{ itemCode: "Meeting", count: 1 }],
  });
});

test("the people whom a patrol counted are at work on the board", async () => {
  const { db } = backend;
  const patrol = db.of("patrols").find((row) => row.projectId === "1" && row.isCommit);
  if (!patrol?.workFace[0]) throw new Error("No such patrol");
  // The face is copied from an existing patrol so that its other fields are filled in; only the
  // people are replaced, by four of one trade.
  const face = { ...patrol.workFace[0], workPerson: [{ name: "木工", count: 4 }] };
  // The new id and start stand after the spread, as otherwise the copy would keep those of the
  // patrol it was made from.
  db.of("patrols").insert({
    ...patrol,
    id: "crew",
    startDate: "2001-05-06 08:00:00",
    workFace: [face],
  });
  const { getWorkFaceCount } = await ask(
    `{ getWorkFaceCount(projectId: "1", date: "2001-05-06") { workFace builderMan } }`,
  );
  // The answer covers seven days and ends with the one asked for, so the last entry is the day of
  // the new patrol.
  expect(getWorkFaceCount.at(-1)).toEqual({ workFace: 1, builderMan: 4 });
});

test("a company ranks everyone who earned points in its projects, with or without an account", async () => {
  const { db } = backend;
  const companyId = db.of("projects").get("1")?.companyId;
  const members = db.of("members").filter((row) => row.projectId === "1");
  const staffs = db.of("staffs").filter((row) => row.companyId === companyId);
  // The large page size is there to get the whole ranking at once, as the comparison below needs
  // everybody.
  const { getPersonScoreReports } = await ask(`{ getPersonScoreReports(
    companyId: "${companyId}", projectId: "1", pageable: { size: 999 }
  ) { data { items { userName totalScore } } } }`);
  const ranked: { userName: string }[] = getPersonScoreReports.data.items;
  // Members and staff are matched by mobile number, which also finds people who have no account.
  const known = members.filter(({ mobile }) => staffs.some((staff) => staff.mobile === mobile));
  // Makes sure that the data has such a person; without one the test would pass and prove nothing
  // about missing accounts.
  expect(known.some(({ userId }) => !userId)).toBe(true);
  // Both sides are sorted because this is about who is ranked, not in which order.
  expect(ranked.map(({ userName }) => userName).sort()).toEqual(
    known.map(({ name }) => name).sort(),
  );
});

test("every figure of patrols is the length of the list that it opens", async () => {
  const { db } = backend;
  const projectId = "1";
  // One entry to a page is enough, since only `totalElements` is compared.
  const period = 'projectId: "1", isCommit: true, pageable: { size: 1 }';
  // Compares the figures with the lists and returns the three totals, so that calling it before
  // and after a new patrol checks the match both times.
  const read = async () => {
    const data = await ask(`{
      project: getProjectPatrolList(patrolQuery: { ${period} }) { page { totalElements } }
      works: getProjectPatrolList(patrolQuery: { ${period}, isDangerous: true }) {
        page { totalElements }
      }
      today: getProjectPatrolList(patrolQuery: { ${period}, isDangerous: true, isTody: true }) {
        page { totalElements }
      }
      getProjectKanbanSupervises(projectId: "1") { workBriefing(type: "All") { patrolNum } }
      getDangerousEngineersOverview(projectId: "1") { todayOverview { patrolNum } }
      checkTotalCount(projectId: "1") { patrolCount }
    }`);
    // What is left in `figures` once the three lists are taken out are the figures alone, so they
    // can be compared in one go.
    const { project, works, today, ...figures } = data;
    expect(figures).toEqual({
      getProjectKanbanSupervises: { workBriefing: { patrolNum: project.page.totalElements } },
      getDangerousEngineersOverview: { todayOverview: { patrolNum: today.page.totalElements } },
      checkTotalCount: { patrolCount: works.page.totalElements },
    });
    return [project, works, today].map(({ page }) => page.totalElements);
  };
  const before = await read();
  const work = db.of("dangerousWorks").find((row) => row.projectId === projectId);
  // Local time, so that the new patrol falls on today's date.
  const now = localTime(Date.now());
  await ask(`mutation { projectPatrolCreate(form: {
    projectId: "1", startDate: "${now}", endDate: "${now}", isCommit: true, isSingle: true,
    workFace: [{ isSafetyCheck: true, safetyCheckPoint: [
      { hiddenDangerLevel: "SeveGreatre", hiddenTypeId: "${work?.id}" }
    ] }]
  }) { id } }`);
  // The new patrol is committed, on a dangerous work and of today, so it belongs in all three
  // lists and raises each total by one. Comparing figures alone would also pass if the patrol
  // appeared nowhere.
  expect(await read()).toEqual(before.map((count) => count + 1));
});

test("nobody is ranked where nobody has earned anything", async () => {
  const companyId = backend.db.of("projects").get("1")?.companyId;
  const { getProjectScoreReports } = await ask(`{ getProjectScoreReports(
    companyId: "${companyId}", projectId: "1", startDate: "1999-02-01", endDate: "1999-02-28", mode: 0
  ) { data { items { numOfPerson personList { name } } } } }`);
  const [report] = getProjectScoreReports.data.items;
  expect(report.personList).toEqual([]);
  // `numOfPerson` is not the length of `personList`: it stays above zero though nobody earned
  // points in the period.
  expect(report.numOfPerson).toBeGreaterThan(0);
});
