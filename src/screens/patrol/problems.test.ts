/*
 * Checks which problems are suggested for failed checks, and how a problem takes its place from a
 * dangerous work. Most expectations use toMatchObject, which ignores fields that aren't named but
 * still compares the length of arrays, so a surplus problem fails a test.
 */
import { atWork, suggestDangerProblem, suggestProblems } from "./problems";
import type { SafetyCheck } from "./safetyCheck";
import { newWorkFace } from "./workFace";

/**
 * The label doubles as the uri, so an expectation can name a photo by its tag.
 */
const photo = (label: string) => ({ fileType: "Pic", uri: label, label: [label] });
const check = (fields: Partial<SafetyCheck>): SafetyCheck => ({
  hiddenDangerLevel: "General",
  hiddenTypeId: "临时用电",
  hiddenTypeName: "临时用电",
  point: [],
  photos: [],
  ...fields,
});

test("each danger source with a failed point is a problem of its own, with its own photos", () => {
  const face = newWorkFace({
    safetyCheckPoint: [
      check({
        point: [
          { item: "配电箱", name: "是否上锁", isPass: false },
          { name: "是否接地", isPass: false },
          { name: "是否破损", isPass: "" },
        ],
        photos: [photo("问题图片"), photo("工程亮点")],
      }),
      check({ point: [{ name: "是否整齐", isPass: true }] }),
      check({ hiddenTypeId: "消防安全", point: [{ name: "是否畅通", isPass: false }] }),
    ],
  });
  // Three checks give two problems, since the second has no failed point. The unanswered point is
  // missing from the text, and the photo with the other tag isn't taken along.
  expect(suggestProblems(face, "5")).toMatchObject([
    {
      type: "Security",
      desc: "配电箱 是否上锁 是否接地",
      hiddenTypeId: "临时用电",
      backupName: { dangerousEngineerName: "临时用电" },
      pics: [{ uri: "问题图片" }],
      isComplete: true,
      discoverPersonId: "5",
    },
    { hiddenTypeId: "消防安全", pics: [], isComplete: false },
  ]);
});

test("failed quality points make one problem, of their kind when there is only one", () => {
  const points = [
    { type: "Model", name: "垂直度", isPass: false },
    { type: "Model", name: "平整度", isPass: false },
  ];
  const of = (qualityCheckPoint: typeof points) =>
    suggestProblems(newWorkFace({ qualityCheckPoint }), "5")[0];
  // Both points are of the kind Model and the result is still Other: the number of failed points
  // decides, not the number of kinds.
  expect(of(points)).toMatchObject({ desc: "1. 垂直度2. 平整度", qualityType: "Other" });
  expect(of(points.slice(0, 1))).toMatchObject({ qualityType: "Model", isComplete: false });
});

test("certificates out of order make a complete problem without a photo", () => {
  const cerResult = [
    { name: "王工", result: "Expired" },
    { name: "李工", result: "Normal" },
  ];
  expect(suggestProblems(newWorkFace({ cerResult }), "5")).toMatchObject([
    { type: "Personnel", desc: "王工", isComplete: true },
  ]);
});

test("a dangerous work's open points count as failed", () => {
  const points = [
    { name: "是否变形", isPass: "" as const },
    { name: "是否积水", isPass: false },
    { name: "是否超载", isPass: true },
  ];
  const work = { id: "3", location: "A区", unitEngineers: [{ id: "8" }] };
  // Numbers are given after the passed point has been dropped, and an unanswered point counts
  // here, unlike in suggestProblems.
  expect(suggestDangerProblem(points, work, "5")).toMatchObject([
    { desc: " 1 :  是否变形\n 2 :  是否积水", hiddenTypeId: "3", unitEngineerId: "8" },
  ]);
  expect(suggestDangerProblem(points.slice(2), work, "5")).toEqual([]);
});

test("a dangerous work says where its problems are, unless the user has", () => {
  const work = (id: string) => ({ id, location: `${id}区`, unitEngineers: [{ id: `u${id}` }] });
  const first = atWork({ location: "基坑东侧" }, work("A"));
  expect(first).toMatchObject({ hiddenTypeId: "A", location: "基坑东侧", unitEngineerId: "uA" });
  // The unit came from work A, so it changes to that of B, while the typed location stays. Without
  // the third argument uA would pass for the user's own choice.
  const second = atWork(first, work("B"), work("A"));
  expect(second).toMatchObject({ hiddenTypeId: "B", location: "基坑东侧", unitEngineerId: "uB" });
});
