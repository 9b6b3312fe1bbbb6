/*
 * Pins down what the project and contract lists ask the server for, given a page, a text and
 * filters. Both builders are fed the same kind of tabs, first empty and then chosen.
 */
import { contractQuery } from "./contract/ContractListStore";
import { projectQuery } from "./projects/ProjectListStore";

/**
 * The type is "single" even for days and regions; the cases differ only in key and value.
 */
const tab = (key: string, value: string) => ({ key, value, name: key, type: "single" as const });

// No region or department tab is passed, so this also shows that a missing filter gives an empty
// text.
test("a list that isn't narrowed asks for everything, the newest first", () => {
  const pageable = { page: 0, size: 15, order: "id|desc" };
  const days = { startDate: "", endDate: "" };
  const tabs = [tab("date", ""), tab("status", "")];
  expect(projectQuery(0, "", tabs)).toEqual({
    ...days,
    name: "",
    deptId: "",
    status: "",
    code: "",
    regionCode: "",
    pageable,
  });
  const texts = { projectName: "", code: "", supName: "", customerName: "" };
  expect(contractQuery(0, "", tabs)).toEqual({
    ...days,
    ...texts,
    type: "",
    status: "",
    pageable,
  });
});

test("each filter narrows its own field", () => {
  // A period is one text with a comma, split into `startDate` and `endDate`.
  const days = tab("date", "2024-03-01,2024-03-31");
  const range = { startDate: "2024-03-01", endDate: "2024-03-31" };
  const projects = [days, tab("status", "stop"), tab("region", "310000"), tab("dept", "8")];
  expect(projectQuery(2, "西岸", projects)).toMatchObject({
    ...range,
    name: "西岸",
    status: "stop",
    regionCode: "310000",
    deptId: "8",
    pageable: { page: 2 },
  });
  // One searched text goes into four contract fields, whereas for projects it fills only `name`.
  const contracts = [days, tab("type", "Cost"), tab("status", "Finish")];
  expect(contractQuery(1, "赵", contracts)).toMatchObject({
    ...range,
    projectName: "赵",
    code: "赵",
    supName: "赵",
    customerName: "赵",
    type: "Cost",
    status: "Finish",
  });
});
