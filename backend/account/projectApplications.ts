/*
 * Joins each project application with a line of description, once, when the module loads.
 */
import { applicationOf, projectApplications } from "../people/applications";

/**
 * Keyed by application code. The order of the result comes from projectApplications and not from
 * this table, and a code without an entry gets an empty description.
 */
const descriptions: Record<string, string> = {
  P_0500: "记录现场巡视和发现的问题",
  P_0600: "关键部位和工序的旁站记录",
  P_0800: "见证取样和平行检验",
  P_0700: "材料、构配件和设备进场验收",
  P_2400: "检验批和分部分项工程验收",
  P_1700: "跟踪问题的整改和复查",
  P_1600: "施工机械的进场、检查和退场",
  P_2100: "质量检查及其标准",
  P_2000: "安全检查及其标准",
  P_2900: "危险性较大工程的方案和巡视",
  P_3000: "按任务开展的专项检查",
  P_2300: "施工人员、班组和证件",
  P_2800: "施工和验收规范查询",
  P_0300: "分派任务并跟踪进展",
  P_1200: "监理例会和专题会议的纪要",
  P_1100: "监理日志、周报和月报",
  P_2500: "各施工阶段的监理工作",
  P_0200: "施工计划和完成情况",
  P_1800: "按日期查看项目工作",
  P_1500: "项目数据一览",
  P_1300: "项目的共享文件",
  P_1900: "收文和发文登记",
  P_2200: "项目照片和图纸",
  P_1400: "工程分解、施工单位等基础数据",
  P_0100: "项目信息、岗位和成员",
};

/** The applications of a project, with a line on what each is for. */
export const describedApplications = projectApplications.map(({ code, open }) => ({
  code,
  open,
  application: { ...applicationOf(code), desc: descriptions[code] ?? "" },
}));
