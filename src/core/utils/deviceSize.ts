import { Platform } from "react-native";
import { deviceHeight, deviceWidth } from "./metrics";

const isIos = Platform.OS === "ios";
const isWindow = (width: number, height: number) =>
  isIos &&
  Math.min(deviceWidth, deviceHeight) === width &&
  Math.max(deviceWidth, deviceHeight) === height;

export const isIphoneX = isWindow(375, 812);
export const isIphoneXR = isWindow(414, 896);

export function ifIphoneX<T>(x: T, xr: T, ios: T, other: T): T {
  if (isIphoneX) return x;
  if (isIphoneXR) return xr;
  return isIos ? ios : other;
}
