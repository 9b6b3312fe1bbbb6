import { File } from "expo-file-system";
import { ImageManipulator } from "expo-image-manipulator";
import type { PickedMedia } from "./mediaPicker";

/** Phones draw a point with up to three pixels. */
const DENSITY = 3;

/** The middle of a picture, in the shape of so many points and no larger than a phone shows them. */
export async function cutPicture(
  picture: PickedMedia,
  [across, down]: readonly [number, number],
): Promise<PickedMedia> {
  const { uri, width = across, height = down, fileName } = picture;
  const scale = Math.min(width / across, height / down);
  const cut = { width: Math.floor(across * scale), height: Math.floor(down * scale) };
  const originX = Math.floor((width - cut.width) / 2);
  const originY = Math.floor((height - cut.height) / 2);
  const context = ImageManipulator.manipulate(uri).crop({ ...cut, originX, originY });
  if (scale > DENSITY) context.resize({ width: across * DENSITY, height: down * DENSITY });
  const made = await (await context.renderAsync()).saveAsync({ compress: 0.8 });
  return {
    uri: made.uri,
    width: made.width,
    height: made.height,
    size: new File(made.uri).size,
    type: "image/jpeg",
    fileName: fileName?.replace(/\.\w+$/, ".jpg"),
  };
}
