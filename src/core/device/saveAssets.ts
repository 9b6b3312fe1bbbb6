import appStore from "@/core/session/AppStore";
import { saveToAlbum } from "@/platform/album";

/** Copies what was taken or fetched to the album, when the user has chosen so. */
export function saveAssets(uri: string | null | undefined) {
  if (appStore.user?.savePics && uri) saveToAlbum(uri).catch(() => {});
}
