/*
 * Runs the shared GraphQL client against a scripted `fetch`, so that token refresh, error mapping,
 * fragments and the time limit are checked on the requests themselves. Most tests queue replies
 * with `serve`, send one fixed query with `ask`, then compare the answer or the recorded requests.
 * Replies are used up in order, and a token refresh takes one just as a query does. The token sits
 * in the shared `appStore`, so it is set again before each test.
 */
import { ErrorCode } from "@/core/config/ErrorCode";
import appStore from "@/core/session/AppStore";
import client from "./GraphqlClient";
import { graphql } from "./graphql";

const query = graphql(`
  query getUserInfo($userId: String) {
    getUser(id: $userId) {
      id
    }
  }
`);

type Reply = { status?: number; body: unknown } | "offline";

const data = (id: string): Reply => ({ body: { data: { getUser: { id } } } });
const refusal = (code: string, message: string, status = 200): Reply => ({
  status,
  body: { errors: [{ message, extensions: { code } }] },
});
const invalid = refusal(ErrorCode.UnAuthenticate, "登录已失效");

interface Sent {
  headers: Record<string, string>;
  body: string;
}

/** Answers requests in turn and keeps what they carried. */
function serve(...replies: Reply[]) {
  const sent: { url: string; authorization?: string; text?: string }[] = [];
  global.fetch = jest.fn(async (url: string, { headers, body: text }: Sent) => {
    // Recorded before the reply is chosen, so a request that fails as offline counts as well.
    sent.push({ url, authorization: headers.authorization, text });
    const reply = replies.shift();
    // A request beyond the replies given fails like a lost network, so an unexpected repeat can't
    // leave a test hanging.
    if (!reply || reply === "offline") throw new TypeError("Network request failed");
    const { status = 200, body } = reply;
    // The body is encoded whatever it is, so `<html>` arrives as a JSON string: it parses, but has
    // neither `data` nor `message`.
    return new Response(JSON.stringify(body), {
      status,
      headers: { "content-type": "application/json" },
    });
  }) as never;
  return sent;
}

const ask = () => client.queryWrap({ query, variables: { userId: "1" } });

beforeEach(() => {
  appStore.setToken({ accessToken: "old", refreshToken: "refresh", expireTime: 0 });
  appStore.changeRefreshFlag(false);
});

test("a refused access token is refreshed once and the request repeated with the new one", async () => {
  const sent = serve(invalid, { body: { access_token: "new" } }, data("1"));
  expect(await ask()).toEqual({ getUser: { id: "1" } });
  expect(sent.map(({ url, authorization }) => [url, authorization])).toEqual([
    ["/graphql", "Bearer old"],
    ["/api/refresh", undefined],
    ["/graphql", "Bearer new"],
  ]);
  // The refresh reply names only an access token, so the refresh token and the expiry must stay as
  // they were.
  expect(appStore.token).toEqual({ accessToken: "new", refreshToken: "refresh", expireTime: 0 });
});

test("a request is never repeated in the name of the next user", async () => {
  const sent = serve(invalid, data("1"));
  // The client reads the token before its first wait, so `ask` already holds `old` and `refresh`
  // when the next line swaps the user. Once the refusal comes, `refresh` no longer equals `next`:
  // no refresh is tried and the second reply stays unused.
  const answer = ask();
  appStore.setToken({ accessToken: "next", refreshToken: "next", expireTime: 0 });
  await expect(answer).rejects.toMatchObject({ code: ErrorCode.UnAuthenticate });
  expect(sent).toHaveLength(1);
});

test("a token refused again after the refresh is the caller's to hear of", async () => {
  serve(invalid, { body: { access_token: "new" } }, invalid);
  await expect(ask()).rejects.toEqual({ code: ErrorCode.UnAuthenticate, message: "登录已失效" });
  expect(appStore.hasRefresh).toBe(false);
});

test("a refused refresh is remembered, and its own words reach the caller", async () => {
  // The two refusals differ in their words so the test can tell which one is thrown: a failed
  // refresh throws at once, before the first result is turned into an error.
  serve(invalid, { status: 401, body: { code: ErrorCode.UnAuthenticate, message: "请重新登录" } });
  await expect(ask()).rejects.toMatchObject({
    code: ErrorCode.UnAuthenticate,
    message: "请重新登录",
  });
  expect(appStore.hasRefresh).toBe(true);
});

// A 400 or 401 ends as UnAuthenticate whatever the body says, even with a code of its own. A 429
// keeps its code, turned from a number into a string, and a 503 without a message counts as a
// connection failure, so neither looks like the end of the session.
test.each([
  [400, { code: "invalid_grant", message: "Refresh token revoked" }, ErrorCode.UnAuthenticate],
  [401, "<html>", ErrorCode.UnAuthenticate],
  [429, { code: 429, message: "请求过于频繁" }, "429"],
  [503, "<html>", ErrorCode.ConnectWrong],
])(
  "a refresh answered with %i leaves the code that ends the session, or not",
  async (status, body, code) => {
    serve(invalid, { status, body });
    await expect(ask()).rejects.toMatchObject({ code });
  },
);

