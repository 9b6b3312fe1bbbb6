interface UnitGroup {
  name: string;
  units: readonly string[];
}

/** Offered until the standard units are there, and where they can't be had. */
export const builtInGroups: readonly UnitGroup[] = [
  { name: "重量", units: ["千克", "吨", "斤", "克"] },
  { name: "尺度", units: ["米", "厘米", "毫米", "千米"] },
  { name: "计量", units: ["平方米", "立方米", "升", "延米"] },
  { name: "其他", units: ["个", "套", "台", "箱", "组"] },
];

interface StandardUnit {
  name: string | null;
  groupName: string | null;
}

/** Units by their kind; kinds stand in the order in which they first occur. */
export function groupUnits(units: readonly StandardUnit[]): UnitGroup[] {
  const groups = new Map<string, string[]>();
  for (const { name, groupName } of units) {
    const key = groupName ?? "";
    groups.set(key, [...(groups.get(key) ?? []), name ?? ""]);
  }
  return [...groups].map(([name, members]) => ({ name, units: members }));
}
