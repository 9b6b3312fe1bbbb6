/*
 * Decides which screen a notice or a to-do row opens. Two tables map a type to a function that
 * calls navigate with the params its screen expects. The exported functions look up the type and
 * return a closure, or undefined when there is no target, so a card can tell whether it is a
 * button before anything is pressed. Nothing navigates until that closure is called.
 */
import type { Navigation } from "@/core/navigation/navigation";
import type { Notice, NoticeRow } from "./notice";

/**
 * An entry gets the whole notice, since the field that holds the needed id differs by type.
 */
type Open = (to: Navigation, notice: Notice) => void;

/** "李晓东的加班申请已提交" is about "李晓东的加班". */
const applicationOf = ({ content }: Notice) =>
  content.slice(0, Math.max(content.indexOf("申请"), 0));

/**
 * Shared by the types of logs that wait for an audit; their keyId is the id of a project, not of a
 * log.
 */
const waitingLogs: Open = (to, { keyId }) => to.navigate("MeReview", { projectId: keyId });
/**
 * WorkSuperviseLogAudit doesn't use this one: despite its similar name it goes to the waiting
 * logs.
 */
const sideStation: Open = (to, { keyId }) => to.navigate("SiteDetail", { id: keyId });
const problem: Open = (to, { keyId }) => to.navigate("IssueDetail", { id: keyId });

/** What each kind of notice opens. A page without a company or project takes the current one. */
const targets: Record<string, Open | undefined> = {
  // The title is what stands before "申请": "加班申请已提交" gives "加班". Without that word indexOf is -1,
  // which is raised to 0 and gives ""; left at -1, the slice would drop just the last character
  // and "请审批" would become "请审".
  CompanyWorkflow: (to, notice) =>
    to.navigate("AuditSheet", { audit_id: notice.keyId, title: applicationOf(notice) }),
  // keyId goes through as it is, while an empty companyId becomes undefined, as in the other
  // entries that pass a company or project beside the key.
  CompanyDocument: (to, { keyId, companyId }) =>
    to.navigate("ViewAnnouncement", {
      id: keyId,
      companyId: companyId || undefined,
      type: "receive",
    }),
  DayLogAudit: waitingLogs,
  PatrolLogAudit: waitingLogs,
  SecurityLogAudit: waitingLogs,
  WeekLogAudit: waitingLogs,
  MonthLogAudit: waitingLogs,
  WorkSuperviseLogAudit: waitingLogs,
  // A committed document and one under audit open different screens, though both pass keyId as id.
  ProjectPostDocCommit: (to, { keyId }) => to.navigate("PostDocFile", { id: keyId }),
  ProjectPostDocAudit: (to, { keyId }) => to.navigate("PostDocDetail", { id: keyId }),
  ProjectMemberJoinApply: (to, { keyId }) =>
    to.navigate("ApplyDetail", { id: keyId, type: "project" }),
  Task: (to, { keyId, projectId }) =>
    to.navigate("TaskDetaill", { id: keyId, projectId: projectId || undefined }),
  CompanyStaffJoinApply: (to, { keyId }) => to.navigate("AuditApplyDetail", { id: keyId }),
  // For the logs keyId names the project whose journal is opened, so it is passed as projectId.
  DayLog: (to, { keyId }) => to.navigate("SupervisorJournal", { projectId: keyId }),
  PatrolLog: (to, { keyId }) => to.navigate("PatolJournal", { projectId: keyId }),
  SecurityLog: (to, { keyId }) => to.navigate("SafeJournal", { projectId: keyId }),
  // The one journal that can also be narrowed to a member; without a memberId the param is
  // undefined.
  PersonLog: (to, { keyId, memberId }) =>
    to.navigate("PersonalJournal", { projectId: keyId, memberId: memberId || undefined }),
  WeekLog: (to, { keyId }) => to.navigate("WeeklyNewspaper", { projectId: keyId }),
  MonthLog: (to, { keyId }) => to.navigate("MonthlyMagazine", { projectId: keyId }),
  // This screen and some of those below take the key as sheetId, others as id; the name has to
  // match the params of the screen.
  Patrol: (to, { keyId }) => to.navigate("PatrolSheetDetail", { sheetId: keyId }),
  ProjectPhaseWork: (to, { keyId }) => to.navigate("SectionWorkLog", { id: keyId }),
  WorkSupervise: sideStation,
  WorkSuperviseOngoing: sideStation,
  WorkSuperviseLog: sideStation,
  EngineerAccept: (to, { keyId }) => to.navigate("LotAcceptDetail", { sheetId: keyId }),
  SiteAccept: (to, { keyId }) => to.navigate("MaterialsRecordDetail", { sheetId: keyId }),
  Inspect: (to, { keyId }) => to.navigate("ExamineDetail", { id: keyId }),
  MeetingCreate: (to, { keyId }) => to.navigate("MeetingRecordDetail", { sheetId: keyId }),
  ProblemFollowUp: problem,
  ProblemCommit: problem,
  ProblemVerySevere: problem,
  // Uses no keyId, as it opens a list and not a single record.
  CompanyInspectCreate: (to, { companyId }) =>
    to.navigate("SpecialInspection", {
      companyId: companyId || undefined,
      board: { type: "mine" },
    }),
  CompanyInspectWarning: (to, { keyId, companyId }) =>
    to.navigate("SIManageDetail", { id: keyId, companyId: companyId || undefined }),
  SpecialPerson: (to, { keyId }) => to.navigate("BuildCertificate", { projectId: keyId }),
  BuildMachineEntry: (to, { keyId }) => to.navigate("MachineryDetail", { id: keyId }),
  WorkReport: (to, { keyId }) => to.navigate("ReportDetail", { id: keyId }),
  // In both task entries keyId is the id of a company. A reminder that is called off, or has no
  // title, is stopped in actionOf before it gets here.
  RequiredExamTask: (to, { keyId }) => to.navigate("TestTask", { companyId: keyId }),
  RequiredStudyTask: (to, { keyId }) => to.navigate("StudyTask", { companyId: keyId }),
  ProjectSpecialInspectCreate: (to, { projectId }) =>
    to.navigate("ProjectSpecialInspection", { projectId: projectId || undefined }),
  CompanyStaffInsuranceExpire: (to, { keyId }) =>
    to.navigate("InsuranceExpireStaffs", { companyId: keyId }),
  CompanyStaffExamExpire: (to, { keyId }) => to.navigate("ExamExpireStaffs", { companyId: keyId }),
};

