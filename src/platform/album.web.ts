/** A browser has no album: the file goes where downloads go. */
export async function saveToAlbum(uri: string): Promise<boolean> {
  const link = document.createElement("a");
  link.href = uri;
  link.download = decodeURIComponent(uri.split("?")[0]?.split("/").at(-1) ?? "");
  link.click();
  return true;
}
