/*
 * Gives projects problems to show, pairing the entries of `found` with a project's dangerous works
 * by position. Works and members must be there before it runs, since the problems take their
 * place, unit and finder from them.
 */
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";

const DAY = 86_400_000;

const found: [desc: string, severity: string, back: number, status: string][] = [
  ["基坑北侧坡顶堆放钢筋，超过方案允许荷载", "Severe", 0, "Processing"],
  ["扫地杆缺失，立杆底部未垫实", "General", 4, "Processing"],
  ["吊装区域未设置警戒线", "General", 9, "Resolved"],
];

/** One problem for each dangerous work, the first found today. */
export function seedProblems(db: Database) {
  for (const { id: projectId } of db.of("projects").all()) {
    const finder = db.of("members").find((member) => member.projectId === projectId);
    const works = db.of("dangerousWorks").filter((work) => work.projectId === projectId);
    for (const [at, [desc, severity, back, status]] of found.entries()) {
      // With two works only the first two entries are used, and works beyond the third get no
      // problem.
      const work = works[at];
      if (!work || !finder) continue;
      // `hiddenTypeId` holds the work's id, by which the board counts its problems. `back` is in
      // days: 4 puts the discovery four days before now.
      db.of("problems").insert({
        type: "Security",
        hiddenDangerLevel: "SeveGreatre",
        hiddenTypeId: work.id,
        unitEngineerId: work.unitEngineerIds[0],
        location: work.location,
        buildOrgId: work.buildOrgId,
        discoverPersonId: finder.id,
        trackerId: finder.id,
        discoveryTime: localTime(Date.now() - back * DAY).slice(0, 16),
        dealType: status === "Resolved" ? "Correction" : "Report",
        pics: [],
        isComplete: true,
        sourceType: "Inspect",
        sourceId: "",
        isDraft: false,
        projectId,
        desc,
        severity,
        status,
      });
    }
  }
}
