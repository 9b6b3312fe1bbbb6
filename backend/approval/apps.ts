/*
 * Defines the approval forms that a company starts with: for each, its group, name, icon and input
 * fields. Two helpers fill in what the fields have in common, and the fields that several forms
 * need are shared constants. Some titles and flags are more than display, because the attendance
 * and approver code looks them up by these exact values.
 */
import type { FlowAppRow, FlowInputDef } from "./records";

type Inputs = FlowInputDef[];
/**
 * A definition gives the four display fields and only those flags that it needs. Two of them steer
 * other code: isFree lets the submitter choose the approvers, and the appType "Card" makes its
 * sheets count towards the monthly limit on replies.
 */
type AppDefinition = Pick<FlowAppRow, "group" | "name" | "icon" | "inputs"> & Partial<FlowAppRow>;

/**
 * The prompt follows from the type: "SingleText" and "MultiText" ask to enter something, all
 * others to choose. The extra fields come last and can replace any default, as the amount of an
 * expense claim does with its prompt.
 */
const built = (title: string, inputType: string, more: Partial<FlowInputDef> = {}) => ({
  tip: inputType.includes("Text") ? `请输入${title}` : `请选择${title}`,
  required: true,
  isBuildIn: true,
  title,
  inputType,
  ...more,
});

/**
 * The same field, but not marked as built in.
 */
const own = (title: string, inputType: string, more: Partial<FlowInputDef> = {}) =>
  built(title, inputType, { isBuildIn: false, ...more });

/**
 * The title of the duration is also a key: balancesOf reads the value under it, and the leave type
 * under its own title, to work out what is left. Renaming either here alone would break that sum.
 */
const period: Inputs = [
  built("开始时间", "Date", { isDateTime: true }),
  built("结束时间", "Date", { isDateTime: true }),
  built("时长", "Digital", { tip: "请选择时间区间" }),
];
/**
 * One object stands in several forms, so changing it in place would change them all.
 */
const pictures = own("图片", "Picture", { required: false });

/** What the company has its people ask for, by group. */
export const appDefinitions: AppDefinition[] = [
  {
    group: "考勤",
    name: "请假",
    icon: "icon-shenpi_list1",
    appType: "Leave",
    inputs: [
      built("请假类型", "SingleSelect"),
      ...period,
      built("请假事由", "MultiText"),
      pictures,
    ],
  },
  {
    group: "考勤",
    name: "加班",
    icon: "icon-shenpi_list3",
    appType: "OverTime",
    inputs: [
      ...period,
      built("加班补偿", "SingleSelect", { options: ["计为加班费", "计为调休"] }),
      built("加班事由", "MultiText"),
    ],
  },
  {
    group: "考勤",
    name: "外出",
    icon: "icon-waichu-F-",
    appType: "OutWork",
    inputs: [...period, built("外出事由", "MultiText"), pictures],
  },
  {
    group: "考勤",
    name: "出差",
    icon: "icon-shenpi_list2",
    appType: "BusinessTrip",
    inputs: [
      built("出发城市", "SingleText"),
      built("目的城市", "SingleText"),
      ...period,
      own("同行人", "StaffSelect", { required: false }),
    ],
  },
  {
    group: "考勤",
    name: "补卡",
    icon: "icon-shenpi_list10",
    appType: "Card",
    inputs: [built("补卡时间点", "Date", { isDateTime: true }), built("补卡原因", "MultiText")],
  },
  {
    group: "行政",
    name: "用章申请",
    icon: "icon-yinzhangshenqing-dahong-",
    needSignature: true,
    inputs: [
      own("用章部门", "DepartSelect", { isSingleSelect: true }),
      own("印章类型", "MultiSelect", { options: ["公章", "合同专用章", "项目监理章", "法人章"] }),
      own("文件名称", "SingleText"),
      own("用章文件", "File", { required: false }),
      own("《印章使用管理规定》", "ExplainText", { explainAddress: "/help", required: false }),
    ],
  },
  {
    group: "行政",
    name: "费用报销",
    icon: "icon-s_shenpi6",
    inputs: [
      own("报销类型", "SingleSelect", { options: ["交通费", "办公费", "招待费", "检测费"] }),
      own("报销金额", "Digital", { tip: "请输入报销金额" }),
      own("发生日期", "Date"),
      own("费用说明", "MultiText"),
      own("票据", "Picture"),
    ],
  },
  {
    group: "行政",
    name: "通用申请",
    icon: "icon-shenpi_list18",
    isFree: true,
    inputs: [
      own("申请内容", "SingleText"),
      own("详细说明", "MultiText", { required: false }),
      pictures,
    ],
  },
  {
    group: "项目",
    name: "检测设备领用",
    icon: "icon-shenpi_list11",
    inputs: [
      own("设备名称", "MultiSelect", { options: ["回弹仪", "测厚仪", "全站仪", "激光测距仪"] }),
      own("领用日期", "Date"),
      own("归还日期", "Date"),
    ],
  },
];
