/*
 * Checks that each code in the back end's two application lists has an entry in `applicationLogo`.
 */
import { companyApplications, projectApplications } from "../../../backend/people/applications";
import { applicationLogo } from "./applicationLogo";

test("the home page has a tile for every application that may be granted", () => {
  const granted = [...companyApplications, ...projectApplications];
  expect(granted.filter(({ code }) => !applicationLogo[code])).toEqual([]);
});
