import { parseJson } from "@/core/utils/json";
import type { IMMessage } from "@/platform/messaging/types";

const emptyNotice = {
  type: "",
  title: "",
  content: "",
  /** A JSON text with the rows of the list cards. */
  listContent: "",
  keyId: "",
  companyId: "",
  projectId: "",
  memberId: "",
  workAppId: "",
  floor: "",
  msgName: "",
  startFlag: false,
  fileName: "",
  fileSize: 0,
  fileKey: "",
};

/** What the back end tells the user about their work; "" stands for what it leaves out. */
export type Notice = typeof emptyNotice;

const emptyRow = { id: "", content: "", desc: "", bizType: "", startFlag: false, cardTime: "" };

export type NoticeRow = typeof emptyRow;

/** Takes from a record what has the kind of value that belongs there; an id may be a number. */
function fill<T extends object>(empty: T, record: unknown): T {
  const given = Object(record);
  const fields = Object.entries(empty).map(([name, none]) => {
    const value = given[name];
    if (typeof value === typeof none) return [name, value];
    return [name, typeof none === "string" && typeof value === "number" ? String(value) : none];
  });
  return Object.fromEntries(fields);
}

/** One that can't be read is empty: its card shows nothing and leads nowhere. */
export const noticeOf = ({ content }: Pick<IMMessage, "content">): Notice =>
  fill(emptyNotice, parseJson(Object(parseJson(content)).msg));

export function rowsOf({ listContent }: Pick<Notice, "listContent">): NoticeRow[] {
  const rows = parseJson(listContent);
  return Array.isArray(rows) ? rows.map((row) => fill(emptyRow, row)) : [];
}
