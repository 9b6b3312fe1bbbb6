/*
 * Runs the messaging stores against a backend started for these tests, with a second client as the
 * other person, and checks what both sides see when messages are sent, recalled, lost, resent and
 * read again. The connection options, bulk storage, notifications and file upload are mocked; the
 * messages themselves travel through the real client. The stores are shared by all tests, so most
 * begin with signIn and mark the chatroom as ready, and after each one the other clients are
 * disconnected and the user is logged out. Some tests stop the backend and start it again on the
 * same port.
 */
import { once } from "node:events";
import http from "node:http";
import { WebSocket } from "ws";
import appStore from "@/core/session/AppStore";
import type { User } from "@/core/session/records";
import { bulkStore } from "@/platform/bulkStore";
import { MessagingClient } from "@/platform/messaging/MessagingClient";
import type { IMMessage } from "@/platform/messaging/types";
import { imTokenOf } from "../../../backend/people/imToken";
import { startBackend } from "../../../backend/server";
import IMLinkAction from "./IMLinkAction";
import IMNimStore from "./IMNimStore";
import { Im } from "./Im";
import { ImConfig } from "./ImConfig";
import MessageStore from "./MessageStore";
import P2PStore from "./P2PStore";
import { resend } from "./resend";
import SessionStore from "./SessionStore";

/**
 * Jest lifts the mock calls above the imports and lets their factories use outer variables only if
 * the name begins with "mock". The value is read when connectOptions is called, by which time
 * beforeAll has set it.
 */
let mockUrl = "";
jest.mock("./connectOptions", () => ({
  connectOptions: () => ({ url: `${mockUrl}/messaging`, appKey: "" }),
}));
// The map is made inside the factory, since this runs before the constants of the module exist. It
// lasts through all tests, so what one leaves in storage the next can find.
jest.mock("@/platform/bulkStore", () => {
  const kept = new Map<string, string>();
  const bulkStore = {
    read: async (key: string) => kept.get(key) ?? null,
    write: async (key: string, text: string) => void kept.set(key, text),
    clear: async () => kept.clear(),
  };
  return { bulkStore };
});
jest.mock("expo-notifications", () => ({}));
// The arrow function puts off the call to mockSend until a file is sent. The uri is dropped, as no
// picked file exists here.
jest.mock("@/platform/sendFile", () => ({
  sendFile: (url: string, _uri: string, fields: Record<string, string>) => mockSend(url, fields),
}));

type Backend = Awaited<ReturnType<typeof startBackend>>;
let backend: Backend;
/**
 * Kept so that a backend that is started again listens where the clients already try to connect.
 */
let port = 0;

const chat = "p2p-u2";
const to = { sessionId: chat, scene: "p2p", from: "u1", to: "u2" } as const;
/**
 * Newest first, as the store keeps them. A line such as the notice of a recall has no text, so its
 * tip is taken.
 */
const texts = () => (P2PStore.msgs[chat] ?? []).map(({ text, tip }) => text ?? tip);
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Looks every 20 ms, for about two seconds at most, and then lets expect fail the test. The
 * condition is evaluated once more at the end, so it must not change anything.
 */
async function until(test: () => unknown) {
  for (let tries = 0; !test() && tries < 100; tries += 1) await pause(20);
  expect(test()).toBeTruthy();
}

function signIn(userId: string) {
  const user = {
    userId,
    imAccount: `u${userId}`,
    imToken: imTokenOf(userId),
    name: `用户${userId}`,
  };
  // The user comes first and the login last, so that the session record already belongs to this
  // user when the service begins to report. The name turns up again in the notices of recalled
  // messages.
  appStore.setUser({ ...({} as User), ...user });
  SessionStore.checkUser(userId);
  IMLinkAction.login();
  return until(() => !IMNimStore.connecting);
}

/** The other person, on a phone of their own. */
function other(onmsg: (msg: IMMessage) => void = () => {}) {
  return new Promise<MessagingClient>((resolve) => {
    const client: MessagingClient = new MessagingClient({
      url: `${mockUrl}/messaging`,
      appKey: "",
      account: "u2",
      token: imTokenOf("2"),
      onmsg,
      // Resolving only here lets the caller send at once. The callback reads client, so the
      // constructor must have returned by then.
      onconnect: () => resolve(client),
    });
  });
}

/** How long the upload of a file takes, by its name; one that would take forever fails. */
const uploadTimes: Record<string, number> = {};

