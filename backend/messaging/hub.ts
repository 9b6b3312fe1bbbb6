/*
 * Keeps messages, sessions and read state in memory and pushes changes to the connected devices. A
 * device enters through `connect` and then asks through `requests`, whose handlers check rights
 * with `teams` and pass new messages to `deliver`. That stores one copy per conversation and gives
 * each reader their own view, an updated session and events. Message numbers only grow, so they
 * serve both as `idServer` and as the mark of what an absent device has missed. Messages are filed
 * under a key common to both sides, sessions per account under scene and partner.
 */
import { randomUUID } from "node:crypto";
import type {
  Callbacks,
  IMMessage,
  IMUser,
  Requests,
  Scene,
  Session,
  SystemNotice,
  TeamMember,
  TeamNotice,
} from "../../src/platform/messaging/types";
import type { Database } from "../core/database";
import { MessagingError, notAllowed } from "./error";
import { Teams } from "./teams";

/**
 * In milliseconds, so two minutes; the check in `deleteMsg` is strict, so a message exactly this
 * old can still be taken back.
 */
const RECALL_TIME = 120_000;
/**
 * The most messages sent at once, for a page of history as well as for each session's missed
 * messages.
 */
const PAGE = 100;

/**
 * Made on first use by `state` and then changed in place, so a reference to it stays current.
 */
interface AccountState {
  sessions: Map<string, Session>;
  muted: Set<string>;
  /** Each connected device with the session open on it: what arrives in that counts as read. */
  devices: Map<Report, string | null>;
  /** The number of the last message when the last device left. */
  leftAt: number;
  /** What others have taken back: a device that was away still has it. */
  recalled: SystemNotice[];
}

type Report = (event: keyof Callbacks, data?: unknown) => void;
/**
 * The two left out concern a single device, while a handler learns only the account.
 */
type Handlers = {
  [R in Exclude<keyof Requests, "logout" | "setCurrSession">]: (
    account: string,
    args: Requests[R][0],
  ) => Requests[R][1];
};

const systemAccounts: Record<string, string> = {
  brl_job_notice: "工作通知",
  brl_system: "系统消息",
};

/**
 * Compared as numbers because `idServer` is text, in which "10" would come before "9".
 */
const isLater = ({ idServer }: IMMessage, number: number) => Number(idServer) > number;

/** Who talks with whom: sessions, messages and what each account has read. */
export class MessagingHub {
  readonly teams = new Teams();
  private readonly accounts = new Map<string, AccountState>();
  /** Each conversation's messages, the oldest first. */
  private readonly messages = new Map<string, IMMessage[]>();
  /**
   * The last number given out, shared by all conversations. The first message gets "1", so a
   * `leftAt` of 0 lies before every message.
   */
  private numbers = 0;

  constructor(private readonly db: Database) {}

  /** `current` is the session that the device had open when it lost its connection. */
  connect(account: string, report: Report, current: string | null = null) {
    const state = this.state(account);
    // Comes before the sessions are sent: the one the device shows is marked read first, so the
    // list below already has its `unread` at 0.
    this.open(account, report, current);
    const sessions = [...state.sessions.values()];
    report("onconnect");
    report("onmyinfo", this.user(account));
    report(
      "onmutelist",
      [...state.muted].map((muted) => ({ account: muted })),
    );
    for (const { scene, to } of sessions) {
      const all = this.messages.get(this.keyOf(account, scene, to)) ?? [];
      // One's own messages are never missed. `leftAt` is 0 for an account that hasn't been away
      // yet, so at its first connection everything received so far counts.
      const missed = all.filter((msg) => msg.from !== account && isLater(msg, state.leftAt));
      // With 130 missed in a session the last 100 go out, oldest first; the rest can be had
      // through `getHistoryMsgs`.
      const msgs = missed.slice(-PAGE).map((msg) => this.viewOf(msg, account));
      if (msgs.length > 0) report("onofflinemsgs", { msgs });
    }
    // Sent whole at each connection, so a device can get a notice that it has had before.
    if (state.recalled.length > 0) report("onofflinesysmsgs", state.recalled);
    report("onsessions", sessions);
    return () => {
      state.devices.delete(report);
      // Moves only when no device is left: while a second phone is connected, the account still
      // gets its messages live.
      if (state.devices.size === 0) state.leftAt = this.numbers;
    };
  }

  /** A device shows another session, or none. */
  open(account: string, report: Report, sessionId: string | null) {
    // The `report` function itself is the key, so the caller must pass the same one each time;
    // another function would count as another device.
    this.state(account).devices.set(report, sessionId);
    if (sessionId) this.read(account, sessionId);
  }

