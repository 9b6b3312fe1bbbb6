/** The applications of a company ("C_…") and of a project ("P_…"), in the order they are shown. */
export interface ApplicationRow {
  code: string;
  name: string;
  /** What it is for, where more is to be said than its name. */
  desc: string;
  group: string;
  /** Everybody may use it; the others are for managers. */
  open: boolean;
}

const group = (name: string, rows: [code: string, name: string, desc?: string, open?: boolean][]) =>
  rows.map(([code, label, desc, open = true]) => ({
    code,
    name: label,
    desc: desc || label,
    group: name,
    open,
  }));

export const companyApplications: ApplicationRow[] = [
  ...group("日常办公", [
    ["C_0200", "考勤"],
    ["C_0500", "审批"],
    ["C_0400", "企业发文"],
    ["C_1900", "工作汇报"],
    ["C_1100", "企业资料"],
  ]),
  ...group("企业管理", [
    ["C_0100", "组织管理", "", false],
    ["C_0300", "项目管理"],
    ["C_0900", "合同管理", "", false],
    ["C_0700", "绩效考核"],
    ["C_2100", "工程检查评分"],
    ["C_2000", "资质证书"],
    ["C_1600", "企业设置", "", false],
  ]),
  ...group("学习成长", [["C_1500", "企业学院"]]),
  ...group("经营管理", [
    ["C_1200", "客户管理", "", false],
    ["C_1300", "投标管理", "", false],
    ["C_1400", "经营报表", "", false],
  ]),
];

export const projectApplications: ApplicationRow[] = [
  ...group("现场管理", [
    ["P_0500", "巡视", "记录现场巡视和发现的问题"],
    ["P_0600", "旁站", "关键部位和工序的旁站记录"],
    ["P_0800", "检验", "见证取样和平行检验"],
    ["P_0700", "进场验收", "材料、构配件和设备进场验收"],
    ["P_2400", "工程验收", "检验批和分部分项工程验收"],
    ["P_1700", "问题跟踪", "跟踪问题的整改和复查"],
    ["P_1600", "机械进退场", "施工机械的进场、检查和退场"],
  ]),
  ...group("质量安全", [
    ["P_2100", "质量管理", "质量检查及其标准"],
    ["P_2000", "安全管理", "安全检查及其标准"],
    ["P_2900", "危大工程", "危险性较大工程的方案和巡视"],
    ["P_3000", "专项检查", "按任务开展的专项检查"],
    ["P_2300", "施工人员", "施工人员、班组和证件"],
    ["P_2800", "规范库", "施工和验收规范查询"],
  ]),
  ...group("项目协同", [
    ["P_0300", "任务广场", "分派任务并跟踪进展"],
    ["P_1200", "会议纪要", "监理例会和专题会议的纪要"],
    ["P_1100", "项目日志", "监理日志、周报和月报"],
    ["P_2500", "阶段工作", "各施工阶段的监理工作"],
    ["P_0200", "项目计划", "施工计划和完成情况"],
    ["P_1800", "工程日历", "按日期查看项目工作"],
  ]),
  ...group("项目资料", [
    ["P_1500", "项目看板", "项目数据一览"],
    ["P_1300", "项目资料柜", "项目的共享文件"],
    ["P_1900", "项目收发文管理", "收文和发文登记"],
    ["P_2200", "工程图库", "项目照片和图纸"],
    ["P_1400", "基础数据", "工程分解、施工单位等基础数据", false],
    ["P_0100", "项目设置", "项目信息、岗位和成员", false],
  ]),
];

const all = [...companyApplications, ...projectApplications];

export const applicationOf = (code: string) => {
  const found = all.find((application) => application.code === code);
  return found && { id: code, code, name: found.name, desc: found.desc, appType: code[0] };
};

/** What a user may do with each application: managers everything, the others use the open ones. */
export const rightsOf = (applications: ApplicationRow[], manages: boolean) =>
  applications.map(({ code, open }) => ({
    application: applicationOf(code),
    isVisible: open || manages,
    isManager: manages,
    isHighManager: manages,
  }));

export type Right = ReturnType<typeof rightsOf>[number];

/** The rights on these applications, in the groups in which the app shows them. */
export function groupsOf(applications: ApplicationRow[], rights: Right[]) {
  const names = [...new Set(applications.map((application) => application.group))];
  return names.map((name) => {
    const inGroup = rights.filter((_, at) => applications[at]?.group === name);
    return {
      name,
      isEmpty: inGroup.every((right) => !right.isVisible),
      applications: inGroup,
    };
  });
}