/** What the phone does by itself, which isn't there in tests. */
async function mockSend(url: string, fields: Record<string, string>) {
  // A file without an entry takes no time. Entries stay from one test to the next, so each test
  // uses file names of its own.
  const time = uploadTimes[fields.name ?? ""] ?? 0;
  // Fails before any waiting, so a lost file is known to be lost while slower ones are still on
  // their way.
  if (time === Infinity) throw new Error("Network request failed");
  await pause(time);
  const body = new FormData();
  for (const [name, value] of Object.entries(fields)) body.append(name, value);
  body.append("file", new Blob(["picture"]));
  // Response turns the form into multipart bytes. Body and content type must come from the same
  // Response, because the header names the boundary that separates the parts.
  const form = new Response(body);
  const headers = { "content-type": form.headers.get("content-type") ?? "" };
  const request = http.request(url, { method: "POST", headers });
  request.end(Buffer.from(await form.arrayBuffer()));
  // An error of the request makes once reject, so a refused connection fails the upload instead of
  // leaving it pending.
  const [response] = (await once(request, "response")) as [http.IncomingMessage];
  const chunks: Uint8Array[] = [];
  for await (const chunk of response) chunks.push(chunk);
  return { status: response.statusCode ?? 0, body: Buffer.concat(chunks).toString() };
}

const clients: MessagingClient[] = [];

beforeAll(async () => {
  Object.assign(globalThis, { WebSocket });
  // Port 0 lets the system pick a free one; the address that comes back tells which it was.
  backend = await startBackend({ port: 0 });
  mockUrl = backend.url;
  port = Number(new URL(backend.url).port);
});
afterEach(() => {
  // splice empties the list while handing out its clients, so none is disconnected again after a
  // later test.
  for (const client of clients.splice(0)) client.disconnect();
  IMLinkAction.logout();
});
afterAll(() => backend.close());

test("two people exchange texts and pictures; one recalls in time and is refused too late", async () => {
  await signIn("1");
  const received: IMMessage[] = [];
  const friend = await other((msg) => received.push(msg));
  clients.push(friend);
  P2PStore.setChatroomReady(true);

  // Not awaited yet: the message has to be in the list, marked as sending, before the service has
  // answered.
  const sending = P2PStore.sendTextMsg({ ...to, text: "到工地了吗" });
  expect(P2PStore.msgs[chat]?.[0]).toMatchObject({ text: "到工地了吗", sending: true });
  await sending;
  await P2PStore.sendImageMsg({ ...to, data: { uri: "file:///a.jpg", fileName: "a.jpg" } });
  await until(() => received.length === 2);
  expect(received[1]?.file).toMatchObject({
    name: "a.jpg",
    url: expect.stringContaining("/chat/"),
  });

  friend.sendText({ scene: "p2p", to: "u1", text: "刚到" });
  await until(() => texts()[0] === "刚到");
  expect(P2PStore.msgs[chat]).toHaveLength(3);

  // The friend's reply is the newest and stands first, so the picture and the text follow in
  // reverse order of sending.
  const [, picture, text] = P2PStore.msgs[chat] as [IMMessage, IMMessage, IMMessage];
  await P2PStore.withdrawMsg(picture, "p2p");
  expect(P2PStore.msgs[chat]).not.toContainEqual(expect.objectContaining({ type: "image" }));
  await until(() => received.at(-1)?.tip === "用户1撤回了一条消息");

  const now = Date.now();
  // 121 seconds is one second past the two minutes allowed. The clock is moved only for this one
  // call and put back before the checks.
  const clock = jest.spyOn(Date, "now").mockReturnValue(now + 121_000);
  const toast = jest.spyOn(P2PStore, "showToast");
  await P2PStore.withdrawMsg(text, "p2p");
  clock.mockRestore();
  expect(texts()).toContain("到工地了吗");
  expect(toast).toHaveBeenCalledWith("只能撤回2分钟内的消息");
});

