import { Directory, File, Paths } from "expo-file-system";
import { withFilesHere } from "./files";

function fileOf(key: string, ending: "txt" | "part") {
  const folder = new Directory(Paths.document, "bulk");
  folder.create({ intermediates: true, idempotent: true });
  return new File(folder, `${encodeURIComponent(key)}.${ending}`);
}

/**
 * Texts by their keys, as many as there are: the key-value store ends at a few megabytes, and would
 * then keep nothing of anybody.
 */
export const bulkStore = {
  async read(key: string): Promise<string | null> {
    const file = fileOf(key, "txt");
    return file.exists ? withFilesHere(await file.text()) : null;
  },

  /** The old text stays until the new one is whole. */
  async write(key: string, text: string) {
    const part = fileOf(key, "part");
    part.write(text);
    part.moveSync(fileOf(key, "txt"), { overwrite: true });
  },

  async clear() {
    const folder = new Directory(Paths.document, "bulk");
    if (folder.exists) folder.delete();
  },
};