  user(account: string): IMUser | null {
    // The service's own accounts have no row among the users and are looked up first. Others are
    // "u" and the user's id, so "u12" finds user "12". Null means that there is nobody, which
    // other methods use as their test.
    const system = systemAccounts[account];
    if (system) return { account, nick: system, avatar: "" };
    const user = this.db.of("users").get(account.replace(/^u/, ""));
    return user ? { account, nick: user.name, avatar: user.avatar } : null;
  }

  /**
   * The account comes from the connection and not from the arguments. A handler refuses by
   * throwing, and the caller turns that into an error answer.
   */
  readonly requests: Handlers = {
    ping: () => undefined,

    /** From here no phone is reached while the app is closed. */
    setPushToken: () => undefined,

    getUser: (_, { account }) => this.user(account),

    getHistoryMsgs: (account, { scene, to, limit, lastMsgId, endTime }) => {
      if (scene === "team") this.teams.asMember(to, account);
      const all = this.messages.get(this.keyOf(account, scene, to)) ?? [];
      // Gives -1 when no id was sent or the message isn't there, for instance because it was
      // recalled; then `endTime` sets the bound, itself excluded. With neither, the page holds the
      // latest messages.
      const last = all.findIndex(({ idServer }) => idServer === lastMsgId);
      const before =
        last >= 0 ? all.slice(0, last) : all.filter(({ time }) => time < (endTime ?? Infinity));
      // Newest first: of messages 1 to 5, `lastMsgId` "4" and a limit of 2 give 3 and then 2.
      const msgs = before.slice(-Math.min(limit, PAGE)).reverse();
      return { msgs: msgs.map((msg) => this.viewOf(msg, account)) };
    },

    send: (account, { msg }) => {
      if (msg.scene === "team") this.teams.asMember(msg.to, account);
      else if (!this.user(msg.to)) throw new MessagingError(404, "没有这个用户");
      // Sender and time are set over whatever the device sent, so nobody writes in another's name
      // or at another time.
      return this.deliver({ ...msg, from: account, time: Date.now() });
    },

    deleteMsg: (account, { msg }) => {
      const key = this.keyOf(account, msg.scene, msg.to);
      const all = this.messages.get(key) ?? [];
      const sent = all.find(({ idClient }) => idClient === msg.idClient);
      if (!sent || sent.from !== account) throw new MessagingError(403, "只能撤回自己的消息");
      if (Date.now() - sent.time > RECALL_TIME) throw new MessagingError(508, "超过撤回时间");
      const rest = all.filter((other) => other !== sent);
      this.messages.set(key, rest);
      // Each reader's session is put right, the sender's too, for their other devices. Only the
      // others get the notice, which is also kept for devices that connect later.
      for (const other of this.readers(sent)) {
        this.forget(other, sent, rest);
        if (other === account) continue;
        const { idClient: deletedIdClient } = sent;
        const notice = { type: "deleteMsg", msg: this.viewOf(sent, other), deletedIdClient };
        this.state(other).recalled.push(notice);
        this.report(other, "onsysmsg", notice);
      }
      return sent;
    },

    sendMsgReceipt: (account, { msg }) => {
      // The receipt belongs in the writer's session with the reader, hence the reader's account in
      // the key.
      const session = this.state(msg.from).sessions.get(`p2p-${account}`);
      if (msg.scene !== "p2p" || !session) return undefined;
      // Receipts can come out of order: one for time 500 after one for 800 leaves 800.
      session.msgReceiptTime = Math.max(msg.time, session.msgReceiptTime ?? 0);
      this.report(msg.from, "onupdatesession", session);
      return undefined;
    },

    resetSessionUnread: (account, { sessionId }) => {
      this.read(account, sessionId);
      return undefined;
    },

    deleteSession: (account, { scene, to }) => {
      // Only the entry in this account's list goes. The messages stay, and the next one delivered
      // makes the session anew, counting from 0.
      this.state(account).sessions.delete(`${scene}-${to}`);
      return undefined;
    },

    createTeam: (account, options) => {
      const accounts = options.accounts.filter((other) => this.user(other));
      const team = this.teams.add(account, options.name, accounts, options);
      // Goes out before `onCreateTeam`, and is the first message in the team's history.
      this.announce(team.teamId, account, { type: "addTeamMembers", accounts });
      this.tellTeam(team.teamId, "onCreateTeam", team);
      // `Teams.add` puts the owner in first, so they stand at index 0.
      return { team, owner: this.teams.membersOf(team.teamId)[0] as TeamMember };
    },

    getTeams: (account) => this.teams.of(account),

    // The spread makes a copy, so the answer for one account doesn't change the team that all
    // share.
    getTeam: (account, { teamId }) => ({
      ...this.teams.get(teamId),
      validToCurrentUser: this.teams.isMember(teamId, account),
    }),

    getTeamMembers: (account, { teamId }) => {
      this.teams.asMember(teamId, account);
      return { teamId, members: this.teams.membersOf(teamId) };
    },

    addTeamMembers: (account, { teamId, accounts }) => {
      this.teams.asManager(teamId, account);
      const known = accounts.filter((other) => this.user(other));
      // Before the announcement, so that the newcomers receive it too.
      this.teams.join(teamId, known);
      this.announce(teamId, account, { type: "addTeamMembers", accounts: known });
      const team = this.teams.get(teamId);
      this.tellTeam(teamId, "onAddTeamMembers", { team, accounts: known });
      return { team };
    },

    removeTeamMembers: (account, { teamId, accounts }) => {
      // Removing just oneself is leaving, which needs membership only. Everything else needs a
      // manager and can't include the owner.
      const leaves = accounts.length === 1 && accounts[0] === account;
      if (leaves) this.teams.asMember(teamId, account);
      else {
        this.teams.asManager(teamId, account);
        if (accounts.includes(this.teams.get(teamId).owner)) throw notAllowed();
      }
      const notice = leaves ? { type: "leaveTeam" } : { type: "removeTeamMembers", accounts };
      // Announced while those who go are still members, since `deliver` writes only to present
      // ones. `before` is taken ahead of `leave` for the same reason.
      this.announce(teamId, account, notice);
      const before = this.teams.membersOf(teamId);
      this.teams.leave(teamId, accounts);
      const team = this.teams.get(teamId);
      for (const member of before) {
        this.report(member.account, "onRemoveTeamMembers", { team, accounts });
      }
      return { team };
    },

    updateTeam: (account, { teamId, name, intro, announcement }) => {
      this.teams.asManager(teamId, account);
      // The round trip through JSON drops keys that are undefined: with only a name sent,
      // `changes` is `{ name }`, and the intro and announcement stay as they were.
      const changes = JSON.parse(JSON.stringify({ name, intro, announcement }));
      const team = Object.assign(this.teams.get(teamId), changes);
      this.announce(teamId, account, { type: "updateTeam", team: { teamId, ...changes } });
      this.tellTeam(teamId, "onupdateteam", team);
      return { teamId, ...changes };
    },

    updateInfoInTeam: (account, { teamId, nickInTeam, muteTeam }) => {
      // This is the stored member and not a copy, so the assignments below last. Undefined leaves
      // a field alone.
      const member = this.teams.asMember(teamId, account);
      if (nickInTeam !== undefined) member.nickInTeam = nickInTeam;
      if (muteTeam !== undefined) member.muteTeam = muteTeam;
      return member;
    },

    notifyForNewTeamMsg: (account, { teamIds }) =>
      Object.fromEntries(
        [teamIds].flat().map((teamId) => {
          // One id or a list of them is accepted. An account that isn't in the team gets "0", as
          // does an unknown team, whose member list is empty.
          const all = this.teams.membersOf(teamId);
          return [teamId, all.find((other) => other.account === account)?.muteTeam ? "1" : "0"];
        }),
      ),

    markInMutelist: (account, { account: other, isAdd }) => {
      const { muted } = this.state(account);
      if (isAdd) muted.add(other);
      else muted.delete(other);
      return { record: { account: other } };
    },
  };

