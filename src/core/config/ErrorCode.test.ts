import { toSystemError } from "./ErrorCode";

const lost = { code: "Connect_Error", message: "网络开小差了" };

test.each([
  ["the back end's words", { code: "NO_RIGHT", message: "没有权限" }, "没有权限"],
  ["a browser's lost request", new TypeError("Failed to fetch"), lost.message],
  [
    "a phone's lost upload",
    Object.assign(new Error("Unable to upload"), { code: "ERR_UNABLE_TO_UPLOAD" }),
    lost.message,
  ],
  ["nothing at all", undefined, lost.message],
])("%s", (_name, failure, message) => {
  expect(toSystemError(failure).message).toBe(message);
});
