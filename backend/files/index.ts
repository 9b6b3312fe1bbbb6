/*
 * Takes uploads and delivers files under /oss, and hands out the addresses that lead there. An
 * upload begins with getPostPolicyBody, whose signed fields come back with the file in receive;
 * the store then keeps the content under the signed key. Reading goes through signed addresses,
 * which the resolvers and queries make and deliver checks. Office documents get the address of a
 * preview page instead.
 */
import { readFileSync } from "node:fs";
import type { IncomingMessage, ServerResponse } from "node:http";
import { join } from "node:path";
import { type Context, defineArea } from "../core/area";
import { Refusal } from "../core/errors";
import { originOf, readForm, sendJson } from "../core/http";
import { store } from "./store";

/** Shown for a moment of any video. */
const still = join(__dirname, "../../src/assets/brl/images/storage/video@3x.png");

/** Documents that no browser shows by itself. */
const officeTypes = /\.(docx?|xlsx?|pptx?)$/i;

/** Of a file given by its key or by its address. */
const previewOf = (uri: string, origin: string) =>
  `${origin}/console/preview?file=${encodeURIComponent(store.addressOf(uri, ""))}`;

async function receive(request: IncomingMessage, response: ServerResponse) {
  const form = await readForm(request);
  const field = (name: string) => decodeURI(String(form.get(name) ?? ""));
  const key = field("key");
  // The signature covers key and expiry together, so changing either makes isAllowed fail. A
  // missing Expires becomes 0, which is long past.
  const allowed = { key, signature: field("Signature"), expires: Number(field("Expires")) };
  if (!store.isAllowed(allowed)) throw new Refusal("AccessDenied", "上传授权已失效", 403);
  const file = form.get("file");
  if (!(file instanceof Blob)) throw new Refusal("InvalidArgument", "没有收到文件");
  const content = Buffer.from(await file.arrayBuffer());
  // Comes after both checks, so a refused upload leaves nothing in the store.
  store.put(key, content);
  const origin = originOf(request);
  const url = store.addressOf(key, origin);
  const previewUrl = officeTypes.test(key) ? previewOf(key, origin) : undefined;
  sendJson(response, 200, { key, url, size: String(content.length), previewUrl });
}

function deliver(request: IncomingMessage, response: ServerResponse, url: URL) {
  if (!store.mayRead(url)) throw new Refusal("SignatureDoesNotMatch", "地址的签名无效", 403);
  const file = store.get(url.pathname);
  if (!file) throw new Refusal("NoSuchKey", "文件不存在", 404);
  const asks = url.searchParams;
  // The second is how the messaging service is asked.
  if (asks.get("x-oss-process")?.startsWith("video/") || asks.has("vframe")) {
    // Reached only when the file exists; a still asked of an unknown key ends in the 404 above.
    return void response.writeHead(200, { "content-type": "image/png" }).end(readFileSync(still));
  }
  const { content, type } = file;
  const headers = { "content-type": type, "accept-ranges": "bytes" };
  // Matches a single range with a start. Other forms, such as "bytes=-500", don't match and get
  // the whole file with status 200.
  const range = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? "");
  if (!range) return void response.writeHead(200, headers).end(content);
  const from = Number(range[1]);
  // An open or too distant end becomes the last byte: for 1000 bytes, "bytes=900-" gives 900 to
  // 999.
  const to = Math.min(Number(range[2] || content.length - 1), content.length - 1);
  if (from > to) return void response.writeHead(416).end();
  response.writeHead(206, {
    ...headers,
    "content-range": `bytes ${from}-${to}/${content.length}`,
  });
  // The end of a range is inclusive but that of subarray isn't, hence the added one.
  response.end(content.subarray(from, to + 1));
}

interface Stored {
  uri?: string;
  previewUrl?: string;
  previewUri?: string;
}

/** Where a stored file is read for a while: the answer to every record's `uri`. */
export const address = ({ uri }: Stored, { process }: { process?: string }, { origin }: Context) =>
  uri && store.signedAddressOf(uri, origin, process);

/**
 * Both fields share one resolver; they differ only by the process argument a query passes.
 */
const addresses = { uri: address, processUri: address };
const previewUri = (file: Stored) => file.previewUri ?? file.previewUrl ?? null;

export default defineArea({
  types: {
    PreviewedFile: { ...addresses, previewUri },
    StoredFile: addresses,
  },

  http: () => ({
    "/oss": (request, response, url) =>
      request.method === "POST" ? receive(request, response) : deliver(request, response, url),
  }),

  query: {
    getPostPolicyBody: ({ ext, random }, { origin }) => {
      const { host, body } = store.policy(ext ?? "", random ?? 0);
      return JSON.stringify({ host: origin + host, body });
    },
    // The uri is decoded first because the store encodes keys again: %20 would otherwise become
    // %2520.
    getPreviewUrl: ({ uri }, { origin }) =>
      officeTypes.test(uri)
        ? previewOf(decodeURI(uri), origin)
        : store.signedAddressOf(uri, origin),
    getDownloadUrl: ({ uri, process }, { origin }) => store.signedAddressOf(uri, origin, process),
  },
});
