import type { Context } from "../core/area";
import type { Database } from "../core/database";
import { Refusal } from "../core/errors";
import { store } from "../files/store";
import { cardConfigOf } from "./cardConfig";

/** Below this a picture is of one colour: a covered lens. */
const LEAST_SIZE = 1500;

const pictureAt = (uri: string) => {
  const file = store.get(store.addressOf(uri, ""));
  return file?.type.startsWith("image/") ? file.content : undefined;
};

/**
 * Stands in for a face comparison service: it tells a picture from none, and whose enrolled face
 * it is when that is somebody else's.
 */
function answerOf(db: Database, staffId: string, uri: string): string {
  const { faceUrl } = cardConfigOf(db, staffId);
  if (!faceUrl) throw new Refusal("NO_FACE_ENROLLED", "请先录入人脸数据");
  const picture = pictureAt(uri);
  if (!picture || picture.length < LEAST_SIZE) return "NoFace";
  if (pictureAt(faceUrl)?.equals(picture)) return "Normal";
  const isAnothers = db
    .of("staffCardConfigs")
    .filter((config) => config.id !== staffId && config.faceUrl !== "")
    .some((config) => pictureAt(config.faceUrl)?.equals(picture));
  return isAnothers ? "NotTheSamePerson" : "Normal";
}

export function compareFace(staffId: string, uri: string, { db }: Context): string {
  const answer = answerOf(db, staffId, uri);
  cardConfigOf(db, staffId).recognisedAt = answer === "Normal" ? Date.now() : undefined;
  return answer;
}

const COUNTS = 5 * 60_000;

/** Whether the staff member has just shown their face: a punch from a strange phone needs it. */
export const wasRecognised = (db: Database, staffId: string) =>
  Date.now() - (cardConfigOf(db, staffId).recognisedAt ?? 0) < COUNTS;
