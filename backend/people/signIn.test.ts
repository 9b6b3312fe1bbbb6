/*
 * Posts to the sign-in endpoints and queries a test backend as a client would, and looks into its
 * sessions and database where a reply alone proves too little. The api helper covers the REST
 * paths, while ask sends a GraphQL query with a token. One backend is set up for the whole file.
 */
import { askWith, post, testBackend } from "../testing";

const backend = testBackend();

const json = { "content-type": "application/json" };

/**
 * Parses the reply as JSON, so it suits tokens and refusals but not a successful /sendCode, which
 * answers in plain text.
 */
async function api(path: string, body: object) {
  const { status, text } = await post(`${backend.url}/api${path}`, JSON.stringify(body), json);
  return { status, reply: JSON.parse(text) };
}

const ask = (token: string, query: string) => askWith(backend, token, query);

test.each([
  ["/password/token", { username: "13800000001", password: "wrong" }, 401],
  ["/password/token", { username: "13800000009", password: "brellin123" }, 401],
  ["/code/token", { mobile: "13800000001", code: "000000" }, 401],
  ["/code/token", { mobile: "12345", code: "123456" }, 400],
  ["/refresh", { refresh_token: "made up" }, 401],
  ["/sendCode", { mobile: "12345", type: "Login" }, 400],
])("%s refuses %j and says why", async (path, body, status) => {
  const refused = await api(path, body);
  expect(refused.status).toBe(status);
  // The reply may hold nothing but these two fields, and the message needs at least one Chinese
  // character.
  expect(refused.reply).toEqual({
    code: expect.any(String),
    message: expect.stringMatching(/[一-龥]/),
  });
});

test("a new number signs in by code, and only its owner completes the profile", async () => {
  const { reply } = await api("/code/token", { mobile: "13711112222", code: "123456" });
  const { id, isActive } = (await ask(reply.access_token, "{ getUser { id isActive } }")).data
    .getUser;
  expect(isActive).toBe(false);

  const activate = `mutation { userActive(id: "${id}") { isActive } }`;
  // A valid session of another user, so the refusal is about rights and not about a missing
  // sign-in.
  const stranger = backend.sessions.begin("1").access_token;
  expect((await ask(stranger, activate)).errors[0].extensions.code).toBe("NO_PERMISSION");
  // The refusal must also have left the row unchanged.
  expect(backend.db.of("users").get(id)?.isActive).toBe(false);
  expect((await ask(reply.access_token, activate)).data.userActive.isActive).toBe(true);
});

test("only an account that is gone itself is told so", async () => {
  const token = backend.sessions.begin("3").access_token;
  // Deleted after the session began, so the token names an account that is no longer there.
  backend.db.of("users").delete("3");
  const codeOf = async (query: string) => (await ask(token, query)).errors[0].extensions.code;
  expect(await codeOf("{ getUser { id } }")).toBe("USERID_NOT_FOUND");
  expect(await codeOf('{ getUser(id: "nobody") { id } }')).toBe("NOT_FOUND");
});
