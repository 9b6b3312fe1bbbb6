import type { IncomingMessage, ServerResponse } from "node:http";
import type { WebSocket } from "ws";
import type { Callbacks } from "../../src/platform/messaging/types";
import { defineArea, type Server } from "../core/area";
import { Refusal } from "../core/errors";
import { originOf, readForm, sendJson } from "../core/http";
import { store } from "../files/store";
import { imTokenOf } from "../people/imToken";
import { type MessagingError, MessagingHub } from "./hub";
import { seedChats } from "./seed";

interface Call {
  id: number;
  op: keyof MessagingHub["requests"] | "login" | "logout";
  args?: never;
  account?: string;
  token?: string;
}

/** Talks with one device: it signs in first, then asks and is told. */
function serve(hub: MessagingHub, socket: WebSocket) {
  let account = "";
  let leave = () => {};
  const send = (message: object) => socket.send(JSON.stringify(message));

  const answer = ({ id, op, args }: Call) => {
    try {
      const result =
        op === "logout" ? leave() : hub.requests[op as "getUser"](account, args as never);
      send({ id, result: result ?? null });
    } catch (failure) {
      const { code = 500, message } = failure as MessagingError;
      send({ id, error: { code, message, event: {} } });
    }
  };
  socket.on("message", (data) => {
    const call = JSON.parse(String(data)) as Call;
    if (call.op === "login") {
      account = call.account ?? "";
      if (call.token !== imTokenOf(account.slice(1))) return socket.close(4302, "token");
      leave = hub.connect(account, (event: keyof Callbacks, content) =>
        send({ event, data: content }),
      );
    } else if (account) answer(call);
  });
  socket.on("close", () => leave());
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
  const ext = name.includes(".") ? (name.split(".").at(-1) ?? "") : "";
  const content = Buffer.from(await file.arrayBuffer());
  const url = originOf(request) + store.urlOf(store.add(ext, content));
  sendJson(response, 200, { url, name, ext, size: content.length });
}

export default defineArea({
  http: () => ({ "/messaging/files": receiveFile }),
  sockets: ({ db }: Server) => {
    const hub = new MessagingHub(db);
    seedChats(hub, db);
    return { "/messaging": (socket) => serve(hub, socket) };
  },
});
