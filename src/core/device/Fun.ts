import * as attendance from "@/core/utils/attendance";
import * as dates from "@/core/utils/dates";
import { deepClone } from "@/core/utils/deepClone";
import { isInRange } from "@/core/utils/distance";
import { getFileImage, returnFileImg } from "@/core/utils/fileIcons";
import * as files from "@/core/utils/files";
import * as lists from "@/core/utils/lists";
import { getPixel, getPixelHeight, setSpText } from "@/core/utils/metrics";
import * as numbers from "@/core/utils/numbers";
import { uuid } from "@/core/utils/uuid";
import { showToast } from "@/platform/toast";
import { saveAssets } from "./saveAssets";

/** Every shared function under one name, for those who look for it there. */
export const Fun = {
  ...attendance,
  ...dates,
  ...files,
  ...lists,
  ...numbers,
  deepClone,
  getFileImage,
  getPixel,
  getPixelHeight,
  isInRange,
  returnFileImg,
  saveAssets,
  setSpText,
  showToast,
  uuid,
};
