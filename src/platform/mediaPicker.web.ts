import { takeInBrowser } from "./camera.web";
import { chooseFiles } from "./chooseFiles.web";
import type { MediaKind, PickedMedia, PickOptions } from "./mediaPicker";

const accepted: Record<MediaKind, string> = {
  photo: "image/*",
  video: "video/*",
  mixed: "image/*,video/*",
};

type Measures = Pick<PickedMedia, "width" | "height" | "duration">;

/** What chats need to know of a file before they send it; nothing of one the browser can't read. */
function measure(uri: string, type: string) {
  return new Promise<Measures>((resolve) => {
    if (type.startsWith("video/")) {
      const video = document.createElement("video");
      video.onerror = () => resolve({});
      video.onloadedmetadata = () => {
        const duration = Math.round(video.duration * 1000);
        resolve({ width: video.videoWidth, height: video.videoHeight, duration });
      };
      video.src = uri;
    } else {
      const image = new Image();
      image.onerror = () => resolve({});
      image.onload = () => resolve({ width: image.naturalWidth, height: image.naturalHeight });
      image.src = uri;
    }
  });
}

async function pickedOf(file: File): Promise<PickedMedia> {
  const { name: fileName, size, type } = file;
  const uri = URL.createObjectURL(file);
  return { uri, fileName, size, type, ...(await measure(uri, type)) };
}

/** Browsers ask for the camera when it starts; only a refusal is known before. */
export async function askForCamera() {
  const answer = await navigator.permissions
    ?.query({ name: "camera" as PermissionName })
    .catch(() => null);
  return answer?.state !== "denied";
}
export const askForAlbum = async () => true;
export const askForMedia = askForCamera;

export const pickFromLibrary = async ({ kind, multiple }: PickOptions) =>
  Promise.all((await chooseFiles({ accept: accepted[kind], multiple })).map(pickedOf));

/** Browsers on phones open the phone's camera; elsewhere the app shows the computer's. */
export async function takeWithCamera({ kind }: PickOptions) {
  const isPhone = /Android|iPhone|iPad/.test(navigator.userAgent);
  const files =
    isPhone || !navigator.mediaDevices
      ? await chooseFiles({ accept: accepted[kind], capture: true })
      : await takeInBrowser(kind === "video" ? "video" : "photo");
  return Promise.all(files.map(pickedOf));
}
