/*
 * Gathers the photo lists of a patrol in order of preference and returns the thumbnail of the
 * first photo found.
 */
import { thumbnailOf, type UploadItem } from "@/components/media/uploadItem";
import { itemsOf } from "@/core/data/graphql";
import type { PatrolRecord } from "../patrolGql";

type Sheet = Pick<PatrolRecord, "photos" | "workFace" | "problems">;
type Photos = readonly (UploadItem | null)[] | null;

/** The small picture that stands for a patrol where it is shared; "" when it has no photo. */
export function firstPicture({ photos, workFace, problems }: Sheet): string {
  const faces = itemsOf(workFace);
  const checks = faces.flatMap((face) => itemsOf(face.safetyCheckPoint));
  // The order decides: a safety check's photo wins over one of the patrol itself, which comes
  // last. All faces' progress photos precede any safety photo.
  const lists: Photos[] = [
    ...faces.map((face) => face.progressPhotos),
    ...checks.map((check) => check.photos),
    ...faces.map((face) => face.qualityPhotos),
    ...faces.map((face) => face.certificatePhotos),
    ...itemsOf(problems).map((problem) => problem.pics),
    photos,
  ];
  // Flattening drops empty lists and null entries, so the first element is a real photo or
  // undefined.
  const first = lists.flatMap((list) => itemsOf(list))[0];
  return first ? thumbnailOf(first, 100) : "";
}
