/*
 * Checks who may delete a problem by calling the functions of save.ts directly on a small database
 * in memory. The rule differs between submitted problems and drafts, so each has its own test.
 */
import { Database } from "../core/database";
import { deleteProblem, saveProblemDraft } from "./save";

/** Project "p" with its manager "m" and four others. */
function begin() {
  // A new database for each call keeps the cases apart.
  const db = new Database();
  for (const id of ["m", "finder", "tracker", "author", "colleague"]) {
    // Member and user share an id, so as("finder") acts as the member "finder".
    db.of("members").insert({ id, userId: id, projectId: "p", manager: id === "m" } as never);
  }
  return { db, as: (userId: string) => ({ db, userId, origin: "" }) };
}

test.each([
  ["finder", true],
  ["tracker", true],
  ["m", true],
  ["colleague", false],
])("whether %s deletes a submitted problem: %s", (who, may) => {
  const { db, as } = begin();
  const people = { discoverPersonId: "finder", trackerId: "tracker" };
  const { id } = db.of("problems").insert({ projectId: "p", isDraft: false, ...people } as never);
  const erase = () => deleteProblem(id, as(who));
  if (may) expect(erase()).toBe(true);
  else expect(erase).toThrow("没有权限");
});

test("a draft is deleted by its author alone", () => {
  const { as } = begin();
  // The finder is named too, but authorship comes from who saves the draft.
  const { id } = saveProblemDraft({ projectId: "p", discoverPersonId: "finder" }, as("author"));
  expect(() => deleteProblem(id, as("m"))).toThrow("没有权限");
  expect(deleteProblem(id, as("author"))).toBe(true);
});
