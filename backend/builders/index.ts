import { defineArea } from "../core/area";
import type { Database } from "../core/database";
import { makeName, makeRandom } from "../core/random";

interface Certificate {
  certificateName: string;
  certificateCode: string;
  /** The last day on which it holds. */
  certificateDate: string;
}

export interface BuilderRow {
  id: string;
  projectId: string;
  name: string;
  mobile: string;
  buildOrgId: string;
  certificates: Certificate[];
}

export interface BuildChiefRow extends BuilderRow {
  position: string;
  /** A position that the app's list doesn't know. */
  positionStr: string;
}

declare module "../core/database" {
  interface Records {
    buildChiefs: BuildChiefRow;
    specialPersons: BuilderRow;
  }
}

const chiefs: [position: string, certificate: string][] = [
  ["ProjectManager", "一级建造师注册证书"],
  ["SecurityManager", "安全生产考核合格证（B证）"],
  ["TechnicalManager", "高级工程师证书"],
  ["FullTimeSecurity", "安全生产考核合格证（C证）"],
  ["QualityManager", "质量员岗位证书"],
  ["BuildWorker", "施工员岗位证书"],
];

const trades = ["建筑电工", "建筑架子工", "塔式起重机司机", "塔式起重机司索工", "焊接与热切割作业"];

const DAY = 86_400_000;
const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);

function seedBuilders(db: Database) {
  const random = makeRandom(27);
  for (const { id: projectId } of db.of("projects").all()) {
    const builder = db
      .of("projectOrgs")
      .find((org) => org.projectId === projectId && org.type === "CON");
    const person = (certificateName: string, at: number) => ({
      name: makeName(random),
      mobile: String(13700000000 + Number(projectId) * 100 + at),
      buildOrgId: builder?.id ?? "",
      certificates: [
        {
          certificateCode: `沪${20260000 + Number(projectId) * 100 + at}`,
          // One of each ten or so has run out, another soon will.
          certificateDate: inDays(at === 3 ? -12 : 20 + at * 90),
          certificateName,
        },
      ],
      projectId,
    });
    for (const [at, [position, certificate]] of chiefs.entries()) {
      db.of("buildChiefs").insert({ ...person(certificate, at), positionStr: "", position });
    }
    for (const [at, trade] of trades.entries()) {
      db.of("specialPersons").insert(person(trade, chiefs.length + at));
    }
  }
}

function certificatesOf(personType: string, { id, name, certificates }: BuilderRow) {
  return certificates.map((certificate) => {
    const isEffective = certificate.certificateDate >= inDays(0);
    const effectiveMsg = isEffective ? "" : "证书已过期";
    return { ...certificate, id, name, personType, isEffective, effectiveMsg };
  });
}

export default defineArea({
  after: ["project"],
  seed: seedBuilders,

  query: {
    getProjectBuildChiefList: ({ projectId, name }, { db }) =>
      db
        .of("buildChiefs")
        .filter((chief) => chief.projectId === projectId)
        .filter((chief) => !name || chief.name.includes(name)),
    getSpecialPersonAndBuildChief: ({ projectId, name, buildOrgId, day, isExpire }, { db }) => {
      const isAsked = (row: BuilderRow) =>
        row.projectId === projectId &&
        (!name || row.name.includes(name)) &&
        (!buildOrgId || row.buildOrgId === buildOrgId);
      return [
        ...db
          .of("buildChiefs")
          .filter(isAsked)
          .flatMap((row) => certificatesOf("BuildChief", row)),
        ...db
          .of("specialPersons")
          .filter(isAsked)
          .flatMap((row) => certificatesOf("SpecialPerson", row)),
      ].filter(({ certificateDate }) => !isExpire || certificateDate <= inDays(day ?? 0));
    },
  },
});
