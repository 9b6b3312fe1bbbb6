/*
 * Prepares score data for display and does no loading of its own. One part tells attendance items
 * from the rest and turns score items into the options of a ring chart; the other gathers scoring
 * rules into groups of equal worth, with names looked up in the table of work types. The functions
 * share no changing state and leave their input as it was.
 */
import type { ChartOption } from "@/components/chart";
import { ProjectWorkTypeMap } from "@/components/maps";
import type { ScoreItem, ScoreItemRule } from "./ExamineStore";

/** What points are given for. */
const ProjectWorkType = [
  { value: "AllDuty", label: "全勤" },
  { value: "Punch", label: "正常打卡" },
  { value: "WorkSupervise", label: "提交旁站记录" },
  { value: "SiteAccept", label: "进场验收" },
  { value: "LotAccept", label: "工程验收" },
  { value: "ParallelInspect", label: "平行检验" },
  { value: "WitnessInspect", label: "见证检验" },
  { value: "PersonalDayLog", label: "个人日记" },
  { value: "SuperviseDayLog", label: "监理日志" },
  { value: "SuperviseWeekLog", label: "监理周报" },
  { value: "SuperviseMonthLog", label: "监理月报" },
  { value: "SupervisePatrolLog", label: "巡视日志" },
  { value: "SuperviseSecurityLog", label: "安全日志" },
  { value: "PublishTask", label: "发布任务" },
  { value: "CompleteTask", label: "完成通用任务" },
  { value: "BuildMachineIn", label: "机械进场" },
  { value: "BuildMachineOut", label: "机械退场" },
  { value: "DiscoverProblem", label: "发现问题" },
  { value: "ResolveProblem", label: "跟踪问题" },
  { value: "Meeting", label: "会议纪要" },
  { value: "BuildPlan", label: "施工计划" },
  { value: "ReceiveDoc", label: "项目收文" },
  { value: "PostDoc", label: "项目发文" },
  { value: "SupervisePatrol", label: " 巡视作业面" },
  { value: "WorkSuperviseParticipate", label: "参与旁站" },
  { value: "ApproveLog", label: "审核项目日志" },
  { value: "UploadDocument", label: "上传项目资料文件" },
  { value: "Other", label: "其他" },
] as const;

/** Attendance has pages of its own. */
export const isAttendance = ({ itemCode }: ScoreItem) =>
  itemCode === "AllDuty" || itemCode === "Punch";

/** A ring of what the points were given for; many items leave it less room. */
export function scoreChart(items: readonly ScoreItem[]): ChartOption {
  // From six items on, the ring shrinks and moves left so that the legend can begin at 43% and not
  // at 60%. The gap between entries has a limit of its own: ten items still get 20, eleven get 6.
  const isCrowded = items.length >= 6;
  return {
    color: ProjectWorkTypeMap.map(({ color }) => color),
    tooltip: { trigger: "item", formatter: "{b}:<br/> {c}分 ({d}%)" },
    legend: {
      type: "scroll",
      orient: "vertical",
      top: "middle",
      left: isCrowded ? "43%" : "60%",
      icon: "roundRect",
      itemWidth: 12,
      itemHeight: 12,
      itemGap: items.length > 10 ? 6 : 20,
      data: items.map(({ itemName }) => itemName),
    },
    series: [
      {
        type: "pie",
        center: [isCrowded ? "21%" : "26%", "50%"],
        radius: isCrowded ? ["45%", "65%"] : ["50%", "75%"],
        avoidLabelOverlap: false,
        label: { show: false },
        labelLine: { show: false },
        data: items.map(({ itemName, totalScore }) => ({ name: itemName, value: totalScore })),
      },
    ],
  };
}

interface RuleGroup {
  score: number;
  names: string[];
}

/**
 * Tells whole scores from zero upwards from the rest; fractions and negative scores count as odd.
 */
const isPlain = ({ score }: RuleGroup) => Number.isInteger(score) && score >= 0;

/** The rules by what they are worth; odd values come after whole ones. */
export function groupRules(rules: readonly ScoreItemRule[]): RuleGroup[] {
  // A Map keeps its keys in the order they were first added, which decides the order of the odd
  // groups below, as those aren't sorted.
  const groups = new Map<number, RuleGroup>();
  for (const { code, score } of rules) {
    // A rule without a score joins those worth 0.
    const worth = score ?? 0;
    const group = groups.get(worth) ?? { score: worth, names: [] };
    group.names.push(ProjectWorkType.find(({ value }) => value === code)?.label ?? "");
    groups.set(worth, group);
  }
  // Scores of 10, 0.5, 2, 2 and null make groups in the order 10, 0.5, 2, 0. The whole ones are
  // sorted to 0, 2, 10, and 0.5 follows. `filter` returns a new array, so `sort` doesn't touch
  // `all`.
  const all = [...groups.values()];
  return [
    ...all.filter(isPlain).sort((a, b) => a.score - b.score),
    ...all.filter((group) => !isPlain(group)),
  ];
}
