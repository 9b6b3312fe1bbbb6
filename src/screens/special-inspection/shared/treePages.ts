import type { ItemContent, ItemNode } from "./tree";

/** A project's and a company's trees are shown by the same pages, each under its own route. */
export const projectPages = {
  judge: "ProjectSICheckInfoEdit",
  read: "ProjectSICheckInfoDetail",
  content: "ProjectSICheckInfoEditDetail",
} as const;

export const companyPages = {
  judge: "SIManageCheckInfoEdit",
  read: "SIManageCheckInfoDetail",
  content: "SIManageCheckInfoEditDetail",
} as const;

export type TreePages = typeof projectPages | typeof companyPages;

export interface TreeParams {
  item: readonly ItemNode[];
  /** Lets the contents be judged; otherwise they are only read. */
  edit?: boolean;
  detail?: boolean;
  /** Gets the whole tree after each item that has been judged. */
  cb?: (tree: ItemNode[]) => void;
}

export interface JudgeParams {
  item: readonly ItemContent[];
  cb: (contents: ItemContent[]) => void;
}

export interface ContentsParams {
  item: readonly ItemContent[];
  board?: { detail: boolean };
}

export interface ContentParams {
  current: ItemContent;
  type: "edit" | "detail";
  cb?: (content: ItemContent) => void;
}
