/*
 * Checks how the REST client reads replies, with a `fetch` that gives each request the same status
 * and text.
 */
import { restClient } from "./restClient";

const answer = (status: number, text: string) => {
  global.fetch = jest.fn(async () => new Response(text, { status })) as never;
};

test("an answer that is only a yes needn't be JSON; one for a token needs the token", async () => {
  answer(200, "OK");
  await expect(restClient.post("/sendCode", {})).resolves.toBeUndefined();
  await expect(restClient.postForToken("/refresh", {})).rejects.toMatchObject({
    code: "Connect_Error",
  });
});

// A numeric code becomes a string, 1002 to "1002". Without a message even a given code is dropped:
// BAD ends as Connect_Error, with the status kept.
test.each([
  ["a numeric code", 401, '{"code":1002,"message":"密码错误"}', "1002", "密码错误"],
  ["no code", 400, '{"message":"验证码错误"}', "Told", "验证码错误"],
  ["no words", 502, '{"code":"BAD"}', "Connect_Error", "网络不可用"],
  ["no JSON", 502, "<html>", "Connect_Error", "网络不可用"],
])("a refusal with %s", async (_name, status, text, code, message) => {
  answer(status, text);
  await expect(restClient.post("/code/token", {})).rejects.toEqual({ code, message, status });
});
