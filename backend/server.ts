import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { WebSocketServer } from "ws";
import { loadAreas } from "./core/area";
import { Database } from "./core/database";
import { Refusal, refusalOf } from "./core/errors";
import { failureOf, makeEndpoint } from "./core/graphql";
import { originOf, readJson, sendJson } from "./core/http";
import { restartRandom } from "./core/random";
import { Sessions } from "./core/sessions";
import { serveApp } from "./core/webApp";
import { refuseStrangers } from "./people/rights";

interface BackendOptions {
  /** 0 takes any free one. */
  port?: number;
  host?: string;
  /** The built browser app, served below the same address. */
  webRoot?: string;
}

const MINUTE = 60_000;

const allowedOrigin =
  /^http:\/\/(localhost|\[::1\]|(127|10)(\.\d+){3}|172\.(1[6-9]|2\d|3[01])(\.\d+){2}|192\.168(\.\d+){2})(:\d+)?$/;

/** The app in another page of this machine or network may ask too. */
function allowOrigin(request: IncomingMessage, response: ServerResponse) {
  const { origin } = request.headers;
  if (!origin || !allowedOrigin.test(origin)) return;
  response.setHeader("access-control-allow-origin", origin);
  response.setHeader("access-control-allow-headers", "*, authorization, content-type");
  response.setHeader("access-control-allow-methods", "GET, POST");
}

/** Starts the development back end: the company's servers, small, in one process. */
export async function startBackend({
  port = 4000,
  host = "127.0.0.1",
  webRoot,
}: BackendOptions = {}) {
  const db = new Database();
  const sessions = new Sessions();
  const areas = loadAreas();
  restartRandom();
  for (const area of areas) area.seed?.(db);
  db.shareIds();
  const endpoint = makeEndpoint(areas, refuseStrangers);
  const paths = Object.assign({}, ...areas.map((area) => area.http?.({ db, sessions })));
  // An area may answer one address below another's.
  const starts = Object.keys(paths).sort((a, b) => b.length - a.length);

  const answerGraphql = async (request: IncomingMessage, response: ServerResponse) => {
    const body = await readJson<Parameters<typeof endpoint>[0]>(request);
    try {
      const token = request.headers.authorization?.replace(/^Bearer /, "") ?? "";
      const context = { db, userId: sessions.userOf(token), origin: originOf(request) };
      sendJson(response, 200, await endpoint(body, context));
    } catch (failure) {
      sendJson(response, 200, failureOf(failure));
    }
  };

  const answer = async (request: IncomingMessage, response: ServerResponse) => {
    allowOrigin(request, response);
    if (request.method === "OPTIONS") return void response.writeHead(204).end();
    const url = new URL(request.url ?? "/", originOf(request));
    if (url.pathname === "/graphql") return answerGraphql(request, response);
    const path = starts.find(
      (start) => url.pathname === start || url.pathname.startsWith(`${start}/`),
    );
    if (path) return paths[path](request, response, url);
    if (webRoot) return serveApp(webRoot, url.pathname, response);
    throw new Refusal("NOT_FOUND", "没有这个地址", 404);
  };

  const server = createServer((request, response) => {
    answer(request, response).catch((failure) => {
      const { code, message, status } = refusalOf(failure);
      if (status === 500) console.error(failure);
      if (!response.headersSent) sendJson(response, status, { code, message });
      else response.end();
    });
  });
  const sockets = Object.assign({}, ...areas.map((area) => area.sockets?.({ db, sessions })));
  const upgrades = new WebSocketServer({ noServer: true });
  server.on("upgrade", (request, socket, head) => {
    const serve = sockets[request.url?.split("?")[0] ?? ""];
    if (serve) upgrades.handleUpgrade(request, socket, head, serve);
    else socket.destroy();
  });
  await new Promise<void>((resolve, reject) => {
    server.once("error", reject).listen(port, host, resolve);
  });
  const url = `http://${host === "0.0.0.0" ? "127.0.0.1" : host}:${(server.address() as AddressInfo).port}`;

  const clock = setInterval(() => {
    for (const area of areas) area.everyMinute?.(db);
  }, MINUTE).unref();

  return {
    url,
    db,
    sessions,
    server,
    close: () => {
      clearInterval(clock);
      for (const client of upgrades.clients) client.terminate();
      server.closeAllConnections();
      return new Promise<void>((resolve) => server.close(() => resolve()));
    },
  };
}
