import { chooseFiles } from "./chooseFiles.web";
import type { MediaKind, PickedMedia, PickOptions } from "./mediaPicker";

const accepted: Record<MediaKind, string> = {
  photo: "image/*",
  video: "video/*",
  mixed: "image/*,video/*",
};

const pickedOf = (file: File): PickedMedia => ({
  uri: URL.createObjectURL(file),
  fileName: file.name,
  size: file.size,
  type: file.type,
});

// The browser asks by itself when the time comes.
export const askForMedia = async () => true;
export const askForCamera = async () => true;
export const askForAlbum = async () => true;

export const pickFromLibrary = async ({ kind, multiple }: PickOptions) =>
  (await chooseFiles({ accept: accepted[kind], multiple })).map(pickedOf);

export const takeWithCamera = async ({ kind }: PickOptions) =>
  (await chooseFiles({ accept: accepted[kind], capture: true })).map(pickedOf);
