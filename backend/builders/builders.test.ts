/*
 * Asks the backend as different accounts and checks who may see a project's builders, when a
 * certificate runs out and how presence checks are kept. Where a test needs a certain date, it
 * writes it straight into a row of project 1 before it asks.
 */
import { inDays } from "../core/days";
import { askAs, testBackend } from "../testing";

const backend = testBackend();

const ask = (userId: string, query: string) => askAs(backend, userId, query);

// The alias people gives the four queries one name for their answer, so the same two expectations
// serve them all.
test.each([
  'getProjectBuildChiefList(projectId: "1") { id }',
  'getProjectSpecialPersonList(projectId: "1") { id }',
  'getSpecialPersonAndBuildChief(projectId: "1") { id }',
  'getProjectBuildChiefDutyList(projectId: "1", checkDate: "2026-03-01") { id }',
])("only a project's members see its builders' people: %s", async (query) => {
  // The list must not be empty, or the query would prove little about what a member sees.
  expect((await ask("2", `{ people: ${query} }`)).data.people.length).toBeGreaterThan(0);
  expect((await ask("3", `{ people: ${query} }`)).errors[0].extensions.code).toBe("NO_PERMISSION");
});

test("a certificate holds on its last day, and has run out the day after", async () => {
  const [today, yesterday] = backend.db
    .of("buildChiefs")
    .filter(({ projectId }) => projectId === "1");
  for (const [chief, days] of [
    [today, 0],
    [yesterday, -1],
  ] as const) {
    // Only the first certificate gets the new date: one manager's ends today, the other's ended
    // the day before.
    const [certificate] = chief?.certificates ?? [];
    if (certificate) certificate.certificateDate = inDays(days);
  }
  const within = async (day: number) => {
    const query = `{ getSpecialPersonAndBuildChief(projectId: "1", day: ${day}) { id } }`;
    const { data } = await ask("1", query);
    return data.getSpecialPersonAndBuildChief.map(({ id }: { id: string }) => id);
  };
  // Day 0 asks for what has run out, and a certificate that ends today hasn't yet.
  expect(await within(0)).toContain(yesterday?.id);
  expect(await within(0)).not.toContain(today?.id);
  // A span of three days takes in what has run out already as well as what ends by then. Others
  // may be listed, too, hence arrayContaining.
  expect(await within(3)).toEqual(expect.arrayContaining([today?.id, yesterday?.id]));
});

test("whoever checks a manager's presence is named, whoever the form names", async () => {
  const chief = backend.db.of("buildChiefs").find(({ projectId }) => projectId === "1");
  const other = backend.db.of("members").find((row) => row.projectId === "1" && row.userId === "1");
  // The form names the member of account 1, while account 2 sends it.
  const form = `{ projectId: "1", chiefId: "${chief?.id}", checkDate: "2026-03-01", isDuty: true, verifierId: "${other?.id}" }`;
  const answer = await ask(
    "2",
    `mutation { projectQualityBuildChiefDutyCreate(form: ${form}) { verifier { id } } }`,
  );
  const me = backend.db.of("members").find((row) => row.projectId === "1" && row.userId === "2");
  expect(answer.data.projectQualityBuildChiefDutyCreate.verifier.id).toBe(me?.id);
});

test("a day's checks leave out who had left by then, and no day to come can be checked", async () => {
  const [gone] = backend.db.of("buildChiefs").filter(({ projectId }) => projectId === "1");
  if (!gone) throw new Error("There is no manager");
  // The manager left ten days ago, which lies after the first day asked for below and before the
  // second.
  gone.outDate = inDays(-10);
  const listed = async (day: number) => {
    const query = `{ getProjectBuildChiefDutyList(projectId: "1", checkDate: "${inDays(day)}") { id } }`;
    const { data } = await ask("1", query);
    return data.getProjectBuildChiefDutyList.map(({ id }: { id: string }) => id);
  };
  // Twenty days ago the manager was still there, as the day of leaving comes later than the day
  // asked for.
  expect(await listed(-20)).toContain(gone.id);
  expect(await listed(0)).not.toContain(gone.id);

  const form = `{ projectId: "1", chiefId: "${gone.id}", checkDate: "${inDays(2)}", isDuty: true }`;
  const answer = await ask(
    "1",
    `mutation { projectQualityBuildChiefDutyCreate(form: ${form}) { id } }`,
  );
  // The message is compared, not just the presence of an error, so that a refusal for another
  // reason doesn't pass.
  expect(answer.errors[0].message).toBe("不能检查以后的日期");
});
