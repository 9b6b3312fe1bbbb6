/** What was chosen in the filter bar, as the back end is asked; "" doesn't narrow. */
export function problemQuery(chosen: Readonly<Record<string, string>>) {
  const { date = "", discoverPerson = "", status = "", unit = "" } = chosen;
  const [startDate = "", endDate = ""] = date.split(",");
  return {
    type: "Quality",
    discoverPersonId: discoverPerson,
    unitEngineerId: unit,
    startDate,
    endDate,
    status,
  };
}
