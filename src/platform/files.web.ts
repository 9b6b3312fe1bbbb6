/** The browser keeps the file in memory until the page is left. */
export async function downloadFile(url: string): Promise<string> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  return URL.createObjectURL(await response.blob());
}

export const deleteFile = (uri: string) => URL.revokeObjectURL(uri);

/** What a browser was given to hold is gone with the page. */
export const fileExists = (_uri: string) => false;

export const withFilesHere = (text: string) => text;
