/*
 * Fills the database with sample patrols for the first three projects, after the dangerous ones
 * have been seeded. For each project it walks from 360 days back towards today, picks people,
 * places and findings at random, and inserts a committed sheet for each day it lands on. A sheet
 * with a failed check also gets a matching problem.
 */
import { randomUUID } from "node:crypto";
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeRandom } from "../core/random";
import { keepProblemsOf } from "../problems/records";
import { seedDangerousPatrols, sheetWeatherOf } from "./seedDangerous";

const { pick, upTo } = makeRandom(8);

const DAY = 86_400_000;
const places = ["一层 1-8轴", "三层 A-F轴", "五层核心筒", "屋面", "-1层 3区", "南侧外立面"];
const jobs = ["钢筋绑扎", "模板安装", "混凝土浇筑", "砌体施工", "外墙抹灰", "脚手架搭设"];
const findings = ["临边防护栏杆缺失", "配电箱未上锁", "作业人员未系安全带", "材料堆放混乱"];

/** Who and what was at work there. */
const progressOf = (seed: number) => ({
  isProgressCheck: true,
  manageMan: 1 + (seed % 3),
  builderMan: 8 + (seed % 9),
  conMaterial: [{ name: "塔吊", count: 1 }],
  completion: "按计划进行",
});

/** A year of patrols: one on most working days of each project, and today's. */
export function seedPatrols(db: Database) {
  seedDangerousPatrols(db);
  const midnight = new Date().setHours(0, 0, 0, 0);
  // Two hours ago, but never before today began: at 10:00 this gives 08:00, at 01:00 it gives
  // midnight, so the sheet still counts as today's.
  const justNow = Math.max(midnight, Date.now() - 2 * 3_600_000);
  for (const { id: projectId } of db.of("projects").all().slice(0, 3)) {
    const members = db.of("members").filter((member) => member.projectId === projectId);
    const units = db
      .of("breakdown")
      .filter((node) => node.projectId === projectId && node.breakType === "Unit");
    const builders = db
      .of("projectOrgs")
      .filter((org) => org.projectId === projectId && org.type === "CON");
    const dangers = db.of("hiddenDangers").filter((danger) => danger.projectId === projectId);

    for (let back = 360; back >= 0; back -= 1 + upTo(3)) {
      // Earlier days start at 8:00 or some whole hours later: with back at 2 and a draw of 3, the
      // patrol starts at 11:00 two days ago.
      const start = back === 0 ? justNow : midnight - back * DAY + (8 + upTo(8)) * 3_600_000;
      const patrolMan = pick(members);
      const danger = pick(dangers);
      const unit = pick(units.slice(0, 4));
      // This one draw decides both the failed check point and the problem below, so the two agree.
      const failed = upTo(4) === 0;
      // Shared by the work face and the problem, so that both name the same unit, builder and
      // location.
      const place = {
        unitEngineerId: unit.id,
        buildOrgId: pick(builders).id,
        location: pick(places),
      };
      // A danger may have no check items; the sheet then has an empty list of points.
      const checkItem = danger.checkItems[0];
      // Rows go in from the oldest to the newest within a project, the order that recentEntries
      // reverses to show the latest first. Progress is added only when back is even, as spreading
      // false adds nothing.
      const patrol = db.of("patrols").insert({
        patrolManId: patrolMan.id,
        isDangerous: false,
        isSingle: true,
        isCommit: true,
        weather: sheetWeatherOf(start),
        startDate: localTime(start),
        endDate: localTime(start + 1_800_000),
        desc: "",
        photos: [],
        workFace: [
          {
            ...place,
            operation: pick(jobs),
            ...(back % 2 === 0 && progressOf(back)),
            isSafetyCheck: true,
            safetyCheckPoint: [
              {
                hiddenDangerLevel: "General",
                hiddenTypeId: danger.name,
                point: (checkItem?.checkPoints ?? []).map(({ name }, at) => ({
                  item: checkItem?.name,
                  isPass: !(failed && at === 0),
                  name,
                })),
                photos: [],
              },
            ],
          },
        ],
        createTime: localTime(start),
        shareKey: randomUUID(),
        projectId,
      });
      if (!failed) continue;
      // The source type has to equal what sourceTypeOf gives for an ordinary patrol, or the sheet
      // wouldn't find its problem.
      const source = { projectId, sourceType: "Patrol", sourceId: patrol.id, isDraft: false };
      // The problem is found ten minutes into the patrol, with the time cut to minutes as forms
      // send it. One from 15 days back is resolved; one from 14 is still being dealt with.
      keepProblemsOf(db, source, [
        {
          ...place,
          type: "Security",
          severity: "General",
          desc: pick(findings),
          discoveryTime: localTime(start + 600_000).slice(0, 16),
          discoverPersonId: patrolMan.id,
          trackerId: patrolMan.id,
          dealType: "Report",
          status: back > 14 ? "Resolved" : "Processing",
          hiddenDangerLevel: "General",
          hiddenTypeId: danger.name,
          isComplete: true,
        },
      ]);
    }
  }
}
