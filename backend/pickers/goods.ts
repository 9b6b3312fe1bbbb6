/*
 * Suggests texts for the fields of a goods form from fixed lists of names, brands, models and
 * suppliers. The two letters of the field code choose the group of goods and the kind of text, and
 * a goods name narrows brands and models to that item. searchGoods then filters by the typed key
 * and cuts out one page.
 */
import { pageOf } from "../core/collection";

interface Goods {
  brands: string[];
  models: string[];
}

const suppliers = [
  "上海申钢物资有限公司",
  "浦东建材供应中心",
  "华东水泥销售有限公司",
  "江南机电设备有限公司",
  "长三角预制构件有限公司",
];

/** By the first letter of the field code: materials, equipment, components. */
const goods: Record<string, Record<string, Goods>> = {
  M: {
    热轧带肋钢筋: {
      brands: ["宝钢", "沙钢", "永钢"],
      models: ["HRB400 Φ12", "HRB400 Φ16", "HRB400 Φ20", "HRB400 Φ25"],
    },
    预拌混凝土: { brands: ["城建", "浦盛"], models: ["C25", "C30", "C35 P6", "C40"] },
    普通硅酸盐水泥: { brands: ["海螺", "南方"], models: ["P.O 42.5", "P.O 52.5"] },
    加气混凝土砌块: { brands: ["伊通"], models: ["600×200×200", "600×240×100"] },
    SBS改性沥青防水卷材: { brands: ["东方雨虹", "科顺"], models: ["3mm", "4mm"] },
    挤塑聚苯板: { brands: ["欧文斯"], models: ["30mm", "50mm"] },
    中砂: { brands: [], models: ["细度模数2.6"] },
    碎石: { brands: [], models: ["5-25mm", "5-31.5mm"] },
    扣件式钢管: { brands: ["友发"], models: ["Φ48.3×3.6"] },
    木模板: { brands: ["千年舟"], models: ["1830×915×15"] },
    石膏板: { brands: ["泰山", "龙牌"], models: ["9.5mm", "12mm"] },
    干粉砂浆: { brands: ["曹杨"], models: ["M5", "M10"] },
  },
  E: {
    水泵: { brands: ["凯泉", "连成"], models: ["KQL100/150", "SLS80-160"] },
    配电箱: { brands: ["德力西", "正泰"], models: ["XL-21", "PZ30"] },
    风机盘管: { brands: ["格力", "美的"], models: ["FP-68", "FP-102"] },
  },
  C: {
    预制楼梯: { brands: ["城建构件"], models: ["YLT-28"] },
    预制叠合板: { brands: ["城建构件", "中建科技"], models: ["DHB-60", "DHB-70"] },
    铝合金窗: { brands: ["凤铝", "坚美"], models: ["60系列", "70系列"] },
  },
};

/** What is known for a field ("MN": the name of a material), the closest to the goods first. */
function textsOf(code: string, goodsName?: string | null) {
  // An unknown first letter searches all groups merged into one.
  const kinds = goods[code[0] ?? ""] ?? Object.assign({}, ...Object.values(goods));
  // A name that the group doesn't have is ignored, so brands and models then come from the whole
  // group.
  const named = goodsName && kinds[goodsName];
  const chosen: Goods[] = named ? [named] : Object.values(kinds);
  const fields: Record<string, () => string[]> = {
    // Names and suppliers don't depend on the chosen goods.
    N: () => Object.keys(kinds),
    B: () => chosen.flatMap(({ brands }) => brands),
    M: () => chosen.flatMap(({ models }) => models),
    S: () => suppliers,
  };
  // The Set drops repeats and keeps the first place: "CB" without a name yields 城建构件 twice among
  // five brands, so four remain. An unknown second letter gives an empty list.
  return [...new Set(fields[code[1] ?? ""]?.() ?? [])];
}

interface Search {
  type: string;
  goodsName?: string | null;
  key?: string;
  /** Pages count from 1 here. */
  page?: { page?: number | null; size?: number | null } | null;
}

export function searchGoods({ type, goodsName, key = "", page }: Search) {
  // The default key "" is contained in every text, so without a key nothing is filtered out.
  const texts = textsOf(type, goodsName).filter((text) => text.includes(key));
  const found = pageOf(
    texts.map((text) => ({ text })),
    { page: (page?.page || 1) - 1, size: page?.size },
  );
  return { page: found.page, items: found.items.map(({ text }) => text) };
}
