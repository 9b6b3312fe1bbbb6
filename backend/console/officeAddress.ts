import { randomUUID } from "node:crypto";
import { store } from "../files/store";

const documents = new Map<string, string>();

/** A page on which whoever has its address may write one document. */
export function officeAddressOf(uri: string, origin: string) {
  const key = randomUUID();
  documents.set(key, new URL(store.addressOf(uri, origin)).pathname);
  return `${origin}/console/office?${key}`;
}

/** Where the document of such a page lies. */
export const documentBehind = ({ search }: URL) => documents.get(search.slice(1));
