/** A company's standard for breaking projects down: names by level, each under what it is called. */
interface Standard {
  childType: string;
  /**
   * Null marks a lowest entry, with nothing under it.
   */
  children: Record<string, Standard | null>;
}

/**
 * This one object is shared by many entries, so changing it in place would change all of them.
 */
const lots: Standard = { childType: "检验批", children: { 一层检验批: null, 二层检验批: null } };

export const standard: Standard = {
  childType: "分部工程",
  children: {
    地基与基础: {
      childType: "子分部工程",
      children: {
        基坑支护: { childType: "分项工程", children: { 灌注桩排桩: lots, 内支撑: lots } },
        地下防水: { childType: "分项工程", children: { 卷材防水层: lots, 施工缝: lots } },
      },
    },
    主体结构: {
      childType: "子分部工程",
      children: {
        混凝土结构: {
          childType: "分项工程",
          children: { 模板: lots, 钢筋: lots, 混凝土: lots },
        },
        砌体结构: { childType: "分项工程", children: { 砖砌体: lots, 填充墙砌体: lots } },
      },
    },
    建筑装饰装修: {
      childType: "子分部工程",
      children: {
        抹灰: { childType: "分项工程", children: { 一般抹灰: lots, 装饰抹灰: null } },
        门窗: { childType: "分项工程", children: { 金属门窗安装: lots } },
      },
    },
    屋面: {
      childType: "子分部工程",
      children: { 基层与保护: { childType: "分项工程", children: { 找坡层: lots, 保温层: lots } } },
    },
  },
};

/** An entry's id is the way to it: "主体结构/混凝土结构". */
export function standardAt(id: string): Standard | null {
  // Both an empty id and "0" stand for the top.
  if (!id || id === "0") return standard;
  // Goes down one name at a time: "主体结构/砌体结构" ends at the entry that holds 砖砌体 and 填充墙砌体. An
  // unknown name gives null, which carries through the rest of the path, so a caller can't tell it
  // from a lowest entry.
  return id
    .split("/")
    .reduce<Standard | null>((entry, name) => entry?.children[name] ?? null, standard);
}
