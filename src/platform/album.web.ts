/** A browser has no album: the file goes where downloads go. */
export async function saveToAlbum(uri: string): Promise<boolean> {
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  const content = await response.blob();
  const link = document.createElement("a");
  link.href = URL.createObjectURL(content);
  link.download = `${Date.now()}.${content.type.split("/")[1]?.replace("jpeg", "jpg") ?? ""}`;
  link.click();
  // The browser may still be reading when the click returns.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return true;
}
