import type { FilterTab } from "@/components/filter";
import { chosenIn, chosenPeriod } from "@/components/filter/filterTabs";

/** What the tabs narrow a list of problems to; "" doesn't narrow. */
export const problemQuery = (tabs: readonly FilterTab[]) => ({
  ...chosenPeriod(tabs),
  discoverPersonId: chosenIn(tabs, "discoverPerson"),
  status: chosenIn(tabs, "status"),
  unitEngineerId: chosenIn(tabs, "unit"),
});
