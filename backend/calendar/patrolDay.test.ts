/*
 * Checks that a work face without any count gives null, while a counted zero stays 0. The database
 * can be empty, as the lookups cope with missing rows.
 */
import { Database } from "../core/database";
import { patrolDaysOf } from "./patrolDay";

test("a patrol tells how many people were there only where somebody counted", () => {
  const faces = [
    { conManagerIds: [], workPerson: [] },
    { conManagerIds: ["1"], workPerson: [{ name: "钢筋工", count: 0 }] },
  ];
  const days = patrolDaysOf(new Database(), { id: "1", workFace: faces } as never);
  expect(days.map(({ progressCheck }) => progressCheck)).toMatchObject([
    { manageMan: null, builderMan: null },
    { manageMan: 1, builderMan: 0 },
  ]);
});
