import type { Context } from "../core/area";
import { Refusal } from "../core/errors";
import { store } from "../files/store";
import { cardConfigOf } from "./cardConfig";

/** Below this a JPEG is of one colour: a covered lens. */
const LEAST_SIZE = 1500;

const pictureAt = (uri: string) => {
  const file = store.get(store.addressOf(uri, ""));
  return file?.type.startsWith("image/") ? file.content : undefined;
};

/**
 * Stands in for a face comparison service: it tells a picture from none, and whose enrolled face
 * it is when that is somebody else's.
 */
export function compareFace(staffId: string, uri: string, { db }: Context): string {
  const { faceUrl } = cardConfigOf(db, staffId);
  if (!faceUrl) throw new Refusal("NO_FACE_ENROLLED", "请先录入人脸数据");
  const picture = pictureAt(uri);
  if (!picture || picture.length < LEAST_SIZE) return "NoFace";
  const own = pictureAt(faceUrl);
  if (own?.equals(picture)) return "Normal";
  const isAnothers = db
    .of("staffCardConfigs")
    .filter((config) => config.id !== staffId && config.faceUrl !== "")
    .some((config) => pictureAt(config.faceUrl)?.equals(picture));
  return isAnothers ? "NotTheSamePerson" : "Normal";
}
