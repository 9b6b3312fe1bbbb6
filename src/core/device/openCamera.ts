import { askForCamera, type PickOptions, takeWithCamera } from "@/platform/mediaPicker";
import { refused } from "./refused";
import { saveAssets } from "./saveAssets";

/** A browser asks the user only when the camera starts. */
function nothingIfRefused(failure: Error) {
  if (failure.name === "NotAllowedError") return null;
  throw failure;
}

/**
 * Takes a photo or video; it goes to the album too, when the user has chosen so. Nothing when the
 * user cancels or keeps the camera closed: an iPhone opens it only after the user was asked.
 */
export async function openCamera(options: PickOptions) {
  const mayOpen = await askForCamera();
  const taken = mayOpen ? await takeWithCamera(options).catch(nothingIfRefused) : null;
  if (!taken) refused("相机访问");
  for (const { uri } of taken ?? []) saveAssets(uri);
  return taken ?? [];
}
