import appStore from "./AppStore";

/**
 * The key under which the web console's office page opens a document for this user: the page takes
 * it as base64 of a JSON text.
 */
export function officePageKey(uri: string) {
  const { token, userId } = appStore;
  return btoa(JSON.stringify({ token, userId, uri: encodeURI(uri) }));
}
