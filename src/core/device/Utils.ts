import { ifIphoneX } from "@/core/utils/deviceSize";
import { getDistance } from "@/core/utils/distance";
import * as validators from "@/core/utils/validators";
import { Alert } from "@/platform/alert";
import { Emoji } from "./Emoji";
import { ExpoApi } from "./ExpoApi";
import { Fun } from "./Fun";
import { Pinyin } from "./Pinyin";

/**
 * The core's utilities under one set of names. What stands on higher floors has its own place.
 * The app's own code doesn't read it: it stays for whoever knows them by these names.
 */
export const Utils = {
  Alert,
  Emoji,
  ExpoApi,
  Fun,
  Location: { getDistance },
  Pinyin,
  RegExp: validators,
  ifIphoneX,
};
