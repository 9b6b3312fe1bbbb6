import { lastSigns, shorten } from "@/core/utils/shorten";

const LONGEST = 15;
const KEPT = 7;

/** Names that begin alike often differ at the end: a long one loses its middle. */
export const shortTitle = (name: string) =>
  name.length > LONGEST ? shorten(name, KEPT) + lastSigns(name, KEPT) : name;
