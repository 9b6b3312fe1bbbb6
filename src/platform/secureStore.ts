import * as SecureStore from "expo-secure-store";

/** The system's own store for secrets (key chain, key store). */
export const secureStore = {
  read: (key: string) => SecureStore.getItemAsync(key),
  write: (key: string, text: string) => SecureStore.setItemAsync(key, text),
  remove: (key: string) => SecureStore.deleteItemAsync(key),
};
