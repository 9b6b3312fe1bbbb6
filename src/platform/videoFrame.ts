import { getThumbnailAsync } from "expo-video-thumbnails";

/** A moment of a video on this device, as a picture; "" when there is none to be had. */
export const videoFrame = (uri: string): Promise<string> =>
  getThumbnailAsync(uri, { time: 1000, quality: 0.5 }).then(
    (frame) => frame.uri,
    () => "",
  );
