import type { CameraView } from "expo-camera";
import type { Photo } from "./CameraView";
import { CodeDetector } from "./CodeDetector.web";

export { CameraView } from "expo-camera";

// The camera view reads codes with the browser's own detector, and would fetch one from elsewhere.
Object.assign(globalThis, { BarcodeDetector: CodeDetector });

const PAUSE = 200;

/** A browser's camera calls itself ready a little before its first picture has come. */
async function take(camera: CameraView, quality?: number, tries = 10) {
  try {
    return await camera.takePictureAsync({ imageType: "jpg", quality });
  } catch (failure) {
    if (tries === 0) throw failure;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    return take(camera, quality, tries - 1);
  }
}

/** A browser's photos are addresses of their own; only a name says what they are. */
export async function photograph(camera: CameraView, quality?: number): Promise<Photo> {
  const { uri } = await take(camera, quality);
  const content = await (await fetch(uri)).blob();
  const { size } = content;
  return { uri: URL.createObjectURL(content), fileName: `${Date.now()}.jpg`, size };
}

export async function readCodes(uri: string): Promise<string[]> {
  const picture = await createImageBitmap(await (await fetch(uri)).blob());
  const codes = await new CodeDetector().detect(picture);
  picture.close();
  return codes.map(({ rawValue }) => rawValue);
}
