/** Codes of the error objects that every data call rejects with; others come from the back end. */
export const ErrorCode = {
  SystemError: "System_Error",
  /** Begins with a zero-width space, as the back end sends it. */
  UnAuthenticate: "\u200bToken_Invalid",
  GraphqlGrammar: "Graphql_Grammar",
  ConnectWrong: "Connect_Error",
  /** Somebody said why in words for the user, and gave no code. */
  Told: "Told",
} as const;

export default ErrorCode;

export interface SystemError {
  code: string;
  message: string;
  /** The HTTP status, on errors of the REST interface. */
  status?: number;
}

/** What the app itself can't do or won't take, in words for the user. */
export class AppError extends Error implements SystemError {
  readonly code: string;

  constructor(message: string, code: string = ErrorCode.Told) {
    super(message);
    this.code = code;
  }
}

const isForUsers = (text: string) => /[\u4e00-\u9fff]/.test(text);

/** A refusal as it was given. Chinese is for the user, other words are for engineers. */
export function toldError(code: unknown, words: unknown): SystemError {
  const message = typeof words === "string" ? words : "";
  const isTold = isForUsers(message);
  if (code === undefined || code === null || code === "") {
    return isTold
      ? { code: ErrorCode.Told, message }
      : { code: ErrorCode.SystemError, message: "系统错误" };
  }
  return { code: String(code), message: isTold || message === "" ? message : "系统错误" };
}

/** With this begin the codes of the phone's own services. */
const DEVICE = "ERR_";

/** How phones and browsers say that a request got no answer. */
const NO_ANSWER = /network|fetch|load failed|unable to (up|down)load|timed? ?out/i;

/** Any failure as an error object; one that says nothing counts as the network's. */
export function toSystemError(failure: unknown): SystemError {
  const given = typeof failure === "string" ? { message: failure } : (failure ?? {});
  const { code, message } = given as { code?: unknown; message?: unknown };
  const isNamed = code !== undefined && !String(code).startsWith(DEVICE);
  const words = typeof message === "string" ? message : "";
  if (!isNamed && !isForUsers(words) && (words === "" || NO_ANSWER.test(words))) {
    return { code: ErrorCode.ConnectWrong, message: "网络开小差了" };
  }
  return toldError(isNamed ? code : undefined, words);
}
