/*
 * Turns one side-station record into a Word document of labelled lines, stores it, and returns the
 * id, key and file name under which it can be found. Names come from the project, member,
 * breakdown and organisation tables; one that can't be found leaves its place blank, and the
 * document is written all the same.
 */
import { randomUUID } from "node:crypto";
import { wordFile } from "../console/wordFile";
import type { Database } from "../core/database";
import { store } from "../files/store";
import { pointText, type SiteLog, type SitePoint, type SiteRow } from "./records";

/**
 * Only an explicit false fails a point, so one without answers reads as 符合.
 */
const verdictOf = ({ content }: SitePoint) =>
  content.some(({ isPass }) => isPass === false) ? "不符合" : "符合";

/** Writes the record as the document that is signed and archived. */
export function writeSheet(db: Database, site: SiteRow): SiteLog {
  const project = db.of("projects").get(site.projectId);
  const names = site.supervisorList.map((id) => db.of("members").get(id)?.name ?? "");
  const section = (title: string, points: SitePoint[]) => [
    title,
    ...points.map((point, at) => `${at + 1}. ${pointText(point)}（${verdictOf(point)}）`),
  ];
  const lines = [
    "旁站记录",
    `工程名称：${project?.name ?? ""}`,
    `旁站部位：${db.of("breakdown").get(site.unitEngineerId)?.name ?? ""} ${site.location}`,
    `旁站工序：${site.workSuperviseType}`,
    `旁站时间：${site.startTime} 至 ${site.endTime}`,
    `施工单位：${db.of("projectOrgs").get(site.buildOrgId)?.companyName ?? ""}`,
    `现场人员：管理人员 ${site.manageMan} 人，作业人员 ${site.builderMan} 人`,
    ...section("施工准备", site.readyCheckPoints),
    ...section("施工过程", site.processCheckPoints),
    `备注：${site.remark}`,
    `旁站监理人员：${names.join("、")}`,
  ];
  const id = randomUUID();
  const fileName = `${site.startTime.slice(0, 10)}旁站记录.docx`;
  // The random id keeps two sheets of one day apart, as their file names are the same.
  const key = `sheets/${id}/${fileName}`;
  store.put(key, wordFile(lines));
  return { id, key, fileName };
}