/** A reminder that has been called off leads nowhere any more. */
const isCalledOff = ({ type, title }: Notice) =>
  (type === "RequiredExamTask" || type === "RequiredStudyTask") &&
  (!title || title.includes("取消提醒"));

/** Opens what the notice is about; undefined when there is nothing to open. */
export function actionOf(to: Navigation, notice: Notice): (() => void) | undefined {
  // A type that isn't in the table, the empty one included, gives undefined and so no action.
  const open = targets[notice.type];
  return open && !isCalledOff(notice) ? () => open(to, notice) : undefined;
}

/** Whose records a list shows. */
type Owner = Partial<Pick<Notice, "projectId" | "memberId">>;

/** What a member still has to do, by the kind of record. */
const todos: Record<string, ((to: Navigation, owner: Owner) => void) | undefined> = {
  // The fixed status comes first and the owner's ids are added to it: project "1" and member "2"
  // give a board of status "Processing", projectId "1" and memberId "2".
  DiscoverProblem: (to, owner) =>
    to.navigate("Issue", { board: { status: "Processing", ...owner } }),
  // Has no status, so the board is limited by the owner alone.
  Meeting: (to, owner) => to.navigate("AllMeetingRecords", { board: owner }),
  Inspect: (to, owner) =>
    to.navigate("ExamineTaskList", { board: { status: "Ongoing", ...owner } }),
  SiteAccept: (to, owner) =>
    to.navigate("AllAcceptSheets", { board: { enterStatus: "WaitInspect", ...owner } }),
};

/**
 * Combines two sources: the row says which kind of record to open, the notice says whose. The
 * row's other fields play no part.
 */
export function todoActionOf(
  to: Navigation,
  { projectId, memberId }: Notice,
  { bizType }: NoticeRow,
) {
  const open = todos[bizType];
  const owner = { projectId: projectId || undefined, memberId: memberId || undefined };
  return open && (() => open(to, owner));
}
