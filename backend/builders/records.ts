/*
 * Fills the database with sample builders for each project: six people in charge and five
 * tradespeople, each with one certificate. Both row types extend BuilderRow, and seedBuilders
 * builds that common part in one inner function before laying the fields of the kind over it. A
 * person's place in the two lists decides dates, phone number and flags, so reordering a list
 * changes who is off duty and whose certificate has lapsed. The duty table is declared here too,
 * but seeding puts no rows in it.
 */
import type { FileInfo } from "../../src/components/media/uploadItem";
import type { Database } from "../core/database";
import { inDays } from "../core/days";
import { makeName, makeRandom } from "../core/random";

interface Certificate {
  certificateType?: string | null;
  taskType?: string | null;
  certificateName: string;
  certificateCode: string;
  /** The last day on which it holds. */
  certificateDate?: string | null;
  certificatePics?: FileInfo[];
  remark?: string | null;
}

export interface BuilderRow {
  id: string;
  projectId: string;
  name: string;
  mobile: string;
  buildOrgId: string;
  isDuty: boolean | null;
  inDate: string;
  outDate: string;
  createTime: string;
  certificates: Certificate[];
}

export interface BuildChiefRow extends BuilderRow {
  position: string;
  positionStr: string;
  isThree: boolean;
  title: string;
}

export interface SpecialPersonRow extends BuilderRow {
  type: string;
  position: string;
  idNumber: string;
  location: string;
}

/** Whether a manager was on site on one day. */
export interface DutyRow {
  id: string;
  chiefId: string;
  checkDate: string;
  verifierId: string;
  isDuty: boolean | null;
  remark: string;
  createTime: string;
}

/**
 * Merges the three tables into the shared Records interface, which ties each table name to its row
 * type.
 */
declare module "../core/database" {
  interface Records {
    buildChiefs: BuildChiefRow;
    specialPersons: SpecialPersonRow;
    chiefDuties: DutyRow;
  }
}

const chiefs: [position: string, text: string, certificate: string][] = [
  ["ProjectManager", "施工项目经理", "一级建造师注册证书"],
  ["SecurityManager", "安全负责人", "安全生产考核合格证（B证）"],
  ["TechnicalManager", "技术负责人", "高级工程师证书"],
  ["FullTimeSecurity", "专职安全员", "安全生产考核合格证（C证）"],
  ["QualityManager", "质量负责人", "质量员岗位证书"],
  ["BuildWorker", "施工员", "施工员岗位证书"],
];

const trades = ["建筑电工", "建筑架子工", "塔式起重机司机", "塔式起重机司索工", "焊接与热切割作业"];

export function seedBuilders(db: Database) {
  // One generator serves all the projects, so a name depends on how many were drawn before it: an
  // extra person changes the names that follow.
  const random = makeRandom(27);
  for (const { id: projectId } of db.of("projects").all()) {
    const builder = db
      .of("projectOrgs")
      .find((org) => org.projectId === projectId && org.type === "CON");
    // Within a project at runs from 0 to 5 for the chiefs and from 6 to 10 for the trades. Each
    // project has a block of 100 numbers, so project 2 at 3 gets the mobile 13700000203 and the
    // code 沪20260203. That needs numeric project ids and at most 100 people per project, or
    // numbers would repeat.
    const person = (certificate: Partial<Certificate>, at: number) => ({
      name: makeName(random),
      mobile: String(13700000000 + Number(projectId) * 100 + at),
      buildOrgId: builder?.id ?? "",
      isDuty: at !== 4,
      inDate: inDays(-300 + at * 7),
      outDate: "",
      createTime: `${inDays(-300 + at * 7)} 09:00:00`,
      certificates: [
        {
          certificateName: "",
          certificateCode: `沪${20260000 + Number(projectId) * 100 + at}`,
          // One of each ten or so has run out, another soon will.
          certificateDate: inDays(at === 3 ? -12 : 20 + at * 90),
          certificatePics: [],
          remark: "",
          ...certificate,
        },
      ],
      projectId,
    });
    for (const [at, [position, positionStr, certificateName]] of chiefs.entries()) {
      // isThree comes out true at 0, 1, 3 and 5, and false at 2 and 4.
      const fields = { position, positionStr, isThree: at % 2 === 1 || at === 0, title: "工程师" };
      db.of("buildChiefs").insert({ ...person({ certificateName }, at), ...fields });
    }
    for (const [at, taskType] of trades.entries()) {
      const kind = { certificateType: "BuildTaskCertificate", certificateName: taskType, taskType };
      const fields = { type: taskType, position: "", idNumber: "", location: "施工现场" };
      // Counting on from the chiefs keeps mobiles and codes distinct. The first trade has at 6, so
      // its certificate holds for another 20 + 6 * 90 = 560 days.
      db.of("specialPersons").insert({ ...person(kind, chiefs.length + at), ...fields });
    }
  }
}
