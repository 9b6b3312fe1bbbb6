import { toDate } from "./dates";

type Text = string | null | undefined;

/**
 * Whether a period of days or dated times ends before it begins; one without an end doesn't. It is
 * asked when the period is confirmed, whichever end was changed last.
 */
export const isBackwards = (start: Text, end: Text) =>
  Boolean(start && end) && toDate(start ?? "") > toDate(end ?? "");
