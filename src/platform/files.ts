import { File, Paths } from "expo-file-system";
import { pathStep } from "@/core/utils/pathStep";

/** Downloads into the app's own documents; resolves with the local address. */
export async function downloadFile(url: string, name: string): Promise<string> {
  const target = new File(Paths.document, pathStep(name));
  const file = await File.downloadFileAsync(url, target, { idempotent: true });
  return file.uri;
}

export function deleteFile(uri: string) {
  const file = new File(uri);
  if (file.exists) file.delete();
}

export const fileExists = (uri: string) => new File(uri).exists;

/** Where an iPhone keeps all files of the app. */
const home = /file:[^"]*?\/Application\/[^/"]+\//g;

/** An iPhone moves the app's files with each update: what a kept text says of them is put right. */
export function withFilesHere(text: string) {
  const [here] = Paths.document.uri.match(home) ?? [];
  return here ? text.replace(home, here) : text;
}
