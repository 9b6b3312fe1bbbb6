/** A local file as a part of a multipart form; the phone reads it while it is sent. */
export const fileBody = async (uri: string): Promise<Blob> =>
  // React Native takes this record where a browser takes a Blob.
  ({ uri, type: "multipart/form-data", name: "file" }) as unknown as Blob;
