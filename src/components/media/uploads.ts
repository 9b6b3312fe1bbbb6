import { observable, runInAction } from "mobx";
import graphClient from "@/core/data/GraphqlClient";
import { graphql } from "@/core/data/graphql";
import { File, type UploadResult } from "@/core/data/upload";
import { onUserChange } from "@/core/session/userChange";
import { isStored, type UploadItem } from "./uploadItem";

export interface StoredFile extends UploadResult {
  /** A video's cover; "" for a picture, and for a video whose cover can't be had. */
  cover: string;
}

type Upload =
  { state: "ready" } | { state: "error"; failure: unknown } | { state: "done"; file: StoredFile };

/** By the file's address on this device, so that a row drawn anew goes on where it was. */
const uploads = observable.map<string, Upload>({}, { deep: false });
/** The address on this device of what was uploaded from it. */
const origins = new Map<string, string>();

onUserChange(() => {
  runInAction(() => uploads.clear());
  origins.clear();
});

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

/** Sends a picked file, unless it is on its way or stored already. */
export function startUpload(item: UploadItem, position: number) {
  const from = item.uri ?? "";
  const known = uploads.get(from)?.state;
  if (known === "ready" || known === "done") return;

  const mine: Upload = { state: "ready" };
  const become = (upload: Upload) => runInAction(() => uploads.set(from, upload));
  become(mine);
  const send = async () => {
    const file = { uri: from, fileName: item.fileName ?? undefined };
    const result = await File.uploadFile(file, position);
    const cover = item.fileType === "Video" ? await coverOf(result.url) : "";
    if (uploads.get(from) !== mine) return;
    origins.set(result.url, from);
    become({ state: "done", file: { ...result, cover } });
  };
  send().catch((failure) => {
    if (uploads.get(from) === mine) become({ state: "error", failure });
  });
}

/** How far an item is; "done" as soon as its file is stored, whatever its form knows. */
export function uploadState(item: UploadItem): "ready" | "error" | "done" {
  if (isStored(item)) return "done";
  return uploads.get(item.uri ?? "")?.state ?? (item.status === "error" ? "error" : "ready");
}

export function storedFile(item: UploadItem): StoredFile | undefined {
  const upload = isStored(item) ? undefined : uploads.get(item.uri ?? "");
  return upload?.state === "done" ? upload.file : undefined;
}

export function uploadFailure(item: UploadItem): unknown {
  const upload = uploads.get(item.uri ?? "");
  return upload?.state === "error" ? upload.failure : undefined;
}

/** Where on this device the file behind an address lies, if it was picked here. */
export const localCopy = (address: string) => origins.get(address);

/** Names each item by the file that was picked for it: the same before and after its upload. */
export function itemKeys(items: readonly UploadItem[]): string[] {
  const seen = new Map<string, number>();
  return items.map(({ uri, url }) => {
    const address = uri || url || "";
    const key = origins.get(address) ?? address;
    const count = seen.get(key) ?? 0;
    seen.set(key, count + 1);
    return count === 0 ? key : `${key} ${count}`;
  });
}
