/*
 * Checks the rules of the work form: when the description is replaced, which units survive
 * loading, and in which order missing entries are told.
 */
import { toWorkFields, type WorkFields, withDescription, workChecks } from "./workForm";

/**
 * The pit has a text for either scale; the crane has none for over scale, which has to give an
 * empty description.
 */
const pit = { id: "1", name: "深基坑工程", generalDesc: "3m 至 5m", superScaleDesc: "超过 5m" };
const crane = { id: "2", name: "起重吊装工程", generalDesc: "10kN 以上", superScaleDesc: null };
const empty = toWorkFields(null, []);

// A text that any type offers counts as not written by hand, even if it belongs to another type:
// the pit's "3m 至 5m" gives way to the crane's. "开挖 7m" matches no type and stays.
test.each<[Partial<WorkFields>, string]>([
  [{ type: pit }, "3m 至 5m"],
  [{ type: pit, isOverScale: true, desc: "3m 至 5m" }, "超过 5m"],
  [{ type: crane, desc: "3m 至 5m" }, "10kN 以上"],
  [{ type: crane, isOverScale: true, desc: "10kN 以上" }, ""],
  [{ type: pit, isOverScale: true, desc: "开挖 7m" }, "开挖 7m"],
  [{ isOverScale: true, desc: "开挖 7m" }, "开挖 7m"],
])("a description follows type and scale unless somebody wrote it: %j", (fields, desc) => {
  expect(withDescription({ ...empty, ...fields }, [pit, crane]).desc).toBe(desc);
});

test("units that the project no longer has fall away", () => {
  const work = { unitEngineerIds: ["3", "gone", "1"] } as Parameters<typeof toWorkFields>[0];
  const units = [{ id: "1" }, { id: "2" }, { id: "3" }];
  // The order is that of the project's units, not that of the work, so "3" before "1" comes out as
  // "1", "3".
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
  // The steps add up, and after each one the first failing check is taken; when the last gap is
  // filled there is none, hence undefined.
  let fields = empty;
  const told = steps.map((step) => {
    fields = { ...fields, ...step };
    return workChecks(fields).find(([isMissing]) => isMissing)?.[1];
  });
  expect(told).toEqual(["请选择危大类型", "请完善规模", "请选择单位工程", "请输入状态", undefined]);
});
