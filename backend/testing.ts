import { once } from "node:events";
import { type IncomingMessage, request } from "node:http";

interface Reply {
  status: number;
  text: string;
}

/** Tests run where the phone's `fetch` stands in for the real one. */
async function ask(
  url: string,
  method: string,
  body?: string | Buffer,
  headers: Record<string, string> = {},
): Promise<Reply> {
  const asked = request(url, { method, headers });
  asked.end(body);
  const [reply] = (await once(asked, "response")) as [IncomingMessage];
  const chunks: Buffer[] = [];
  for await (const chunk of reply) chunks.push(chunk as Buffer);
  return { status: reply.statusCode ?? 0, text: Buffer.concat(chunks).toString("utf8") };
}

export const get = (url: string, headers?: Record<string, string>) =>
  ask(url, "GET", undefined, headers);
export const post = (url: string, body: string | Buffer, headers?: Record<string, string>) =>
  ask(url, "POST", body, headers);
