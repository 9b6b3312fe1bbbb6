/*
 * Checks that typeChart lines today's figures up with the full list of kinds.
 */
import { typeChart } from "./typeChart";

test("figures stand under the kind that they are of", () => {
  const type = (id: string) => ({ dangerTypeId: id, dangerTypeName: id });
  const counts = { patrolNum: 3, problemNum: 2, unResolvedProblemNum: 1 };
  const chart = typeChart({
    typeNum: 3,
    engineerNum: 3,
    typeOverview: [type("a"), type("b"), type("c")],
    todayOverview: { ...counts, dangerTypeList: [{ ...type("b"), ...counts }] },
  });
  // Only "b" has figures today, so they land at index 1, while "a" and "c" get 0.
  expect(chart.series).toEqual([
    expect.objectContaining({ name: "巡视", data: [0, 3, 0] }),
    expect.objectContaining({ name: "未解决问题", data: [0, 1, 0] }),
    expect.objectContaining({ name: "发现问题", data: [0, 2, 0] }),
  ]);
});
