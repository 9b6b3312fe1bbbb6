/*
 * Checks how a board's figures become filter tabs and then a query, for the ordinary list and for
 * dangerous works.
 */
import { getDayTime } from "@/core/utils/dates";
import { problemFilters, problemQuery } from "./problemFilter";

it("asks for what a board has counted, its range before its dates", () => {
  const board = { range: "Week", date: "2026-01-01,2026-01-31", status: "WaitProcess|Processing" };
  const query = problemQuery(problemFilters(false, board), false);
  expect(query).toMatchObject({
    startDate: getDayTime(-6),
    endDate: getDayTime(0),
    status: "WaitProcess|Processing",
    type: "",
  });
});

it("counts a dangerous work's problems of one state over all time", () => {
  // The given status leaves out the date tab, so "Today" never reaches the query and both dates
  // come out empty.
  const tabs = problemFilters(true, { range: "Today", status: "Processing" });
  expect(tabs.map(({ key }) => key)).toEqual(["dangerTypeId", "unit", "status"]);
  expect(problemQuery(tabs, true)).toMatchObject({ startDate: "", endDate: "", type: "Security" });
});
