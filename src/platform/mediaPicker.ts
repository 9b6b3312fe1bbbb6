import { File } from "expo-file-system";
import { ImageManipulator, type ImageManipulatorContext } from "expo-image-manipulator";
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  type MediaType,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from "expo-image-picker";
import { Platform } from "react-native";

export type MediaKind = "photo" | "video" | "mixed";

/** A picture or video that lies on the device. */
export interface PickedMedia {
  uri: string;
  fileName?: string;
  /** Bytes; 0 when the device doesn't say. */
  size: number;
  /** The MIME type. */
  type?: string;
  width?: number;
  height?: number;
  /** A video's length in milliseconds. */
  duration?: number;
}

export interface PickOptions {
  kind: MediaKind;
  /** 0 to 1; photos only. */
  quality?: number;
  multiple?: boolean;
  /** Width and height, in points, that the photo is cut to. */
  aspect?: [number, number];
}

const mediaTypes: Record<MediaKind, MediaType[]> = {
  photo: ["images"],
  video: ["videos"],
  mixed: ["images", "videos"],
};

const pickedOf = (asset: ImagePickerAsset): PickedMedia => ({
  uri: asset.uri,
  fileName: asset.fileName ?? undefined,
  size: asset.fileSize ?? 0,
  type: asset.mimeType,
  width: asset.width,
  height: asset.height,
  duration: asset.duration ?? undefined,
});

/** What was made of a picture, in the format that every device shows. */
async function asJpeg(
  context: ImageManipulatorContext,
  { fileName }: PickedMedia,
): Promise<PickedMedia> {
  const { uri, width, height } = await (await context.renderAsync()).saveAsync({ compress: 0.8 });
  return {
    uri,
    width,
    height,
    size: new File(uri).size,
    type: "image/jpeg",
    fileName: fileName?.replace(/\.\w+$/, ".jpg"),
  };
}

/** Phones draw a point with up to three pixels. */
const DENSITY = 3;

/** The middle of a picture, in the shape of so many points and no larger than a phone shows them. */
function cutPicture(picture: PickedMedia, [across, down]: readonly [number, number]) {
  const { uri, width = across, height = down } = picture;
  const scale = Math.min(width / across, height / down);
  const cut = { width: Math.floor(across * scale), height: Math.floor(down * scale) };
  const originX = Math.floor((width - cut.width) / 2);
  const originY = Math.floor((height - cut.height) / 2);
  const context = ImageManipulator.manipulate(uri).crop({ ...cut, originX, originY });
  if (scale > DENSITY) context.resize({ width: across * DENSITY, height: down * DENSITY });
  return asJpeg(context, picture);
}

/** An iPhone's own picture format opens neither on Android nor in most browsers. */
const isForeign = ({ type = "" }: PickedMedia) => /^image\/hei[cf]$/.test(type);

export const askForCamera = async () => (await requestCameraPermissionsAsync()).granted;
export const askForAlbum = async () => (await requestMediaLibraryPermissionsAsync()).granted;

/** Asks for camera and album together; whoever has granted them isn't asked again. */
export const askForMedia = async () => (await askForCamera()) && (await askForAlbum());

/** Resolves with nothing chosen when the user cancels; rejects when the device's picker fails. */
export async function pickFromLibrary(options: PickOptions) {
  const { kind, quality = 1, multiple = false, aspect } = options;
  // An iPhone lets the user cut squares alone.
  const isCutHere = aspect !== undefined && Platform.OS === "ios";
  const result = await launchImageLibraryAsync({
    mediaTypes: mediaTypes[kind],
    quality,
    allowsMultipleSelection: multiple,
    orderedSelection: multiple,
    allowsEditing: aspect !== undefined && !isCutHere,
    aspect,
    // An iPhone turns photos into JPEG by itself, but videos, too, and that takes minutes.
    preferredAssetRepresentationMode:
      kind === "photo" ? Representation.Compatible : Representation.Current,
  });
  const picked = (result.assets ?? []).map(pickedOf);
  if (isCutHere) return Promise.all(picked.map((photo) => cutPicture(photo, aspect)));
  const shown: PickedMedia[] = [];
  for (const file of picked) {
    // One by one: a phone has no room for a dozen in its memory.
    shown.push(isForeign(file) ? await asJpeg(ImageManipulator.manipulate(file.uri), file) : file);
  }
  return shown;
}

export async function takeWithCamera({ kind, quality = 1 }: PickOptions) {
  const result = await launchCameraAsync({ mediaTypes: mediaTypes[kind], quality });
  return (result.assets ?? []).map(pickedOf);
}
