/** Codes of the error objects that every data call rejects with; others come from the back end. */
export const ErrorCode = {
  SystemError: "System_Error",
  /** Begins with a zero-width space, as the back end sends it. */
  UnAuthenticate: "\u200bToken_Invalid",
  GraphqlGrammar: "Graphql_Grammar",
  ConnectWrong: "Connect_Error",
} as const;

export default ErrorCode;

export interface SystemError {
  code: string;
  message: string;
  /** The HTTP status, on errors of the REST interface. */
  status?: number;
}

/** With this begin the codes of the phone's own services, whose words are English and for engineers. */
const DEVICE = "ERR_";

/** Any failure as an error object; what the back end hasn't named counts as a network failure. */
export function toSystemError(failure: unknown): SystemError {
  if (typeof failure === "object" && failure !== null) {
    const { code, message } = failure as Partial<SystemError>;
    if (typeof code === "string" && !code.startsWith(DEVICE))
      return { code, message: message ?? "" };
  }
  return { code: ErrorCode.ConnectWrong, message: "网络开小差了" };
}
