/** A file or folder of a company's storage or of a project's. */
export interface BoxRow {
  id: string;
  /** One of the two is "". */
  companyId: string;
  projectId: string;
  /** In the project's public space. */
  isPublicStore: boolean;
  /** In the cabinet of the dangerous works, where every member may change things. */
  isDangerous?: boolean;
  /** "0" on the top level. */
  parentId: string;
  name: string;
  isFile: boolean;
  isPrivate: boolean;
  isCheck: boolean;
  companyCheck: boolean;
  url: string;
  ext: string;
  fileType: string;
  size: number;
  createTime: string;
  creator: string;
}

interface BoxShareRow {
  id: string;
  boxDirId: string;
  password: string;
  /** The last moment at which it opens; none when it always does. */
  until?: number;
}

declare module "../core/database" {
  interface Records {
    boxFiles: BoxRow;
    boxShares: BoxShareRow;
  }
}
