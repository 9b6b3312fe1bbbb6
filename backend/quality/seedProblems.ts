/*
 * Fills each project that has members with 24 quality problems, using its own members,
 * organisations and units. The age of a problem grows with its place in the loop, and its age
 * helps decide whether it is already resolved. The spread gives the charts something to show for
 * short and long periods alike.
 */
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeRandom } from "../core/random";
import { store } from "../files/store";

const { pick, upTo } = makeRandom(31);
const DAY = 86_400_000;

/**
 * The second part must be a key that the problem chart knows, or the finding is counted under its
 * fallback name.
 */
const findings: [desc: string, qualityType: string][] = [
  ["剪力墙根部混凝土蜂窝、露筋", "Model"],
  ["楼板钢筋保护层垫块缺失", "Crafts"],
  ["进场钢筋缺少复试报告", "Material"],
  ["柱模板垂直度偏差超过允许范围", "Crafts"],
  ["砌体转角处未同时砌筑", "Crafts"],
  ["卷材搭接宽度不足", "Crafts"],
  ["内墙抹灰层局部空鼓", "Model"],
  ["防水卷材外观有折痕、孔洞", "Material"],
];
const places = ["一层 A 轴至 C 轴", "三层楼梯间", "地下室外墙", "五层 6 轴柱"];

/** Quality problems of the last weeks, two of them found today. */
export function seedProblems(db: Database) {
  for (const { id: projectId } of db.of("projects").all()) {
    const of = <T extends { projectId: string }>(rows: T[]) =>
      rows.filter((row) => row.projectId === projectId);
    const members = of(db.of("members").all());
    const orgs = of(db.of("projectOrgs").all()).filter(({ type }) => type === "CON");
    const units = of(db.of("breakdown").all()).filter(({ breakType }) => breakType === "Unit");
    // Every problem needs a finder, so a project without members gets none.
    if (members.length === 0) continue;
    for (let at = 0; at < 24; at += 1) {
      const [desc, qualityType] = pick(findings);
      // The first two are from today. After that the place is the least age: place 5 with a draw
      // of 3 gives 8 days back.
      const back = at < 2 ? 0 : at + upTo(at * 2);
      // Nothing from the last five days is resolved; older problems are, unless the draw is 0.
      const isResolved = back > 5 && upTo(4) > 0;
      const finder = pick(members).id;
      db.of("problems").insert({
        type: "Quality",
        severity: "General",
        unitEngineerId: units.length > 0 ? pick(units).id : undefined,
        location: pick(places),
        buildOrgId: orgs.length > 0 ? pick(orgs).id : undefined,
        discoverPersonId: finder,
        trackerId: finder,
        discoveryTime: localTime(Date.now() - back * DAY).slice(0, 16),
        dealType: isResolved ? "Correction" : "Report",
        status: isResolved ? "Resolved" : "Processing",
        pics: [
          {
            uri: store.urlOf(`company/cover/default${1 + upTo(5)}.png`),
            fileName: "现场.png",
            fileType: "Pic",
          },
        ],
        isComplete: true,
        sourceType: "Inspect",
        sourceId: "",
        isDraft: false,
        projectId,
        qualityType,
        desc,
      });
    }
  }
}
