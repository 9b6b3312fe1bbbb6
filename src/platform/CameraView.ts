import { type CameraView, scanFromURLAsync } from "expo-camera";

export { CameraView } from "expo-camera";

/** Takes a photo; `quality` is 0 to 1. Rejects when the camera can't. */
export async function photograph(
  camera: CameraView,
  quality?: number,
): Promise<{ uri: string; fileName?: string }> {
  const { uri } = await camera.takePictureAsync({ quality });
  return { uri };
}

/** The texts of the QR codes in a picture. */
export async function readCodes(uri: string): Promise<string[]> {
  const codes = await scanFromURLAsync(uri, ["qr"]);
  return codes.map(({ data }) => data);
}
