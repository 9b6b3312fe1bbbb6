import AsyncStorage from "@react-native-async-storage/async-storage";

/** The device's key-value store; what it holds is readable by anyone with the device's files. */
export const keyValueStore = {
  read: (key: string) => AsyncStorage.getItem(key),
  write: (key: string, text: string) => AsyncStorage.setItem(key, text),
  remove: (key: string) => AsyncStorage.removeItem(key),
};
