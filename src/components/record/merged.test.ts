/*
 * Plays three versions of a record against each other: the user's, the one both sides started
 * from, and what colleagues have made of it since. The first two tests go through fields and
 * through lists entry by entry, and the next two add a try that nobody answered. `toEqual` looks
 * at the content of a merge, `toBe` at whether the user's own list came back as the same object.
 */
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
  // Photo /b stays out because the user removed it, problem 2 because it is gone from theirs and
  // the user hadn't touched it. Both judged 钢筋: without an id the user's entry holds whole, so 锈蚀
  // doesn't end up beside a pass.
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

test("what a page only hands back in another shape was left alone", () => {
  const photo = { uri: "/a", processedUri: "/a?small" };
  const before = {
    problems: [{ id: "1", desc: "无盖板", unitEngineerId: null, pics: [photo] }],
    checks: [check("模板")],
  };
  // An empty text for null, a photo without its `processedUri` and extra fields beside `content`
  // must not count as changes, or they would undo what colleagues did.
  const mine = {
    problems: [{ id: "1", desc: "洞口无盖板", unitEngineerId: "", pics: [{ uri: "/a" }] }],
    checks: [{ ...check("模板"), name: "模板", isCustom: false }],
  };
  const theirs = {
    problems: [{ id: "1", desc: "无盖板", unitEngineerId: "2", pics: [] }],
    checks: [check("模板", false, "有杂物")],
  };
  expect(merged<object>(mine, before, theirs)).toEqual({
    problems: [{ ...theirs.problems[0], desc: "洞口无盖板" }],
    checks: theirs.checks,
  });
});

test("what a lost try has added can be taken out again, whether it got through or not", () => {
  const [first, second, third] = ["/a", "/b", "/c"].map((uri) => ({ uri }));
  for (const theirs of [[third], [first, third]]) {
    // The try laid over theirs gives /a and /c in both rounds; measured against the try, the user
    // dropped /a and added /b.
    expect(merged<object>([second], [], theirs, [first])).toEqual([second, third]);
  }
});

test("a new problem may be there since a lost try: the user's own list holds", () => {
  const mine = [{ desc: "新" }];
  expect(merged<object>(mine, [], [{ id: "3", desc: "新" }], mine)).toBe(mine);
});

test("of two alike nobody knows which was meant: the user's own list holds", () => {
  const mine = [{ name: "木工" }];
  expect(merged<object>(mine, [...mine, ...mine], [])).toBe(mine);
});
