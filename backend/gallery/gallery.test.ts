/*
 * Checks who may do what in the gallery and what a permanent delete removes. Operations run as
 * GraphQL text through ask under a user's id, against the seeded backend. The table covers
 * refusals by their error code; the last test reads the collection directly to see what is left.
 */
import { askAs, testBackend } from "../testing";

const backend = testBackend(beforeEach, afterEach);

const ask = (userId: string, query: string) => askAs(backend, userId, query);

const MANAGER = "1";
const SUPERVISOR = "2";
const STRANGER = "3";
/**
 * One file gets projectGalleryCreate past its NO_FILES check, so that the missing work type is
 * what it refuses.
 */
const FILES = 'files: [{ fileType: "Pic", uri: "a.png" }]';

// The spaces around the taken name show that it is trimmed before the comparison. Work type 1 is
// refused even to the manager, as workTypeOf does with system types.
test.each([
  [
    STRANGER,
    '{ getProjectGalleries(query: { projectId: "1" }) { items { id } } }',
    "NO_PERMISSION",
  ],
  [STRANGER, '{ getProjectGalleryLabels(projectId: "1") { id } }', "NO_PERMISSION"],
  [SUPERVISOR, '{ getProjectRecycleGalleries(projectId: "1") { items { id } } }', "NO_PERMISSION"],
  [SUPERVISOR, 'mutation { projectGalleryRecycleByBatch(ids: ["1"]) }', "NO_PERMISSION"],
  [SUPERVISOR, 'mutation { projectGalleryRestoreByBatch(ids: ["1"]) }', "NO_PERMISSION"],
  [
    SUPERVISOR,
    'mutation { projectGalleryWorkTypeCreate(projectId: "1", name: "测量") { id } }',
    "NO_PERMISSION",
  ],
  [MANAGER, 'mutation { projectGalleryWorkTypeDelete(workTypeId: "1") }', "NO_PERMISSION"],
  [
    MANAGER,
    'mutation { projectGalleryWorkTypeCreate(projectId: "1", name: " 巡视 ") { id } }',
    "NAME_TAKEN",
  ],
  [
    MANAGER,
    `mutation { projectGalleryCreate(form: { projectId: "1", ${FILES} }) }`,
    "NO_WORK_TYPE",
  ],
])("user %s is refused %s", async (userId, operation, code) => {
  const { errors } = await ask(userId, operation);
  expect(errors[0].extensions.code).toBe(code);
});

test("only what lies in the recycle bin is deleted for good", async () => {
  const entries = backend.db.of("galleryEntries");
  // Needs at least two seeded entries in project 1.
  const [recycled, kept] = entries.filter(({ projectId }) => projectId === "1").map(({ id }) => id);
  // A supervisor may recycle a single entry, though the batch form above is refused.
  await ask(SUPERVISOR, `mutation { projectGalleryRecycle(id: "${recycled}") { id } }`);
  await ask(MANAGER, `mutation { projectGalleryDeleteByBatch(ids: ["${recycled}", "${kept}"]) }`);
  expect(entries.get(recycled ?? "")).toBeUndefined();
  expect(entries.get(kept ?? "")).toBeDefined();
});
