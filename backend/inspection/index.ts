/*
 * Joins the four inspection parts into one area and serves the page behind their share links.
 * Resolvers keep working as their part defined them; only the maps of queries, mutations and types
 * are merged. The page looks a sheet up by its share key, which the parts put at the end of the
 * links they hand out.
 */
import { type AreaPart, defineArea } from "../core/area";
import { escapeHtml, sendPage } from "../core/http";
import { inspects } from "./inspects";
import { lotAccepts } from "./lotAccepts";
import { materials } from "./materials";
import { seedInspections } from "./seed";
import { siteAccepts } from "./siteAccepts";

const parts: AreaPart[] = [inspects, siteAccepts, lotAccepts, materials];
/**
 * Merges by name, so two parts with a resolver of the same name would leave just the later one.
 */
const all = (part: "query" | "mutation") =>
  Object.assign({}, ...parts.map((area) => area[part])) as AreaPart["query"];

export default defineArea({
  after: ["project", "quality", "problems", "drafts"],
  seed: seedInspections,
  query: all("query"),
  mutation: all("mutation"),
  types: Object.assign({}, ...parts.map(({ types }) => types)) as AreaPart["types"],

  http: ({ db }) => ({
    "/share/inspection": (_, response, url) => {
      const key = url.pathname.split("/").at(-1);
      const isShared = (sheet: { shareKey: string }) => sheet.shareKey === key;
      const inspect = db.of("inspects").find(isShared);
      const goods = db.of("siteAccepts").find(isShared);
      const works = db.of("lotAccepts").find(isShared);
      // The first kind found decides the text, and the last line stands when no sheet has the key.
      const text =
        (inspect && `检验：${inspect.inspectObject.name ?? ""} ${inspect.sampleTime}`) ||
        (goods && `进场验收：${goods.goods.name ?? ""} ${goods.enterTime}`) ||
        (works && `工程验收：${works.location} ${works.content} ${works.acceptTime}`) ||
        "该记录已删除";
      // Names and locations come from stored sheets, so they are escaped to appear as text and not
      // as markup.
      sendPage(response, "检验与验收", `<p>${escapeHtml(text)}</p>`);
    },
  }),
});