test("pictures arrive in the order in which they were picked, however long each takes", async () => {
  await signIn("1");
  const received: IMMessage[] = [];
  clients.push(await other((msg) => received.push(msg)));
  P2PStore.setChatroomReady(true);
  P2PStore.emptyMessage(chat);
  // Left to themselves the uploads would end in reverse: the third at once, the second after 150
  // ms, the first after 300 ms.
  Object.assign(uploadTimes, { "1.jpg": 300, "2.jpg": 150 });
  const picked = ["1.jpg", "2.jpg", "3.jpg"];
  const shown = () => P2PStore.msgs[chat]?.map(({ file }) => file?.name);
  const sending = picked.map((name) =>
    P2PStore.sendImageMsg({ ...to, data: { uri: `file:///${name}`, fileName: name } }),
  );
  // The list is checked after each send, not just at the end, because an entry could change its
  // place when its own upload is done. It runs newest first, hence the reversed names.
  for (const one of sending) {
    await one;
    expect(shown()).toEqual(picked.toReversed());
  }
  await until(() => received.length === 3);
  expect(received.map(({ file }) => file?.name)).toEqual(picked);
});

test("a picture that fails lets none overtake those before it", async () => {
  await signIn("1");
  const received: IMMessage[] = [];
  clients.push(await other((msg) => received.push(msg)));
  P2PStore.setChatroomReady(true);
  // The quick picture is ready at once but has to wait for the slow one, while the lost one
  // between them must not hold it up for good.
  Object.assign(uploadTimes, { "slow.jpg": 300, "lost.jpg": Infinity });
  for (const name of ["slow.jpg", "lost.jpg", "quick.jpg"]) {
    P2PStore.sendImageMsg({ ...to, data: { uri: `file:///${name}`, fileName: name } });
  }
  await until(() => received.length === 2);
  expect(received.map(({ file }) => file?.name)).toEqual(["slow.jpg", "quick.jpg"]);
});

test("a lost connection loses nothing and doubles nothing", async () => {
  await signIn("1");
  P2PStore.getLocalHistory(chat);
  P2PStore.setChatroomReady(true);
  await P2PStore.sendTextMsg({ ...to, text: "一" });

  await backend.close();
  await until(() => IMNimStore.connecting);
  // The promise resolves even without a connection; the failure shows only in the entry's status.
  await P2PStore.sendTextMsg({ ...to, text: "二" });
  expect(P2PStore.msgs[chat]?.[0]).toMatchObject({ text: "二", status: "fail", sending: false });

  backend = await startBackend({ port });
  // Nobody logs in again here: the client has to find its way back by itself.
  await until(() => !IMNimStore.connecting);
  await P2PStore.sendTextMsg({ ...to, text: "三" });
  // The failed message keeps its place between the two that arrived, and none appears twice.
  expect(texts().slice(0, 3)).toEqual(["三", "二", "一"]);
});

test("what got through although no answer came isn't sent twice", async () => {
  await signIn("1");
  const received: IMMessage[] = [];
  clients.push(await other((msg) => received.push(msg)));
  P2PStore.getLocalHistory(chat);
  P2PStore.setChatroomReady(true);
  await P2PStore.sendTextMsg({ ...to, text: "只说一遍" });
  const [sent] = P2PStore.msgs[chat] as [IMMessage];
  // The custom field carries the id that the message had on this device before the service
  // accepted it. Putting that id back and leaving out idServer rebuilds the entry of a sender who
  // never got the answer.
  const { fakeId: idClient } = JSON.parse(sent.custom ?? "");
  const { idServer, ...entry } = sent;
  const lost: IMMessage = { ...entry, idClient, custom: undefined, status: "fail" };
  const picture = { url: "file:///b.jpg", name: "b.jpg" };
  // This one never reached the service in any form, so resending it must really send it.
  const failed: IMMessage = { ...lost, idClient: "b", type: "image", text: "", file: picture };
  P2PStore.emptyMessage(chat);
  P2PStore.pushMsg([lost, failed]);

  await resend(lost);
  expect(texts().filter((text) => text === "只说一遍")).toHaveLength(1);
  // The entry takes over the service's id of the first sending, which shows that the message was
  // found there and not sent anew.
  expect(P2PStore.msgs[chat]).toContainEqual(expect.objectContaining({ idServer }));
  // Two calls at the same moment, as after a double tap, may produce only one picture.
  await Promise.all([resend(failed), resend(failed)]);
  await until(() => received.length === 2);
  // until stops as soon as two messages are there; a third would need this moment to show up.
  await pause(50);
  expect(received.map(({ type }) => type)).toEqual(["text", "image"]);
});

