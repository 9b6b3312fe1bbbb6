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
import { cutPicture } from "./cutPicture";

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
    // An iPhone's own picture format opens neither on Android nor in most browsers. Videos stay as
    // they are: turning one into another format takes minutes.
    preferredAssetRepresentationMode:
      kind === "photo" ? Representation.Compatible : Representation.Current,
  });
  const picked = (result.assets ?? []).map(pickedOf);
  return isCutHere ? Promise.all(picked.map((photo) => cutPicture(photo, aspect))) : picked;
}

export async function takeWithCamera({ kind, quality = 1 }: PickOptions) {
  const result = await launchCameraAsync({ mediaTypes: mediaTypes[kind], quality });
  return (result.assets ?? []).map(pickedOf);
}
