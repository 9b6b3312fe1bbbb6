/*
 * Reads request bodies and writes responses for the back end. `readForm` and `readJson` both drain
 * the request stream through `readBody`, so one request can be read by just one of them, once.
 * `sendJson` and `sendPage` settle the content type and leave the rest to `send`, which decides
 * about compression and ends the response.
 */
import type { IncomingMessage, ServerResponse } from "node:http";
import { gzipSync } from "node:zlib";
import { Refusal } from "./errors";

export async function readBody(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
}

export async function readForm(request: IncomingMessage): Promise<Map<string, unknown>> {
  // The form parser needs the original content type, because a multipart body can't be split
  // without the boundary named there.
  const headers = { "content-type": request.headers["content-type"] ?? "" };
  const body = new Uint8Array(await readBody(request));
  return (await new Response(body, { headers }).formData()) as unknown as Map<string, unknown>;
}

export async function readJson<T>(request: IncomingMessage): Promise<T> {
  const text = (await readBody(request)).toString("utf8");
  try {
    const body = JSON.parse(text);
    // A bare number, string or `null` is valid JSON but falls through to the same refusal as
    // broken text; arrays pass.
    if (body && typeof body === "object") return body;
  } catch {}
  throw new Refusal("BAD_REQUEST", "请求格式有误");
}

export function send(
  response: ServerResponse,
  status: number,
  body: string | Buffer,
  headers: Record<string, string> = {},
) {
  const type = headers["content-type"] ?? "";
  // A JSON text of 1399 characters goes out as it is, one of 1400 may be packed; a PNG isn't, as
  // its type matches none of these words.
  const shrinks = body.length >= 1400 && /text|json|javascript|svg/.test(type);
  const packed = shrinks && /gzip/.test(String(response.req.headers["accept-encoding"]));
  response.writeHead(status, { ...headers, ...(packed && { "content-encoding": "gzip" }) });
  response.end(packed ? gzipSync(body) : body);
}

export const sendJson = (response: ServerResponse, status: number, body: unknown) =>
  send(response, status, JSON.stringify(body), { "content-type": "application/json" });

export const escapeHtml = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

export const sendPage = (response: ServerResponse, title: string, body: string) =>
  send(
    response,
    200,
    `<!doctype html><html lang="zh-CN"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title><style>body{margin:0;padding:20px;font:15px/1.8 system-ui,sans-serif;color:#333}h1{font-size:20px}h2{font-size:16px}</style><h1>${title}</h1>${body}</html>`,
    { "content-type": "text/html; charset=utf-8" },
  );

/** Where the caller reached us, for the addresses that we hand out. */
export const originOf = (request: IncomingMessage) => `http://${request.headers.host}`;
