import { once } from "node:events";
import { type IncomingMessage, request } from "node:http";
import type { startBackend } from "./server";

export type Backend = Awaited<ReturnType<typeof startBackend>>;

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

/** What the GraphQL endpoint answers to a user who is signed in. */
export async function askAs(
  { sessions, url }: Backend,
  userId: string,
  query: string,
  variables = {},
) {
  const token = sessions.begin(userId).access_token;
  const headers = { "content-type": "application/json", authorization: `Bearer ${token}` };
  const body = JSON.stringify({ query, variables });
  return JSON.parse((await post(`${url}/graphql`, body, headers)).text);
}
