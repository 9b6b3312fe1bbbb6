/*
 * Keeps a small folder tree for dangerous works among the box files. Its root is the project's row
 * whose parent is `OUTSIDE`; `cabinetOf` finds that row or creates it, and `put` hangs folders and
 * documents below a given parent.
 */
import { keepFile } from "../cloud/boxes";
import type { BoxRow } from "../cloud/records";
import { wordFile } from "../console/wordFile";
import type { Database } from "../core/database";
import { now } from "../core/days";

/** No level of the project's own files has this parent. */
const OUTSIDE = "dangerous";

/**
 * Creates the root on the first call for a project; later calls find it by its parent and return
 * the same folder.
 */
export function cabinetOf(db: Database, projectId: string): BoxRow {
  const root = db
    .of("boxFiles")
    .find((row) => row.projectId === projectId && row.parentId === OUTSIDE);
  return root ?? put(db, projectId, OUTSIDE, "危大工程资料");
}

/** Puts a folder, or with lines a document, into the cabinet. */
function put(db: Database, projectId: string, parentId: string, name: string, lines?: string[]) {
  // Without lines `content` stays undefined, which makes the row a folder: `isFile` false, no url,
  // size 0.
  const content = lines && wordFile(lines);
  return db.of("boxFiles").insert({
    companyId: "",
    isPublicStore: false,
    isDangerous: true,
    isFile: content !== undefined,
    isPrivate: false,
    isCheck: false,
    companyCheck: false,
    url: content ? keepFile(name, content) : "",
    ext: content ? "docx" : "",
    fileType: content ? "Other" : "",
    size: content?.length ?? 0,
    createTime: now(),
    creator: "",
    projectId,
    parentId,
    name,
  });
}

export function seedCabinets(db: Database) {
  for (const { id } of db.of("projects").all()) {
    const root = cabinetOf(db, id);
    const plans = put(db, id, root.id, "专项施工方案");
    put(db, id, root.id, "专家论证");
    put(db, id, plans.id, "深基坑专项施工方案.docx", [
      "一、工程概况",
      "二、支护与降水",
      "三、监测",
    ]);
  }
}
