/*
 * Pins down how the chart builders group, cut and leave out data, by reading the chart options
 * they return; nothing is drawn. The cases cover the sums by type, the limit on lines, names for
 * records without a unit project, and the null given when there is nothing to show.
 */
import { labelledPie, problemBuckets, unitChart, workChart } from "./boardCharts";

// Other adds up over both entries to 1 + 0 resolved and 0 + 3 unresolved. Program isn't among the
// listed types, so its 9 and 9 vanish, and Quality comes first because the list's order counts,
// not the data's.
test("problems are counted by type over all unit projects; types without any are left out", () => {
  const detail = (type: string, resolved: number, unResolved: number) => ({
    type,
    resolved,
    unResolved,
  });
  const problemInfo = [
    { details: [detail("Other", 1, 0), detail("Program", 9, 9)] },
    { details: [detail("Quality", 2, 1), detail("Other", 0, 3)] },
  ];
  expect(problemBuckets({ problemInfo })).toEqual([detail("Quality", 2, 1), detail("Other", 1, 3)]);
});

// The second unit has no days and the sixth is past the limit. Four lines are left, not five: the
// cut comes before the empty ones are dropped, so the sixth doesn't move up.
test("only the first five unit projects get a line", () => {
  const unitCount = ["一", "二", "三", "四", "五", "六"].map((name, at) => ({
    unitEngineer: { id: name, name },
    detail: at === 1 ? [] : [{ date: "2026-12-01", count: at }],
  }));
  const chart = unitChart({ unitCount, buildOrgCount: null, unitCountList: null });
  expect(chart?.series).toEqual(
    ["一", "三", "四", "五"].map((name) => expect.objectContaining({ name })),
  );
});

test("problems without a unit project have a line of their own", () => {
  const detail = [{ date: "2026-12-01", count: 1 }];
  const chart = unitChart({
    unitCount: [{ unitEngineer: null, detail }],
    buildOrgCount: null,
    unitCountList: null,
  });
  expect(chart).toMatchObject({ legend: { data: ["未填写"] }, series: [{ name: "未填写" }] });
});

test("a day without records keeps its place, and a week without any isn't drawn", () => {
  const day = (time: string, workFace: number) => ({ time, workFace, builderMan: 0, manageMan: 0 });
  const week = (...getWorkFaceCount: ReturnType<typeof day>[]) =>
    workChart({ getWorkFaceCount, getMachineCount: null, getFaceWorkPhoto: null });
  const chart = week(day("12-01", 2), day("12-02", 0), day("12-03", 1));
  expect(chart?.xAxis).toMatchObject({ data: ["12-01", "12-02", "12-03"] });
  expect(week(day("12-01", 0))).toBeNull();
});

// Five characters stay before the dots. The check compares JSON text, so it also depends on the
// order name, value, id in the slice.
test("a pie shortens long names, and isn't drawn without slices", () => {
  const pie = labelledPie("", [{ id: "1", name: "上海建安第五工程有限公司", count: 2 }]);
  expect(JSON.stringify(pie)).toContain('"name":"上海建安第...","value":2,"id":"1"');
  expect(labelledPie("", [])).toBeNull();
});
