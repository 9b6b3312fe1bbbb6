/*
 * Tests how a stored sheet is recognised as the patrol of a dangerous work, and how the points of
 * its last patrol are prepared for a new one. Each case lays its fields over a submitted sheet
 * that meets all the conditions.
 */
import { isDangerousPatrol, lastPoints } from "./dangerousWork";

type Sheet = Parameters<typeof isDangerousPatrol>[0];
/**
 * Reads work only when called, so it may stand above it; patrol calls it at once and has to stay
 * below.
 */
const face = (fields: object) => ({ safetyCheckPoint: [work], ...fields });
const work = { hiddenDangerLevelName: "SeveGreatre" };
const patrol = { isSingle: false, isCommit: true, photos: [{ uri: "a" }], workFace: [face({})] };

test.each<[string, object, boolean | undefined, boolean]>([
  ["a dangerous work's", {}, undefined, true],
  ["a dangerous work's, opened as an ordinary one", {}, false, true],
  ["one of a single work face", { isSingle: true }, true, false],
  ["one without photos of its own", { photos: [] }, true, false],
  ["one of two work faces", { workFace: [face({}), face({})] }, true, false],
  [
    "one that looked at the progress, too",
    { workFace: [face({ isProgressCheck: true })] },
    true,
    false,
  ],
  [
    "one that looked at a danger source",
    { workFace: [{ safetyCheckPoint: [{ hiddenDangerLevelName: "General" }] }] },
    true,
    false,
  ],
  ["a draft without a work yet", { isCommit: false, photos: [], workFace: [] }, true, true],
  ["a draft that nobody has named", { isCommit: false }, undefined, true],
])("a patrol says what it is: %s", (_, fields, openedAs, expected) => {
  // The fields replace those of patrol whole, so a case that gives workFace gives the complete
  // list.
  expect(isDangerousPatrol({ ...patrol, ...fields } as unknown as Sheet, openedAs)).toBe(expected);
});

test("what passed last time has to be looked at again", () => {
  // The null stands for an empty entry of a stored list and has to be dropped, while the true
  // verdict must come back as "".
  const point = [{ item: "支护", name: "是否变形", isPass: true }, null];
  const items = [{ workFace: [{ safetyCheckPoint: [{ point }] }] }];
  expect(lastPoints({ label: "", engineer: { patrolRecords: { items } } })).toEqual([
    { item: "支护", name: "是否变形", isPass: "" },
  ]);
});
