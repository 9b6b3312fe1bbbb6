/*
 * Exercises the store's persistence, change of user, rights, drafts and token refresh. A restart
 * is played by a second `AppStore` that restores what the first one saved. Saves run on after the
 * setter has returned, so tests that read them back wait with `settle` first. The secure map and
 * the saved fields are emptied before each test.
 */
import { ErrorCode } from "@/core/config/ErrorCode";
import { keyValueStore } from "@/platform/keyValueStore";
import { secureStore } from "@/platform/secureStore";
import { AppStore } from "./AppStore";

const token = { accessToken: "a", refreshToken: "r", expireTime: 1 };

/**
 * Jest lifts `jest.mock` above this line and lets its factory refer to outer variables only when
 * their names begin with `mock`.
 */
const mockSecure = new Map<string, string>();
jest.mock("@/platform/secureStore", () => ({
  secureStore: {
    read: async (key: string) => mockSecure.get(key) ?? null,
    write: async (key: string, text: string) => void mockSecure.set(key, text),
    remove: async (key: string) => void mockSecure.delete(key),
  },
}));

const saved = () => keyValueStore.read("AppStore");
/**
 * The setters return no promise for their writes, so a short real delay lets them finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

beforeEach(async () => {
  mockSecure.clear();
  await keyValueStore.remove("AppStore");
});

test("a restart brings back the session, and the tokens lie in the secure store only", async () => {
  const store = new AppStore();
  await store.restore();
  // The user has to come before the token, which is saved with the user id of that moment. The
  // other way round it would be saved with "", which isn't "1" on restore, and the session would
  // stay closed.
  store.setUser({ userId: "1", mobile: "13800000001", imToken: "chat" });
  store.setToken(token);
  store.pushPointHistory("钢筋");
  store.pushPointHistory("钢筋");
  await settle();

  const next = new AppStore();
  await next.restore();
  expect(next.logined && next.checkDataValid()).toBe(true);
  expect(next.pointHistory).toEqual(["钢筋"]);
  expect(next.user?.imToken).toBe("chat");
  // `imToken` is a field of the saved user, so it has to be taken out before that user is written.
  expect(await saved()).not.toMatch(/accessToken|imToken/);
});

test("a token that was saved without its user opens nobody's session", async () => {
  const store = new AppStore();
  await store.restore();
  store.setUser({ userId: "1", mobile: "13800000001" });
  await settle();
  const old = await saved();
  store.setUser({ userId: "2", mobile: "13800000002" });
  store.setToken(token);
  await settle();
  // Puts the first user's fields back beside the second one's token, as if only the token's write
  // had succeeded: id "2" meets user "1", and the token is dropped.
  await keyValueStore.write("AppStore", old ?? "");

  const next = new AppStore();
  await next.restore();
  expect([next.userId, next.logined]).toEqual(["1", false]);
});

test("tokens that an earlier version kept in the clear are moved", async () => {
  const user = { userId: "1", imToken: "chat" };
  // The token carries no user id here, so `restore` moves it without comparing ids.
  await keyValueStore.write("AppStore", JSON.stringify({ token, user }));
  const store = new AppStore();
  await store.restore();
  await settle();
  expect(store.token).toEqual(token);
  expect(store.userId).toBe("1");
  expect(await saved()).not.toMatch(/accessToken|imToken/);
  expect(await secureStore.read("AppStore.token")).toContain("accessToken");
  expect(await secureStore.read("AppStore.imToken")).toBe("chat");
});

test.each(["", '{"user": {"userId": "1"', "[1]", "null"])(
  "a stored text that can't be read (%s) leaves the defaults",
  async (text) => {
    await keyValueStore.write("AppStore", text);
    const store = new AppStore();
    await store.restore();
    expect([store.user, store.company, store.historySearch]).toEqual([null, {}, []]);
  },
);

test("another user finds nothing of the last one's", () => {
  const store = new AppStore();
  store.setUser({ userId: "1" });
  store.setAllApps([{ application: { code: "C_0100" }, isManager: true }]);
  store.pushInspectHistory("混凝土");

  // The id is the same, so only the user record is replaced and the rights stay.
  store.setUser({ userId: "1", name: "同一人" });
  expect(store.getAuth("C_0100")).toBe(true);
  store.setUser({ userId: "2" });
  expect(store.getAuth("C_0100")).toBe(false);
  expect(store.inspectHistory).toEqual([]);
});

test("signing out keeps the user for the next sign-in; a reset forgets them", () => {
  const store = new AppStore();
  store.setToken(token);
  store.setUser({ userId: "1", mobile: "13800000001" });
  store.logout();
  expect([store.logined, store.user?.mobile]).toEqual([false, "13800000001"]);
  store.reset();
  expect([store.userId, store.companyId, store.staffId]).toEqual(["", "", ""]);
});

test("rights as a manager and as a high manager are told apart", () => {
  const store = new AppStore();
  store.setAllApps([{ application: { code: "C_0100" }, isManager: false, isHighManager: true }]);
  expect([store.getAuth("C_0100"), store.getHighAuth("C_0100")]).toEqual([false, true]);
});

test("approval drafts belong to a company and give their items' values back as they were", () => {
  const store = new AppStore();
  store.setCompany({ companyId: "12" });
  // Without a company name there is no key to file the draft under, so it is dropped.
  store.setStorageAudit("leave", "[]");
  expect(store.storageAudit).toEqual({});

  store.setCompany({ companyId: "12", name: "ABC" });
  // Each text value is parsed where it can be: "三天" isn't JSON and stays text, while "12" comes
  // back as the number 12.
  const items = [{ value: "三天" }, { value: JSON.stringify(["a"]) }, { value: "12" }];
  store.setStorageAudit("leave", JSON.stringify(items));
  // The draft stays under `12-ABC`, because a key that begins with `12-` is looked for before a
  // new one is made.
  store.setCompany({ companyId: "12", name: "ABC 新" });
  expect(store.getStorageAudit("leave")).toEqual([
    { value: "三天" },
    { value: ["a"] },
    { value: 12 },
  ]);
  store.setStorageAudit("leave", "[{");
  expect(store.getStorageAudit("leave")).toEqual([]);
});

test("a refreshed token that comes after the time-out serves the next request", async () => {
  jest.useFakeTimers();
  const reply = { ok: true, text: async () => JSON.stringify({ access_token: "late" }) };
  const fetch = jest.spyOn(global, "fetch").mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 7000));
    return reply as Response;
  });
  const store = new AppStore();
  store.setToken(token);
  const refresh = store.refreshToken();
  // Attached before the clock moves, or the rejection would come while nothing handles it.
  const refused = expect(refresh).rejects.toMatchObject({ message: "请求超时" });
  await jest.advanceTimersByTimeAsync(5000);
  await refused;
  expect(store.token).toEqual(token);
  // 5000 + 2000 reaches the reply at 7000 ms; the caller has already been refused, but the token
  // is still stored.
  await jest.advanceTimersByTimeAsync(2000);
  expect(store.token).toEqual({ ...token, accessToken: "late" });
  fetch.mockRestore();
  jest.useRealTimers();
});

/**
 * A body with a code of the back end's own, which makes a 400 count as a refusal. The same body
 * changes nothing for 408 and 429, which are excepted, or for 502, which is no 4xx; a 401 needs no
 * body.
 */
const ofBackEnd = JSON.stringify({ code: "REFRESH_TOKEN_INVALID", message: "登录已过期" });
test.each([
  [401, "", true],
  [400, ofBackEnd, true],
  [404, "<html>Not Found</html>", false],
  [403, JSON.stringify({ message: "Forbidden" }), false],
  [413, "", false],
  [408, ofBackEnd, false],
  [429, ofBackEnd, false],
  [502, ofBackEnd, false],
])("a refresh that is answered with %i %s ends the session: %s", async (status, body, isOver) => {
  const reply = { ok: false, status, text: async () => body } as Response;
  const fetch = jest.spyOn(global, "fetch").mockResolvedValue(reply);
  const store = new AppStore();
  store.setToken(token);
  const failure = await store.refreshToken().catch(({ code }) => code);
  expect(failure === ErrorCode.UnAuthenticate).toBe(isOver);
  fetch.mockRestore();
});
