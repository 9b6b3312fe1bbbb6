import * as attendance from "@/core/utils/attendance";
import * as dates from "@/core/utils/dates";
import { deepClone } from "@/core/utils/deepClone";
import { isInRange } from "@/core/utils/distance";
import { getFileImage, returnFileImg } from "@/core/utils/fileIcons";
import * as files from "@/core/utils/files";
import { parseJson } from "@/core/utils/json";
import * as lists from "@/core/utils/lists";
import { getPixel, getPixelHeight, setSpText } from "@/core/utils/metrics";
import * as numbers from "@/core/utils/numbers";
import { uuid } from "@/core/utils/uuid";
import { showToast } from "@/platform/toast";
import { saveAssets } from "./saveAssets";

/** Tells the user of a failure that has no text of its own to show. */
function formatError(failure: { message?: string } | null | undefined) {
  const { message } = failure ?? {};
  const isNetwork = !message || message.includes("Network Error");
  showToast(isNetwork ? "网络状况不佳" : "系统异常");
}

/** Whether a text holds a record or a list; nothing for what isn't a text. */
function isJSON(text: unknown): boolean | undefined {
  if (typeof text !== "string") return undefined;
  const value = parseJson(text);
  return typeof value === "object" && value !== null;
}

/**
 * Every shared function under one name.
 * The app's own code takes them from where they are: it stays for whoever looks for them here.
 */
export const Fun = {
  ...attendance,
  ...dates,
  ...files,
  ...lists,
  ...numbers,
  deepClone,
  formatError,
  getFileImage,
  getPixel,
  getPixelHeight,
  isInRange,
  isJSON,
  returnFileImg,
  saveAssets,
  setSpText,
  showToast,
  uuid,
};
