import type { Database } from "../core/database";

export interface CheckContent {
  name: string;
  sourceName?: string;
  contentType: string;
  isPass?: boolean | null;
  desc?: string;
  inputs?: { key: string; value: string }[];
}

export interface SitePoint {
  name?: string;
  desc: string;
  isCustom?: boolean;
  content: CheckContent[];
}

export interface SiteLog {
  id: string;
  /** The record sheet's key in the object store. */
  key: string;
  fileName: string;
}

export interface SiteRow {
  id: string;
  projectId: string;
  workSuperviseType: string;
  content: string;
  unitEngineerId: string;
  location: string;
  operation: string;
  buildOrgId: string;
  startTime: string;
  endTime: string;
  remark: string;
  weather: object | null;
  /** Ids of project members. */
  supervisorList: string[];
  manageMan: number;
  builderMan: number;
  conManagerIds: string[];
  workPerson: { name: string; count: number }[];
  conMaterial: { name: string; count: number }[];
  readyCheckPoints: SitePoint[];
  processCheckPoints: SitePoint[];
  attaches: object[];
  log: SiteLog | null;
  auditMemberId: string;
  signatureUrl: string;
  status: string;
  isCommit: boolean;
  commitPersonId: string;
  commitTime: string;
  /** Opens the shared page without an account. */
  shareKey: string;
}

export interface SiteTypeRow {
  id: string;
  /** "" for the system's library. */
  projectId: string;
  name: string;
  desc: string;
  projectType: string;
  checkPoints: { name: string; desc: string }[];
  readyCheckPoints: SitePoint[];
  processCheckPoints: SitePoint[];
  /** The unit projects that have such work; none for all. */
  unitEngineerIds: string[];
}

declare module "../core/database" {
  interface Records {
    sites: SiteRow;
    siteTypes: SiteTypeRow;
  }
}

export const pointText = (point: SitePoint) =>
  point.content.map(({ sourceName, name }) => sourceName || name).join(",");

export const siteTitle = (db: Database, site: SiteRow) =>
  [db.of("breakdown").get(site.unitEngineerId)?.name, site.location, site.workSuperviseType]
    .filter(Boolean)
    .join(" ");
