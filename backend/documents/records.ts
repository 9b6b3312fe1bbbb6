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

export interface DocClassRow {
  id: string;
  companyId: string;
  name: string;
  /** "0" on the top level. */
  parentId: string;
}

declare module "../core/database" {
  interface Records {
    companyDocs: CompanyDocRow;
    docClasses: DocClassRow;
  }
}
