/*
 * Gives every project its own copy of the common defects and answers the queries on them. Each
 * defect is filed by its pointId at a place in the tree of works, and both the category counts and
 * the list gather defects through filedUnder. The node and the project's funType aren't stored
 * with a defect but looked up when asked for.
 */
import type { AreaPart } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { store } from "../files/store";
import { seen } from "../people/rights";
import type { CommonDefectRow } from "./records";
import { allBelow, filedUnder, levelOf, nameOf, nodeOf } from "./tree";

/**
 * The last element is a number of pictures, not the pictures themselves.
 */
type Defect = [name: string, info: string, dealDesc: string, pictures: number];

/**
 * The keys must equal the names that nameOf gives for places in the tree; an entry under any other
 * name is never seeded.
 */
const defects: Record<string, Defect[]> = {
  灌注桩排桩: [
    [
      "桩身夹泥",
      "灌注桩桩身夹泥、缩颈",
      "控制泥浆比重，导管埋深保持 2 至 6 米；灌注应连续，不得中途停顿。",
      1,
    ],
  ],
  卷材防水层: [
    [
      "卷材空鼓",
      "卷材防水层空鼓、翘边",
      "基层应干燥、平整；铺贴时排净空气，并辊压粘牢；搭接边用密封材料封严。",
      2,
    ],
    ["阴角渗漏", "阴阳角处未做附加层，雨后渗漏", "阴阳角做成圆弧，先铺附加层再铺大面。", 0],
  ],
  施工缝: [["施工缝渗水", "地下室外墙施工缝渗水", "凿毛并清理干净，止水钢板双面满焊。", 1]],
  模板: [
    [
      "胀模",
      "墙、柱模板胀模，截面尺寸超差",
      "按方案加密对拉螺栓，浇筑分层进行，每层不超过 500mm。",
      3,
    ],
    ["漏浆", "梁柱节点模板拼缝不严，漏浆", "拼缝贴海绵条，节点采用定型模板。", 1],
  ],
  钢筋: [
    ["钢筋移位", "柱纵向钢筋移位，保护层厚度不足", "设置定位箍筋，浇筑时派专人看护。", 2],
    ["负筋踩踏", "楼板负弯矩钢筋被踩踏下沉", "铺设马道，浇筑前复查并调整马凳间距。", 1],
  ],
  混凝土: [
    [
      "蜂窝麻面",
      "混凝土表面出现蜂窝、麻面、露筋，梁底和柱根部位尤为多见，拆模后常被随意用砂浆涂抹遮盖",
      "严格控制配合比和坍落度。\n\n振捣应快插慢拔、布点均匀，不漏振、不过振。\n\n拆模后发现缺陷，先经监理检查并记录，再按经批准的方案修补。",
      5,
    ],
    ["楼板裂缝", "现浇楼板出现贯通裂缝", "终凝前二次抹压，覆盖养护不少于 7 天。", 2],
    ["施工冷缝", "浇筑中断形成冷缝", "", 0],
  ],
  砖砌体: [["灰缝不饱满", "砖砌体灰缝砂浆不饱满、有瞎缝", "采用三一砌筑法，砖提前浇水湿润。", 1]],
  一般抹灰: [["抹灰空鼓", "内墙抹灰空鼓、开裂", "基层甩浆养护，分层抹灰，每层不超过 9mm。", 2]],
  金属门窗安装: [["窗框渗水", "外窗框四周渗水", "缝隙用发泡剂填满，外侧打耐候密封胶。", 1]],
};

/**
 * picture(2) points to default2.png and is shown as 案例2.png; the size is the same for all.
 */
const picture = (at: number) => ({
  uri: store.urlOf(`company/cover/default${at}.png`),
  fileName: `案例${at}.png`,
  fileType: "Pic",
  size: 204_800,
});

export function seedDefects(db: Database) {
  for (const { id: projectId } of db.of("projects").all()) {
    for (const pointId of allBelow("0")) {
      for (const [name, info, dealDesc, pictures] of defects[nameOf(pointId)] ?? []) {
        // Array.from counts from 0 while the picture files are numbered from 1. A defect with 0
        // pictures gets an empty list.
        const files = Array.from({ length: pictures }, (_, at) => picture(at + 1));
        db.of("commonDefects").insert({ projectId, pointId, name, info, dealDesc, files });
      }
    }
  }
}

export const defectQuery: AreaPart["query"] = {
  getProjectQualityProblemCategory: ({ projectId, parentId }, { db }) =>
    levelOf(parentId || "0", (id) => filedUnder(db, "commonDefects", projectId, id).length),
  getProjectCommonQualityProblemList: ({ projectId, categoryId, name, pageable }, { db }) => {
    const found = filedUnder(db, "commonDefects", projectId, categoryId);
    // Filtering comes before paging, so that pages are cut from the matches alone. The name is
    // looked for in the description too: "露筋" finds 蜂窝麻面, whose name doesn't contain it.
    return pageOf(
      found.filter((defect) => !name || `${defect.name}${defect.info}`.includes(name)),
      pageable,
    );
  },
  getProjectCommonQualityProblem: ({ id }, context) =>
    seen(context.db.of("commonDefects").get(id), context),
};

export const defectTypes: AreaPart["types"] = {
  CommonQualityProblem: {
    // Read from the project at each request, so it follows a change made there.
    funType: (defect: CommonDefectRow, _, { db }) =>
      db.of("projects").get(defect.projectId)?.funType,
    standardEngineer: (defect: CommonDefectRow) => nodeOf(defect.pointId),
  },
};
