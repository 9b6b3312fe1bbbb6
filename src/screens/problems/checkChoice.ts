import { itemsOf } from "@/core/data/graphql";
import type { DangerCheckItem } from "./issueParams";

type Named = { name: string | null };

/** A check point as problems keep it. */
export const pointText = (item: Named, point: Named) =>
  `【${item.name ?? ""}】 ${point.name ?? ""}`;

/** What a check point has got so far, by its id. */
export interface PointMark {
  isOn: boolean;
  /** Kept while the point is off, for when it is put on again. */
  isPass: boolean;
}
type PointMarks = Readonly<Record<string, PointMark>>;

/** Marks that a record may bring along, to go on with. */
interface Marked {
  isSelect?: boolean;
  isOpen?: boolean;
  flag?: boolean;
}

export const isUnfolded = (item: DangerCheckItem & Marked) => item.isOpen === true;

export const marksOf = (items: readonly DangerCheckItem[], isProblem: boolean): PointMarks =>
  Object.fromEntries(
    items
      .flatMap((item) => itemsOf(item.checkPoints))
      .map(({ id, ...point }: Marked & { id: string | null }) => {
        const isOn = (isProblem ? point.isSelect : point.isOpen) === true;
        return [id ?? "", { isOn, isPass: point.flag !== false }];
      }),
  );

export interface CheckChoice {
  /** The looked-at points under their items, with how they did. */
  checkPoint: { name: string; point: { name: string; isPass: boolean }[] }[];
  /** The points that a problem is made of, their ids, and what it says. */
  hiddenPoints: string[];
  checkPointId: string[];
  desc: string;
}

const chosenOf = (items: readonly DangerCheckItem[], marks: PointMarks) =>
  items.map((item) => ({
    item,
    points: itemsOf(item.checkPoints).filter(({ id }) => marks[id ?? ""]?.isOn),
  }));

export function choiceOf(
  items: readonly DangerCheckItem[],
  marks: PointMarks,
  isProblem: boolean,
): CheckChoice {
  const chosen = chosenOf(items, marks).filter(({ points }) => points.length > 0);
  if (!isProblem) {
    const checkPoint = chosen.map(({ item, points }) => ({
      name: item.name ?? "",
      point: points.map(({ id, name }) => ({
        name: name ?? "",
        isPass: marks[id ?? ""]?.isPass === true,
      })),
    }));
    return { checkPoint, hiddenPoints: [], checkPointId: [], desc: "" };
  }
  const all = chosen.flatMap(({ item, points }) => points.map((point) => ({ item, point })));
  return {
    checkPoint: [],
    hiddenPoints: all.map(({ item, point }) => pointText(item, point)),
    checkPointId: all.map(({ point }) => point.id ?? ""),
    desc: all.map(({ point }) => (point.name ?? "").replaceAll("是否", "未")).join("\n"),
  };
}

/**
 * The check items that a search leaves, each with the points that match; an item that only matches
 * itself keeps them all.
 */
export function searchItems(items: readonly DangerCheckItem[], text: string) {
  return items.flatMap((item) => {
    const all = itemsOf(item.checkPoints);
    if (text === "") return [{ item, points: all }];
    const found = all.filter(({ name }) => name?.includes(text));
    const points = found.length === 0 && item.name?.includes(text) ? all : found;
    return points.length > 0 ? [{ item, points }] : [];
  });
}
