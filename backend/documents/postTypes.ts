/*
 * Defines the fixed kinds of outgoing letter and suggests a code for the next one, counted per
 * project and kind.
 */
import type { Database } from "../core/database";

const properties = ["事由", "内容"].map((name, at) => ({
  id: String(at + 1),
  name,
  defaultValue: "",
  isSystem: true,
}));

const types = [
  { id: "1", name: "监理通知单", prefix: "TZ-" },
  { id: "2", name: "工作联系单", prefix: "LX-" },
].map((type) => ({ ...type, digit: 3, startValue: 1, extPropList: properties }));

/** The kinds of outgoing document, each with the number that the next one gets. */
export const postTypesOf = (db: Database, projectId: string) =>
  types.map((type) => {
    // Deleted letters are counted as well, so deleting one doesn't lower the next number.
    const sent = db
      .of("postDocs")
      .filter((doc) => doc.projectId === projectId && doc.postTypeId === type.id).length;
    // With two TZ- letters in the project the number is 1 + 2 = 3, giving "TZ-003". Numbers above
    // 999 simply grow longer.
    const number = String(type.startValue + sent).padStart(type.digit, "0");
    return { ...type, docAutoCode: type.prefix + number };
  });

export const postTypeOf = (id: string) => types.find((type) => type.id === id);
