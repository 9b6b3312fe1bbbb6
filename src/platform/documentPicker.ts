import { getDocumentAsync } from "expo-document-picker";

export interface PickedDocument {
  uri: string;
  name: string;
  size: number;
}

/** One document of any kind, or null when the user cancels. */
export async function pickDocument(): Promise<PickedDocument | null> {
  const { assets } = await getDocumentAsync({ copyToCacheDirectory: true });
  const document = assets?.[0];
  return document ? { uri: document.uri, name: document.name, size: document.size ?? 0 } : null;
}
