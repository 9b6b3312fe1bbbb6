import type { Database } from "../core/database";
import type { ProjectRow } from "../people/records";
import type { SectionRow } from "./records";

const units: [type: string, companyName: string][] = [
  ["CON", "上海建安第五工程有限公司"],
  ["CON", "中远市政工程有限公司"],
  ["INV", "浦江城市建设投资有限公司"],
  ["DES", "华东规划设计研究院"],
  ["SUP", "申安工程监理有限公司"],
];

const sections = ["土建一标", "土建二标", "机电安装标"];
const unitProjects = ["1#楼", "2#楼", "3#楼", "地下车库", "配电房", "室外总体"];

/** The breakdown of every unit project: a level's nodes stand below each of the level above. */
const levels: [breakType: string, names: string[]][] = [
  ["Branch", ["地基与基础", "主体结构", "建筑装饰装修", "屋面"]],
  ["ChildBranch", ["混凝土结构", "砌体结构", "钢结构"]],
  ["SubItem", ["钢筋绑扎", "模板安装"]],
  ["Lot", ["一层检验批"]],
];

function seedBreakdown(db: Database, project: ProjectRow, stored: SectionRow[]) {
  const grow = (parentId: string, parentCode: string, depth: number, section: string) => {
    const level = levels[depth];
    if (!level) return;
    const [breakType, names] = level;
    names.forEach((name, at) => {
      const code = `${parentCode}${String(at + 1).padStart(2, "0")}`;
      const node = db.of("breakdown").insert({
        projectId: project.id,
        funType: "Build",
        status: "Build",
        orgId: "",
        sectionIds: [section],
        parentId,
        breakType,
        code,
        name,
      });
      grow(node.id, code, depth + 1, section);
    });
  };
  unitProjects.forEach((name, at) => {
    const section = stored[at % stored.length]?.id ?? "";
    const code = String(at + 1).padStart(2, "0");
    const unit = db.of("breakdown").insert({
      projectId: project.id,
      parentId: "0",
      breakType: "Unit",
      funType: "Build",
      status: ["Build", "Build", "Build", "Build", "NoStart", "Accepted"][at] ?? "Build",
      orgId: "",
      sectionIds: [section],
      code,
      name,
    });
    grow(unit.id, code, 0, section);
  });
}

export function seedProjects(db: Database) {
  for (const project of db.of("projects").all()) {
    const orgs = units.map(([type, companyName]) =>
      db.of("projectOrgs").insert({
        projectId: project.id,
        parentId: "0",
        conType: type === "CON" ? "OverAll" : "",
        type,
        companyName,
      }),
    );
    const stored = sections.map((sectionName, at) =>
      db.of("sections").insert({
        projectId: project.id,
        sectionCode: String(at + 1).padStart(2, "0"),
        status: "Build",
        contractNo: `${project.code}-${at + 1}`,
        contractName: `${project.shortName}${sectionName}施工合同`,
        conType: "OverAll",
        epcOrgId: orgs[at % 2]?.id ?? "",
        beginDate: project.planStart,
        endDate: project.planEnd,
        sectionName,
      }),
    );
    seedBreakdown(db, project, stored);
  }
}
