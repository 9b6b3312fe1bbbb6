import type { RefObject } from "react";
import type { View } from "react-native";
import { captureRef } from "react-native-view-shot";

/** What a view shows, as a picture file; resolves with its local address. */
export async function pictureOf(view: RefObject<View | null>): Promise<string> {
  const uri = await captureRef(view, { format: "jpg", quality: 1 });
  return uri.startsWith("/") ? `file://${uri}` : uri;
}
