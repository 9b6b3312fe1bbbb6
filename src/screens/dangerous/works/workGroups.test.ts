/*
 * Checks that grouping keeps the order of arrival and that a place is readable even with parts
 * missing.
 */
import { groupWorks, placeOf } from "./workGroups";

const pit = { id: "1", name: "深基坑工程" };
const lifting = { id: "2", name: "起重吊装工程" };

test("works stand under their kinds, in the order in which they come", () => {
  // The position serves as id, so [0, 3] shows that the second pit joined the first one's group.
  const works = [pit, lifting, null, pit].map((dangerousEngineerType, at) => ({
    id: at,
    dangerousEngineerType,
  }));
  const groups = groupWorks(works).map(({ typeName, engineers }) => [
    typeName,
    engineers.map(({ id }) => id),
  ]);
  expect(groups).toEqual([
    ["深基坑工程", [0, 3]],
    ["起重吊装工程", [1]],
    ["", [2]],
  ]);
});

// Without units and location, just the space between them remains.
test.each([
  [{ unitEngineers: [{ name: "1#楼" }, { name: "2#楼" }], location: "东侧" }, "1#楼,2#楼 东侧"],
  [{ unitEngineers: null, location: null }, " "],
])("a work's place reads as its units and its location", (work, text) => {
  expect(placeOf(work)).toBe(text);
});
