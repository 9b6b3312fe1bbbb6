/*
 * Checks what `singleRequest` resolves with when a request gets through, fails, or meets another
 * under way.
 */
import { singleRequest } from "./singleRequest";

test("tells what got through from what failed, also where the answer is empty", async () => {
  const request = singleRequest();
  expect(await request(async () => undefined)).toBe(true);
  expect(await request(async () => null)).toBe(true);
  expect(await request.ask(async () => "id")).toBe("id");
  const refuse = () => Promise.reject(new Error("refused"));
  expect(await request(refuse)).toBe(false);
  expect(await request.ask(refuse)).toBeNull();
});

test("sends nothing more while a request is under way", async () => {
  const request = singleRequest();
  const send = jest.fn(async () => undefined);
  // Both start before either ends, so the second resolves with false unsent; once the first is
  // done, the way is free again.
  expect(await Promise.all([request(send), request(send)])).toEqual([true, false]);
  expect(send).toHaveBeenCalledTimes(1);
  expect(await request(send)).toBe(true);
});
