import { askForCamera, type PickOptions, takeWithCamera } from "@/platform/mediaPicker";
import { refused } from "./refused";
import { saveAssets } from "./saveAssets";

/**
 * Takes a photo or video; it goes to the album too, when the user has chosen so. Nothing when the
 * user cancels or keeps the camera closed: an iPhone opens it only after the user was asked.
 */
export async function openCamera(options: PickOptions) {
  if (!(await askForCamera())) {
    refused("相机访问");
    return [];
  }
  const taken = await takeWithCamera(options);
  for (const { uri } of taken) saveAssets(uri);
  return taken;
}
