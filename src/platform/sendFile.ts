import { File, UploadType } from "expo-file-system";

export interface FileReply {
  status: number;
  body: string;
}

/**
 * Posts a local file as the last field of a form. The phone reads the file while it sends it, and an
 * iPhone goes on with that when it is locked: neither works with `fetch`, whose forms take no file
 * of the phone at all.
 */
export async function sendFile(
  url: string,
  uri: string,
  fields: Record<string, string>,
  headers: Record<string, string> = {},
): Promise<FileReply> {
  const { status, body } = await new File(uri).upload(url, {
    uploadType: UploadType.MULTIPART,
    fieldName: "file",
    mimeType: "multipart/form-data",
    parameters: fields,
    headers,
  });
  return { status, body };
}