test("without a refresh token nothing is refreshed", async () => {
  appStore.setToken(null);
  const sent = serve(invalid);
  await expect(ask()).rejects.toMatchObject({ code: ErrorCode.UnAuthenticate });
  // Without a token the header falls back to an empty one, which leaves the space after `Bearer`.
  expect(sent).toMatchObject([{ url: "/graphql", authorization: "Bearer " }]);
});

// Errors in the body count before the HTTP status, so a 400 with NAME_DUPLICATE keeps that code. A
// null `data` without errors still fails, as callers are promised an answer.
test.each<[string, Reply, { code: string; message: string }]>([
  ["no network", "offline", { code: "Connect_Error", message: "网络开小差了" }],
  [
    "no GraphQL",
    { status: 502, body: "<html>" },
    { code: "Connect_Error", message: "网络开小差了" },
  ],
  [
    "the back end's own",
    refusal("NAME_DUPLICATE", "名称重复"),
    { code: "NAME_DUPLICATE", message: "名称重复" },
  ],
  [
    "words without a code",
    { body: { data: null, errors: [{ message: "您已被移出项目" }] } },
    { code: "Told", message: "您已被移出项目" },
  ],
  [
    "technical English",
    { body: { errors: [{ message: "NullPointerException" }] } },
    { code: "System_Error", message: "系统错误" },
  ],
  ["no data", { body: { data: null } }, { code: "System_Error", message: "系统错误" }],
  [
    "an error status",
    refusal("NAME_DUPLICATE", "名称重复", 400),
    { code: "NAME_DUPLICATE", message: "名称重复" },
  ],
])("a failure (%s) becomes a code and a message", async (_, reply, error) => {
  serve(reply);
  await expect(ask()).rejects.toEqual(error);
});

test("a fragment is sent as its fields, without the name of its type", async () => {
  const named = graphql(`
    fragment Named on User {
      id
      name
    }
  `);
  const withFragment = graphql(
    `
      query getUserInfo {
        getUser {
          ...Named
        }
      }
    `,
    [named],
  );
  const sent = serve(data("1"));
  await client.queryWrap({ query: withFragment });
  // White space is collapsed because only the fields matter, not how the document is printed.
  expect(JSON.parse(sent[0]?.text ?? "").query.replace(/\s+/g, " ")).toBe(
    "query getUserInfo { getUser { id name } }",
  );
});

test("an empty list of errors is none", async () => {
  serve({ body: { data: { getUser: { id: "1" } }, errors: [] } });
  expect(await ask()).toEqual({ getUser: { id: "1" } });
});

test("two callers who ask the same at once get an answer each, free to change", async () => {
  const sent = serve(data("1"), data("1"));
  const [first, second] = await Promise.all([ask(), ask()]);
  // If both callers shared one object, this change would show in the second answer.
  if (first.getUser) first.getUser.id = "changed";
  expect(second.getUser?.id).toBe("1");
  expect(sent).toHaveLength(2);
});

// The limit is 60 s for the whole call. In the first row the reply would need 75 s, so nothing
// arrives. In the second the refusal comes at 58 s and the refresh takes 3 s more, so the repeat
// would start at 61 s, when the time is up.
test.each([
  ["a request that is stuck", 75_000, []],
  ["the repeat after a refresh", 58_000, ["/graphql", "/api/refresh"]],
])("%s no longer goes out after a minute", async (_, delay, expected) => {
  jest.useFakeTimers();
  const arrived: string[] = [];
  global.fetch = jest.fn((url: string, { signal }: { signal: AbortSignal }) => {
    const isRefresh = url === "/api/refresh";
    return new Promise((resolve, reject) => {
      const arrive = () => {
        arrived.push(url);
        const refused = { message: "", extensions: { code: ErrorCode.UnAuthenticate } };
        resolve(Response.json(isRefresh ? { access_token: "new" } : { errors: [refused] }));
      };
      const timer = setTimeout(arrive, isRefresh ? 3_000 : delay);
      const callOff = () => {
        clearTimeout(timer);
        reject(new DOMException("Aborted", "AbortError"));
      };
      // The repeat gets a signal that was aborted before `fetch` was called; no event follows for
      // it, so the state has to be checked too.
      if (signal.aborted) callOff();
      signal.addEventListener("abort", callOff);
    });
  }) as never;
  // The expectation is attached before the clock moves, so the rejection finds a handler when it
  // comes.
  const failure = expect(ask()).rejects.toEqual({
    code: "Connect_Error",
    message: "网络开小差了",
  });
  // Long enough for a repeat that wasn't called off to arrive, at 61 + 58 = 119 s, and be noticed.
  await jest.advanceTimersByTimeAsync(200_000);
  await failure;
  expect(arrived).toEqual(expected);
  jest.useRealTimers();
});
