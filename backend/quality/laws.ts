/*
 * Holds the chapters of the standards and decides which of them a check point refers to. A
 * reference is either a link, with a chapter's id and no content, or free text, with content and
 * no ids; isLink tells them apart. lawsFor makes the references when points are taken from the
 * library, and lawsAfterEdit trims them when a point is edited. A chapter's text stays here and is
 * found by its id when it is opened.
 */
import type { QualityPointRow } from "./records";

interface Chapter {
  /**
   * Stored in check points as referLawId, so changing it would leave their links without a
   * chapter.
   */
  id: string;
  standardId: string;
  standardName: string;
  name: string;
  /** The works whose check points refer to it. */
  works: string[];
  /**
   * The content is HTML, and the title may be empty.
   */
  sections: [title: string, content: string][];
}

const table = `<table><tr><th>项目</th><th>允许偏差（mm）</th></tr>
<tr><td>轴线位置</td><td>5</td></tr><tr><td>截面尺寸</td><td>±5</td></tr><tr><td>表面平整度</td><td>5</td></tr></table>`;

/** Chapters of the standards library, each in the company's own words. */
export const chapters: Chapter[] = [
  {
    id: "50202-7",
    standardId: "50202",
    standardName: "建筑地基基础工程施工质量验收标准",
    name: "7 基坑支护工程",
    works: ["灌注桩排桩", "内支撑"],
    sections: [
      ["7.1 一般规定", "<p>支护结构施工前，应对放线尺寸进行校核，并按专项方案组织施工。</p>"],
      ["7.2 排桩", "<p>灌注桩排桩应先试成孔，桩位、孔深、沉渣厚度及混凝土强度均应检验。</p>"],
    ],
  },
  {
    id: "50208-4",
    standardId: "50208",
    standardName: "地下防水工程质量验收规范",
    name: "4 主体结构防水工程",
    works: ["卷材防水层", "施工缝"],
    sections: [
      ["4.3 卷材防水层", "<p>卷材及其配套材料必须有产品合格证，进场后抽样复验。</p>"],
      ["", "<p>阴阳角处应做成圆弧，并铺设附加层；搭接宽度应符合所用卷材的要求。</p>"],
    ],
  },
  {
    id: "50204-4",
    standardId: "50204",
    standardName: "混凝土结构工程施工质量验收规范",
    name: "4 模板分项工程",
    works: ["模板"],
    sections: [
      ["4.1 一般规定", "<p>模板及支架应根据施工中的各种荷载进行设计，并有专项施工方案。</p>"],
      ["4.2 模板安装", `<p>现浇结构模板安装的允许偏差：</p>${table}`],
    ],
  },
  {
    id: "50204-5",
    standardId: "50204",
    standardName: "混凝土结构工程施工质量验收规范",
    name: "5 钢筋分项工程",
    works: ["钢筋"],
    sections: [
      ["5.2 材料", "<p>钢筋进场时，应抽取试件检验力学性能和重量偏差。</p>"],
      ["5.5 钢筋安装", "<p>受力钢筋的牌号、规格和数量必须符合设计要求，并全数检查。</p>"],
    ],
  },
  {
    id: "50204-7",
    standardId: "50204",
    standardName: "混凝土结构工程施工质量验收规范",
    name: "7 混凝土分项工程",
    works: ["混凝土"],
    sections: [
      ["7.4 混凝土施工", "<p>强度等级必须符合设计要求，试件应在浇筑地点随机抽取。</p>"],
      ["", "<p>浇筑完毕后应及时养护，养护时间和方法应符合施工方案。</p>"],
    ],
  },
  {
    id: "50203-5",
    standardId: "50203",
    standardName: "砌体结构工程施工质量验收规范",
    name: "5 砖砌体工程",
    works: ["砖砌体", "填充墙砌体"],
    sections: [["5.2 主控项目", "<p>砖和砂浆的强度等级必须符合设计要求，灰缝应饱满。</p>"]],
  },
  {
    id: "50210-4",
    standardId: "50210",
    standardName: "建筑装饰装修工程质量验收标准",
    name: "4 抹灰工程",
    works: ["一般抹灰"],
    sections: [["4.2 一般抹灰", "<p>抹灰层与基层之间必须粘结牢固，无脱层、空鼓。</p>"]],
  },
  {
    id: "50411-4",
    standardId: "50411",
    standardName: "建筑节能工程施工质量验收标准",
    name: "4 墙体节能工程",
    works: ["墙体节能", "门窗节能"],
    sections: [["4.2 主控项目", "<p>保温材料的导热系数、密度和燃烧性能进场时应复验。</p>"]],
  },
];

/**
 * Fills the same fields as a link, so that both kinds fit into one list.
 */
const freeText = (content: string) => ({
  referLawId: "",
  name: "",
  isLink: false,
  content,
  standardName: "",
  standardId: "",
});

/** What a check point of a kind of work rests on. */
export function lawsFor(work: string, type: string): QualityPointRow["referLaws"] {
  // 模板 with type "Crafts" gets one link, to "50204-4"; with "Material" the free text follows it. A
  // work that no chapter lists, such as 灯具安装, gets no links. The names must match those in the
  // library exactly.
  const links = chapters
    .filter((chapter) => chapter.works.includes(work))
    .map(({ id, name, standardId, standardName }) => ({
      referLawId: id,
      isLink: true,
      content: "",
      standardName,
      standardId,
      name,
    }));
  return type === "Material" ? [...links, freeText("设计文件及产品质量证明文件")] : links;
}

/** The laws after an edit: the links that were kept, and the text that the point has of its own. */
export function lawsAfterEdit(
  laws: QualityPointRow["referLaws"],
  referIds: readonly string[],
  content: string,
) {
  // Asked of the laws as they were before the edit. Once a text has been emptied, a later edit
  // can't bring it back.
  const hasText = laws.some((law) => !law.isLink);
  // Links can be dropped here but not added, as an id that the point doesn't already have is
  // ignored. With links "50204-4" and "50204-5" and a text, sending only "50204-5" and new content
  // leaves that link followed by the new text.
  return [
    ...laws.filter((law) => law.isLink && referIds.includes(law.referLawId)),
    // Without a text of its own, what is sent only sums up the links.
    ...(hasText && content ? [freeText(content)] : []),
  ];
}
