/*
 * Maps a task's type to the pages for its record: the form that creates one, or the page that
 * opens an existing one. The lookup tables serve creation, and the entries for site arrivals also
 * supply params when such a record is opened again. recordOf combines type, state and viewer to
 * choose between editing, auditing and reading.
 */
import type { RouteName, RouteTarget } from "@/core/navigation/navigation";
import type { ProjectTask } from "./TaskDetailStore";

type Target = RouteTarget & { name: RouteName };

/** The form for the record that a task of this type asks for. */
const forms: Record<string, Target> = {
  Patrol: { name: "PatrolSheet", params: { isSingle: true } },
  WorkSupervise: { name: "SiteAdd" },
  LotAccept: { name: "CreateAccept" },
  WitnessInspect: { name: "ExamineWitnessCreate" },
  ParallelInspect: { name: "ExamineParallelCreate" },
};

/**
 * These kinds share one page and differ only in its params.
 */
const accept = (acceptType: string, title: string): Target => ({
  name: "AcceptMaterialCreate",
  params: { acceptType, title },
});

/** What may come to the site; the user says which before the form opens. */
const entries: Record<string, Target> = {
  MaterialAccept: accept("Material", "材料进场"),
  EquipmentAccept: accept("Equipment", "设备进退场"),
  ComponentAccept: accept("Component", "构配件进场"),
};
/**
 * Keeps the order in which the entries are written above.
 */
export const siteEntries = Object.values(entries);

/**
 * "SiteAccept" is named apart because it has no single form in the table; its form comes from the
 * choice among siteEntries.
 */
export const createsRecord = (typeFlag: string) => typeFlag === "SiteAccept" || typeFlag in forms;

/**
 * Gives undefined for a type without a form of its own, "SiteAccept" included.
 */
export const formOf = (typeFlag: string) => forms[typeFlag];

/** Drafts of these are their executor's own business. */
const ownDrafts = ["Patrol", "LotAccept", "SiteAccept"];

export function showsRelation({ taskType, relation }: ProjectTask, isExecutor: boolean) {
  // For the listed types a task without a relation counts like a draft, so only the executor gets
  // true.
  const isOpenToAll = !ownDrafts.includes(taskType?.typeFlag ?? "") || relation?.isCommit;
  return isOpenToAll || isExecutor;
}

interface Viewer {
  memberId: string;
  isExecutor: boolean;
}

/** Where the record linked to a task opens, if anywhere: to go on with it, to audit, or to read. */
export function recordOf(task: ProjectTask, { memberId, isExecutor }: Viewer): Target | undefined {
  const { relation, status } = task;
  const typeFlag = task.taskType?.typeFlag ?? "";
  const id = relation?.id;
  if (!id) return undefined;
  // A null or missing isCommit counts as a draft.
  const isCommit = relation.isCommit === true;
  const isOwnDraft = isExecutor && !isCommit;

  if (typeFlag === "Patrol") {
    const name = isOwnDraft ? "PatrolSheet" : "PatrolSheetDetail";
    return { name, params: { id, sheetId: id } };
  }
  if (typeFlag === "WorkSupervise") {
    // A viewer without a member id is never the auditor, even if auditMemberId is empty too.
    const isAuditor = memberId !== "" && relation.auditMemberId === memberId;
    // Auditing comes before the choice below, which would otherwise open "SiteDetail" for any
    // finished task.
    if (status === "Finish" && !isCommit && isAuditor) {
      const uri = relation.logUrl ?? "";
      const params = { id, uri, memberId, type: "auditor", title: "旁站记录" };
      return { name: "EditSiteLog", params };
    }
    // Here the task's state decides, not isCommit: the executor can edit until the task is
    // finished.
    const isEdited = status !== "Finish" && isExecutor;
    return { name: isEdited ? "SiteEdit" : "SiteDetail", params: { id } };
  }
  if (typeFlag === "LotAccept") {
    return { name: isOwnDraft ? "CreateAccept" : "LotAcceptDetail", params: { id } };
  }
  if (typeFlag === "SiteAccept" || typeFlag in entries) {
    // "MaterialAccept" adds acceptType "Material" and its title to the params. "SiteAccept" has no
    // entry, and spreading undefined adds nothing.
    const name = isOwnDraft ? "AcceptMaterialCreate" : "MaterialsRecordDetail";
    return { name, params: { id, sheetId: id, ...entries[typeFlag]?.params } };
  }
  // The ending covers several types at once, such as "WitnessInspect" and "PieceWitnessInspect".
  // Other types open nothing.
  return typeFlag.endsWith("Inspect") ? { name: "ExamineDetail", params: { id } } : undefined;
}
