/*
 * Asks the same queries as someone in the project and as an outsider, and checks that only the
 * outsider is refused.
 */
import { askAs, testBackend } from "../testing";

const backend = testBackend(beforeEach, afterEach);

const SUPERVISOR = "2";
const STRANGER = "3";

test.each([
  '{ getTownVillage(projectId: "1") { id } }',
  '{ getInstallPage(query: { projectId: "1" }) { items { id } } }',
  "{ getInstall(id: ID) { id } }",
])("only the project's own people read %s", async (query) => {
  const id = backend.db.of("installs").all()[0]?.id;
  // The placeholder is filled in here because the record's id is known only once the backend has
  // been seeded.
  const ask = (userId: string) => askAs(backend, userId, query.replace("ID", `"${id}"`));
  expect((await ask(SUPERVISOR)).errors).toBeUndefined();
  expect((await ask(STRANGER)).errors[0].extensions.code).toBe("NO_PERMISSION");
});

test("a deleted record answers without an id", async () => {
  const { data } = await askAs(backend, SUPERVISOR, '{ getInstall(id: "gone") { id } }');
  expect(data.getInstall).toEqual({ id: null });
});
