/*
 * Seeds the approval applications of the first company and 26 sheets, one for each of the 26 days
 * before today. Every sheet starts as "Approving"; those older than eight days are then driven to
 * an end through `decide`, the function live decisions use, so that steps, logs and status agree.
 * Nothing is inserted unless the company's owner and at least one other staff member have
 * accounts.
 */
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeRandom } from "../core/random";
import { appDefinitions } from "./apps";
import { sheetNodes } from "./chain";
import type { FlowAppRow, FlowSheetRow, NodeDef, SheetValue } from "./records";
import { decide, numberOf } from "./sheets";

const DAY = 86_400_000;
/**
 * One generator serves the whole module, so what is drawn depends on the order of the calls.
 */
const { pick, upTo } = makeRandom(7);

/**
 * The base that the other steps spread and then override; what they don't set, such as "Or", comes
 * from here.
 */
const manager: NodeDef = {
  name: "部门审批",
  auditType: "Or",
  nodeType: "Audit",
  auditPersonType: "DeptManager",
};

/** Each kind of chain once: by department, by names, by amount, by project. */
function nodesOf(name: string, office: string[], head: string, copyId: string): NodeDef[] {
  const assigned: NodeDef = { ...manager, auditPersonType: "AssignPerson" };
  if (name === "费用报销") {
    const when = { title: "报销金额", atLeast: 5000 };
    return [
      { ...manager, name: "条件", nodeType: "Route" },
      manager,
      { ...assigned, name: "总经理审批", staffIds: office.slice(0, 1), copyIds: [copyId], when },
    ];
  }
  if (name === "检测设备领用") {
    // `as const` keeps the literal types; widened to string, they would not fit the unions of
    // `NodeDef`.
    const director = { auditPersonType: "ProjectPosition", directorType: "Submitter" } as const;
    return [{ ...manager, name: "总监审批", ...director }];
  }
  if (name === "用章申请") {
    return [
      { ...assigned, name: "印章管理", auditType: "And", staffIds: office, copyIds: [copyId] },
    ];
  }
  // Covers every application not named above. "Or" is inherited, so one approval from the office
  // or the head of personnel is enough.
  return [{ ...assigned, name: "人事审批", staffIds: [...office, head], copyIds: [copyId] }];
}

const reasons: Record<string, string[]> = {
  请假事由: ["家中有事需要处理", "陪同家人就医", "办理落户手续"],
  加班事由: ["3 号楼底板混凝土夜间浇筑旁站", "配合周末吊装作业"],
  外出事由: ["到建设单位对接资料", "送检钢筋原材试件", "参加监理例会"],
  费用说明: ["往返检测中心的交通费", "项目部打印机耗材"],
};

/** What somebody may have written into the inputs of an application. */
function dataOf({ inputs, appType }: FlowAppRow, day: string, departmentId: string): SheetValue[] {
  const samples: Record<string, string> = {
    请假类型: "private",
    开始时间: `${day} 08:30`,
    结束时间: `${day} 17:30`,
    时长: appType === "BusinessTrip" ? "1" : "8",
    出发城市: "上海",
    目的城市: pick(["苏州", "杭州", "南京"]),
    报销金额: String(120 + upTo(2000)),
    文件名称: "监理月报（第 6 期）",
    申请内容: "申请增加现场监理人员一名",
    用章部门: JSON.stringify([departmentId]),
    印章类型: JSON.stringify(["项目监理章"]),
    加班补偿: "计为调休",
  };
  // The title decides first and the input type only after it, so a date with a prepared sample
  // keeps the sample. "[]" stands for an empty list in the remaining kinds.
  const sampleOf = ({ title, inputType, options }: FlowAppRow["inputs"][number]) => {
    if (samples[title]) return samples[title];
    if (inputType === "Date") return day;
    if (inputType === "SingleSelect") return options?.[0] ?? "";
    if (inputType.endsWith("Text")) return reasons[title] ? pick(reasons[title]) : "";
    return "[]";
  };
  const values = inputs
    .filter(({ inputType }) => inputType !== "ExplainText")
    .map((input) => ({
      title: input.title,
      inputType: input.inputType,
      value: sampleOf(input),
    }));
  // Attendance statistics read this hidden value: anything ending in "Day" counts as days, so
  // "Hour" makes a 时长 of 8 eight hours.
  const hasUnit = appType === "Leave" || appType === "OverTime";
  return hasUnit ? [...values, { title: "unitType", inputType: "Hidden", value: "Hour" }] : values;
}

