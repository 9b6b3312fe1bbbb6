import type { Navigation, RouteName } from "@/core/navigation/navigation";
import type { Notice, NoticeRow } from "./notice";

type Target = [route: RouteName, params: (notice: Notice) => object];

const byId: Target[1] = ({ keyId }) => ({ id: keyId });
const bySheet: Target[1] = ({ keyId }) => ({ sheetId: keyId });
const byProject: Target[1] = ({ keyId }) => ({ projectId: keyId });
const byCompany: Target[1] = ({ keyId }) => ({ companyId: keyId });

/** "李晓东的加班申请已提交" is about "李晓东的加班". */
const applicationOf = ({ content = "" }: Notice) =>
  content.slice(0, Math.max(content.indexOf("申请"), 0));

/** Where each kind of notice leads. */
const targets: Record<string, Target | undefined> = {
  CompanyWorkflow: [
    "AuditSheet",
    (notice) => ({ audit_id: notice.keyId, title: applicationOf(notice) }),
  ],
  CompanyDocument: [
    "ViewAnnouncement",
    ({ keyId, companyId }) => ({ id: keyId, companyId, type: "receive" }),
  ],
  DayLogAudit: ["MeReview", byProject],
  PatrolLogAudit: ["MeReview", byProject],
  SecurityLogAudit: ["MeReview", byProject],
  WeekLogAudit: ["MeReview", byProject],
  MonthLogAudit: ["MeReview", byProject],
  WorkSuperviseLogAudit: ["MeReview", byProject],
  ProjectPostDocCommit: ["PostDocFile", byId],
  ProjectPostDocAudit: ["PostDocDetail", byId],
  ProjectMemberJoinApply: ["ApplyDetail", ({ keyId }) => ({ id: keyId, type: "project" })],
  Task: ["TaskDetaill", byId],
  CompanyStaffJoinApply: ["AuditApplyDetail", ({ keyId }) => ({ id: keyId, type: "company" })],
  DayLog: ["SupervisorJournal", byProject],
  PatrolLog: ["PatolJournal", byProject],
  SecurityLog: ["SafeJournal", byProject],
  PersonLog: ["PersonalJournal", ({ keyId, memberId }) => ({ projectId: keyId, memberId })],
  WeekLog: ["WeeklyNewspaper", byProject],
  MonthLog: ["MonthlyMagazine", byProject],
  Patrol: ["PatrolSheetDetail", bySheet],
  ProjectPhaseWork: ["SectionWorkLog", byId],
  WorkSupervise: ["SiteDetail", byId],
  WorkSuperviseOngoing: ["SiteDetail", byId],
  WorkSuperviseLog: ["SiteDetail", byId],
  EngineerAccept: ["LotAcceptDetail", bySheet],
  SiteAccept: ["MaterialsRecordDetail", bySheet],
  Inspect: ["ExamineDetail", byId],
  MeetingCreate: ["MeetingRecordDetail", bySheet],
  ProblemFollowUp: ["IssueDetail", byId],
  ProblemCommit: ["IssueDetail", byId],
  ProblemVerySevere: ["IssueDetail", byId],
  CompanyInspectCreate: [
    "SpecialInspection",
    ({ keyId, companyId }) => ({ id: keyId, companyId, board: { type: "mine" } }),
  ],
  CompanyInspectWarning: ["SIManageDetail", byId],
  SpecialPerson: ["BuildCertificate", byProject],
  BuildMachineEntry: ["MachineryDetail", byId],
  WorkReport: ["ReportDetail", byId],
  RequiredExamTask: ["TestTask", byCompany],
  RequiredStudyTask: ["StudyTask", byCompany],
  ProjectSpecialInspectCreate: [
    "ProjectSpecialInspection",
    ({ keyId, projectId }) => ({ companyId: keyId, projectId: projectId || undefined }),
  ],
  CompanyStaffInsuranceExpire: ["InsuranceExpireStaffs", byCompany],
  CompanyStaffExamExpire: ["ExamExpireStaffs", byCompany],
};

/** A reminder that has been called off leads nowhere any more. */
const isCalledOff = ({ type, title }: Notice) =>
  (type === "RequiredExamTask" || type === "RequiredStudyTask") &&
  (!title || title.includes("取消提醒"));

/** Opens what the notice is about; undefined when there is nothing to open. */
export function actionOf(navigation: Navigation, notice: Notice): (() => void) | undefined {
  const target = targets[notice.type ?? ""];
  if (!target || isCalledOff(notice)) return undefined;
  const [route, params] = target;
  return () => navigation.navigate(route as "Draft", params(notice) as never);
}

/** What a member still has to do, by the kind of record. */
const todos: Record<string, [route: RouteName, filter: object] | undefined> = {
  DiscoverProblem: ["Issue", { status: "Processing" }],
  Meeting: ["AllMeetingRecords", {}],
  Inspect: ["ExamineTaskList", { status: "Ongoing" }],
  SiteAccept: ["AllAcceptSheets", { enterStatus: "WaitInspect" }],
};

export function todoActionOf(
  navigation: Navigation,
  { projectId = "", memberId = "" }: Notice,
  { bizType = "" }: NoticeRow,
) {
  const target = todos[bizType];
  if (!target) return undefined;
  const [route, filter] = target;
  const board = { ...filter, projectId, memberId };
  return () => navigation.navigate(route as "Draft", { board } as never);
}
