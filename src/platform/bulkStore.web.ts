/**
 * Keeps texts by key in one IndexedDB object store. Each call runs in a transaction of its own,
 * over a connection that the first call opens.
 */
const STORE = "texts";

const answerOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

function open() {
  const request = indexedDB.open("bulk", 1);
  request.onupgradeneeded = () => request.result.createObjectStore(STORE);
  return answerOf(request);
}

/**
 * Holds the promise, not the finished database, so that calls made while it is still opening share
 * one connection.
 */
let database: Promise<IDBDatabase> | undefined;

async function texts(mode: IDBTransactionMode) {
  database ??= open();
  return (await database).transaction(STORE, mode).objectStore(STORE);
}

/** As on a phone, where these are files. */
export const bulkStore = {
  // A key that isn't there gives undefined, which callers get as null.
  read: async (key: string): Promise<string | null> =>
    (await answerOf<string | undefined>((await texts("readonly")).get(key))) ?? null,
  write: async (key: string, text: string) => {
    await answerOf((await texts("readwrite")).put(text, key));
  },
  clear: async () => answerOf((await texts("readwrite")).clear()),
};
