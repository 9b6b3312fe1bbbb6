import { FilterBoardMap } from "@/components/maps";
import { getListLabel } from "@/core/utils/lists";
import type { Period } from "./ProjectKanbanStore";

export const allTime: Period = { type: "All", startDate: "", endDate: "" };

const labelOf = (type: string) => getListLabel(type, FilterBoardMap) ?? "";

export const periodText = ({ type, startDate, endDate }: Period) =>
  type ? labelOf(type) : `${startDate} - ${endDate}`;

/** The entries from which a period is chosen; the last stands for any days. */
export const periodChoices = (types: readonly string[], { startDate, endDate }: Period) => [
  ...types.map((value) => ({ label: labelOf(value), value })),
  { label: "时间段", value: "", date: [startDate, endDate] },
];

/** A period as the lists of records are narrowed to it. */
export const periodBoard = ({ type, startDate, endDate }: Period) =>
  type ? { range: type } : { date: `${startDate},${endDate}` };
