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

/**
 * Whoever has the device could read a person's id number, also after the user has signed out. That
 * an office page was written on says nothing once the page is gone.
 */
const unkept = ["idNumber", "isWritten"];
export const isKept = (field: string) => !unkept.includes(field);
const withoutUnkept = (field: string, value: unknown) => (isKept(field) ? value : undefined);

const isYoung = (kept?: Kept<unknown>) => kept !== undefined && kept.at > Date.now() - ONE_DAY;

/** What can't be read any more is written over. */
const readAll = () => keyValueStore.read(KEY).catch(() => null);

let lastChange: Promise<unknown> = Promise.resolve();

/** One change after the other, as all lie in one entry. What nobody came back for goes. */
function change(goes: (name: string) => boolean, added: AllKept = {}) {
  const write = async () => {
    const text = await readAll();
    const stored = Object.entries(readStored(text) as AllKept);
    const stays = stored.filter(([name, kept]) => isYoung(kept) && !goes(name));
    const all = { ...Object.fromEntries(stays), ...added };
    const next = JSON.stringify(all, withoutUnkept);
    if (next !== (text ?? "{}")) await keyValueStore.write(KEY, next);
  };
  // A full device costs the copy, not the form.
  lastChange = lastChange.then(write).catch(() => {});
}

/** What is older than a day doesn't stay on the device. */
export const dropOldForms = () => change(() => false);

/**
 * The place on the device where a form outlives the app, and the session too: one for each path, of
 * this user in this project. What lies deeper is a part of it. What isn't JSON isn't kept.
 */
export function keptForm<T extends object>(...path: readonly unknown[]) {
  const name = JSON.stringify([appStore.userId, appStore.projectId, ...path]);
  const part = `${name.slice(0, -1)},`;
  return {
    name,
    async read() {
      await lastChange;
      const kept = (readStored(await readAll(), withoutLostFiles) as AllKept)[name];
      return isYoung(kept) ? (kept as Kept<T>) : null;
    },
    /** Without a value it goes, and its parts stay. */
    write: (value?: T) =>
      change((other) => other === name, value ? { [name]: { at: Date.now(), value } } : {}),
    remove: () => change((other) => other === name || other.startsWith(part)),
  };
}

export type KeptForm<T extends object> = ReturnType<typeof keptForm<T>>;
