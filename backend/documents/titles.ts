/*
 * Names received types and builds display titles of sent and received documents from type name and
 * code.
 */
import { postTypeOf } from "./postTypes";
import type { PostDocRow, RcvDocRow } from "./records";

export const receivedTypes = [
  { code: "Notice", name: "通知" },
  { code: "Letter", name: "联系函" },
  { code: "Reply", name: "回复单" },
  { code: "Report", name: "报审表" },
];

export const receivedTypeOf = (code: string) => receivedTypes.find((type) => type.code === code);

export const postTitle = (doc: Pick<PostDocRow, "postTypeId" | "code">) =>
  `${postTypeOf(doc.postTypeId)?.name ?? ""} ${doc.code}`;

/**
 * Reply with HF-001 gives "回复单 HF-001"; an unknown type leaves the name empty.
 */
export const rcvTitle = (doc: Pick<RcvDocRow, "receiveType" | "code">) =>
  `${receivedTypeOf(doc.receiveType)?.name ?? ""} ${doc.code}`;
