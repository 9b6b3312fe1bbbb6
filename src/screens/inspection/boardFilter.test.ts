/*
 * Checks the way from a board to its first and last day, through dateTab and back through
 * chosenDays.
 */
import { getDayTime } from "@/core/utils/dates";
import { chosenDays, dateTab } from "./boardFilter";

const today = getDayTime(0);

// A named range beats the date; "All" falls back to it, and half a range counts as none.
test.each([
  [{ range: "Today", date: "2020-01-01,2020-01-02" }, today, today],
  [{ range: "Week" }, getDayTime(-6), today],
  [{ range: "Month", date: "2020-01-01,2020-01-02" }, getDayTime(-29), today],
  [{ range: "All", date: "2020-01-01,2020-01-02" }, "2020-01-01", "2020-01-02"],
  [{ date: "2020-01-01," }, "", ""],
  [{}, "", ""],
])("a board with %p counts these days", (board, start, end) => {
  expect(chosenDays([dateTab(board)])).toEqual({ start, end });
});
