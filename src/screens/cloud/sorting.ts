type Field = "createTime" | "name";
type Direction = "asc" | "desc";

/** How a list is sorted, and the choices that the header offers from there. */
export interface Sorting {
  order: string;
  choices: readonly { label: string; next: () => Sorting }[];
}

const first: Record<Field, Direction> = { createTime: "desc", name: "asc" };

/** One of two orders, the chosen one ticked. */
export function tickedSorting(field: Field = "createTime"): Sorting {
  const choice = (label: string, by: Field) => ({
    label: `${by === field ? "✓ " : "     "}${label}`,
    next: () => tickedSorting(by),
  });
  return {
    order: `${field}|${first[field]}`,
    choices: [choice("按时间排序", "createTime"), choice("按名称排序", "name")],
  };
}

/** The oldest first, as papers lie in a cabinet. */
export const oldestFirst = () => turningSorting("createTime", { createTime: "asc", name: "asc" });

/** Each choice turns round the order that its arrow shows. */
export function turningSorting(field: Field = "createTime", directions = first): Sorting {
  const choice = (label: string, by: Field) => ({
    label: label + (directions[by] === "asc" ? "↑" : "↓"),
    next: () =>
      turningSorting(by, { ...directions, [by]: directions[by] === "asc" ? "desc" : "asc" }),
  });
  return {
    order: `${field}|${directions[field]}`,
    choices: [choice("按时间", "createTime"), choice("按名称", "name")],
  };
}
