/*
 * Gives the icon, colour and words for a notice by its type, for the foot of a plain card. Kinds
 * that look alike share an entry or a builder. A type that isn't listed gives undefined, and the
 * table's type makes callers allow for that.
 */
import { colors } from "@/core/utils/colors";
import type { GlyphName } from "@/core/utils/glyphs";

interface Label {
  icon: GlyphName;
  color: string;
  text: string;
}

/**
 * The six logs differ in their words alone, so a change of icon or colour here reaches all of
 * them.
 */
const journal = (text: string): Label => ({ icon: "s_xiangmushezhi7", color: "#FFAF0C", text });
/**
 * One object that four types share; editing it changes each of them.
 */
const sideStation: Label = { icon: "s_xiangmushezhi6", color: "#35B1FF", text: "旁站" };

/** What a notice's foot says of its kind. */
export const noticeLabels: Record<string, Label | undefined> = {
  DayLog: journal("监理日志"),
  PatrolLog: journal("巡视日志"),
  PersonLog: journal("个人日志"),
  SecurityLog: journal("安全日志"),
  WeekLog: journal("监理周报"),
  MonthLog: journal("监理月报"),
  Patrol: { icon: "xcx-xunshi-01", color: "#35B1FF", text: "巡视" },
  WorkSuperviseLogAudit: sideStation,
  WorkSupervise: sideStation,
  WorkSuperviseOngoing: sideStation,
  WorkSuperviseLog: sideStation,
  SiteAccept: { icon: "xcx-yanshou-01", color: "#35B1FF", text: "验收" },
  EngineerAccept: { icon: "gongchengyanshou", color: "#35B1FF", text: "工程验收" },
  Inspect: { icon: "s_yanshou_shebei", color: "#35B1FF", text: "检验" },
  SpecialPerson: { icon: "s_jichushuju5", color: "#5dc390", text: "证书查询" },
  BuildMachineEntry: { icon: "s_yingyongtubiao30", color: colors.accent, text: "机械进退场" },
  WorkReport: { icon: "gongzuohuibao", color: "#17C16D", text: "工作汇报" },
};
