import { parseJson } from "@/core/utils/json";
import type { IMMessage } from "@/platform/messaging/types";

/** What the back end tells the user about their work, as a message carries it. */
export interface Notice {
  type?: string;
  title?: string;
  content?: string;
  /** A JSON text with the rows of the list cards. */
  listContent?: string;
  keyId?: string;
  companyId?: string;
  projectId?: string;
  memberId?: string;
  workAppId?: string;
  floor?: string;
  msgName?: string;
  startFlag?: boolean;
  fileName?: string;
  fileSize?: number;
  fileKey?: string;
}

export interface NoticeRow {
  id?: string;
  content?: string;
  desc?: string;
  bizType?: string;
  startFlag?: boolean;
  cardTime?: string;
}

const recordOf = (value: unknown) =>
  typeof value === "object" && value !== null ? (value as Record<string, unknown>) : {};

/** One that can't be read is empty: its card shows nothing and leads nowhere. */
export const noticeOf = ({ content }: Pick<IMMessage, "content">): Notice =>
  recordOf(parseJson(String(recordOf(parseJson(content)).msg ?? "")));

export function rowsOf({ listContent }: Notice): NoticeRow[] {
  const rows = parseJson(listContent);
  return Array.isArray(rows) ? rows.map(recordOf) : [];
}
