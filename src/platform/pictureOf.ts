import type { RefObject } from "react";
import type { View } from "react-native";

/** What a view shows, as a picture file; resolves with its local address. */
export async function pictureOf(view: RefObject<View | null>): Promise<string> {
  // Much script for the browser, and rarely needed.
  const { captureRef } = await import("react-native-view-shot");
  const uri = await captureRef(view, { format: "jpg", quality: 1 });
  return uri.startsWith("/") ? `file://${uri}` : uri;
}
