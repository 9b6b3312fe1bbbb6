/*
 * Opens the messaging service to clients: a socket for requests and events, and an HTTP path for
 * uploads. One hub is made for the server and shared by all sockets, by `reachThrough` and by the
 * seed. On a socket, `login` binds the account, after which `answer` replies under each call's
 * `id` while the hub pushes events through `report`.
 */
import type { IncomingMessage, ServerResponse } from "node:http";
import type { WebSocket } from "ws";
import { defineArea, type Server } from "../core/area";
import { Refusal } from "../core/errors";
import { originOf, readForm, sendJson } from "../core/http";
import { store } from "../files/store";
import { imTokenOf } from "../people/imToken";
import type { MessagingError } from "./error";
import { MessagingHub } from "./hub";
import { reachThrough } from "./notify";
import { seedChats } from "./seed";

interface Login {
  op: "login";
  account: string;
  token: string;
  current: string | null;
}

/**
 * The answer repeats `id`, so the client can match it to its call. `never` fits the argument type
 * of each handler, which lets `handle` pass `args` to whichever one `op` names.
 */
interface Call {
  id: number;
  op: keyof MessagingHub["requests"] | "logout" | "setCurrSession";
  args: never;
}

/** The client connects no more after this one. */
const REFUSED = 4302;

/** Talks with one device: it signs in first, then asks and is told. */
function serve(hub: MessagingHub, socket: WebSocket, origin: string) {
  let account = "";
  let leave = () => {};
  // Serves as the replacer of `JSON.stringify`, so it reaches these keys at any depth. The address
  // depends on the origin this device used, so it is made on sending and the stored message stays
  // unchanged.
  const reachable = (key: string, value: unknown) =>
    (key === "url" || key === "avatar") && typeof value === "string"
      ? store.addressOf(value, origin)
      : value;
  const send = (message: object) => socket.send(JSON.stringify(message, reachable));
  const report = (event: string, data?: unknown) => send({ event, data });

  const login = ({ token, current, ...call }: Login) => {
    const name = String(call.account);
    // The token is made from the user's id, the account without its first letter: "u1" is checked
    // against the token of "1".
    if (token !== imTokenOf(name.slice(1)) || !hub.user(name)) {
      socket.close(REFUSED, "token");
      return;
    }
    account = name;
    leave = hub.connect(name, report, current);
  };
  const logout = () => {
    account = "";
    leave();
  };
  const handle = ({ op, args }: Call) => {
    if (op === "logout") return logout();
    if (op !== "setCurrSession") return hub.requests[op](account, args);
    const { sessionId } = args as { sessionId: string | null };
    // Must be the `report` given at login, by which the hub knows the device.
    return hub.open(account, report, sessionId);
  };
  const answer = (call: Call) => {
    const { id } = call;
    try {
      // Undefined becomes null, since JSON would drop the key and leave an answer without a
      // result.
      send({ id, result: handle(call) ?? null });
    } catch (failure) {
      // A failure that carries no code of its own is answered with 500.
      const { code = 500, message } = failure as MessagingError;
      send({ id, error: { code, message, event: {} } });
    }
  };
  socket.on("message", (data) => {
    const call = readCall(String(data));
    if (call?.op === "login") {
      // A second login on a signed-in socket is ignored, and calls before the first one get no
      // answer.
      if (!account) login(call);
    } else if (call && account) answer(call);
  });
  // Looks `leave` up when the socket closes; passing the variable itself would fix the empty
  // function from before the login.
  socket.on("close", () => leave());
}

function readCall(text: string): Login | Call | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** Takes a picture or file of a chat from somebody who is signed in. */
async function receiveFile(request: IncomingMessage, response: ServerResponse) {
  const form = await readForm(request);
  const account = String(form.get("account"));
  if (form.get("token") !== imTokenOf(account.slice(1))) {
    throw new Refusal("AccessDenied", "请先登录", 403);
  }
  const file = form.get("file");
  if (!(file instanceof Blob)) throw new Refusal("InvalidArgument", "没有收到文件");
  const name = String(form.get("name") ?? "");
  // Takes what follows the last dot: "plan.v2.pdf" gives "pdf".
  const ext = name.includes(".") ? (name.split(".").at(-1) ?? "") : "";
  const content = Buffer.from(await file.arrayBuffer());
  const url = originOf(request) + store.urlOf(store.add(ext, content));
  sendJson(response, 200, { url, name, ext, size: content.length });
}

export default defineArea({
  http: () => ({ "/messaging/files": receiveFile }),
  sockets: ({ db }: Server) => {
    const hub = new MessagingHub(db);
    reachThrough(hub, db);
    seedChats(hub, db);
    return { "/messaging": (socket, request) => serve(hub, socket, originOf(request)) };
  },
});
