/*
 * Checks how filter tabs become the variables of the patrol and problem queries.
 */
import { singleTab } from "@/components/filter/filterTabs";
import { date, patrolQuery, problemQuery } from "./safetyFilter";

const tabs = (days: string, member: string) => [
  { ...date, value: days },
  singleTab("巡视人员", "patrolManId", [], member),
  singleTab("发现人", "discoverPerson", [], member),
];

test("patrols are asked for by what is chosen, problems by every filter", () => {
  expect(patrolQuery(tabs("", ""))).toEqual({});
  // The period is split at its comma into two dates. No tab has the key `unitEngineerId`, so that
  // field is absent from the result.
  expect(patrolQuery(tabs("2026-01-01,2026-01-31", "7"))).toEqual({
    startDate: "2026-01-01",
    endDate: "2026-01-31",
    patrolManId: "7",
  });
  expect(problemQuery(tabs("", "7"))).toEqual({
    startDate: "",
    endDate: "",
    discoverPersonId: "7",
    status: "",
    unitEngineerId: "",
    hiddenTypeName: "",
  });
});
