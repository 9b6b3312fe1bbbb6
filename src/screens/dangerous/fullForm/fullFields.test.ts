/*
 * Pins how a type fills the form for either scale and how a stage moves up.
 */
import { describedBy, movedUp, toFullFields } from "./fullFields";

// A blank form isn't over scale, so the general description comes first. Measures of null must
// turn into an empty list.
test("a type describes a work by its scale", () => {
  const pit = {
    id: "1",
    name: "深基坑工程",
    generalDesc: "3m 至 5m",
    superScaleDesc: "超过 5m",
    accidents: ["坍塌"],
    measures: null,
  };
  const form = toFullFields();
  expect(describedBy(pit, form)).toEqual({ desc: "3m 至 5m", accidents: ["坍塌"], measures: [] });
  expect(describedBy(pit, { ...form, isOverScale: true }).desc).toBe("超过 5m");
});

test("a stage changes places with the one above it", () => {
  expect(movedUp(["施工", "验收", "使用"], 2)).toEqual(["施工", "使用", "验收"]);
});
