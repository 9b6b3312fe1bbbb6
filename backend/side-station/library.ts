import type { SitePoint, SiteTypeRow } from "./records";

/** Questions are asked with "是否"; a text with "[[]]" has values to fill in. */
const pointsOf = (points: Record<string, string[]>): SitePoint[] =>
  Object.entries(points).map(([desc, texts]) => ({
    desc,
    content: texts.map((name) => ({
      contentType: name.includes("[[]]") ? "Record" : "Check",
      name,
    })),
  }));

type Work = [
  name: string,
  ready: Record<string, string[]>,
  process: Record<string, string[]>,
  spots: string[],
];

const works: Work[] = [
  [
    "混凝土浇筑",
    {
      "GB 50666-2011 8.1.2：浇筑前应清除模板内杂物，表面干燥的地基、垫层、模板上应洒水湿润。": [
        "模板内杂物是否清理干净",
        "钢筋隐蔽工程是否验收合格",
      ],
      "施工单位质检员、专职安全员应到岗。": ["质检员、安全员是否到岗"],
    },
    {
      "混凝土坍落度应符合配合比要求。": ["设计坍落度[[]]mm，实测坍落度[[]]mm"],
      "振捣应密实，不得漏振、过振。": ["振捣是否密实", "是否按规定留置试块"],
      "混凝土强度等级与浇筑量应有记录。": ["强度等级[[]]，浇筑方量[[]]m³"],
    },
    ["坍落度", "试块留置"],
  ],
  [
    "灌注桩成孔及浇筑",
    { "桩位偏差应符合规范要求。": ["桩位是否复核", "护筒埋设是否牢固"] },
    { "孔深、沉渣厚度应符合设计。": ["孔深[[]]m，沉渣厚度[[]]mm", "导管埋深是否符合要求"] },
    ["孔深", "沉渣厚度"],
  ],
  [
    "防水层施工",
    { "基层应坚实、平整、干燥。": ["基层处理是否验收合格", "防水材料是否复试合格"] },
    { "卷材搭接宽度应符合规范要求。": ["搭接宽度[[]]mm", "细部附加层是否施工到位"] },
    ["搭接宽度"],
  ],
  [
    "土方回填",
    { "回填前应清除基底垃圾、积水。": ["基底是否清理干净"] },
    { "应分层回填、分层压实。": ["每层虚铺厚度[[]]mm", "压实系数是否检测合格"] },
    ["压实系数"],
  ],
  [
    "起重机械安装拆卸",
    { "安拆单位资质、人员证书应有效。": ["专项方案是否审批", "特种作业人员是否持证上岗"] },
    { "作业区域应设警戒。": ["作业区域是否设置警戒", "当日最大风力[[]]级"] },
    ["标准节螺栓"],
  ],
];

export const library: Omit<SiteTypeRow, "id" | "projectId">[] = works.map(
  ([name, ready, process, spots]) => ({
    desc: "",
    projectType: "Build",
    checkPoints: spots.map((spot) => ({ name: spot, desc: "" })),
    readyCheckPoints: pointsOf(ready),
    processCheckPoints: pointsOf(process),
    unitEngineerIds: [],
    name,
  }),
);
