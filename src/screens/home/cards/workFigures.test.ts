/*
 * Pins down how the two readers of a work card differ: `figuresOf` lists every kind, zeros
 * included, and `ownFiguresOf` only what there is.
 */
import type { CardData } from "../homeGql";
import { figuresOf, ownFiguresOf } from "./workFigures";

const card = (...items: [typeCode: string, quantity: number][]) =>
  ({
    items: items.map(([typeCode, quantity]) => ({ typeCode, quantity })),
  }) as CardData<"ProjectWork">;

/**
 * One string for each figure checks order, label and count together.
 */
const shown = (figures: ReturnType<typeof figuresOf>) =>
  figures.map(({ label, count }) => `${label}${count}`);

test("a project's card shows every kind of work; the last count of a type stands", () => {
  expect(shown(figuresOf(card(["Patrol", 2], ["Patrol", 5])))).toEqual([
    "巡视5",
    "旁站0",
    "进场验收0",
    "工程验收0",
    "检验0",
    "问题0",
    "机械进退场0",
  ]);
});

test("one's own card shows what there is, acceptances together", () => {
  // The count of "Accept" lets both acceptances through, so "工程验收" appears although its own count
  // is 0.
  const figures = ownFiguresOf(card(["Accept", 3], ["SiteAccept", 3], ["BuildMachine", 1]));
  expect(shown(figures)).toEqual(["进场验收3", "工程验收0", "机械进退场1"]);
});
