/*
 * Adds to plain check items the regulations they are judged by, a readable basis and example
 * pictures. The rules are looked up by the danger's name; each one becomes a regulation on every
 * point, and the first also supplies the text of the item's basis. Nothing passed in is changed:
 * new items and points are built around the old ones.
 */
import type { CheckItem, Regulation, Section } from "./library";

const standards = {
  inspection: { name: "建筑施工安全检查标准", code: "JGJ 59-2011" },
  heights: { name: "建筑施工高处作业安全技术规范", code: "JGJ 80-2016" },
  power: { name: "施工现场临时用电安全技术规范", code: "JGJ 46-2005" },
  fire: { name: "建设工程施工现场消防安全技术规范", code: "GB 50720-2011" },
};

interface Rule {
  /**
   * Left out for a rule that comes from no listed standard; the regulation then has an undefined
   * standard.
   */
  standard?: keyof typeof standards;
  title: string;
  text: string;
}

/** What each danger is judged by. */
const rules: Record<string, Rule[]> = {
  高处作业: [
    {
      standard: "heights",
      title: "临边作业",
      text: "坠落高度基准面2m及以上进行临边作业时，应在临空一侧设置防护栏杆，并应采用密目式安全立网或工具式栏板封闭。",
    },
    {
      standard: "inspection",
      title: "高处作业检查评定",
      text: "高处作业检查评定项目应包括：安全帽、安全网、安全带、临边防护、洞口防护、通道口防护、攀登作业、悬空作业。",
    },
  ],
  临时用电: [
    {
      standard: "power",
      title: "配电箱及开关箱的设置",
      text: "每台用电设备必须有各自专用的开关箱，严禁用同一个开关箱直接控制2台及2台以上用电设备。",
    },
  ],
  消防安全: [
    {
      standard: "fire",
      title: "用火管理",
      text: "动火作业应办理动火许可证；动火许可证的签发人收到动火申请后，应前往现场查验并确认动火作业的防火措施落实后，再签发动火许可证。",
    },
  ],
  文明施工: [
    { title: "项目安全文明施工管理办法", text: "材料应按总平面布置图分类码放，并设置标牌。" },
  ],
};

const paragraph = (text: string) => `<p>${text}</p>`;

/**
 * Gives the same text twice, as markup for display and as plain text. The id is passed in because
 * one rule is repeated under many points.
 */
function regulationOf({ standard, title, text }: Rule, id: string): Regulation {
  const allContents = [
    { title: "条文", content: paragraph(text) },
    { title: "条文说明", content: "" },
  ];
  return {
    standard: standard && standards[standard],
    content: paragraph(text),
    textContent: text,
    id,
    title,
    allContents,
  };
}

/**
 * Takes just the first rule for the requirement text. The table turns each question into a demand:
 * "临边防护栏杆是否牢固" becomes "临边防护栏杆应牢固".
 */
function basisOf(item: CheckItem, [rule]: Rule[]): Section[] {
  const rows = item.checkPoints.map(
    ({ name }) => `<tr><td>${name.replaceAll("是否", "应")}</td><td>现场查看</td></tr>`,
  );
  return [
    { title: `${item.name}要求`, content: paragraph(rule?.text ?? "") },
    {
      title: "检查方法",
      content: `<table><tr><th>要求</th><th>方法</th></tr>${rows.join("")}</table>`,
    },
  ];
}

/** The same items with what they are judged by, and with pictures of how it goes wrong. */
export function withRules(danger: string, items: CheckItem[], pictures: object[]): CheckItem[] {
  const known = rules[danger];
  // A danger without rules gets its items back as they were, with no basis, pictures or
  // regulations.
  if (!known) return items;
  // Only the first item is marked isEnsureProject and given pictures. Its points take overlapping
  // pairs: with four pictures, the first point gets the 1st and 2nd, the second the 2nd and 3rd,
  // the third the 3rd and 4th.
  return items.map((item, at) => ({
    ...item,
    isEnsureProject: at === 0,
    checkBasis: {
      id: `${item.id}-basis`,
      title: `${item.name}检查依据`,
      allContents: basisOf(item, known),
    },
    checkPoints: item.checkPoints.map((point, index) => ({
      ...point,
      pics: at === 0 ? pictures.slice(index, index + 2) : [],
      referRegulations: known.map((rule, place) => regulationOf(rule, `${point.id}-${place}`)),
    })),
  }));
}
