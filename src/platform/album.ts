import { requestPermissionsAsync, saveToLibraryAsync } from "expo-media-library/legacy";

/** Copies a local picture or video to the phone's album. Resolves with false when that's refused. */
export async function saveToAlbum(uri: string): Promise<boolean> {
  const { granted } = await requestPermissionsAsync(true);
  if (granted) await saveToLibraryAsync(uri);
  return granted;
}
