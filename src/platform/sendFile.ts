import { File, UploadType } from "expo-file-system";

interface FileReply {
  status: number;
  body: string;
}

interface Watch {
  /** Ends it. */
  signal?: AbortSignal;
  /** Some more has been sent. */
  onProgress?: () => void;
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
  watch: Watch = {},
): Promise<FileReply> {
  const { status, body } = await new File(uri).upload(url, {
    uploadType: UploadType.MULTIPART,
    fieldName: "file",
    mimeType: "multipart/form-data",
    parameters: fields,
    headers,
    ...watch,
  });
  return { status, body };
}
