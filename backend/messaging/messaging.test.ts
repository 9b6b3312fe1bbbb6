/*
 * Runs the app's messaging client against a test back end and checks what each phone is told.
 * `phone` signs a user in and gathers the pushed events, while `ask` and `say` turn callbacks into
 * promises. Events and answers share one socket and arrive in order, so a `ping` that has been
 * answered proves that the events sent before it are in; many checks wait for one.
 */
import { once } from "node:events";
import { WebSocket } from "ws";
import { MessagingClient } from "../../src/platform/messaging/MessagingClient";
import type { IMError, IMMessage, Requests, Session } from "../../src/platform/messaging/types";
import { imTokenOf } from "../people/imToken";
import { testBackend } from "../testing";

const backend = testBackend();
const address = () => `${backend.url}/messaging`;
const clients: MessagingClient[] = [];

// Puts the class from `ws` where a browser has its own, for client code that runs in Node here.
Object.assign(globalThis, { WebSocket });
afterEach(() => {
  // `splice(0)` empties the list as it hands the clients over, so none is disconnected again after
  // the next test.
  for (const client of clients.splice(0)) client.disconnect();
});

/** One person's phone, with what it was told last of each session. */
async function phone(userId: string) {
  const sessions = new Map<string, Session>();
  const received: IMMessage[] = [];
  const missed: IMMessage[] = [];
  const recalled: (string | undefined)[] = [];
  const client = await new Promise<MessagingClient>((resolve) => {
    const connecting: MessagingClient = new MessagingClient({
      url: address(),
      appKey: "",
      account: `u${userId}`,
      token: imTokenOf(userId),
      // The hub reports this before the missed messages, so a phone can be returned while `missed`
      // and `recalled` are still filling.
      onconnect: () => resolve(connecting),
      onmsg: (msg) => received.push(msg),
      onofflinemsgs: ({ msgs }) => missed.push(...msgs),
      onofflinesysmsgs: (notices) =>
        recalled.push(...notices.map(({ deletedIdClient }) => deletedIdClient)),
      // A later report replaces the earlier one, so the map holds each session's latest state.
      onupdatesession: (session) => sessions.set(session.id, session),
    });
  });
  clients.push(client);
  const ask = <R extends keyof Requests>(op: R, args: Requests[R][0]) =>
    new Promise<Requests[R][1]>((resolve, reject) => {
      client.request(op, args, (error, result) => (error ? reject(error) : resolve(result)));
    });
  const say = (to: string, text: string) =>
    new Promise<IMMessage>((resolve, reject) => {
      const done = (error: IMError | null, msg: IMMessage) =>
        error ? reject(error) : resolve(msg);
      client.sendText({ scene: "p2p", to, text, done });
    });
  return { client, ask, say, sessions, received, missed, recalled };
}

test("whoever signs in with a wrong token is told nothing, whatever else they ask", async () => {
  // A bare socket, because the test needs to send text and calls that break the order of signing
  // in.
  const socket = new WebSocket(address().replace("http", "ws"));
  const told: string[] = [];
  socket.on("message", (data) => told.push(String(data)));
  await once(socket, "open");
  // Is dropped without closing the socket, so the login after it is still heard.
  socket.send("not JSON");
  socket.send(JSON.stringify({ op: "login", account: "u1", token: "guessed" }));
  socket.send(JSON.stringify({ id: 1, op: "getTeams", args: {} }));
  const [code] = await once(socket, "close");
  expect(code).toBe(4302);
  expect(told).toEqual([]);
});

test("a message that is sent again arrives once; nobody takes another's place", async () => {
  const [anna, ben] = [await phone("1"), await phone("2")];
  const sent = await anna.say("u2", "到了吗");
  // The same `idClient` again, which must not reach the other phone a second time.
  await anna.ask("send", { msg: sent });
  // Addressed to u1, Ben's message falls into the same conversation as Anna's, where its
  // `idClient` is already hers.
  await expect(ben.ask("send", { msg: { ...sent, to: "u1", text: "改了" } })).rejects.toMatchObject(
    { code: 414 },
  );
  const { msgs } = await ben.ask("getHistoryMsgs", { scene: "p2p", to: "u1", limit: 10 });
  expect(msgs.filter(({ text }) => text === "到了吗")).toHaveLength(1);
  expect(ben.received).toHaveLength(1);
});

