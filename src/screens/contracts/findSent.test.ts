/*
 * Checks which id findSent gives back: null, undefined, a missing field and empty text match each
 * other, and of two matches the later one wins.
 */
import { findSent } from "./findSent";

const stored = [
  { id: "1", code: "HK-1", amount: 5, remark: null },
  { id: "2", code: "", amount: 5, remark: null },
  { id: "3", code: null, amount: 5, remark: "" },
];

test.each([
  [{ code: "HK-1", amount: 5 }, "1"],
  [{ amount: 5, remark: undefined }, "3"],
  [{ code: "HK-1", amount: 6 }, undefined],
  [{ code: "HK-1", amount: 5, remark: "补" }, undefined],
])("%j arrived as %s", (sent, id) => {
  expect(findSent(stored, sent, ["code", "amount", "remark"])).toBe(id);
});
