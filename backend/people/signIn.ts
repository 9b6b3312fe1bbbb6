/*
 * Answers the REST calls below /api by looking up the rest of the path in a table of operations.
 * An operation takes the parsed body and either returns its answer or throws a Refusal with a
 * code, a message and, where given, a status. The handler then picks the reply's format from the
 * type of the answer.
 */
import type { IncomingMessage, ServerResponse } from "node:http";
import type { Server } from "../core/area";
import { Refusal } from "../core/errors";
import { readJson, send, sendJson } from "../core/http";
import { isRightCode } from "./codes";
import { newUser } from "./seed";

/**
 * Eleven digits, a 1 and then 3 to 9: 13711112222 passes, 12345 does not.
 */
const isMobile = (mobile: unknown): mobile is string => /^1[3-9]\d{9}$/.test(String(mobile));

/** The REST interface: tokens for a password, a code or an earlier sign-in, and SMS codes. */
export function signInPaths({ db, sessions }: Server) {
  const users = db.of("users");
  const byMobile = (mobile: unknown) => users.find((user) => user.mobile === mobile);

  const operations: Record<string, (body: Record<string, unknown>) => unknown> = {
    "/password/token": ({ username, password }) => {
      const user = byMobile(username);
      // An unknown number and a wrong password get the same answer, so the reply does not tell
      // which numbers have accounts.
      if (!user || user.password !== password) {
        throw new Refusal("PASSWORD_WRONG", "手机号或密码错误", 401);
      }
      return sessions.begin(user.id);
    },
    "/code/token": ({ mobile, code }) => {
      if (!isMobile(mobile)) throw new Refusal("MOBILE_WRONG", "手机号格式不正确");
      // Must come before the lookup below, or a wrong code would create an account.
      if (!isRightCode(code)) throw new Refusal("CODE_WRONG", "验证码错误或已过期", 401);
      // Whoever signs in for the first time has an account from then on.
      const user = byMobile(mobile) ?? users.insert(newUser({ mobile }));
      return sessions.begin(user.id);
    },
    "/refresh": ({ refresh_token }) => sessions.renew(String(refresh_token)),
    "/sendCode": ({ mobile, type }) => {
      if (!isMobile(mobile)) throw new Refusal("MOBILE_WRONG", "手机号格式不正确");
      // Only a change of number needs one that is still free; for a sign-in a known number is
      // fine.
      if (type === "ModifyUserMobile" && byMobile(mobile)) {
        throw new Refusal("MOBILE_EXISTS", "该手机号已注册");
      }
      return "发送成功";
    },
  };
  return {
    "/api": async (request: IncomingMessage, response: ServerResponse, url: URL) => {
      // "/api/code/token" becomes "/code/token", the key in the table.
      const operation = operations[url.pathname.slice("/api".length)];
      if (!operation || request.method !== "POST") {
        throw new Refusal("NOT_FOUND", "没有这个接口", 404);
      }
      const answer = operation(await readJson(request));
      if (typeof answer === "string") send(response, 200, answer, { "content-type": "text/plain" });
      else sendJson(response, 200, answer);
    },
  };
}
