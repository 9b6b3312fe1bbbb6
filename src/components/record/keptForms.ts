import { isStored, type UploadItem } from "@/components/media/uploadItem";
import appStore from "@/core/session/AppStore";
import { readStored } from "@/core/session/persist";
import { fileExists } from "@/platform/files";
import { keyValueStore } from "@/platform/keyValueStore";

const KEY = "keptForms";
const ONE_DAY = 86_400_000;

interface Kept<T> {
  /** When it was last changed. */
  at: number;
  value: T;
}

type AllKept = Record<string, Kept<unknown> | undefined>;

const isLostFile = (item: UploadItem | null) =>
  item instanceof Object && !isStored(item) && !(item.uri && fileExists(item.uri));

/** Picked files that weren't stored yet, and are gone by now, are left out wherever they lie. */
const withoutLostFiles = (_: string, value: unknown) =>
  Array.isArray(value) ? value.filter((item) => !isLostFile(item)) : value;

let lastChange: Promise<unknown> = Promise.resolve();

/** One change after the other, as all lie in one entry. What nobody came back for goes. */
function put(name: string, kept?: Kept<unknown>) {
  const change = async () => {
    const stored = readStored(await keyValueStore.read(KEY)) as AllKept;
    const all = Object.entries({ ...stored, [name]: kept });
    const young = all.filter(([, one]) => one && one.at > Date.now() - ONE_DAY);
    await keyValueStore.write(KEY, JSON.stringify(Object.fromEntries(young)));
  };
  // A full device costs the copy, not the form.
  lastChange = lastChange.then(change).catch(() => {});
}

/**
 * The place on the device where a form that the back end doesn't know yet outlives the app, and the
 * session too: one for what was opened in the same way, by this user in this project. What isn't
 * JSON isn't kept.
 */
export function keptForm<T>(opened: unknown) {
  const name = JSON.stringify([appStore.userId, appStore.projectId, opened]);
  return {
    name,
    async read() {
      await lastChange;
      const text = await keyValueStore.read(KEY).catch(() => null);
      return ((readStored(text, withoutLostFiles) as AllKept)[name] ?? null) as Kept<T> | null;
    },
    write: (value: T) => put(name, { at: Date.now(), value }),
    remove: () => put(name),
  };
}

export type KeptForm<T> = ReturnType<typeof keptForm<T>>;
