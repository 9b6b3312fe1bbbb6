import { merged } from "./merged";

const check = (name: string, isPass?: boolean, desc = "") => ({
  content: [{ name, isPass, desc }],
});

test("what was changed here is laid over what colleagues have made of the record meanwhile", () => {
  const before = {
    remark: "",
    startTime: "08:10",
    photos: [{ uri: "/a?signed=1" }, { uri: "/b?signed=1" }],
    problems: [
      { id: "1", status: "Processing", desc: "无盖板" },
      { id: "2", status: "Processing" },
    ],
    checks: [check("模板"), check("钢筋")],
    crew: [{ name: "木工", count: 2 }],
  };
  const mine = {
    ...before,
    remark: "浇筑正常",
    photos: [before.photos[0], { uri: "/c" }],
    problems: [{ ...before.problems[0], desc: "洞口无盖板" }, before.problems[1], { desc: "新" }],
    checks: [check("模板"), check("钢筋", true), check("天气")],
    crew: [...before.crew, { name: "", count: 0 }],
  };
  const theirs = {
    remark: "",
    startTime: "08:20",
    photos: [{ uri: "/a?signed=2" }, { uri: "/b?signed=2" }, { uri: "/d" }],
    problems: [{ id: "1", status: "Resolved", desc: "无盖板" }, { id: "3" }],
    checks: [check("模板", false, "有杂物"), check("钢筋", false, "锈蚀")],
    crew: [
      { name: "木工", count: 3 },
      { name: "钢筋工", count: 1 },
    ],
  };
  expect(merged<object>(mine, before, theirs)).toEqual({
    remark: "浇筑正常",
    startTime: "08:20",
    photos: [{ uri: "/a?signed=2" }, { uri: "/c" }, { uri: "/d" }],
    problems: [{ id: "1", status: "Resolved", desc: "洞口无盖板" }, { desc: "新" }, { id: "3" }],
    checks: [check("模板", false, "有杂物"), check("钢筋", true), check("天气")],
    crew: [
      { name: "木工", count: 3 },
      { name: "", count: 0 },
      { name: "钢筋工", count: 1 },
    ],
  });
});

test.each([
  [
    "a problem without an id may be there since a lost try",
    [{ desc: "新" }],
    [],
    [{ id: "3", desc: "新" }],
    true,
  ],
  [
    "of two alike nobody knows which was meant",
    [{ name: "木工" }],
    [{ name: "木工" }, { name: "木工" }],
    [],
    false,
  ],
])("the user's own list holds where %s", (_, mine, before, theirs, isUnsure) => {
  expect(merged<object>(mine, before, theirs, isUnsure)).toBe(mine);
});
