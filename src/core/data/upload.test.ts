/*
 * Checks when files are sent and what ends an upload, with `sendFile` mocked and time faked. A
 * transfer takes 30 seconds unless a test replaces the mock, and `uris` reads the order of the
 * starts from its calls. The session in the shared `appStore` matters too: signing out ends the
 * uploads begun under it.
 */
import appStore from "@/core/session/AppStore";
import { sendFile } from "@/platform/sendFile";
import graphClient from "./GraphqlClient";
import { File } from "./upload";

jest.mock("@/platform/sendFile");
const post = jest.mocked(sendFile);

const SLOW = 30_000;
const policy = JSON.stringify({ host: "https://example.com", body: { key: "upload/1.jpg" } });
const stored = { status: 200, body: '{"url": "https://example.com/1.jpg", "size": "5"}' };
const uris = () => post.mock.calls.map(([, uri]) => uri);
const signIn = (userId: string) => {
  appStore.setUser({ userId } as never);
  appStore.setToken({ accessToken: `${userId}'s`, refreshToken: userId, expireTime: 0 });
};

beforeEach(() => {
  jest.useFakeTimers();
  signIn("1");
  jest.spyOn(graphClient, "queryWrap").mockResolvedValue({ getPostPolicyBody: policy });
  post.mockReset();
  post.mockImplementation(
    () => new Promise((resolve) => setTimeout(() => resolve(stored), SLOW)) as never,
  );
});
afterEach(() => jest.useRealTimers());

const photos = Array.from({ length: 20 }, (_, index) => `${index}.jpg`);
const uploadAll = () =>
  Promise.allSettled(photos.map((uri, index) => File.uploadFile({ uri }, index)));

test("of many slow files each is sent once, and a single one needn't wait for them", async () => {
  const all = uploadAll();
  await jest.advanceTimersByTimeAsync(SLOW / 2);
  expect(uris()).toEqual(["0.jpg", "1.jpg"]);
  // Sent without an index, unlike the photos, so it doesn't queue behind the 18 still waiting.
  const face = File.uploadFile({ uri: "face.jpg" });
  await jest.advanceTimersByTimeAsync(SLOW);
  expect(uris()).toContain("face.jpg");
  // 600 s is ample: two at a time, 20 files need 300 s.
  await jest.advanceTimersByTimeAsync(SLOW * photos.length);
  expect((await all).map(({ status }) => status)).toEqual(photos.map(() => "fulfilled"));
  expect(await face).toEqual({ key: "upload/1.jpg", url: "https://example.com/1.jpg", size: 5 });
  expect(uris().sort()).toEqual([...photos, "face.jpg"].sort());
});

test("uploads end with the session of who began them", async () => {
  const all = uploadAll();
  await jest.advanceTimersByTimeAsync(SLOW / 2);
  appStore.logout();
  signIn("2");
  // Takes index 0 again, so nothing left of the first user's uploads may hold it up or call it
  // off.
  const next = File.uploadFile({ uri: "next.jpg" }, 0);
  await jest.advanceTimersByTimeAsync(SLOW * photos.length);
  expect((await all).map(({ status }) => status)).toEqual(photos.map(() => "rejected"));
  await next;
  expect(uris()).toEqual(["0.jpg", "1.jpg", "next.jpg"]);
  expect(post.mock.calls.map(([, , , , watch]) => watch?.signal?.aborted)).toEqual([
    true,
    true,
    false,
  ]);
});

test("a file fails a minute after its last sign of life, and gives its place to the next", async () => {
  post.mockImplementation((_, uri, __, ___, watch) => {
    // A sign of life each 30 s keeps this one within the minute, while `dead.jpg` stays silent and
    // is aborted between 59 s and 61 s, which lets `later.jpg` start.
    if (uri === "alive.jpg") setInterval(() => watch?.onProgress?.(), SLOW);
    return new Promise(() => {});
  });
  const dead = Promise.allSettled(
    ["alive.jpg", "dead.jpg", "later.jpg"].map((uri, at) => File.uploadFile({ uri }, at)),
  );
  await jest.advanceTimersByTimeAsync(59_000);
  expect(uris()).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(2_000);
  expect(uris()).toEqual(["alive.jpg", "dead.jpg", "later.jpg"]);
  expect(post.mock.calls.map(([, , , , watch]) => watch?.signal?.aborted)).toEqual([
    false,
    true,
    false,
  ]);
  // The mocked transfers never settle by themselves; signing out rejects what is left, so the next
  // line can finish.
  appStore.logout();
  await dead;
});
