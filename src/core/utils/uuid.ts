import { randomBytes } from "@/platform/randomBytes";

/** A random identifier. Browsers have one of their own only at addresses that begin with https. */
export function uuid() {
  const bytes = randomBytes(16);
  // Says that it is random, and of the usual kind.
  bytes[6] = ((bytes[6] ?? 0) & 0x0f) | 0x40;
  bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80;
  const digits = Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, "$1-$2-$3-$4-");
}