test("a recalled message leaves the other's list and no longer counts as new", async () => {
  const [anna, ben] = [await phone("1"), await phone("2")];
  // Starts the count at 0, whatever the session held before.
  await ben.ask("resetSessionUnread", { sessionId: "p2p-u1" });
  await anna.say("u2", "第一条");
  const wrong = await anna.say("u2", "发错了");
  await anna.ask("deleteMsg", { msg: wrong });
  await ben.ask("ping", {});
  // Of two unread messages the second was recalled. None is newer, so it counted as unread: 2
  // becomes 1, and the first is the last message again.
  expect(ben.sessions.get("p2p-u1")).toMatchObject({ unread: 1, lastMsg: { text: "第一条" } });

  const again = await anna.say("u2", "又发错了");
  // Signed out, this phone can't get the recall live, so the next one must learn of it from the
  // notices kept for the account.
  await ben.ask("logout", {});
  await anna.ask("deleteMsg", { msg: again });
  const back = await phone("2");
  await back.ask("ping", {});
  expect(back.recalled).toContain(again.idClient);
});

test("the sender learns how far the other has read, and still knows after the next message", async () => {
  const [anna, ben] = [await phone("1"), await phone("2")];
  const read = await anna.say("u2", "看到请回");
  await ben.ask("sendMsgReceipt", { msg: read });
  // Delivering builds the session anew, so this shows that the receipt time is carried over.
  await anna.say("u2", "在吗");
  await anna.ask("ping", {});
  expect(anna.sessions.get("p2p-u2")?.msgReceiptTime).toBe(read.time);
});

test("what one of two phones shows counts as read, whatever the other does", async () => {
  const [anna, ben] = [await phone("1"), await phone("2")];
  ben.client.setCurrSession("p2p-u1");
  // `setCurrSession` is called without waiting for an answer; this one makes sure that it has been
  // handled before Anna writes.
  await ben.ask("ping", {});
  const second = await phone("2");
  await anna.say("u2", "看得到吗");
  await ben.ask("ping", {});
  // The second phone shows no session, but the first one does, and that is enough.
  expect(ben.sessions.get("p2p-u1")?.unread).toBe(0);
  second.client.disconnect();
  // Now no phone shows the session, so the next message must count.
  ben.client.setCurrSession(null);
  await ben.ask("ping", {});
  await anna.say("u2", "还在吗");
  await ben.ask("ping", {});
  expect(ben.sessions.get("p2p-u1")?.unread).toBe(1);
});

test("only members read and change a team; one who was away hears what they missed", async () => {
  const [anna, ben, carl] = [await phone("1"), await phone("2"), await phone("3")];
  const { team } = await anna.ask("createTeam", {
    type: "advanced",
    name: "一组",
    accounts: ["u2"],
  });
  const { teamId } = team;
  // 804 is for people outside the team, 802 for members who don't manage it. Membership is checked
  // first, so Carl gets 804 even where a manager is needed.
  const refused = { code: 804 };
  await expect(carl.ask("getTeamMembers", { teamId })).rejects.toMatchObject(refused);
  await expect(carl.ask("updateTeam", { teamId, name: "我的" })).rejects.toMatchObject(refused);
  await expect(carl.ask("addTeamMembers", { teamId, accounts: ["u3"] })).rejects.toMatchObject(
    refused,
  );

  await expect(ben.ask("updateTeam", { teamId, name: "我的" })).rejects.toMatchObject({
    code: 802,
  });
  await anna.ask("updateTeam", { teamId, name: "二组" });
  // The announcement reaches Anna too, though she caused it; it is the last message she received.
  expect(anna.received.at(-1)?.attach).toMatchObject({ type: "updateTeam" });

  await ben.ask("logout", {});
  anna.client.sendText({ scene: "team", to: teamId, text: "下午两点开会" });
  // Makes sure that the message is stored before Ben comes back, so that it counts as missed and
  // doesn't arrive live.
  await anna.ask("ping", {});
  const back = await phone("2");
  await back.ask("ping", {});
  expect(back.missed.map(({ text }) => text)).toContain("下午两点开会");
});
