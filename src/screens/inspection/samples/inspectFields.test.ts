/*
 * Tests the rules by which an inspection's fields are checked, sent and copied, without a screen
 * or a server.
 */
import { projectScope } from "@/core/session/scope";
import { toModel } from "../goodsModel";
import {
  copyOfInspect,
  type InspectFields,
  inspectChecks,
  isInspectComplete,
  newInspect,
  toInspectInput,
} from "./inspectFields";

const scope = projectScope();
/**
 * A form that passes all checks for either kind, so each case below can break just what it names.
 */
const complete = (kind: "Witness" | "Parallel"): InspectFields => ({
  ...newInspect(kind, scope),
  buildOrgId: "1",
  testAgency: "检测中心",
  targetType: "Material",
  name: "钢筋",
  unit: "吨",
  witness: { id: "7", name: "王敏" },
});

// Each row gives the first message expected, which pins the order too: with builder and agency
// both missing, the builder is reported. An empty list of models lacks no unit, but a piece does,
// since its single model is made from the quantity and has no unit.
test.each<["Witness" | "Parallel", Partial<InspectFields>, string | undefined]>([
  ["Witness", {}, undefined],
  ["Witness", { buildOrgId: "", testAgency: "" }, "请选择施工单位"],
  ["Witness", { testAgency: "" }, "请完善试验机构"],
  ["Parallel", { testAgency: "" }, undefined],
  ["Parallel", { sampleTime: "" }, "请选择检查时间"],
  ["Witness", { sampleTime: "" }, undefined],
  ["Parallel", { witness: { id: "", name: "" } }, "请选择检查人"],
  ["Witness", { unit: "" }, "请完善单位信息"],
  ["Witness", { unit: "", models: [toModel({ unit: "吨" })] }, undefined],
  ["Witness", { unit: "", models: [] }, undefined],
  ["Witness", { unit: "", models: [], targetType: "Piece" }, "请完善单位信息"],
])("a %s inspection with %p lacks: %s", (kind, fields, message) => {
  const inspect = { ...complete(kind), ...fields };
  expect(inspectChecks(inspect).find(([isMissing]) => isMissing)?.[1]).toBe(message);
  expect(isInspectComplete(inspect)).toBe(message === undefined);
});

test("a piece is sent with one nameless model that holds its quantity", () => {
  const piece = { ...complete("Witness"), targetType: "Piece", models: [toModel({ name: "X" })] };
  // The model named "X" must not reach the input, whatever the quantity.
  const modelsOf = (pieceQuantity: string) =>
    toInspectInput({ ...piece, pieceQuantity }, "p").inspectObject?.models;
  expect(modelsOf("2.5")).toMatchObject([{ name: "", quantity: 2.5 }]);
  expect(modelsOf("")).toMatchObject([{ name: "", quantity: 0 }]);
});

test("a copy keeps the sample and opens its result", () => {
  const sheet = {
    id: "9",
    inspectType: "Parallel",
    targetType: "Piece",
    status: "Pass",
    inspectObject: { name: "桩", models: [{ name: "", quantity: 3 }] },
  } as unknown as Parameters<typeof copyOfInspect>[0];
  // The stored "Pass" must give way to "Ongoing", and the old id must not come along, or saving
  // would address the old sheet.
  const copy = copyOfInspect(sheet, scope);
  expect(copy).toMatchObject({ name: "桩", pieceQuantity: "3", status: "Ongoing" });
  expect(copy.id).toBeUndefined();
});
