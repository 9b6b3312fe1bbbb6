/** A local file (a blob: or data: address) as a part of a multipart form. */
export const fileBody = async (uri: string): Promise<Blob> => (await fetch(uri)).blob();
