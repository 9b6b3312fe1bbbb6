/*
 * Checks `hitsOf` on one found node with two children: the order of the hits, their texts, and the
 * `childType` given to each parent.
 */
import type { FoundNode } from "./BreakdownPickStore";
import { hitsOf } from "./pick";

const child = {
  id: "12",
  name: "钢筋",
  orgId: "",
  parentId: "1",
  isHaveChild: false,
  code: "0101",
  childType: "",
  breakType: "Lot",
};
/**
 * The second child's parent "7" is neither this node nor one of its children, so the label has to
 * come from `breakType`: "Lot" gives "检验批".
 */
const node: FoundNode = {
  id: "1",
  name: "1#楼",
  childType: "分部工程",
  status: "Build",
  parentId: "0",
  children: [child, { ...child, id: "13", parentId: "7", name: "一层" }],
};

test("a node whose name matches stands before what is below it, as its own unit project", () => {
  const [own, below, further] = hitsOf([node], "楼");
  expect(own).toMatchObject({ text: "1#楼", picked: { unit: { id: "1", childType: "单位工程" } } });
  expect(below).toMatchObject({
    text: "1#楼: 钢筋",
    picked: {
      engineer: { id: "12" },
      parent: { id: "1", childType: "分部工程" },
      unit: { id: "1" },
    },
  });
  expect(further?.picked.parent.childType).toBe("检验批");
});

test("a node that was found for what is below it isn't offered itself", () => {
  expect(hitsOf([node], "钢筋").map(({ text }) => text)).toEqual(["1#楼: 钢筋", "1#楼: 一层"]);
});
