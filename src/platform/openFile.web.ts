/** Opens the file beside the app. */
export async function openFile(uri: string) {
  window.open(uri, "_blank", "noopener");
}
