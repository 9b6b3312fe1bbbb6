/*
 * Runs a board through meetingFilters and meetingQuery together, so the default tabs and their
 * translation into a request are checked as one. The range All wins over a given date, which then
 * drops out.
 */
import { getDayTime } from "@/core/utils/dates";
import { meetingFilters, meetingQuery } from "./meetingFilter";

const today = getDayTime(0);

test.each([
  [undefined, { startDate: "", endDate: "", meetingType: undefined }],
  [{ range: "Today" }, { startDate: today, endDate: today }],
  [{ range: "Week" }, { startDate: getDayTime(-7), endDate: today }],
  [
    { range: "All", date: "2024-01-01,2024-01-31" },
    { startDate: "", endDate: "" },
  ],
  [{ date: "2024-01-01,2024-01-31" }, { startDate: "2024-01-01", endDate: "2024-01-31" }],
  [{ meetingType: "监理例会" }, { meetingType: "监理例会" }],
])("a list opened with %j asks for that", (board, asked) => {
  expect(meetingQuery(meetingFilters(board))).toMatchObject(asked);
});
