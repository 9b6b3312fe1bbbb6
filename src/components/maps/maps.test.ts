/*
 * Checks the enum maps as the folder's index exports them: the map passed in decides label and
 * colour, and values stay unique within it.
 */
import { getListColor, getListLabel } from "@/core/utils/lists";
import * as maps from ".";

test("one word reads differently by its map", () => {
  const { ProblemStatusMap, ProblemFinalStatusListMap, ProblemStatusListMap, fireTypeMap } = maps;
  expect(getListLabel("Processing", ProblemStatusMap)).toBe("处理中");
  expect(getListLabel("Processing", ProblemFinalStatusListMap)).toBe("未解决");
  expect(getListColor("Processing", ProblemStatusListMap)).toBe("#FFB00C");
  // Entries of fireTypeMap carry no colour, so black is expected.
  expect(getListColor("Fntern", fireTypeMap)).toBe("#000");
});

test("no map holds a value twice", () => {
  const { formatWhiteMap: _, ...enumMaps } = maps;
  // A Set drops duplicates, so a size below the length reveals a repeated value.
  const repeated = Object.entries(enumMaps).filter(
    ([, map]) => new Set(map.map((entry) => entry.value)).size !== map.length,
  );
  expect(repeated).toEqual([]);
});
