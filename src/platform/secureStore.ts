import * as SecureStore from "expo-secure-store";
import { Platform } from "react-native";

/** The app may be woken behind the lock screen, to end an upload. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** The system's own store for secrets (key chain, key store). */
export const secureStore = {
  /** Some Android phones lose the key to what they keep, for good: then there is nothing. */
  async read(key: string) {
    try {
      return await SecureStore.getItemAsync(key);
    } catch (failure) {
      if (Platform.OS === "android") return null;
      throw failure;
    }
  },
  write: (key: string, text: string) => SecureStore.setItemAsync(key, text, options),
  remove: (key: string) => SecureStore.deleteItemAsync(key),
};
