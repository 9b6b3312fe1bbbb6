/*
 * Checks that grouping gathers scattered units under one name and keeps names and units in
 * first-seen order.
 */
import { groupUnits } from "./unitGroups";

test("units of one kind stand together where the kind first occurs", () => {
  const units = [
    { name: "米", groupName: "长度" },
    { name: "个", groupName: "计数" },
    { name: "毫米", groupName: "长度" },
  ];
  expect(groupUnits(units)).toEqual([
    { name: "长度", units: ["米", "毫米"] },
    { name: "计数", units: ["个"] },
  ]);
});
