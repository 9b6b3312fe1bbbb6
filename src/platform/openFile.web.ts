/** Opens the file beside the app. */
export function openFile(uri: string) {
  window.open(uri, "_blank", "noopener");
}
