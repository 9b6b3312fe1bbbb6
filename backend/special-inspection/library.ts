/*
 * Holds the check templates as nested literals and turns them into the flat node list in which a
 * tree is stored. A literal gives points only at its lowest level; flatten walks it depth first,
 * hands out ids and adds the points up through each parent. It builds new nodes and leaves the
 * literals alone, so one list of branches can serve several templates.
 */
import type { ItemNode } from "./records";

/**
 * Both shapes are a name with a list: a leaf pairs texts with points, a branch holds further
 * parts. A leaf may sit at different depths.
 */
type Leaf = [name: string, contents: [text: string, points: number][]];
type Branch = [name: string, parts: (Leaf | Branch)[]];

const safety: Branch[] = [
  [
    "安全管理",
    [
      [
        "安全生产责任制",
        [
          ["项目部安全生产责任制齐全并经责任人签字", 3],
          ["安全生产管理目标分解到人并定期考核", 2],
        ],
      ],
      [
        "安全技术交底",
        [
          ["分部分项工程施工前进行书面安全技术交底", 4],
          ["交底双方及专职安全员签字齐全", 2],
        ],
      ],
      ["安全检查", [["按规定开展日常及定期安全检查并留有记录", 3]]],
    ],
  ],
  [
    "施工现场",
    [
      [
        "高处作业",
        [
          [
            "临边防护",
            [
              ["楼层、屋面临边设置定型化防护栏杆", 5],
              ["电梯井口、预留洞口防护严密牢固", 5],
            ],
          ],
          ["安全带", [["高处作业人员正确佩戴安全带并高挂低用", 5]]],
        ],
      ],
      [
        "施工用电",
        [
          ["配电箱实行三级配电、两级漏电保护", 4],
          ["配电箱上锁，有专人负责并有巡查记录", 2],
          ["电缆架空或埋地敷设，无拖地浸水", 3],
        ],
      ],
    ],
  ],
  [
    "文明施工",
    [
      [
        "现场围挡",
        [
          ["围挡连续封闭、坚固整洁", 2],
          ["主要出入口设置门禁及冲洗设施", 2],
        ],
      ],
      ["材料管理", [["材料分类码放整齐并挂牌标识", 2]]],
    ],
  ],
];

const quality: Branch[] = [
  [
    "混凝土结构",
    [
      [
        "钢筋工程",
        [
          ["钢筋规格、数量、间距符合设计要求", 5],
          ["保护层垫块设置到位", 3],
          ["钢筋连接接头位置及质量符合规范", 4],
        ],
      ],
      [
        "混凝土外观",
        [
          ["无露筋、蜂窝、孔洞等严重缺陷", 5],
          ["截面尺寸及垂直度偏差在允许范围内", 3],
        ],
      ],
    ],
  ],
  [
    "砌体与装饰",
    [
      ["砌体工程", [["灰缝饱满、拉结筋设置符合要求", 3]]],
      ["防水工程", [["屋面及卫生间蓄水试验合格并有记录", 4]]],
    ],
  ],
  ["质量资料", [["原材料复试", [["进场材料见证取样复试报告齐全", 4]]]]],
];

const environment: Branch[] = [
  [
    "扬尘控制",
    [
      [
        "裸土覆盖",
        [
          ["裸露场地及土方采用防尘网覆盖", 5],
          ["施工道路硬化并定时洒水", 3],
        ],
      ],
      ["车辆冲洗", [["出场车辆冲洗干净，无带泥上路", 4]]],
    ],
  ],
  ["噪声与污水", [["污水排放", [["施工污水经三级沉淀后排放", 4]]]]],
];

/**
 * The combined template reuses two of the lists, so a change to either changes it as well: 44 + 31
 * = 75 points.
 */
export const templates: [name: string, isPublished: boolean, branches: Branch[]][] = [
  ["安全文明施工检查评分表", true, safety],
  ["工程实体质量检查评分表", true, quality],
  ["环境保护检查评分表", true, environment],
  ["综合检查评分表", true, [...safety, ...quality]],
  ["消防专项检查评分表（编制中）", false, environment],
];

/**
 * Looks at the first entry only. An empty list therefore counts as a branch and scores 0.
 */
const isLeaf = (part: Leaf | Branch): part is Leaf => typeof part[1][0]?.[1] === "number";

/** The parts of a template as the flat list in which a tree travels. */
export function flatten(parts: (Leaf | Branch)[]): ItemNode[] {
  const nodes: ItemNode[] = [];
  const add = (part: Leaf | Branch, parentId: string): number => {
    // The id is the node's place in the list, counted from 1, so an inserted item shifts all ids
    // after it.
    const node: ItemNode = {
      id: String(nodes.length + 1),
      name: part[0],
      score: 0,
      originScore: 0,
      parentId,
      isLeaf: isLeaf(part),
      contents: [],
    };
    // Must come before the children are added, or their ids would clash with this one. In safety,
    // 安全管理 is "1" and its leaves are "2" to "4", with 5 + 6 + 3 = 14 points.
    nodes.push(node);
    if (isLeaf(part)) {
      node.contents = part[1].map(([content, points]) => ({
        content,
        points,
        originPoints: points,
      }));
      node.score = part[1].reduce((sum, [, points]) => sum + points, 0);
    } else node.score = part[1].reduce((sum, child) => sum + add(child, node.id), 0);
    node.originScore = node.score;
    return node.score;
  };
  for (const part of parts) add(part, "0");
  return nodes;
}