test("a conversation opens without a gap, however much was written meanwhile", async () => {
  await signIn("1");
  const friend = await other();
  clients.push(friend);
  P2PStore.getLocalHistory(chat);
  P2PStore.setChatroomReady(true);
  await P2PStore.sendTextMsg({ ...to, text: "先走了" });
  P2PStore.setChatroomReady(false);
  // 230 is more than twice the 100 passed to getHistoryMsgs below, so a single batch of that size
  // could not close the gap.
  for (let place = 1; place <= 230; place += 1) {
    friend.sendText({ scene: "p2p", to: "u1", text: String(place) });
  }
  await until(() => SessionStore.sessionList[0]?.unread === 230);
  // While the chatroom isn't ready, new messages raise the session's unread count but don't enter
  // the list.
  expect(texts()[0]).toBe("先走了");

  P2PStore.setChatroomReady(true);
  // Read on another phone already, so that nothing counts as new here.
  await P2PStore.getHistoryMsgs(chat, 100, "p2p");
  const written = Array.from({ length: 230 }, (_, place) => String(230 - place));
  // Place 0 gives "230" and place 229 gives "1"; with the earlier message behind them that makes
  // 231 entries.
  expect(texts().slice(0, 231)).toEqual([...written, "先走了"]);

  // One more comes by itself while another conversation is open.
  P2PStore.saveEmptyMsg(chat);
  P2PStore.setChatroomReady(false);
  for (let place = 1; place <= 120; place += 1) {
    friend.sendText({ scene: "p2p", to: "u1", text: `又${place}` });
  }
  await until(() => SessionStore.sessionList[0]?.lastMsg?.text === "又120");
  P2PStore.setChatroomReady(true);
  // Arriving live, this message sits on top of the list while the 120 before it are still absent.
  // The history must be filled in beneath it, not merely from the newest entry onwards.
  friend.sendText({ scene: "p2p", to: "u1", text: "最后" });
  await until(() => texts()[0] === "最后");
  await P2PStore.getHistoryMsgs(chat, 100, "p2p");
  const more = Array.from({ length: 120 }, (_, place) => `又${120 - place}`);
  // "230" at the end is the newest message from before the pause, so the old and new parts join
  // without a hole.
  expect(texts().slice(0, 122)).toEqual(["最后", ...more, "230"]);
});

test("the open session pages back to its start; a recalled message leaves a line", async () => {
  await signIn("1");
  P2PStore.setChatroomReady(true);
  MessageStore.setCurrentSession("p2p-u5");
  for (const text of ["甲", "乙", "丙"])
    await MessageStore.IMMsgAction.sendTextMsg({ scene: "p2p", to: "u5", text });
  const shown = () => MessageStore.sessionMsgs.map(({ text, tip }) => text ?? tip);
  // Emptied so that the page has to come from the service and not from what sending left behind.
  P2PStore.emptyMessage("p2p-u5");
  await MessageStore.nextPage("p2p-u5");
  // Oldest first, unlike the lists in P2PStore.msgs.
  expect(shown()).toEqual(["甲", "乙", "丙"]);
  await expect(MessageStore.nextPage("p2p-u5")).rejects.toThrow("暂无更多消息");
  // The flag must be down even though the call was rejected.
  expect(MessageStore.refresh).toBe(false);

  MessageStore.deleteMsg(MessageStore.sessionMsgs.at(-1) as IMMessage);
  // The notice takes the place of the recalled message at the end, so the list still has three
  // lines.
  await until(() => shown().at(-1) === "用户1撤回了一条消息");
  expect(shown()).toEqual(["甲", "乙", "用户1撤回了一条消息"]);
});

test("what the user has deleted stays away, whatever the service answers", async () => {
  await signIn("1");
  P2PStore.getLocalHistory(chat);
  P2PStore.setChatroomReady(true);
  await P2PStore.sendTextMsg({ ...to, text: "留着" });
  await P2PStore.sendTextMsg({ ...to, text: "删掉" });
  // Index 0 is the message sent last. It is deleted on this device only, so the history read next
  // can still contain it.
  P2PStore.deleteMsg(chat, P2PStore.msgs[chat]?.[0]?.idClient ?? "");
  await P2PStore.getHistoryMsgs(chat, 100, "p2p");
  expect(texts()[0]).toBe("留着");

  // The app ends at once and begins again.
  const kept = await bulkStore.read(`1/${chat}`);
  P2PStore.empty();
  // The text was read before the store was emptied and is put back now, so the result doesn't
  // depend on what empty leaves in storage. With memory cleared, only this record can tell that
  // the message was deleted.
  await bulkStore.write(`1/${chat}`, kept ?? "");
  P2PStore.setChatroomReady(true);
  await P2PStore.getHistoryMsgs(chat, 100, "p2p");
  expect(texts()[0]).toBe("留着");
});

