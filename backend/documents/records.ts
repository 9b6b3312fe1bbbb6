interface StoredFile {
  uri: string;
  fileName?: string;
  fileType?: string;
  size?: number;
}

/** What a company sends to its people. */
export interface CompanyDocRow {
  id: string;
  companyId: string;
  code: string;
  title: string;
  type: string;
  outLine: string;
  content: string;
  /** The text itself, an office document. */
  contentUrl: string;
  author: string;
  publisherId: string;
  deptId: string;
  classifyId: string;
  publishTime: string;
  files: StoredFile[];
  receivers: { staffId: string; userId: string; readTime: string }[];
}

interface DocClassRow {
  id: string;
  companyId: string;
  name: string;
  /** "0" on the top level. */
  parentId: string;
}

/** What a project sends to others. */
export interface PostDocRow {
  id: string;
  projectId: string;
  postTypeId: string;
  code: string;
  postTime: string;
  toOrgs: string[];
  extPropValues: { extId: string; value: string }[];
  relateList: { relateId: string; isPost: boolean }[];
  files: StoredFile[];
  submitterId: string;
  submitTime: string;
  auditorId: string;
  auditTime: string;
  status: "WaitCommit" | "WaitAudit" | "Passed" | "Rejected";
  isDelete: boolean;
  /** The address of the office file made of it. */
  fileUrl: string;
}

/** What a project receives. */
export interface RcvDocRow {
  id: string;
  projectId: string;
  code: string;
  title: string;
  receiveType: string;
  fromOrg: string;
  receiveTime: string;
  content: string;
  receivePersonId: string;
  createTime: string;
  postDocId: string;
  files: StoredFile[];
}

declare module "../core/database" {
  interface Records {
    companyDocs: CompanyDocRow;
    docClasses: DocClassRow;
    postDocs: PostDocRow;
    rcvDocs: RcvDocRow;
  }
}
