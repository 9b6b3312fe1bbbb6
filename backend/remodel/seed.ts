/*
 * Gives the first project a town, three villages with 40 houses each, and 30 submitted
 * installations. The villages and houses go in first, because each installation picks from them.
 * Without a project nothing is added.
 */
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeName, makeRandom } from "../core/random";

const random = makeRandom(99);
const { pick, upTo } = random;

const DAY = 86_400_000;
const villages = ["新丰村", "东联村", "古钟社区"];
const kinds = ["Device", "Pipe", "SurgeBox"];

/** Three villages of the first project, and what was installed there in the last weeks. */
export function seedInstalls(db: Database) {
  const [project] = db.of("projects").all();
  if (!project) return;
  const projectId = project.id;
  db.of("townVillages").insert({ projectId, name: "张江镇", townshipType: "Town" });
  // The inserted rows are kept for their ids. The town is not among them, so it gets neither
  // houses nor installations.
  const places = villages.map((name) =>
    db.of("townVillages").insert({ projectId, name, townshipType: "Village" }),
  );
  for (const { id: villageId } of places) {
    for (let house = 1; house <= 40; house += 1) {
      // Eight houses share a group, and the count runs on through the village: house 9 becomes
      // "2-009".
      const number = `${Math.ceil(house / 8)}-${String(house).padStart(3, "0")}`;
      db.of("residents").insert({ villageId, name: makeName(random), number });
    }
  }
  const members = db.of("members").filter((member) => member.projectId === projectId);
  const builders = db
    .of("projectOrgs")
    .filter((org) => org.projectId === projectId && org.type === "CON");

  // Counts down, so the oldest record is inserted first and the newest is from yesterday.
  for (let back = 30; back > 0; back -= 1) {
    // One member serves as writer, checker and committer of the record.
    const checker = pick(members);
    const village = pick(places);
    const installType = pick(kinds);
    const time = localTime(new Date().setHours(9 + upTo(8), 0, 0, 0) - back * DAY);
    const houses = db.of("residents").filter((resident) => resident.villageId === village.id);
    // Only the measure that belongs to the type is filled, as the form check demands; pipes start
    // at 20 and boxes at 1, never at 0.
    db.of("installs").insert({
      projectId,
      villageId: village.id,
      residentId: installType === "Device" ? pick(houses).id : "",
      installTime: time,
      installUser: `${makeName(random)}、${makeName(random)}`,
      buildOrgId: pick(builders).id,
      checkUserId: checker.id,
      installLength: installType === "Pipe" ? 20 + upTo(300) : 0,
      installCount: installType === "SurgeBox" ? 1 + upTo(4) : 0,
      installType,
      remark: "",
      photos: [],
      userId: checker.userId,
      isCommit: true,
      commitUserId: checker.id,
      commitTime: time,
    });
  }
}
