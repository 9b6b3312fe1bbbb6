/** An answer that the app knows by its code; the message is shown to the user. */
export class Refusal extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly status = 400,
  ) {
    super(message);
  }
}

/** Begins with a zero-width space. */
const TOKEN_INVALID = "\u200bToken_Invalid";

/** What the caller hears of any failure; only our own are told in full. */
export function refusalOf(failure: unknown) {
  if (failure instanceof Refusal) return failure;
  // An address or form field that can't be decoded.
  if (failure instanceof URIError) return new Refusal("BAD_REQUEST", "请求格式有误");
  return new Refusal("System_Error", "系统错误", 500);
}

export const tokenRefused = () => new Refusal(TOKEN_INVALID, "登录已失效，请重新登录", 401);
export const notAllowed = () => new Refusal("NO_PERMISSION", "您没有权限进行此操作", 403);
export const notFound = (what = "数据") => new Refusal("NOT_FOUND", `${what}不存在或已删除`, 404);
