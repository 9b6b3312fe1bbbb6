/*
 * Describes the rows that inspections are kept in, for projects and for companies. A template
 * holds the items to check, a type points to a template, a task belongs to a type, and records
 * hold what was found for a task. The module declaration at the end adds these rows to the
 * database's own list of tables, which gives db.of its row types. Apart from that there are only
 * types here, so nothing runs.
 */
import type { FileInfo } from "../../src/components/media/uploadItem";

export type Result = "Pass" | "NotPass" | "NotCheck";

/**
 * A content has no id: judging and merging match it by its position in the node, so the order of
 * contents must stay the same between a template's copy and its records.
 */
export interface ItemContent {
  content: string;
  /**
   * What the content is worth, and the most that can be deducted for it.
   */
  originPoints: number;
  /**
   * The points taken off, not those earned. They count only where the result is "NotPass".
   */
  points: number;
  /**
   * A missing result is scored like "NotCheck": the content is left out of the score.
   */
  resultType?: Result | null;
  desc?: string | null;
  pictures?: FileInfo[] | null;
}

/**
 * Nodes lie in one flat list, without children of their own; parentId is the link upwards.
 */
export interface ItemNode {
  id: string;
  name: string;
  score: number;
  originScore: number;
  parentId: string;
  isLeaf: boolean;
  contents: ItemContent[];
}

/**
 * min belongs to the level and max to the next one, except that a max of 100 includes 100.
 */
export interface ScoreLevel {
  name: string;
  min: number;
  max: number;
}

interface TemplateRow {
  id: string;
  /** Of the company whose projects may use it. */
  companyId: string;
  name: string;
  isPublished: boolean;
  items: ItemNode[];
}

/** What one checker, or a whole task, has found. */
export interface CheckRecordRow {
  id: string;
  projectId: string;
  taskId: string;
  /** Members of the project, or staff of the company. */
  checkerIds: string[];
  /** The one that the back end merges from the checkers'. */
  sumRecord: boolean;
  /**
   * "ToBeSubmit" is the one state that filters treat as not committed, and "Finish" closes the
   * record to changes.
   */
  status: "ToBeSubmit" | "Submitted" | "Finish";
  isSubmitted: boolean;
  /**
   * Empty until the record is submitted.
   */
  submitterTime: string;
  remark: string;
  pictures: FileInfo[];
  /**
   * A copy of the template's items, made when the record is created, with the judgements written
   * into it.
   */
  results: ItemNode[];
}

export interface ProjectTypeRow {
  id: string;
  projectId: string;
  templateId: string;
  baseInfo: { name: string; inspectType: string; remark: string; checkerIds: string[] };
  levels: ScoreLevel[];
  creator: string;
  createTime: string;
}

export interface ProjectTaskRow {
  id: string;
  projectId: string;
  taskTypeId: string;
  baseInfo: ProjectTypeRow["baseInfo"];
  startDate: string;
  endDate: string;
  status: "Ongoing" | "Complete";
}

/** A problem inside a company's record. */
export interface CompanyProblem {
  id: string;
  checkItem?: string | null;
  type?: string | null;
  qualityType?: string | null;
  severity?: string | null;
  desc?: string | null;
  location?: string | null;
  pics?: FileInfo[] | null;
  unitEngineerId?: string | null;
  buildOrgId?: string | null;
  hiddenDangerLevel?: string | null;
  hiddenTypeId?: string | null;
  conUser?: string | null;
  discoveryTime?: string | null;
  dealType?: string | null;
  dealDesc?: string | null;
  status?: string | null;
  /** The project's problem that it was issued as. */
  problemId?: string;
}

export interface CompanyRecordRow extends CheckRecordRow {
  /**
   * These problems live inside the record and have no table of their own.
   */
  problems: CompanyProblem[];
}

export interface CompanyTypeRow {
  id: string;
  companyId: string;
  templateId: string;
  baseInfo: {
    name: string;
    inspectType: string;
    cycleType: string;
    departmentId: string;
    departmentName: string;
    remark: string;
  };
  levels: ScoreLevel[];
  creator: string;
  createTime: string;
}

export interface CompanyTaskRow {
  id: string;
  companyId: string;
  taskTypeId: string;
  baseInfo: CompanyTypeRow["baseInfo"];
  /**
   * The period as text, such as "2024年第2季度" for a quarter.
   */
  cycleValue: string;
  status: "Ongoing" | "Complete" | "Draft";
  makeUp: boolean;
  createTime: string;
  startDate: string;
  endDate: string;
  /**
   * Who checks which project. Each checker of each range can have a record of their own.
   */
  ranges: { projectId: string; checkerIds: string[] }[];
  attaches: FileInfo[];
}

/**
 * TypeScript merges this interface with the one in the database module. A table missing here would
 * be unknown to db.of.
 */
declare module "../core/database" {
  interface Records {
    inspectTemplates: TemplateRow;
    projectInspectTypes: ProjectTypeRow;
    projectInspectTasks: ProjectTaskRow;
    projectInspectRecords: CheckRecordRow;
    companyInspectTypes: CompanyTypeRow;
    companyInspectTasks: CompanyTaskRow;
    companyInspectRecords: CompanyRecordRow;
  }
}
