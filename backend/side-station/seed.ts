import { randomUUID } from "node:crypto";
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeRandom } from "../core/random";
import { recordWeatherOf } from "../people/weather";
import { library } from "./library";
import type { SitePoint } from "./records";
import { writeSheet } from "./sheet";

const { pick, upTo } = makeRandom(69);

const DAY = 86_400_000;
const HOUR = 3_600_000;
const places = ["三层 1-6轴 梁板", "五层 A-D轴 墙柱", "地下室底板 2区", "屋面", "核心筒六层"];

/** Every question answered well, every blank filled. */
const done = (points: SitePoint[]): SitePoint[] =>
  points.map((point) => {
    const content = point.content.map((entry) => {
      if (entry.contentType === "Check") return { ...entry, isPass: true };
      const blanks = entry.name.split("[[]]").length - 1;
      const inputs = Array.from({ length: blanks }, (_, at) => ({
        key: String(at),
        value: String(180 + at * 5),
      }));
      const sourceName = inputs.reduce(
        (text, { value }) => text.replace("[[]]", `(${value})`),
        entry.name,
      );
      return { ...entry, isPass: true, inputs, sourceName };
    });
    const name = content.map((entry) => ("sourceName" in entry ? entry.sourceName : entry.name));
    return { ...point, content, name: name.join(","), isCustom: false };
  });

/** Each project's kinds of watched work, and what was watched in the last weeks. */
export function seedSites(db: Database) {
  for (const type of library) db.of("siteTypes").insert({ ...type, projectId: "" });
  for (const { id: projectId } of db.of("projects").all()) {
    const units = db
      .of("breakdown")
      .filter((node) => node.projectId === projectId && node.breakType === "Unit");
    const cellar = units.find(({ name }) => name.includes("地下"));
    const types = library.slice(0, 4).map((type) => {
      const isBelow = type.name === "土方回填" || type.name === "防水层施工";
      const unitEngineerIds = isBelow && cellar ? [cellar.id] : [];
      return db.of("siteTypes").insert({ ...type, unitEngineerIds, projectId });
    });
    const members = db.of("members").filter((member) => member.projectId === projectId);
    const builders = db
      .of("projectOrgs")
      .filter((org) => org.projectId === projectId && org.type === "CON");

    for (let back = 40; back >= 0; back -= 1 + upTo(3)) {
      const start = new Date().setHours(8 + upTo(3), 0, 0, 0) - back * DAY;
      const type = pick(types);
      const supervisor = pick(members);
      const minute = (time: number) => localTime(time).slice(0, 16);
      const site = db.of("sites").insert({
        workSuperviseType: type.name,
        content: type.name,
        unitEngineerId: pick(units).id,
        location: pick(places),
        operation: "",
        buildOrgId: pick(builders).id,
        startTime: minute(start),
        endTime: minute(start + (2 + upTo(5)) * HOUR),
        remark: "",
        weather: recordWeatherOf(minute(start).slice(0, 10)),
        supervisorList: [supervisor.id],
        manageMan: 2 + upTo(3),
        builderMan: 8 + upTo(20),
        conManagerIds: [],
        workPerson: [{ name: "混凝土工", count: 8 }],
        conMaterial: [{ name: "混凝土泵车", count: 1 }],
        readyCheckPoints: done(type.readyCheckPoints),
        processCheckPoints: done(type.processCheckPoints),
        attaches: [],
        log: null,
        auditMemberId: "",
        signatureUrl: "",
        status: "Published",
        isCommit: true,
        commitPersonId: supervisor.id,
        commitTime: minute(start + 8 * HOUR),
        shareKey: randomUUID(),
        projectId,
      });
      site.log = writeSheet(db, site);
    }
  }
}
