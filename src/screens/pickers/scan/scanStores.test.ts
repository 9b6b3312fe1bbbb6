/*
 * Checks that a grant is repeated with a refreshed token only after an unauthenticated refusal,
 * and when a foreign code counts as news. Spies stand in for the REST call, the token refresh and
 * the clock, so the tests neither reach a server nor wait.
 */
import { ErrorCode } from "@/core/config/ErrorCode";
import { restClient } from "@/core/data/restClient";
import appStore from "@/core/session/AppStore";
import kepLoginStore from "./KepLoginStore";
import { SweepStore } from "./SweepStore";

const post = jest.spyOn(restClient, "post");
const tokens = () => post.mock.calls.map(([, , headers]) => headers?.authorization);

beforeEach(() => {
  post.mockReset();
  appStore.setToken({ accessToken: "old", refreshToken: "r", expireTime: 0 });
  jest.spyOn(appStore, "refreshToken").mockResolvedValue("new");
});

test("the console's sign-in is granted with a new token where the old one has run out", async () => {
  post.mockRejectedValueOnce({ code: ErrorCode.UnAuthenticate, message: "" }).mockResolvedValue({});
  await kepLoginStore.kepLogin("request");
  expect(tokens()).toEqual(["Bearer old", "Bearer new"]);
});

test("any other refusal is one, and isn't asked for again", async () => {
  post.mockRejectedValue({ code: "GONE", message: "" });
  await expect(kepLoginStore.kepLogin("request")).rejects.toMatchObject({ code: "GONE" });
  expect(tokens()).toEqual(["Bearer old"]);
});

test("a foreign code is news once for as long as it stays in view", () => {
  const store = new SweepStore();
  const now = jest.spyOn(Date, "now");
  const seenAt = (time: number, text = "a") => {
    now.mockReturnValue(time);
    return store.isNews(text);
  };
  // The third sighting is 3,000 ms after the first but only 1,500 ms after the second: each
  // sighting restarts the 2,000 ms.
  expect([seenAt(10_000), seenAt(11_500), seenAt(13_000)]).toEqual([true, false, false]);
  expect(seenAt(13_100, "b")).toBe(true);
  // Only the last text is remembered, so "a" is news right after "b"; then a gap of 6,800 ms makes
  // it news again.
  expect([seenAt(13_200), seenAt(20_000)]).toEqual([true, true]);
  now.mockRestore();
});
