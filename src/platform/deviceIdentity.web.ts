import { uuid } from "@/core/utils/uuid";
import type { DeviceIdentity } from "./deviceIdentity";

const KEY = "deviceIdentity";

/** A browser is told from others by what it keeps. */
export async function getDeviceIdentity(): Promise<DeviceIdentity> {
  const id = localStorage.getItem(KEY) ?? uuid();
  localStorage.setItem(KEY, id);
  return { id, name: "浏览器" };
}
