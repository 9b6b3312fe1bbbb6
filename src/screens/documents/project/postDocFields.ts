/*
 * Turns a loaded document, or what another screen has prepared, into the fields of the outgoing
 * document's form. Both ways replace missing values with empty strings or lists, so the form has
 * no nulls to handle, and both use `textsOf` for the extra properties.
 */
import type { UploadItem } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import type { PostDoc } from "./PostDocStore";

export interface Related {
  relateId: string;
  relateTitle: string;
  isPost: boolean;
}

/** An outgoing document as its form holds it. */
export interface Fields {
  postTypeId: string;
  code: string;
  postTime: string;
  toOrgs: readonly string[];
  /** The texts by the properties of the document's type. */
  texts: Readonly<Record<string, string>>;
  files: readonly UploadItem[];
  related: readonly Related[];
}

/** What another screen has written already. */
export interface DocStart {
  projectId?: string;
  postTypeId?: string | null;
  code?: string | null;
  postTime?: string;
  extPropValues?: readonly { extId?: string | null; value?: string | null }[];
  files?: readonly UploadItem[];
}

/**
 * Keys the texts by property id: `[{ extId: "a", value: null }]` becomes `{ a: "" }`. If an id
 * comes twice, the later text wins. The default covers undefined alone, not null.
 */
export const textsOf = (values: DocStart["extPropValues"] = []) =>
  Object.fromEntries(values.map(({ extId, value }) => [extId ?? "", value ?? ""]));

export const fieldsOfStart = (start: DocStart = {}): Fields => ({
  postTypeId: start.postTypeId ?? "",
  code: start.code ?? "",
  postTime: start.postTime ?? "",
  toOrgs: [],
  texts: textsOf(start.extPropValues),
  files: start.files ?? [],
  related: [],
});

/**
 * The time keeps its first 16 characters, which drops the seconds: "2024-05-01 08:30:00" becomes
 * "2024-05-01 08:30".
 */
export const fieldsOfDoc = (doc: PostDoc): Fields => ({
  postTypeId: doc.postDocType?.id ?? "",
  code: doc.code ?? "",
  postTime: doc.postTime?.slice(0, 16) ?? "",
  toOrgs: itemsOf(doc.toOrgs),
  texts: textsOf(itemsOf(doc.extPropValues)),
  files: itemsOf(doc.files),
  related: itemsOf(doc.relateList).map(({ relateId, relateTitle, isPost }) => ({
    relateId: relateId ?? "",
    relateTitle: relateTitle ?? "",
    isPost: isPost ?? false,
  })),
});
