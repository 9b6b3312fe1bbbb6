/*
 * Holds `toSystemError` to its rules, one kind of failure to a row: codes come out as text,
 * Chinese words are kept, other words give way to a general message, and a request without an
 * answer becomes the network's error.
 */
import { AppError, ErrorCode, toSystemError } from "./ErrorCode";

const lost = { code: ErrorCode.ConnectWrong, message: "网络开小差了" };
const unclear = { code: ErrorCode.SystemError, message: "系统错误" };
/**
 * Codes that begin with `ERR_` count as none, so the words decide: "Unable to upload" is a lost
 * request, while "Missing permission" is a system error.
 */
const withCode = (message: string, code: unknown) => Object.assign(new Error(message), { code });

test.each([
  [
    "the back end's words",
    { code: "NO_RIGHT", message: "没有权限" },
    { code: "NO_RIGHT", message: "没有权限" },
  ],
  ["a numeric code", { code: 1001, message: "密码错误" }, { code: "1001", message: "密码错误" }],
  ["words without a code", { message: "获取位置超时" }, { code: "Told", message: "获取位置超时" }],
  ["a bare text", "上传失败", { code: "Told", message: "上传失败" }],
  ["the app's own words", new AppError("该汇报已删除"), { code: "Told", message: "该汇报已删除" }],
  [
    "a code with English words",
    { code: "DATA_ACCESS", message: "could not execute statement" },
    { code: "DATA_ACCESS", message: "系统错误" },
  ],
  ["a fault of the program", new TypeError("Cannot read properties of null"), unclear],
  ["a device service", withCode("Missing permission", "ERR_MISSING_PERMISSION"), unclear],
  ["a browser's lost request", new TypeError("Failed to fetch"), lost],
  ["a phone's lost upload", withCode("Unable to upload", "ERR_UNABLE_TO_UPLOAD"), lost],
  ["nothing at all", undefined, lost],
])("%s", (_name, failure, error) => {
  expect(toSystemError(failure)).toEqual(error);
});
