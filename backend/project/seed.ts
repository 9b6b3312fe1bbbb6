/*
 * Gives each stored project three contract sections, five participating units and six unit
 * projects with their breakdown. The order matters: the builders and the unit projects record
 * section ids, so the sections are inserted first, and the sections get their epcOrgId only once
 * the units have ids.
 */
import type { Database } from "../core/database";
import type { ProjectRow } from "../people/records";
import { growStandard } from "./breakdown";

/**
 * The two builders have to stay in front, because seedProject pairs units with sections by
 * position.
 */
const units: [type: string, companyName: string][] = [
  ["CON", "上海建安第五工程有限公司"],
  ["CON", "中远市政工程有限公司"],
  ["INV", "浦江城市建设投资有限公司"],
  ["DES", "华东规划设计研究院"],
  ["SUP", "申安工程监理有限公司"],
];

const sectionNames = ["土建一标", "土建二标", "机电安装标"];

const unitProjects: [name: string, status: string][] = [
  ["1#楼", "Build"],
  ["2#楼", "Build"],
  ["3#楼", "Build"],
  ["地下车库", "Build"],
  ["配电房", "NoStart"],
  ["室外总体", "Accepted"],
];

function seedProject(db: Database, project: ProjectRow) {
  const projectId = project.id;
  const sections = sectionNames.map((sectionName, at) =>
    db.of("sections").insert({
      sectionCode: String(at + 1).padStart(2, "0"),
      status: "Build",
      contractNo: `${project.code}-${at + 1}`,
      contractName: `${project.shortName}${sectionName}施工合同`,
      conType: "OverAll",
      beginDate: project.planStart,
      endDate: project.planEnd,
      projectId,
      sectionName,
    }),
  );
  const orgs = units.map(([type, companyName], at) =>
    db.of("projectOrgs").insert({
      parentId: "0",
      conType: "",
      orgSections:
        type === "CON" ? [{ sectionId: sections[at]?.id ?? "", conType: "OverAll" }] : [],
      projectId,
      type,
      companyName,
    }),
  );
  // Only orgs[0] and orgs[1] are used here: the first and third sections get the first builder,
  // the second section gets the other.
  sections.forEach((section, at) => {
    section.epcOrgId = orgs[at % 2]?.id;
  });

  // Counts the unit projects of each section so that codes run on within it. The fourth one falls
  // to the first section again (3 % 3 = 0) as its second, and gets "0102".
  const perSection = new Map<string, number>();
  unitProjects.forEach(([name, status], at) => {
    const section = sections[at % sections.length];
    const count = (perSection.get(section?.id ?? "") ?? 0) + 1;
    perSection.set(section?.id ?? "", count);
    const unit = db.of("breakdown").insert({
      parentId: "0",
      code: `${section?.sectionCode}${String(count).padStart(2, "0")}`,
      breakType: "Unit",
      funType: "Build",
      childType: "",
      orgId: "",
      sectionIds: [section?.id ?? ""],
      projectId,
      name,
      status,
    });
    // One that hasn't begun is there to be broken down.
    if (status !== "NoStart") growStandard(db, unit, "");
  });
}

export function seedProjects(db: Database) {
  for (const project of db.of("projects").all()) seedProject(db, project);
}
