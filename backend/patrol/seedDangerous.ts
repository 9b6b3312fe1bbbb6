/*
 * Fills the patrols table with sample patrols of dangerous works over the past two months, and
 * shapes a day's weather for a patrol sheet. For each project it steps from 60 days back towards
 * today, draws a work and a member, and takes the check points from the work's type. Projects,
 * members, works and types have to be in the database before it runs, since it only reads them.
 */
import { randomUUID } from "node:crypto";
import { readFileSync } from "node:fs";
import { join } from "node:path";
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeRandom } from "../core/random";
import { store } from "../files/store";
import { recordWeatherOf } from "../people/weather";

const { pick, upTo } = makeRandom(29);

const DAY = 86_400_000;

/** What every patrol of a dangerous work has to show. */
function sitePhoto() {
  // Resolved from this folder, so the working directory doesn't matter; a missing picture throws
  // and stops the seeding.
  const file = join(__dirname, "../../src/assets/brl/images/home/default3@2x.png");
  const content = readFileSync(file);
  const uri = "patrol/site.png";
  store.put(uri, content);
  return { fileType: "Pic", fileName: "现场.png", size: content.length, uri };
}

/** The weather of a patrol's day, as its sheet keeps it. */
export function sheetWeatherOf(start: number) {
  const weather = recordWeatherOf(localTime(start).slice(0, 10));
  // Comes after the spread to replace the bare figure: a wind of 3 becomes "风力3级".
  return { ...weather, wind: `风力${weather.wind}级` };
}

/** Two months in which each project's dangerous works were looked at in turn. */
export function seedDangerousPatrols(db: Database) {
  // Stored once, before the loops; the patrols all refer to the same file.
  const photos = [sitePhoto()];
  const morning = new Date().setHours(9, 0, 0, 0);
  for (const { id: projectId } of db.of("projects").all()) {
    const members = db.of("members").filter((member) => member.projectId === projectId);
    const works = db.of("dangerousWorks").filter((work) => work.projectId === projectId);
    // The 1 keeps the loop moving on a draw of 0; a draw of 2 goes from 60 to 57. It ends before
    // 0, so today gets no patrol.
    for (let back = 60; back > 0; back -= 1 + upTo(3)) {
      const work = pick(works);
      const items = db.of("dangerousTypes").get(work.typeId)?.checkItems ?? [];
      // With 60 days back and a draw of 3, nine o'clock becomes noon.
      const start = morning - back * DAY + upTo(7) * 3_600_000;
      const failed = upTo(5) === 0;
      // Flattens the items: two with three points each give six entries. A failed patrol fails the
      // first entry alone, and none where the type has no points.
      const point = items.flatMap((item) =>
        item.checkPoints.map(({ name }) => ({ item: item.name, name, isPass: true })),
      );
      db.of("patrols").insert({
        patrolManId: pick(members).id,
        isDangerous: true,
        isSingle: false,
        isCommit: true,
        weather: sheetWeatherOf(start),
        startDate: localTime(start),
        endDate: localTime(start + 1_200_000),
        desc: "",
        photos,
        workFace: [
          {
            unitEngineerId: work.unitEngineerIds[0],
            buildOrgId: work.buildOrgId,
            location: work.location,
            isSafetyCheck: true,
            safetyCheckPoint: [
              {
                hiddenDangerLevel: "SeveGreatre",
                hiddenTypeId: work.id,
                point: point.map((entry, at) =>
                  failed && at === 0 ? { ...entry, isPass: false } : entry,
                ),
                photos: [],
              },
            ],
          },
        ],
        createTime: localTime(start),
        shareKey: randomUUID(),
        projectId,
      });
    }
  }
}
