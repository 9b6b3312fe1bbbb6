/*
 * Gives the gallery its row types and fills it with sample entries. seedGallery first inserts the
 * work types and labels that projects share and keeps the returned rows, because entries point to
 * their ids. It then walks the first three projects, gathers their members and unit nodes, and
 * inserts 40 entries with references drawn at random from these lists. Projects, members and
 * breakdown nodes therefore have to be in the database beforehand.
 */
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeRandom } from "../core/random";
import { store } from "../files/store";

export interface GalleryRow {
  id: string;
  projectId: string;
  file: object;
  content: string;
  workTypeId: string;
  labelIds: string[];
  commitTime: string;
  unitEngineerId: string;
  /** A project member's id. */
  committorId: string;
  isRecycled: boolean;
}

interface GalleryOptionRow {
  id: string;
  /** "" for what every project has. */
  projectId: string;
  name: string;
  isSystem: boolean;
}

declare module "../core/database" {
  interface Records {
    galleryEntries: GalleryRow;
    galleryWorkTypes: GalleryOptionRow;
    galleryLabels: GalleryOptionRow;
  }
}

const { pick, upTo } = makeRandom(28);

const HOUR = 3_600_000;
const video = "college/media/安全须知.mp4";
const workTypes = ["巡视", "旁站", "验收", "检验", "问题"];
const labels = ["质量", "安全", "进度", "文明施工"];
const remarks = ["", "钢筋间距符合要求", "临边防护已恢复", "混凝土表面养护中", "基坑边坡稳定"];

/** Every so many entries a video comes among the photos. */
const VIDEOS = 9;

/** Some weeks of photos in the first projects, enough for several pages. */
export function seedGallery(db: Database) {
  const option = (name: string) => ({ projectId: "", name, isSystem: true });
  const types = workTypes.map((name) => db.of("galleryWorkTypes").insert(option(name)));
  const tags = labels.map((name) => db.of("galleryLabels").insert(option(name)));
  for (const { id: projectId } of db.of("projects").all().slice(0, 3)) {
    const members = db.of("members").filter((member) => member.projectId === projectId);
    const units = db
      .of("breakdown")
      .filter((node) => node.projectId === projectId && node.breakType === "Unit");
    // Counting down inserts the oldest entry first: at 40 lies 680 hours back and at 1 lies 17
    // hours back, so insertion order follows commitTime. The step of 17 hours also spreads the
    // entries over different times of day.
    for (let at = 40; at > 0; at -= 1) {
      const name = `default${1 + upTo(5)}.png`;
      // Holds for at 38, 29, 20, 11 and 2, which makes five videos per project.
      const isVideo = at % VIDEOS === 2;
      db.of("galleryEntries").insert({
        file: isVideo
          ? { fileType: "Video", fileName: "现场视频.mp4", ext: "mp4", uri: store.urlOf(video) }
          : {
              fileType: "Pic",
              fileName: name,
              ext: "png",
              uri: store.urlOf(`company/cover/${name}`),
            },
        content: pick(remarks),
        workTypeId: pick(types).id,
        labelIds: upTo(2) === 0 ? [pick(tags).id] : [],
        commitTime: localTime(Date.now() - at * 17 * HOUR).slice(0, 16),
        unitEngineerId: pick(units).id,
        committorId: pick(members).id,
        isRecycled: false,
        projectId,
      });
    }
  }
}
