import { askForCamera, type PickOptions, takeWithCamera } from "@/platform/mediaPicker";
import { refused } from "./refused";
import { saveAssets } from "./saveAssets";

/** What the phone kept closed to the app, which only the camera's start showed. */
function closedTo(failure: { name?: string; code?: string }) {
  // A browser asks the user only then.
  if (failure.name === "NotAllowedError") return "相机访问";
  // Android up to 9 wants the storage for a photo, too.
  if (failure.code === "ERR_USER_REJECTED_PERMISSIONS") return "存储";
  throw failure;
}

/**
 * Takes a photo or video; it goes to the album too, when the user has chosen so. Nothing when the
 * user cancels or keeps closed what the camera needs: an iPhone opens it only after the user was asked.
 */
export async function openCamera(options: PickOptions) {
  if (!(await askForCamera())) {
    refused("相机访问");
    return [];
  }
  const taken = await takeWithCamera(options).catch((failure) => {
    refused(closedTo(failure));
    return [];
  });
  for (const { uri } of taken) saveAssets(uri);
  return taken;
}
