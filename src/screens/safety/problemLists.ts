import type { TadaDocumentNode } from "gql.tada";
import type { FilterTab } from "@/components/filter";
import { chosenIn, chosenPeriod } from "@/components/filter/filterTabs";
import { pagedAnswer } from "@/components/list";
import graphClient from "@/core/data/GraphqlClient";
import appStore from "@/core/session/AppStore";
import { getDayTime } from "@/core/utils/dates";
import type { ProblemQuery } from "@/screens/problems/ProblemStore";

/** More than anybody finds in a day. */
const DAY = 999;

/** Each list asks for fields of its own. */
type ProblemsGql<P> = TadaDocumentNode<
  { getProjectProblemSheets: Parameters<typeof pagedAnswer<P>>[0] },
  { query: ProblemQuery }
>;

/** What the tabs narrow a list of problems to; "" doesn't narrow. */
const problemQuery = (tabs: readonly FilterTab[]): ProblemQuery => ({
  ...chosenPeriod(tabs),
  discoverPersonId: chosenIn(tabs, "discoverPerson"),
  status: chosenIn(tabs, "status"),
  unitEngineerId: chosenIn(tabs, "unit"),
  // Not every list knows danger sources.
  ...(tabs.some(({ key }) => key === "hiddenTypeName") && {
    hiddenTypeName: chosenIn(tabs, "hiddenTypeName"),
  }),
});

async function readProblems<P>(
  gql: ProblemsGql<P>,
  filter: ProblemQuery,
  page: number,
  size: number,
) {
  const pageable = { page, size, order: "discoveryTime|desc" };
  const query = { ...filter, projectId: appStore.projectId, pageable };
  return pagedAnswer(await graphClient.ask(gql, { query }));
}

/** A page of the current project's problems of one type, the newest first. */
export const problemPage = <P>(
  gql: ProblemsGql<P>,
  type: string,
  page: number,
  tabs: readonly FilterTab[],
) => readProblems(gql, { ...problemQuery(tabs), type }, page, 10);

/** All that were found today. */
export function problemsToday<P>(gql: ProblemsGql<P>, type: string) {
  const today = getDayTime(0);
  return readProblems(gql, { ...problemQuery([]), type, startDate: today, endDate: today }, 0, DAY);
}
