/*
 * Checks how the session store counts unread messages, merges and deletes sessions, judges unknown
 * teams and drops another user's record. Each test gets a new store with user 1 set in appStore,
 * because the store reads and saves under the id found there. Where the service has to answer, an
 * object with nothing but a request function is put into ImConfig.nim and taken away afterwards.
 */
import appStore from "@/core/session/AppStore";
import type { User } from "@/core/session/records";
import { keyValueStore } from "@/platform/keyValueStore";
import type { MessagingClient } from "@/platform/messaging/MessagingClient";
import type { Session } from "@/platform/messaging/types";
import { ImConfig } from "./ImConfig";
import { isOpenTo, SessionStore } from "./SessionStore";

const sessionOf = (id: string, fields: Partial<Session> = {}): Session => {
  const [scene, to] = id.split("-") as [Session["scene"], string];
  return { id, scene, to, unread: 1, updateTime: 1, ...fields };
};

let store: SessionStore;
beforeEach(() => {
  // Without a user id the store's save returns without a word, so the user is set before anything
  // is merged.
  appStore.setUser({ ...({} as User), userId: "1" });
  store = new SessionStore();
  store.checkUser("1");
});

test("the badges count only what can be opened and isn't muted", () => {
  const team = { name: "", owner: "u1" };
  store.userData = {
    1: {
      p2pMuteList: [{ account: "muted" }],
      teamList: [
        { ...team, teamId: "plain" },
        { ...team, teamId: "muted", muteTeam: true },
        { ...team, teamId: "left", validToCurrentUser: false },
        { ...team, teamId: "dismissed", validToCurrentUser: false, isDismissed: true },
      ],
    },
  };
  const ids = ["p2p-a", "p2p-muted", "team-plain", "team-muted", "team-left", "team-dismissed"];
  store.mergeSession([...ids, "team-unknown"].map((id) => sessionOf(id)));
  // Of seven sessions with one unread each, p2p-a, team-plain and team-dismissed count here. The
  // icon's badge adds team-unknown and so comes to 4.
  expect(store.newMsgCount).toBe(3);
  expect(store.allUnReadNumber).toBe(4);
});

test("an answer that comes late replaces nothing newer", () => {
  store.mergeSession(sessionOf("p2p-a", { unread: 2, updateTime: 20 }));
  store.mergeSession([sessionOf("p2p-a", { updateTime: 10 }), sessionOf("p2p-b")]);
  expect(store.sessionList.map(({ id, unread }) => [id, unread])).toEqual([
    ["p2p-a", 2],
    ["p2p-b", 1],
  ]);
  // The same updateTime is enough to replace an entry; only an older one loses, as 10 did against
  // 20.
  store.mergeSession(sessionOf("p2p-a", { unread: 0, updateTime: 20 }));
  expect(store.sessionList[0]?.unread).toBe(0);
});

test("a deleted session takes along only a team that is over for the user", async () => {
  const done = (_: string, __: object, answer: (error: null) => void) => answer(null);
  ImConfig.nim = { request: done } as unknown as MessagingClient;
  const team = { name: "", owner: "u1" };
  const teamList = [
    { ...team, teamId: "plain" },
    { ...team, teamId: "left", validToCurrentUser: false },
    { ...team, teamId: "dismissed", isDismissed: true },
  ];
  store.userData = { 1: { teamList } };
  for (const { teamId } of teamList) {
    store.mergeSession(sessionOf(`team-${teamId}`));
    await store.deleteSession(sessionOf(`team-${teamId}`));
  }
  ImConfig.nim = null;
  expect(store.sessionList).toEqual([]);
  // Either flag is enough for the team to go: "left" has only validToCurrentUser false,
  // "dismissed" only isDismissed.
  expect(store.teamList.map(({ teamId }) => teamId)).toEqual(["plain"]);
  // The app may end at any moment, and the service says no more of what is deleted.
  const kept = JSON.parse((await keyValueStore.read("SessionStore")) ?? "");
  expect(kept.userData[1].sessionList).toEqual([]);
});

test("a group that the user was removed from before this device knew it can't be opened", async () => {
  // With no teams in the answer getTeams skips its question about muting, so this one reply serves
  // the whole call.
  const answer = (_: string, __: object, done: (error: null, teams: never[]) => void) =>
    done(null, []);
  ImConfig.nim = { request: answer } as unknown as MessagingClient;
  const dismissal = { attach: { type: "dismissTeam" } } as Session["lastMsg"];
  await store.getTeams([sessionOf("team-a"), sessionOf("team-b", { lastMsg: dismissal })]);
  ImConfig.nim = null;
  // Both teams are stored as no longer valid for the user; only the last message about a dismissal
  // keeps the second one readable.
  expect(store.teamList.map((team) => [team.name, isOpenTo(team)])).toEqual([
    ["群聊", false],
    ["群聊", true],
  ]);
});

test("another user's record doesn't stay on the device", () => {
  store.mergeSession(sessionOf("p2p-a"));
  store.checkUser("2");
  expect(Object.keys(store.userData)).toEqual(["2"]);
});
