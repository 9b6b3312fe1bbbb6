import { type CameraView, scanFromURLAsync } from "expo-camera";

export { CameraView } from "expo-camera";

/** Takes a photo. Rejects when the camera can't. */
export async function photograph(camera: CameraView): Promise<{ uri: string; fileName?: string }> {
  const { uri } = await camera.takePictureAsync();
  return { uri };
}

/** The texts of the QR codes in a picture. */
export async function readCodes(uri: string): Promise<string[]> {
  const codes = await scanFromURLAsync(uri, ["qr"]);
  return codes.map(({ data }) => data);
}
