import { type CameraView, scanFromURLAsync } from "expo-camera";
import { File } from "expo-file-system";

export { CameraView } from "expo-camera";

export interface Photo {
  uri: string;
  fileName?: string;
  /** Bytes. */
  size: number;
}

/** Takes a photo; `quality` is 0 to 1. Rejects when the camera can't. */
export async function photograph(camera: CameraView, quality?: number): Promise<Photo> {
  const { uri } = await camera.takePictureAsync({ quality });
  return { uri, size: new File(uri).size };
}

/** The texts of the QR codes in a picture. */
export async function readCodes(uri: string): Promise<string[]> {
  const codes = await scanFromURLAsync(uri, ["qr"]);
  return codes.map(({ data }) => data);
}