/** The applications of the first company, and what its people have asked for in the last weeks. */
export function seedApprovals(db: Database) {
  const [company] = db.of("companies").all();
  if (!company) return;
  const companyId = company.id;
  const staffs = db.of("staffs").filter((staff) => staff.companyId === companyId);
  const accounts = staffs.filter((staff) => staff.userId);
  const owner = accounts.find((staff) => staff.userId === company.ownerUserId);
  const [other] = accounts.filter((staff) => staff !== owner);
  if (!owner || !other) return;
  // Only `other` is left out, so the owner is in it and the list is not empty.
  const office = accounts.filter((staff) => staff !== other).map(({ id }) => id);

  const personnel = db.of("departments").find(({ name }) => name === "人力资源部");
  const head = personnel?.managerStaffId ?? owner.id;

  // The definition is spread last, so its own `appType` or `isFree` replaces the defaults above
  // it.
  const apps = appDefinitions.map((definition) =>
    db.of("flowApps").insert({
      companyId,
      appType: null,
      isEnabled: true,
      isCustom: !definition.appType,
      needSignature: false,
      allowCancel: true,
      isFree: false,
      nodeDefs: definition.isFree ? [] : nodesOf(definition.name, office, head, other.id),
      ...definition,
    }),
  );

  const asked = apps.filter(({ appType, name }) => appType !== "Card" && name !== "检测设备领用");
  const people = [other, ...staffs.filter((staff) => !staff.userId).slice(20, 40)];
  // Counting down inserts the oldest sheet first. `numberOf` counts the stored sheets, so the
  // numbers rise with the submit times.
  for (let back = 26; back > 0; back -= 1) {
    const app = asked[back % asked.length] as FlowAppRow;
    // Every fourth sheet belongs to `other`, so that this account surely has some of its own.
    const staff = back % 4 === 0 ? other : pick(people);
    const submitTime = localTime(new Date().setHours(8 + upTo(9), upTo(60), 0, 0) - back * DAY);
    const sheetData = dataOf(app, submitTime.slice(0, 10), staff.departmentId);
    // The submitter is `other` or somebody without an account, so this choice keeps people from
    // approving their own sheets.
    const chosenIds = app.isFree ? [staff === other ? owner.id : other.id] : [];
    const sheet: FlowSheetRow = db.of("flowSheets").insert({
      companyId,
      flowAppId: app.id,
      sheetNumber: numberOf(db, submitTime),
      staffId: staff.id,
      departmentId: staff.departmentId,
      submitTime,
      status: "Approving",
      chosenIds,
      copyIds: [],
      sheetData,
      nodes: sheetNodes(db, app, staff.id, sheetData, chosenIds),
      at: 0,
      auditLogs: [{ status: "Apply", auditTime: submitTime, auditorId: staff.id }],
    });
    // The sheets of the last eight days stay open, so that there is something left to decide.
    if (back <= 8) continue;
    const auditTime = localTime(new Date(submitTime).getTime() + 3_600_000);
    // Among the sheets that get this far, those from 21 and 14 days back are rejected.
    const verdict = back % 7 === 0 ? "Rejected" : "Approved";
    // Each pass records one decision. An "And" step with three approvers takes three passes, an
    // "Or" step one, and a rejection ends the sheet at once. The owner signs where a step has
    // nobody to ask.
    while (sheet.status === "Approving") {
      const auditorId = sheet.nodes[sheet.at]?.todoIds[0] ?? owner.id;
      const comment = verdict === "Approved" ? "同意" : "请补充说明后重新提交";
      decide(sheet, { status: verdict, auditTime, auditorId, comment });
    }
  }
}
