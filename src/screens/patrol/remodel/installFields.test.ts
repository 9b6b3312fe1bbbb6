/*
 * Checks the pure helpers of the form and the list's query without a server. The cases start from
 * one complete equipment record and change only the fields they are about.
 */
import { type InstallFields, installChecks, lengthText, toInstallInput } from "./installFields";
import { installQuery } from "./RemodelStore";

const complete: InstallFields = {
  installType: "Device",
  villageId: "1",
  villageName: "新丰村",
  residentId: "2",
  residentName: "徐文博",
  installTime: "2026-05-04 09:30",
  installUser: "王师傅",
  buildOrgId: "3",
  buildOrgName: "",
  installLength: "",
  installCount: 0,
  checkUserId: "4",
  checkUserName: "",
  remark: "",
  photos: [],
  isCommit: false,
};

/**
 * Gives the message of the first check that fails, or undefined when none does, so the order of
 * installChecks matters here.
 */
const complaint = (fields: Partial<InstallFields>) =>
  installChecks({ ...complete, ...fields }).find(([isMissing]) => isMissing)?.[1];

// "12." has to keep its point, or nobody could type on to "12.5".
test.each([
  ["0", "0"],
  ["0.5", "0.5"],
  ["012", "12"],
  ["1.234", "1.23"],
  ["12.", "12."],
])("a length typed as %s reads %s", (typed, shown) => {
  expect(lengthText(typed)).toBe(shown);
});

test("each kind asks for what was installed, and for nothing else", () => {
  expect(complaint({})).toBeUndefined();
  expect(complaint({ residentId: "" })).toBe("请选择房屋信息");
  // The house is empty here as well, yet the complaint is about the length: a pipe needs no house.
  expect(complaint({ installType: "Pipe", residentId: "" })).toBe("请填写安装长度(米)");
  expect(complaint({ installType: "Pipe", installLength: "0.5" })).toBeUndefined();
  expect(complaint({ installType: "SurgeBox" })).toBe("请填写安装数量(台)");
});

test("a new record is sent without an id, its length as a number, its time to the second", () => {
  expect(toInstallInput({ ...complete, installLength: "1.5" }, "7")).toMatchObject({
    id: undefined,
    projectId: "7",
    installLength: 1.5,
    installTime: "2026-05-04 09:30:00",
  });
});

test("a period with only one day, or a filter that is off, narrows nothing", () => {
  const tabs = (date: string, checkUserId = "") => [
    { name: "时间", key: "date", value: date },
    { name: "检查人员", key: "checkUserId", value: checkUserId },
  ];
  // The trailing comma means a start without an end. toEqual treats undefined keys as absent, so
  // no dates may appear in the result.
  expect(installQuery(tabs("2026-05-01,"))).toEqual({ checkUserId: undefined });
  expect(installQuery(tabs("2026-05-01,2026-05-04", "9"))).toEqual({
    checkUserId: "9",
    startDate: "2026-05-01",
    endDate: "2026-05-04",
  });
});
