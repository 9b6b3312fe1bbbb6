import { AppConfig } from "@/core/config/AppConfig";
import { AppError, toSystemError } from "@/core/config/ErrorCode";
import appStore, { type CodeType } from "@/core/session/AppStore";
import { sendFile } from "@/platform/sendFile";
import graphClient from "./GraphqlClient";
import { graphql } from "./graphql";
import { uploadInTurn, type Watch } from "./uploadTurns";
import { trackWrite } from "./writes";

/** A file on the device; the names only serve to find its extension. */
export interface LocalFile {
  uri: string;
  name?: string;
  fileName?: string;
  path?: string;
}

export interface UploadResult {
  /** The object's key in the store. */
  key: string;
  /** The stored file's address. */
  url: string;
  size: number;
  previewUrl?: string;
}

const policyFields = [
  "key",
  "OSSAccessKeyId",
  "policy",
  "Signature",
  "callback",
  "Expires",
] as const;

interface PostPolicy {
  host: string;
  body: Record<(typeof policyFields)[number], string>;
}

const PostPolicyGql = graphql(`
  query getPostPolicyBody($ext: String, $random: Int) {
    getPostPolicyBody(ext: $ext, random: $random)
  }
`);

/** From the last dot of the first name given, the dot included; a name without one is taken whole. */
function extensionOf({ name, fileName, path, uri }: LocalFile) {
  const text = name || fileName || path || uri;
  return text.slice(Math.max(text.lastIndexOf("."), 0));
}

/** The failure as it came, marked as one of the network's when it has no code of its own. */
function networkFailure(failure: unknown) {
  const error = failure instanceof Error ? failure : new AppError("上传失败");
  return Object.assign(error, { code: toSystemError(failure).code });
}

async function post({ host, body }: PostPolicy, uri: string, watch: Watch) {
  const fields = policyFields.map((field) => [field, encodeURI(String(body[field]))]);
  const address = host.startsWith("/") ? AppConfig.host + host : host;
  const headers = { Accept: "application/json;charset=UTF-8" };
  const answer = await sendFile(address, uri, Object.fromEntries(fields), headers, watch);
  const reply = JSON.parse(answer.body) as Partial<UploadResult>;
  if (answer.status >= 300 || !reply.url) throw new AppError("上传失败");
  return reply as Partial<UploadResult> & { url: string };
}

export const File = {
  getPostPolicyBody: (ext: string, random?: number) =>
    graphClient.queryWrap({ query: PostPolicyGql, variables: { ext, random: random || 0 } }),

  /**
   * Sends a file straight to the object store, a few at a time. `random` is the file's place among
   * those uploaded together, so that no two of them get one key; a file without one goes first.
   * `onBegin` tells that its turn has come.
   */
  uploadFile(file: LocalFile, random?: number, onBegin?: () => void) {
    const isSingle = random === undefined;
    const stored = uploadInTurn(isSingle, (watch) => {
      onBegin?.();
      return upload(file, random, watch);
    });
    // The files of a list say themselves how far they are: the user goes on meanwhile.
    return isSingle ? trackWrite(stored) : stored;
  },
};

async function upload(file: LocalFile, random: number | undefined, watch: Watch) {
  const { getPostPolicyBody } = await File.getPostPolicyBody(extensionOf(file), random);
  try {
    const policy = JSON.parse(getPostPolicyBody ?? "") as PostPolicy;
    watch.onProgress();
    const reply = await post(policy, file.uri, watch);
    const result: UploadResult = { key: policy.body.key, ...reply, size: Number(reply.size ?? 0) };
    return result;
  } catch (failure) {
    throw networkFailure(failure);
  }
}

export const User = {
  sendVerifyCode: (mobile: string, type: CodeType) => appStore.sendVerifyCode(mobile, type),
};

/** What every store offers beside its own operations. */
export const commonApi = { User, File };