  /** Stores a message and tells everybody in its conversation; one sent again is there already. */
  deliver(msg: IMMessage): IMMessage {
    const key = this.keyOf(msg.from, msg.scene, msg.to);
    const all = this.messages.get(key) ?? [];
    // Looks in this conversation only. A repeat by the same sender returns the stored message
    // without a new number, an event or a higher unread count.
    const sent = all.find(({ idClient }) => idClient === msg.idClient);
    if (sent && sent.from !== msg.from) throw new MessagingError(414, "消息编号已被使用");
    if (sent) return this.viewOf(sent, msg.from);

    this.numbers += 1;
    // The spread stands first so that the fields set here win. If the last message has time 1000,
    // one that comes with 1000 or less gets 1001, which keeps the list in order of time as well as
    // number.
    const stored: IMMessage = {
      ...msg,
      // Pages are asked for by time, so no two messages share one.
      time: Math.max(msg.time, (all.at(-1)?.time ?? 0) + 1),
      idServer: String(this.numbers),
      fromNick: this.user(msg.from)?.nick,
      status: "success",
    };
    this.messages.set(key, [...all, stored]);
    for (const account of this.readers(stored)) {
      const view = this.viewOf(stored, account);
      const state = this.state(account);
      const before = state.sessions.get(view.sessionId);
      // One device showing the session is enough for the whole account to have read it.
      const isOpen = [...state.devices.values()].includes(view.sessionId);
      const isRead = account === msg.from || isOpen;
      // Replaces the old session, so what must survive is carried over by hand: the unread count
      // and the receipt time. For `to`, the scene and its hyphen are cut off: "p2p-u2" gives "u2".
      const session: Session = {
        id: view.sessionId,
        scene: view.scene,
        to: view.sessionId.slice(view.scene.length + 1),
        unread: isRead ? 0 : (before?.unread ?? 0) + 1,
        lastMsg: view,
        updateTime: stored.time,
        msgReceiptTime: before?.msgReceiptTime,
      };
      state.sessions.set(session.id, session);
      // What the service says in a team, its cause doesn't have yet.
      const isNews = account !== msg.from || msg.type === "notification";
      if (isNews) this.report(account, "onmsg", view);
      this.report(account, "onupdatesession", session);
    }
    return this.viewOf(stored, msg.from);
  }

