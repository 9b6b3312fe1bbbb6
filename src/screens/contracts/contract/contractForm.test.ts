/*
 * Tests the form's checks and the way of a contract into the form and back, without a server or a
 * screen.
 */
import { contractChecks, fieldsOf, newContract, toContract } from "./contractForm";

/**
 * Passes every check, so each case below needs to name only what it breaks.
 */
const filled = {
  ...newContract,
  type: "Supervise",
  department: { id: "7", name: "经营部" },
  status: "Sign",
};

// The second case breaks two checks at once and expects the earlier message. Equal dates and a
// missing end are allowed.
test.each([
  [{}, undefined],
  [{ type: undefined, status: undefined }, "请选择合同类型"],
  [{ department: newContract.department, status: undefined }, "请选择负责部门"],
  [{ status: undefined }, "请选择合同状态"],
  [{ startDate: "2026-05-02", endDate: "2026-05-01" }, "合同开始时间不能大于结束时间"],
  [{ startDate: "2026-05-01", endDate: "2026-05-01" }, undefined],
  [{ startDate: "2026-05-02" }, undefined],
])("a contract with %j is answered with %s", (fields, message) => {
  // Only the first failure counts; with none, the message is undefined.
  const [failed] = contractChecks({ ...filled, ...fields }).filter(([isWrong]) => isWrong);
  expect(failed?.[1]).toBe(message);
});

test("an unchanged contract goes back as it came, without its files", () => {
  // 1,234,500 yuan passes through the form as 123.45 and must return exact; projectAmount isn't
  // scaled.
  const terms = {
    type: "Supervise",
    code: "HT-1",
    customerName: "浦江城市建设投资有限公司",
    projectName: "西岸中心",
    funType: "Build",
    tags: ["续签"],
    moneyAmount: 1_234_500,
    projectAmount: 2000.5,
    rate: 6.2,
    supName: "赵敏",
    startDate: "2026-01-01",
    endDate: null,
    signStaffName: "周建国",
    status: "Ongoing",
    signDate: "2025-12-20",
    remark: "",
  };
  // Fields that are read with a contract but must not be sent back.
  const kept = { returnList: [], agreementList: [], attaches: [{ id: "1" }], company: null };
  const contract = { ...terms, ...kept, signDept: { id: "7", name: "经营部" } };
  expect(toContract(fieldsOf(contract as never))).toEqual({ ...terms, signDeptId: "7" });
});
