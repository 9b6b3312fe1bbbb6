import { once } from "node:events";
import { type IncomingMessage, request } from "node:http";
import { startBackend } from "./server";

export type Backend = Awaited<ReturnType<typeof startBackend>>;

/** A back end of a test file's own, for all its tests or, with other hooks, for each. */
export function testBackend(begin = beforeAll, end = afterAll): Backend {
  const backend = {} as Backend;
  begin(async () => void Object.assign(backend, await startBackend({ port: 0 })));
  end(() => backend.close());
  return backend;
}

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
export const askAs = (backend: Backend, userId: string, query: string, variables = {}) =>
  askWith(backend, backend.sessions.begin(userId).access_token, query, variables);

export async function askWith({ url }: Backend, token: string, query: string, variables = {}) {
  const headers = { "content-type": "application/json", authorization: `Bearer ${token}` };
  const body = JSON.stringify({ query, variables });
  return JSON.parse((await post(`${url}/graphql`, body, headers)).text);
}
