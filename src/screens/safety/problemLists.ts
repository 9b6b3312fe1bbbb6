import type { FilterTab } from "@/components/filter";
import { chosenIn, chosenPeriod } from "@/components/filter/filterTabs";
import appStore from "@/core/session/AppStore";
import { getDayTime } from "@/core/utils/dates";
import problemStore, { type ProblemQuery } from "@/screens/problems/ProblemStore";

/** More than anybody finds in a day. */
const DAY = 999;

/** What the tabs narrow a list of problems to; "" doesn't narrow. */
const problemQuery = (tabs: readonly FilterTab[]): ProblemQuery => ({
  projectId: appStore.projectId,
  ...chosenPeriod(tabs),
  discoverPersonId: chosenIn(tabs, "discoverPerson"),
  status: chosenIn(tabs, "status"),
  unitEngineerId: chosenIn(tabs, "unit"),
  // Not every list knows danger sources.
  ...(tabs.some(({ key }) => key === "hiddenTypeName") && {
    hiddenTypeName: chosenIn(tabs, "hiddenTypeName"),
  }),
});

/** A page of the current project's problems of one type. */
export const problemPage = (type: string, page: number, tabs: readonly FilterTab[]) =>
  problemStore.getProjectProblemSheets(page, { ...problemQuery(tabs), type }, 10);

/** All that were found today. */
export function problemsToday(type: string) {
  const today = getDayTime(0);
  const filter = { ...problemQuery([]), type, startDate: today, endDate: today };
  return problemStore.getProjectProblemSheets(0, filter, DAY);
}
