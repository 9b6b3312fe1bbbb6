import { itemsOf } from "@/core/data/graphql";

type Text = string | null | undefined;

/** One value of a text with blanks; `key` is the blank's place, from "0". */
interface BlankValue {
  key: Text;
  value: Text;
}

/** One thing that is looked at beside a work. */
export interface CheckContent {
  /** A question with "是否", or a text in which "[[]]" stands for each value to record. */
  name?: Text;
  /** The text with its values. */
  sourceName?: Text;
  /** "Check" for a verdict, "Record" for values. */
  contentType?: Text;
  /** Without a value it hasn't been looked at. */
  isPass?: boolean | null;
  desc?: Text;
  checkItemDesc?: Text;
  inputs?: readonly (BlankValue | null)[] | null;
}

export interface SitePoint {
  name?: Text;
  /** What the standard demands. */
  desc?: Text;
  /** The user's own; it has one content. */
  isCustom?: boolean | null;
  content?: readonly (CheckContent | null)[] | null;
}

/** The stage of the work that a point belongs to. */
export type Stage = "ready" | "process";

export const stages: { value: Stage; label: string }[] = [
  { value: "ready", label: "施工准备" },
  { value: "process", label: "施工过程" },
];

const BLANK = "[[]]";

export const contentsOf = ({ content }: SitePoint) => itemsOf(content);

/** A blank that has no value yet shows as a line to write on. */
export const contentText = ({ sourceName, name }: CheckContent) =>
  sourceName || (name ?? "").replaceAll(BLANK, "____");

export const pointText = (point: SitePoint) => contentsOf(point).map(contentText).join(",");

/** The text around its blanks. */
export const partsOf = ({ name }: CheckContent) => (name ?? "").split(BLANK);

/** One value for each blank, empty where there is none yet. */
export const valuesOf = (content: CheckContent): string[] =>
  partsOf(content)
    .slice(1)
    .map((_, at) => content.inputs?.find((input) => input?.key === String(at))?.value ?? "");

/** Every question answered and every value recorded; the user's own text needs no values. */
export const isChecked = (point: SitePoint) =>
  contentsOf(point).every((content) => {
    if (typeof content.isPass === "boolean") return true;
    if (content.contentType === "Check") return false;
    return point.isCustom === true || valuesOf(content).length === 0;
  });

/** Fills one blank; the text is complete when none is empty any more. */
export function withValue(content: CheckContent, index: number, value: string): CheckContent {
  const values = valuesOf(content).with(index, value);
  const isFull = values.every((entry) => entry.trim() !== "");
  const text = partsOf(content)
    .map((part, at) => (at < values.length ? `${part}(${values[at]})` : part))
    .join("");
  return {
    ...content,
    inputs: values.map((entry, at) => ({ key: String(at), value: entry })),
    sourceName: isFull ? text : "",
    isPass: isFull ? true : null,
  };
}

/** The questions that were answered with "不符合". */
export const failedTexts = (points: readonly SitePoint[]) =>
  points
    .flatMap(contentsOf)
    .filter(({ isPass }) => isPass === false)
    .map(({ name }) => name ?? "");

/** Questions turned into a finding. */
export const findingOf = (texts: readonly string[]) =>
  texts.map((text) => text.replaceAll("是否", "未")).join("\n");
