import { reaction, runInAction, toJS } from "mobx";
import { withFilesHere } from "@/platform/files";
import { keyValueStore } from "@/platform/keyValueStore";

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** The object behind a stored text; a text that was cut off or isn't JSON counts as nothing stored. */
export function readStored(
  text: string | null,
  revive?: Parameters<typeof JSON.parse>[1],
): Record<string, unknown> {
  try {
    const value: unknown = JSON.parse(withFilesHere(text ?? ""), revive);
    return isRecord(value) ? value : {};
  } catch {
    return {};
  }
}

/**
 * Fills the store's fields with what was saved under the key, and from then on saves them there
 * after every change. Fields that weren't saved keep the store's own values. What is large and
 * changes often is written at most once in a `delay` (milliseconds). `secrets` are never written, on
 * whatever level they lie.
 */
export async function restoreStore<S extends object, F extends keyof S & string>(
  store: S,
  key: string,
  fields: readonly F[],
  { delay = 0, secrets = [] }: { delay?: number; secrets?: readonly string[] } = {},
) {
  const stored = readStored(await keyValueStore.read(key));
  runInAction(() => {
    for (const field of fields) {
      if (stored[field] !== undefined) store[field] = stored[field] as S[F];
    }
  });
  const open = (name: string, value: unknown) => (secrets.includes(name) ? undefined : value);
  return reaction(
    () =>
      JSON.stringify(Object.fromEntries(fields.map((field) => [field, toJS(store[field])])), open),
    (text) => void keyValueStore.write(key, text).catch(() => {}),
    // Earlier versions may have left a secret there.
    { delay, fireImmediately: secrets.length > 0 },
  );
}
