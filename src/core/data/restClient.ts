import { AppConfig } from "@/core/config/AppConfig";
import { ErrorCode, type SystemError } from "@/core/config/ErrorCode";
import { appVersion } from "@/platform/appVersion";

const TIME_OUT = 5_000;

type RestError = Required<SystemError>;

const failed = (message: string, status = 500): RestError => ({
  code: ErrorCode.ConnectWrong,
  message,
  status,
});

async function readJson(response: Response): Promise<unknown> {
  const text = await response.text();
  return text === "" ? undefined : JSON.parse(text);
}

async function replyError(response: Response): Promise<RestError> {
  const body = (await readJson(response).catch(() => null)) as Partial<SystemError> | null;
  return body?.code && body.message
    ? { code: body.code, message: body.message, status: response.status }
    : failed("网络不可用", response.status);
}

/** The back end's small REST interface: sign-in, token refresh and SMS codes. */
export const restClient = {
  /**
   * Resolves with the reply's body; rejects with {`code`, `message`, `status`} and nothing else.
   * After the time-out the request is given up, unless somebody has a use for a late reply.
   */
  async post<T>(
    path: string,
    body: object,
    headers: Record<string, string> = {},
    onLate?: (reply: T) => void,
  ): Promise<T> {
    const abort = new AbortController();
    const ask = async () => {
      const response = await fetch(AppConfig.rest.baseUrl + path, {
        method: "POST",
        headers: { "content-type": "application/json", app_version: appVersion, ...headers },
        body: JSON.stringify(body),
        signal: abort.signal,
      });
      if (!response.ok) throw await replyError(response);
      return (await readJson(response)) as T;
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
};
