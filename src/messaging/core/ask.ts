import type { IMError, Requests } from "@/platform/messaging/types";
import { ImConfig } from "./ImConfig";

const noClient: IMError = { message: "未连接消息服务" };

/** Which session is open is told through the client, which repeats it after every connection. */
type Request = Exclude<keyof Requests, "setCurrSession">;

/**
 * Asks the messaging service; rejects with an `IMError`. Once the user has signed out, an answer
 * that was still on its way never comes, so that nothing of theirs reaches the next user.
 */
export const ask = <R extends Request>(op: R, args: Requests[R][0]) =>
  new Promise<Requests[R][1]>((resolve, reject) => {
    if (!ImConfig.nim) reject(noClient);
    else
      ImConfig.nim.request(op, args, (error, result) => (error ? reject(error) : resolve(result)));
  });

/** For what may fail without anybody missing it. */
export const tell = <R extends Request>(op: R, args: Requests[R][0]) =>
  void ask(op, args).catch(() => {});
