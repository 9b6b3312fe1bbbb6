import graphClient from "@/core/data/GraphqlClient";
import { graphql } from "@/core/data/graphql";
import { File, type UploadResult } from "@/core/data/upload";
import type { UploadItem } from "./uploadItem";

export interface StoredFile extends UploadResult {
  /** A video's cover; "" for a picture, and for a video whose cover can't be had. */
  cover: string;
}

const CoverGql = graphql(`
  query getDownloadUrl($uri: String!, $process: String) {
    getDownloadUrl(uri: $uri, process: $process)
  }
`);

async function coverOf(url: string): Promise<string> {
  const variables = { uri: url, process: "video/snapshot,t_1000,m_fast" };
  const answer = await graphClient.queryWrap({ query: CoverGql, variables }).catch(() => null);
  return answer?.getDownloadUrl ?? "";
}

async function store(item: UploadItem, position: number): Promise<StoredFile> {
  const file = { uri: item.uri ?? "", fileName: item.fileName ?? undefined };
  const result = await File.uploadFile(file, position);
  return { ...result, cover: item.fileType === "Video" ? await coverOf(result.url) : "" };
}

const running = new Map<string, Promise<StoredFile>>();

/**
 * Sends a picked file, known by its local address, once: whoever asks again while it is on its way,
 * or after its row was drawn anew, gets the same answer. A failed one may be tried again.
 */
export function uploadOnce(item: UploadItem, position: number): Promise<StoredFile> {
  const key = item.uri ?? "";
  const upload = running.get(key) ?? store(item, position);
  running.set(key, upload);
  upload.catch(() => running.delete(key));
  return upload;
}
