/*
 * Fills each project that has members on duty with sample phases, work packages and Word files in
 * different states of approval. Projects and members must already be there, since the rows refer
 * to their ids. A phase is inserted before its packages, and a package before its documents,
 * because each needs the id of the one above. The files themselves go into the object store under
 * the key that the document row keeps.
 */
import { randomUUID } from "node:crypto";
import { wordFile } from "../console/wordFile";
import type { Database } from "../core/database";
import { inDays } from "../core/days";
import { localTime } from "../core/localTime";
import { store } from "../files/store";

const DAY = 86_400_000;

/**
 * The days from and to are offsets from today: -20 and 30 make a package that began twenty days
 * ago and ends in thirty.
 */
type Step = [name: string, from: number, to: number, status: string, progress: number];

/** Each phase with its work packages; days count from today. */
const phases: [Step, Step[]][] = [
  [
    ["施工准备阶段", -200, -120, "Completed", 100],
    [
      ["监理规划编制", -200, -180, "Completed", 100],
      ["施工组织设计审查", -180, -150, "Completed", 100],
    ],
  ],
  [
    ["主体结构施工阶段", -120, 90, "OnGoing", 60],
    [
      ["高支模专项方案审查", -60, 10, "OnGoing", 50],
      ["脚手架专项方案审查", -20, 30, "OnGoing", 30],
      ["主体结构验收资料", 60, 90, "NotStarted", 0],
    ],
  ],
  [["竣工验收阶段", 90, 180, "NotStarted", 0], []],
];

/**
 * The order sets version and age: WaitAudit is version 1 from a day ago, Rejected version 3 from
 * three days ago.
 */
const states = ["WaitAudit", "Published", "Rejected"];

export function seedPhaseWork(db: Database) {
  for (const { id: projectId } of db.of("projects").all()) {
    const members = db.of("members").filter((row) => row.projectId === projectId && row.dutyFlag);
    const manager = members.find((member) => member.manager) ?? members[0];
    // A project with one member on duty has that person as both writer and approver.
    const writer = members.find((member) => member !== manager) ?? manager;
    // Nobody is on duty here, so there is no one to name in the rows.
    if (!manager || !writer) continue;
    const add = (parentId: string, isWorkPackage: boolean, step: Step) => {
      const [name, from, to, status, progress] = step;
      return db.of("phaseWorks").insert({
        projectId,
        parentId,
        name,
        isWorkPackage,
        planStartDate: inDays(from),
        planEndDate: inDays(to),
        status,
        progress,
        principalId: writer.id,
      });
    };
    for (const [phase, packages] of phases) {
      const parent = add("0", false, phase);
      for (const step of packages) {
        const { id: phaseWorkId, name, status: state } = add(parent.id, true, step);
        if (state === "NotStarted") continue;
        // A package under way gets one document for each state, a completed one a single approved
        // document.
        for (const [at, status] of (state === "OnGoing" ? states : ["Published"]).entries()) {
          const fileName = `${name}（第${at + 1}版）.docx`;
          // The random part keeps keys apart, as the same file names come up in every project.
          const key = `phase/${randomUUID()}/${fileName}`;
          const content = wordFile([
            fileName,
            `工作包：${name}`,
            "编制依据、审查内容及结论见正文。",
          ]);
          store.put(key, content);
          // Cut to 16 characters, as the approval does with its own time.
          const time = localTime(Date.now() - (at + 1) * DAY).slice(0, 16);
          db.of("phaseDocs").insert({
            projectId,
            phaseWorkId,
            key,
            fileName,
            size: content.length,
            submitMemberId: writer.id,
            approveMemberId: manager.id,
            uploadTime: time,
            launchTime: time,
            approveTime: status === "WaitAudit" ? "" : time,
            remark: { Published: "同意", Rejected: "请补充计算书" }[status] ?? "",
            status,
            isArchive: false,
          });
        }
      }
    }
  }
}
