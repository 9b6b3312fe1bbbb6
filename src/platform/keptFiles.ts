import { Directory, File, Paths } from "expo-file-system";

/** No backup takes them along, and a full phone may clear them: all can be fetched again. */
const root = () => new Directory(Paths.cache, "kept");

function fileAt(path: readonly string[]) {
  const folder = new Directory(root(), ...path.slice(0, -1));
  folder.create({ intermediates: true, idempotent: true });
  return new File(folder, path.at(-1) ?? "");
}

/** Takes the file's place only when it is whole. */
async function settle(part: File, target: File) {
  await part.move(target, { overwrite: true });
  return target.uri;
}

const partOf = (path: readonly string[]) => fileAt([...path.slice(0, -1), `${path.at(-1)}.part`]);

/** Files of others that are kept on the device, each under the names of its folders and its own. */
export const keptFiles = {
  /** The address of a file that is there with this size. */
  async find(path: readonly string[], size?: number): Promise<string | null> {
    const file = fileAt(path);
    return file.exists && file.size === size ? file.uri : null;
  },

  async copy(uri: string, path: readonly string[]): Promise<string> {
    const part = partOf(path);
    await new File(uri).copy(part, { overwrite: true });
    return settle(part, fileAt(path));
  },

  async download(url: string, path: readonly string[]): Promise<string> {
    const part = await File.downloadFileAsync(url, partOf(path), { idempotent: true });
    return settle(part, fileAt(path));
  },

  /** Bytes in a folder. */
  async sizeOf(path: readonly string[]): Promise<number> {
    const folder = new Directory(root(), ...path);
    return folder.exists ? (folder.size ?? 0) : 0;
  },

  /** Deletes a folder; without one, everything. */
  async clear(path: readonly string[] = []) {
    const folder = new Directory(root(), ...path);
    if (folder.exists) folder.delete();
  },
};