  /** Nobody goes on reading a recalled message in their list, or counts it as new. */
  private forget(account: string, sent: IMMessage, rest: readonly IMMessage[]) {
    const { sessionId } = this.viewOf(sent, account);
    const session = this.state(account).sessions.get(sessionId);
    if (!session) return;
    const incoming = rest.filter((msg) => msg.from !== account);
    // The unread messages are the last incoming ones. With 2 unread and 1 newer than the recalled
    // one, that was unread and the count falls to 1; with 2 newer it had been read already and the
    // count stays.
    const newer = incoming.filter((msg) => isLater(msg, Number(sent.idServer))).length;
    if (account !== sent.from && newer < session.unread) session.unread -= 1;
    const last = rest.at(-1);
    if (session.lastMsg?.idClient === sent.idClient) {
      session.lastMsg = last ? this.viewOf(last, account) : null;
    }
    this.report(account, "onupdatesession", session);
  }

  /** Says in the team what has happened; who did it stands last. */
  private announce(teamId: string, actor: string, { accounts = [], ...attach }: TeamNotice) {
    // An account without a user adds nothing to the list, as `flatMap` flattens the empty array
    // away.
    const users = [...accounts, actor].flatMap((account) => this.user(account) ?? []);
    this.deliver({
      sessionId: `team-${teamId}`,
      idClient: randomUUID(),
      time: Date.now(),
      scene: "team",
      from: actor,
      to: teamId,
      flow: "out",
      type: "notification",
      attach: { ...attach, accounts, users },
    });
  }

  private read(account: string, sessionId: string) {
    const session = this.state(account).sessions.get(sessionId);
    // Nothing is reported when nothing was unread, so reading twice causes one event at most.
    if (!session || session.unread === 0) return;
    session.unread = 0;
    this.report(account, "onupdatesession", session);
  }

  private report(account: string, event: keyof Callbacks, data: unknown) {
    for (const tell of this.state(account).devices.keys()) tell(event, data);
  }

  private tellTeam(teamId: string, event: keyof Callbacks, data: unknown) {
    for (const { account } of this.teams.membersOf(teamId)) this.report(account, event, data);
  }

  /**
   * Also makes a state for accounts that have never connected, so that their sessions and unread
   * counts gather until they do.
   */
  private state(account: string): AccountState {
    const state = this.accounts.get(account) ?? {
      sessions: new Map(),
      muted: new Set(),
      devices: new Map(),
      leftAt: 0,
      recalled: [],
    };
    this.accounts.set(account, state);
    return state;
  }

  /**
   * The set leaves one reader when people write to themselves, who would otherwise be told twice.
   */
  private readers = ({ scene, from, to }: IMMessage) =>
    scene === "team"
      ? this.teams.membersOf(to).map((member) => member.account)
      : [...new Set([from, to])];

  /**
   * Sorting gives both directions one key: "u2" to "u1" and "u1" to "u2" are both "u1|u2".
   */
  private keyOf = (account: string, scene: Scene, to: string) =>
    scene === "team" ? `team-${to}` : [account, to].sort().join("|");

  /** A message as one of the people in its conversation sees it. */
  private viewOf(msg: IMMessage, account: string): IMMessage {
    // When u1 writes to u2, u1 sees "p2p-u2" going out and u2 sees "p2p-u1" coming in. The copy
    // replaces whatever `sessionId` and `flow` the message came with.
    const isOwn = msg.from === account;
    const other = msg.scene === "team" || isOwn ? msg.to : msg.from;
    return { ...msg, sessionId: `${msg.scene}-${other}`, flow: isOwn ? "out" : "in" };
  }
}
