import { getAndroidId, getIosIdForVendorAsync } from "expo-application";
import { brand, deviceName, modelId, modelName } from "expo-device";
import { Platform } from "react-native";
import { uuid } from "@/core/utils/uuid";
import { keyValueStore } from "./keyValueStore";

export interface DeviceIdentity {
  id: string;
  name: string;
}

const KEY = "deviceIdentity";

/** For devices that give no id of their own: one that stays as long as the app does. */
async function installationId() {
  const kept = await keyValueStore.read(KEY);
  if (kept) return kept;
  const made = uuid();
  await keyValueStore.write(KEY, made);
  return made;
}

const isReal = (id: string) => id !== "" && !/^0+$/.test(id);

/** Tells this phone from every other, also after a sign-out. */
export async function getDeviceIdentity(): Promise<DeviceIdentity> {
  if (Platform.OS === "ios") {
    const id = await getIosIdForVendorAsync().catch(() => null);
    const name = `${brand ?? ""}-${deviceName ?? modelName ?? ""}`;
    return { id: id || String(modelId ?? "") || (await installationId()), name };
  }
  const id = getAndroidId() ?? "";
  return { id: isReal(id) ? id : await installationId(), name: `${brand ?? ""}${modelName ?? ""}` };
}