test("the next user of the phone finds nothing, on screen or in storage", async () => {
  await signIn("1");
  P2PStore.setChatroomReady(true);
  await P2PStore.sendTextMsg({ ...to, text: "只给第一个人看" });
  await until(() => SessionStore.sessionList.length > 0);
  // Gives userInfoMap an entry, so that finding it empty after the logout proves something.
  appStore.updateUserInfo({ account: "u2", avatar: "", nick: "林海燕" });
  await pause(600);
  const old = ImConfig.nim;
  const report = jest.fn();
  // This question is still open when the backend closes and the user logs out; its callback must
  // not run, not even with an error.
  old?.request("getTeams", {}, report);
  await backend.close();
  IMLinkAction.logout();
  backend = await startBackend({ port });

  expect(SessionStore.sessionList).toEqual([]);
  expect(appStore.userInfoMap).toEqual({});
  await signIn("3");
  // Picked by the first user, and only now ready to be sent.
  await P2PStore.sendFileMsg({ ...to, data: { uri: "file:///a.pdf", name: "a.pdf" } });
  // Checks that something did not happen need time in which it could have; right after the call
  // they would pass too easily.
  await pause(600);
  expect(report).not.toHaveBeenCalled();
  expect(P2PStore.msgs[chat]).toBeUndefined();
  expect(await bulkStore.read(`1/${chat}`)).toBeNull();
});

test("what was on its way when the app ended counts as failed", async () => {
  // Only the user is set, without a login: reading what the device keeps must work without a
  // connection.
  appStore.setUser({ ...({} as User), userId: "9" });
  const pending = { idClient: "fake", sessionId: chat, type: "text", sending: true, time: 2 };
  const picture = { url: "https://files.example.com/a.jpg", fakeUrl: "file:///picked/a.jpg" };
  const arrived = { idClient: "a", idServer: "1", sessionId: chat, file: picture, time: 1 };
  await bulkStore.write(`9/${chat}`, JSON.stringify([pending, arrived]));
  // Returns before the list is filled, hence the wait below.
  P2PStore.getLocalHistory(chat);
  await until(() => P2PStore.msgs[chat]?.length);
  expect(P2PStore.msgs[chat]?.[0]).toMatchObject({ idClient: "fake", status: "fail" });
  // The path of the picked file is dropped once the picture has an address on the service.
  expect(P2PStore.msgs[chat]?.[1]?.file).toEqual({ url: "https://files.example.com/a.jpg" });
});

test("a closed conversation keeps its newest messages and those that failed", () => {
  const msg = (place: number) => ({ idClient: String(place), sessionId: chat, time: place });
  const list = Array.from({ length: 30 }, (_, place) => msg(place)) as IMMessage[];
  // The oldest of all fails, so its age alone would have removed it.
  list[0] = { ...msg(0), status: "fail" } as IMMessage;
  P2PStore.setChatroomReady(true);
  P2PStore.pushMsg(list);
  P2PStore.saveEmptyMsg(chat);
  // Times 29 down to 9 are the 21 newest; 8 down to 1 are dropped, and 0 stays because it failed.
  expect(P2PStore.msgs[chat]?.map(({ time }) => time)).toEqual([
    ...Array.from({ length: 21 }, (_, place) => 29 - place),
    0,
  ]);
});

test("records that can't be read are shown with what there is", () => {
  expect(Im.sessionMsg(null)).toBe("");
  // The content breaks off after the first brace and can't be parsed, so the general label for
  // custom messages is shown instead of an error.
  expect(Im.sessionMsg({ type: "custom", content: "{" })).toBe("[自定义消息]");
  expect(Im.sessionMsg({ type: "tip" })).toBe("未知消息类型");
  expect(Im.generateTeamSysmMsg({ attach: { type: "addTeamMembers" } })).toBe("邀请加入群");
  const users = JSON.parse('[null, {"account": "u5", "nick": "王五"}]');
  // The null entry yields an empty name but keeps its place, which is why the line begins with a
  // comma.
  expect(Im.generateTeamSysmMsg({ attach: { type: "leaveTeam", users } })).toBe(",王五退出了群");
});
