/*
 * Tests the rules for goods that need no server: which models pass the checks, how ticks bring
 * inspections, and how an inspection takes over what the goods say. The helpers build goods that
 * already pass the other checks, so a failing case points to the rule under test.
 */
import { projectScope } from "@/core/session/scope";
import { toModel } from "../goodsModel";
import {
  type GoodsFields,
  goodsChecks,
  inspectOf,
  newGoods,
  tickInspections,
  toGoodsInput,
} from "./goodsFields";

const scope = projectScope();
/**
 * Organisation and name are filled in because goodsChecks asks for them first; without them their
 * messages would hide the one that is expected.
 */
const goods = (fields: Partial<GoodsFields> = {}): GoodsFields => ({
  ...newGoods(),
  buildOrgId: "1",
  name: "钢筋",
  ...fields,
});
const model = (name: string, quantity: number) => toModel({ name, quantity, unit: "吨" });

// An empty list passes, since there is no model that could lack anything. A single model needs
// only an amount, while among several a missing name is enough to fail.
test.each<[string, Partial<GoodsFields>, string | undefined]>([
  ["no model", {}, undefined],
  ["one model without a name", { models: [model("", 3)] }, undefined],
  ["one model that was never counted", { models: [model("A", 0)] }, "请完善材料型号"],
  [
    "two models of which one has no name",
    { models: [model("A", 1), model("", 2)] },
    "请完善材料型号",
  ],
  ["two whole models", { models: [model("A", 1), model("B", 2)] }, undefined],
])("goods with %s", (_, fields, message) => {
  // Finds the first check that fails, so the order of goodsChecks matters as well.
  const failed = goodsChecks(goods(fields), true).find(([isMissing]) => isMissing);
  expect(failed?.[1]).toBe(message);
});

test("a tick brings one inspection of its kind, which has to be completed", () => {
  const start = goods({ models: [model("A", 1)] });
  const both = {
    ...start,
    ...tickInspections(start, { isWitness: true, isParallel: true }, scope),
  };
  // The parallel one comes first because tickInspections lists the kinds in that order.
  expect(both.inspects.map(({ inspectType }) => inspectType)).toEqual(["Parallel", "Witness"]);
  // Taking a tick away keeps its inspection, and the kind still ticked doesn't get a second one:
  // two before, two after.
  expect(
    tickInspections(both, { isWitness: true, isParallel: false }, scope).inspects,
  ).toHaveLength(2);
  expect(goodsChecks(both, true).find(([isMissing]) => isMissing)?.[1]).toBe("请完善检验");
});

test("an inspection says of the goods what they say themselves", () => {
  const start = goods();
  const ticked = {
    ...start,
    ...tickInspections(start, { isWitness: true, isParallel: false }, scope),
  };
  // Renamed after the tick, so the values expected below can only come from the goods at the time
  // of sending.
  const renamed = { ...ticked, name: "水泥", goodsType: "Component", models: [model("B", 2)] };
  expect(toGoodsInput(renamed, "p").inspects).toMatchObject([
    {
      targetType: "Component",
      inspectObject: { name: "水泥", unit: "吨", models: [{ name: "B", quantity: 2 }] },
      isComplete: false,
    },
  ]);
  const [inspect] = ticked.inspects;
  // An organisation of the inspection's own stays, though the goods have "1".
  const own = inspect && inspectOf({ ...inspect, buildOrgId: "5" }, renamed);
  expect(own?.buildOrgId).toBe("5");
});
