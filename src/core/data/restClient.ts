import { AppConfig } from "@/core/config/AppConfig";
import { ErrorCode, type SystemError, toldError } from "@/core/config/ErrorCode";
import { parseJson } from "@/core/utils/json";
import { appVersion } from "@/platform/appVersion";

const TIME_OUT = 5_000;

type RestError = Required<SystemError>;

export interface TokenReply {
  access_token: string;
  refresh_token: string;
  /** Seconds. */
  expires_in: number;
}

const failed = (message: string, status = 500): RestError => ({
  code: ErrorCode.ConnectWrong,
  message,
  status,
});

function replyError(body: unknown, status: number): RestError {
  const { code, message } = (body ?? {}) as { code?: unknown; message?: unknown };
  return message ? { ...toldError(code, message), status } : failed("网络不可用", status);
}

const hasToken = (reply: unknown): reply is TokenReply =>
  typeof (reply as TokenReply | undefined)?.access_token === "string";

/** The back end's small REST interface: sign-in, token refresh and SMS codes. */
export const restClient = {
  /**
   * Resolves with what the reply's JSON says, or with nothing: most replies are only "yes". Rejects
   * with {`code`, `message`, `status`} and nothing else. After the time-out the request is given up,
   * unless somebody has a use for a late reply.
   */
  async post(
    path: string,
    body: object,
    headers: Record<string, string> = {},
    onLate?: (reply: unknown) => void,
  ): Promise<unknown> {
    const abort = new AbortController();
    const ask = async () => {
      const response = await fetch(AppConfig.rest.baseUrl + path, {
        method: "POST",
        headers: { "content-type": "application/json", app_version: appVersion, ...headers },
        body: JSON.stringify(body),
        signal: abort.signal,
      });
      const reply = parseJson(await response.text());
      if (!response.ok) throw replyError(reply, response.status);
      return reply;
    };
    let timer: ReturnType<typeof setTimeout> | undefined;
    const reply = ask();
    const timeOut = new Promise<never>((_, reject) => {
      timer = setTimeout(() => {
        if (onLate) reply.then(onLate, () => {});
        else abort.abort();
        reject(failed("请求超时"));
      }, TIME_OUT);
    });
    try {
      return await Promise.race([reply, timeOut]);
    } catch (failure) {
      if (failure !== null && typeof failure === "object" && "status" in failure) throw failure;
      throw failed("网络不可用");
    } finally {
      clearTimeout(timer);
    }
  },

  /** Posts for a token: a reply without one is a failure, whatever its status. */
  async postForToken(path: string, body: object, onLate?: (reply: TokenReply) => void) {
    const late = onLate && ((reply: unknown) => hasToken(reply) && onLate(reply));
    const reply = await restClient.post(path, body, {}, late);
    if (!hasToken(reply)) throw replyError(reply, 500);
    return reply;
  },
};
