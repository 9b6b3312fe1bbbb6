import { readFileSync } from "node:fs";
import { join } from "node:path";
import type { Database } from "../core/database";
import { store } from "../files/store";

const pictures = join(__dirname, "../../src/assets/brl/images/home");

const titles = [
  "关于开展冬季施工安全专项检查的通知",
  "2026 年度注册监理工程师继续教育安排",
  "公司质量月活动总结",
  "关于规范巡视记录照片的要求",
];

/** Covers and documents of each company. */
export function seedHome(db: Database) {
  for (let at = 1; at <= 5; at += 1) {
    const picture = readFileSync(join(pictures, `default${at}@2x.png`));
    store.put(`company/cover/default${at}.png`, picture);
  }
  const readers = db.of("users").all();
  for (const { id: companyId } of db.of("companies").all()) {
    const docs = titles.toReversed().map((title, at) =>
      db.of("companyDocs").insert({
        companyId,
        title,
        // The newest one is still unread.
        readBy: at < titles.length - 1 ? readers.map(({ id }) => id) : [],
      }),
    );
    const cover = (place: number, fields: object) =>
      db.of("covers").insert({
        companyId,
        place,
        showTitle: true,
        showOutLine: true,
        file: {
          uri: store.urlOf(`company/cover/default${place + 1}.png`),
          fileName: `default${place + 1}.png`,
          fileType: "Pic",
        },
        ...fields,
      });
    const newest = docs.at(-1);
    cover(0, { coverType: "CompanyText", docId: newest?.id, coverTitle: "冬季施工安全专项检查" });
    cover(1, { coverType: "CustomLink", coverTitle: "新人上手指南", customLinkUrl: "/help/start" });
  }
}
