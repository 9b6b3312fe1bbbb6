/*
 * Puts five cover pictures into the file store and gives each company two covers, one leading to a
 * document and one to the help site. Companies and their documents must already be there, because
 * the first cover takes its docId from them.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import type { Database } from "../core/database";
import { store } from "../files/store";

const pictures = join(__dirname, "../../src/assets/brl/images/home");

/** Covers of each company. */
export function seedHome(db: Database) {
  for (let at = 1; at <= 5; at += 1) {
    const picture = readFileSync(join(pictures, `default${at}@2x.png`));
    store.put(`company/cover/default${at}.png`, picture);
  }
  for (const { id: companyId } of db.of("companies").all()) {
    // The fields come last and so win over the defaults. Place 0 takes default1.png, as places
    // count from zero and pictures from one.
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
    const newest = db
      .of("companyDocs")
      .all()
      .findLast((doc) => doc.companyId === companyId);
    cover(0, { coverType: "CompanyText", docId: newest?.id, coverTitle: "冬季施工安全专项检查" });
    cover(1, { coverType: "CustomLink", coverTitle: "新人上手指南", customLinkUrl: "/help/start" });
  }
}
