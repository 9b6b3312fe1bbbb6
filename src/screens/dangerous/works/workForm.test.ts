import { toWorkFields, type WorkFields, withType, workChecks } from "./workForm";

const pit = { id: "1", name: "深基坑工程", generalDesc: "3m 至 5m", superScaleDesc: "超过 5m" };
const empty = toWorkFields(null, []);

test.each<[Partial<WorkFields>, string]>([
  [{ isOverScale: true }, "超过 5m"],
  [{}, "3m 至 5m"],
  [{ isOverScale: true, desc: "开挖 7m" }, "开挖 7m"],
])("a type describes the scale of a work that has no description: %j", (fields, desc) => {
  expect(withType({ ...empty, ...fields }, pit).desc).toBe(desc);
});

test("units that the project no longer has fall away", () => {
  const work = { unitEngineerIds: ["3", "gone", "1"] } as Parameters<typeof toWorkFields>[0];
  const units = [{ id: "1" }, { id: "2" }, { id: "3" }];
  expect(toWorkFields(work, units).unitEngineerIds).toEqual(["1", "3"]);
});

test("what is missing is told one by one", () => {
  const steps: Partial<WorkFields>[] = [
    {},
    { type: pit },
    { isOverScale: false },
    { unitEngineerIds: ["1"] },
    { status: "施工中" },
  ];
  let fields = empty;
  const told = steps.map((step) => {
    fields = { ...fields, ...step };
    return workChecks(fields).find(([isMissing]) => isMissing)?.[1];
  });
  expect(told).toEqual(["请选择危大类型", "请完善规模", "请选择单位工程", "请输入状态", undefined]);
});
