import { AppError } from "@/core/config/ErrorCode";
import type { Point } from "@/core/utils/distance";
import { askForLocation, isLocationOn, locate } from "@/platform/location";
import { getAddress } from "./getAddress";

export interface Position extends Point {
  /** Empty where the map service doesn't answer or know one. */
  address: string;
}

const TIME_OUT = 15_000;

/** Why there is no position, in words for the user. */
export const noPosition = {
  off: "请打开定位功能",
  refused: "暂无权限",
  approximate: "请开启精确定位",
  late: "获取位置超时",
  unknown: "暂时无法定位，请到开阔处重试",
} as const;

/**
 * Where the device is, with its address. Rejects with {`message`}. Where it must be `precise`, one
 * that the user lets the app know only roughly won't do.
 */
export async function getPosition({ precise = false } = {}): Promise<Position> {
  if (!(await isLocationOn())) throw new AppError(noPosition.off);
  const right = await askForLocation();
  if (right === "none") throw new AppError(noPosition.refused);
  if (precise && right === "approximate") throw new AppError(noPosition.approximate);
  const point = await locate(TIME_OUT).catch(({ message = "" }: { message?: string }) => {
    throw new AppError(message.includes("timed out") ? noPosition.late : noPosition.unknown);
  });
  const address = await getAddress(point).catch(() => undefined);
  return { ...point, address: address ?? "" };
}
