/*
 * Describes how dangerous works and their types are stored, and seeds both for each project. A
 * work points to its type by `typeId` and to its units by id, but carries its own stages, so
 * signing one off touches that work alone. The seeding stores the types first, because the works
 * take their ids and descriptions from them.
 */
import type { Database } from "../core/database";
import { type CheckItem, checkItemsOf } from "../safety/library";

export interface DangerousTypeRow {
  id: string;
  projectId: string;
  name: string;
  generalDesc: string;
  superScaleDesc: string;
  accidents: string[];
  measures: string[];
  checkItems: CheckItem[];
}

export interface DangerousWorkRow {
  id: string;
  projectId: string;
  name: string;
  typeId: string;
  unitEngineerIds: string[];
  location: string;
  buildOrgId: string;
  isOverScale: boolean;
  desc: string;
  status: string;
  startDate: string;
  endDate: string;
  code?: string;
  conDate?: string;
  /** Where a work has none of its own, those of its type. */
  accidents?: string[];
  measures?: string[];
  processes: Stage[];
  attaches: WorkFile[];
}

/**
 * A stage without `checkMemberId` is still open; the stages of a work stand in the order it goes
 * through them.
 */
export interface Stage {
  id: string;
  name: string;
  /** Who signed it off; none while it is open. */
  checkMemberId?: string;
  checkTime?: string;
  remark?: string;
}

export interface WorkFile {
  id: string;
  fileType?: string | null;
  fileName?: string | null;
  uri?: string | null;
  creator: string;
  createTime: string;
}

/**
 * An id is the place counted from one: `["a", "b"]` gives "1" and "2". Ids repeat from work to
 * work, so a stage can only be looked up within its own work.
 */
export const stagesOf = (names: readonly string[]): Stage[] =>
  names.map((name, at) => ({ id: String(at + 1), name }));

/** What a work goes through when nobody has said otherwise. */
export const usualStages = [
  "编制施工方案",
  "监理审核",
  "专家论证",
  "技术交底",
  "施工",
  "验收",
  "使用",
  "拆除",
];

/**
 * Merges both tables into the database's own interface, so that `db.of` knows their names and row
 * types.
 */
declare module "../core/database" {
  interface Records {
    dangerousTypes: DangerousTypeRow;
    dangerousWorks: DangerousWorkRow;
  }
}

const types: [name: string, general: string, over: string, items: Record<string, string[]>][] = [
  [
    "深基坑工程",
    "开挖深度 3m 至 5m",
    "开挖深度超过 5m",
    {
      支护结构: ["支护结构是否有变形、渗漏", "基坑周边堆载是否符合方案"],
      监测: ["基坑监测数据是否在预警值内"],
      降排水: ["坑内是否有积水"],
    },
  ],
  [
    "模板支撑体系",
    "搭设高度 5m 至 8m",
    "搭设高度超过 8m",
    {
      立杆: ["立杆间距是否符合方案", "立杆底部是否设置垫板"],
      剪刀撑: ["剪刀撑是否按方案设置"],
    },
  ],
  [
    "起重吊装工程",
    "单件起吊 10kN 至 100kN",
    "单件起吊超过 100kN",
    {
      吊索具: ["吊索具是否有断丝、变形"],
      作业环境: ["吊装区域是否设置警戒", "风力是否满足作业要求"],
    },
  ],
];

/**
 * `type` and `unit` are places counted from zero, in `types` above and among the project's units:
 * 2 and 1 mean the third type and the second unit. Reordering `types` would tie these works to
 * other types.
 */
const works: [name: string, type: number, unit: number, location: string][] = [
  ["地下车库基坑开挖", 0, 3, "A区-2层"],
  ["1#楼转换层高支模", 1, 0, "四层转换层"],
  ["2#楼塔吊安装", 2, 1, "东侧"],
];

export function seedDangerousWorks(db: Database) {
  for (const project of db.of("projects").all()) {
    const projectId = project.id;
    // `stored` keeps the order of `types`, which the works below rely on. The second argument of
    // `checkItemsOf` differs by project and type, such as "d1-2" for the second type of project 1.
    const stored = types.map(([name, generalDesc, superScaleDesc, items], at) =>
      db.of("dangerousTypes").insert({
        accidents: ["坍塌", "物体打击"],
        measures: ["按专项施工方案组织施工", "作业前进行安全技术交底"],
        checkItems: checkItemsOf(items, `d${projectId}-${at + 1}`),
        projectId,
        name,
        generalDesc,
        superScaleDesc,
      }),
    );
    const units = db
      .of("breakdown")
      .filter((node) => node.projectId === projectId && node.breakType === "Unit");
    const builder = db
      .of("projectOrgs")
      .find((org) => org.projectId === projectId && org.type === "CON");
    for (const [name, type, unit, location] of works) {
      // A project with fewer units than a work asks for, or without a builder, still gets the
      // work, with an empty id in that place. Works of the first type count as over scale and take
      // the description for that; the others take the general one.
      db.of("dangerousWorks").insert({
        typeId: stored[type]?.id ?? "",
        unitEngineerIds: [units[unit]?.id ?? ""],
        buildOrgId: builder?.id ?? "",
        isOverScale: type === 0,
        desc: (type === 0 ? stored[type]?.superScaleDesc : stored[type]?.generalDesc) ?? "",
        status: "施工中",
        startDate: project.planStart,
        endDate: project.planEnd,
        processes: stagesOf(usualStages),
        attaches: [],
        projectId,
        name,
        location,
      });
    }
  }
}
