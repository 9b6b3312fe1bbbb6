/*
 * Checks through the calendar query that a departure recorded today adds one to the day's machine
 * count.
 */
import { now, today } from "../core/days";
import { askAs, testBackend } from "../testing";

const backend = testBackend();

test("a machine that leaves is one of the day's 机械进退场, as one that comes", async () => {
  const count = async () => {
    const query = `{ getProjectCalendar(projectId: "1", date: "${today()}") { buildMachineNum } }`;
    const { data } = await askAs(backend, "1", query);
    return data.getProjectCalendar.buildMachineNum;
  };
  // The machine has no departures yet, so the push adds its first. If none were found, the push
  // would be skipped and the last expectation would fail.
  const machine = backend.db
    .of("machines")
    .find(({ projectId, outList }) => projectId === "1" && outList.length === 0);
  const before = await count();
  machine?.outList.push({ quantity: 1, outTime: now(), recorderId: "" });
  expect(await count()).toBe(before + 1);
});
