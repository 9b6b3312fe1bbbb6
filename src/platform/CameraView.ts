import { type CameraView, scanFromURLAsync } from "expo-camera";
import { File } from "expo-file-system";
import { ImageManipulator } from "expo-image-manipulator";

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

/** Larger pictures take seconds and are read no better. */
const HEIGHT = 1000;

async function readByScript(uri: string) {
  const [{ default: jsQR }, { decode }] = await Promise.all([import("jsqr"), import("jpeg-js")]);
  const small = await ImageManipulator.manipulate(uri).resize({ height: HEIGHT }).renderAsync();
  const { uri: jpeg } = await small.saveAsync();
  const { data, width, height } = decode(await new File(jpeg).bytes(), { useTArray: true });
  const code = jsQR(new Uint8ClampedArray(data), width, height);
  return code ? [code] : [];
}

/** The texts of the QR codes in a picture. */
export async function readCodes(uri: string): Promise<string[]> {
  // On Android the library reads pictures only beside Google's store, which most phones in China lack.
  const codes = await scanFromURLAsync(uri, ["qr"]).catch(() => readByScript(uri));
  return codes.map(({ data }) => data);
}
