/*
 * Checks how a stored point becomes a form and then an edit, and which fields the form insists on.
 */
import { pointChecks, toChangedPoint, toPointForm } from "./pointForm";

/**
 * With isLink false it makes a law that has only text of its own. Id 2 has no standard name, hence
 * the empty 《》 expected below.
 */
const law = (id: string, isLink = true) => ({
  referLawId: isLink ? id : "",
  name: isLink ? `第${id}章` : "",
  isLink,
  content: isLink ? "" : "设计文件",
  standardName: id === "2" ? null : "规范",
  standardId: "",
});
const point = {
  id: "7",
  name: "钢筋是否锈蚀",
  project: { id: "1", name: "" },
  pointId: "主体结构/钢筋",
  checkMethod: null,
  type: "Material",
  materialType: "钢筋",
  isMaster: null,
};

test.each([
  [[law("1"), law("2")], "请参考: 《规范》第1章;《》第2章等相关法规"],
  [[law("1"), law("", false)], "设计文件"],
  [[], ""],
])("laws in words", (referLaws, content) =>
  expect(toPointForm({ ...point, referLaws }, "").content).toBe(content),
);

test("an edit keeps a point's category, and the links that weren't removed", () => {
  const form = toPointForm(
    { ...point, referLaws: [law("1"), law("2"), law("", false)] },
    "主体结构",
  );
  // Dropping the first of two links leaves referIds with 2 alone; the unlinked law was already
  // filtered out by toPointForm.
  const sent = toChangedPoint({ ...form, id: "7", links: form.links?.slice(1) ?? [] }, "1");
  expect(sent).toMatchObject({ categoryId: "主体结构/钢筋", referIds: ["2"], projectId: "1" });
  expect(sent).not.toHaveProperty("links");
});

test("only a material needs its type", () => {
  // The blank in materialType counts as empty because the check trims it.
  const missing = (type: string) =>
    pointChecks({ ...toPointForm({ ...point, referLaws: [] }, ""), materialType: " ", type }).find(
      ([isMissing]) => isMissing,
    )?.[1];
  expect(missing("Material")).toBe("请输入材料类型");
  expect(missing("Model")).toBeUndefined();
});
