import { randomUUID } from "node:crypto";
import type {
  Callbacks,
  IMMessage,
  IMUser,
  Requests,
  Scene,
  Session,
  Team,
  TeamMember,
  TeamNotice,
} from "../../src/platform/messaging/types";
import type { Database } from "../core/database";

const RECALL_TIME = 120_000;

/** What the service answers a request that it can't grant. */
export class MessagingError extends Error {
  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}

interface AccountState {
  sessions: Map<string, Session>;
  muted: Set<string>;
  current: string | null;
  /** One for each device that is connected. */
  devices: Set<Report>;
}

type Report = (event: keyof Callbacks, data?: unknown) => void;
type Handlers = {
  [R in Exclude<keyof Requests, "logout">]: (
    account: string,
    args: Requests[R][0],
  ) => Requests[R][1];
};

const systemAccounts: Record<string, string> = {
  brl_job_notice: "工作通知",
  brl_system: "系统消息",
};

/** Who talks with whom: sessions, teams, messages and what each account has read. */
export class MessagingHub {
  private readonly accounts = new Map<string, AccountState>();
  private readonly messages = new Map<string, IMMessage[]>();
  private readonly teams = new Map<string, Team>();
  private readonly members = new Map<string, TeamMember[]>();
  private numbers = 0;

  constructor(private readonly db: Database) {}

  connect(account: string, report: Report) {
    const state = this.state(account);
    state.devices.add(report);
    report("onconnect");
    report("onmyinfo", this.user(account));
    report(
      "onmutelist",
      [...state.muted].map((muted) => ({ account: muted })),
    );
    report("onsessions", [...state.sessions.values()]);
    return () => void state.devices.delete(report);
  }

  user(account: string): IMUser | null {
    const system = systemAccounts[account];
    if (system) return { account, nick: system, avatar: "" };
    const user = this.db.of("users").get(account.replace(/^u/, ""));
    return user ? { account, nick: user.name, avatar: user.avatar } : null;
  }

  readonly requests: Handlers = {
    getUser: (_, { account }) => this.user(account),

    getHistoryMsgs: (account, { scene, to, limit, lastMsgId, endTime }) => {
      const all = this.messages.get(this.keyOf(account, scene, to)) ?? [];
      if (scene === "team" && !this.isMember(to, account)) return { msgs: [] };
      const last = all.findIndex(({ idServer }) => idServer === lastMsgId);
      const before =
        last >= 0 ? all.slice(0, last) : all.filter(({ time }) => time < (endTime ?? Infinity));
      const msgs = before.slice(-Math.min(limit, 100)).reverse();
      return { msgs: msgs.map((msg) => this.viewOf(msg, account)) };
    },

    send: (account, { msg }) => {
      if (msg.scene === "team" && !this.isMember(msg.to, account)) {
        throw new MessagingError(803, "您已不在该群聊中");
      }
      return this.deliver({ ...msg, from: account, time: Date.now() });
    },

    deleteMsg: (account, { msg }) => {
      const key = this.keyOf(account, msg.scene, msg.to);
      const all = this.messages.get(key) ?? [];
      const sent = all.find(({ idClient }) => idClient === msg.idClient);
      if (!sent || sent.from !== account) throw new MessagingError(403, "只能撤回自己的消息");
      if (Date.now() - sent.time > RECALL_TIME) throw new MessagingError(508, "超过撤回时间");
      this.messages.set(
        key,
        all.filter((other) => other !== sent),
      );
      for (const other of this.readers(sent)) {
        if (other === account) continue;
        const notice = { type: "deleteMsg", msg: this.viewOf(sent, other) };
        this.report(other, "onsysmsg", { ...notice, deletedIdClient: sent.idClient });
      }
      return sent;
    },

    sendMsgReceipt: () => undefined,

    resetSessionUnread: (account, { sessionId }) => {
      this.read(account, sessionId);
      return undefined;
    },

    setCurrSession: (account, { sessionId }) => {
      this.state(account).current = sessionId;
      if (sessionId) this.read(account, sessionId);
      return undefined;
    },

    deleteSession: (account, { scene, to }) => {
      this.state(account).sessions.delete(`${scene}-${to}`);
      return undefined;
    },

    createTeam: (account, options) => {
      const team = this.addTeam(account, options.name, options.accounts, options);
      this.announce(team.teamId, account, { type: "addTeamMembers", accounts: options.accounts });
      return { team, owner: this.membersOf(team.teamId)[0] as TeamMember };
    },

    getTeams: (account) =>
      [...this.teams.values()].filter(({ teamId }) => this.isMember(teamId, account)),

    getTeam: (account, { teamId }) => ({
      ...this.team(teamId),
      validToCurrentUser: this.isMember(teamId, account),
    }),

    getTeamMembers: (_, { teamId }) => ({ teamId, members: this.membersOf(teamId) }),

    addTeamMembers: (account, { teamId, accounts }) => {
      const team = this.team(teamId);
      this.join(teamId, accounts);
      this.announce(teamId, account, { type: "addTeamMembers", accounts });
      for (const other of this.membersOf(teamId)) {
        this.report(other.account, "onAddTeamMembers", { team, accounts });
      }
      return { team };
    },

    removeTeamMembers: (account, { teamId, accounts }) => {
      const team = this.team(teamId);
      const all = this.membersOf(teamId);
      const isOwner = team.owner === account;
      const leaves = accounts.length === 1 && accounts[0] === account;
      if (!isOwner && !leaves) throw new MessagingError(802, "没有权限");
      this.announce(teamId, account, { type: "removeTeamMembers", accounts });
      this.members.set(
        teamId,
        all.filter((member) => !accounts.includes(member.account)),
      );
      team.memberNum = this.membersOf(teamId).length;
      for (const other of all) {
        this.report(other.account, "onRemoveTeamMembers", { team, accounts });
      }
      return { team };
    },

    updateTeam: (account, { teamId, ...changes }) => {
      const team = Object.assign(this.team(teamId), changes);
      this.announce(teamId, account, { type: "updateTeam", team: { teamId, ...changes } });
      for (const { account: other } of this.membersOf(teamId)) {
        this.report(other, "onupdateteam", team);
      }
      return { teamId, ...changes };
    },

    updateInfoInTeam: (account, { teamId, ...changes }) => {
      const member = this.membersOf(teamId).find((other) => other.account === account);
      if (!member) throw new MessagingError(803, "您已不在该群聊中");
      return Object.assign(member, changes);
    },

    notifyForNewTeamMsg: (account, { teamIds }) =>
      Object.fromEntries(
        [teamIds].flat().map((teamId) => {
          const member = this.membersOf(teamId).find((other) => other.account === account);
          return [teamId, member?.muteTeam ? "1" : "0"];
        }),
      ),

    markInMutelist: (account, { account: other, isAdd }) => {
      const { muted } = this.state(account);
      if (isAdd) muted.add(other);
      else muted.delete(other);
      return { record: { account: other } };
    },
  };

  /** Stores a message and tells everybody in its conversation. */
  deliver(msg: IMMessage): IMMessage {
    this.numbers += 1;
    const stored: IMMessage = {
      ...msg,
      idServer: String(this.numbers),
      fromNick: this.user(msg.from)?.nick,
      status: "success",
    };
    const key = this.keyOf(msg.from, msg.scene, msg.to);
    const others = (this.messages.get(key) ?? []).filter((old) => old.idClient !== msg.idClient);
    this.messages.set(key, [...others, stored]);
    for (const account of this.readers(stored)) {
      const view = this.viewOf(stored, account);
      const state = this.state(account);
      const before = state.sessions.get(view.sessionId);
      const isRead = account === msg.from || state.current === view.sessionId;
      const session: Session = {
        id: view.sessionId,
        scene: view.scene,
        to: view.sessionId.slice(view.scene.length + 1),
        unread: isRead ? 0 : (before?.unread ?? 0) + 1,
        lastMsg: view,
        updateTime: stored.time,
      };
      state.sessions.set(session.id, session);
      if (account !== msg.from) this.report(account, "onmsg", view);
      this.report(account, "onupdatesession", session);
    }
    return this.viewOf(stored, msg.from);
  }

  addTeam(owner: string, name: string, accounts: string[], fields: Partial<Team> = {}): Team {
    const teamId = String(100_000 + this.teams.size + 1);
    const { avatar = "", custom = "" } = fields;
    this.teams.set(teamId, {
      teamId,
      name,
      owner,
      avatar,
      custom,
      serverCustom: fields.serverCustom ?? custom,
      intro: "",
      announcement: "",
      createTime: Date.now(),
      validToCurrentUser: true,
    });
    this.join(teamId, [owner, ...accounts]);
    return this.team(teamId);
  }

  private join(teamId: string, accounts: string[]) {
    const all = this.membersOf(teamId);
    const fresh = accounts.filter((account) => !all.some((member) => member.account === account));
    const joined = fresh.map(
      (account): TeamMember => ({
        id: `${teamId}-${account}`,
        teamId,
        account,
        type: account === this.team(teamId).owner ? "owner" : "normal",
        nickInTeam: "",
        muteTeam: false,
      }),
    );
    this.members.set(teamId, [...all, ...joined]);
    this.team(teamId).memberNum = all.length + joined.length;
  }

  /** Says in the team what has happened; who did it stands last. */
  private announce(teamId: string, actor: string, { accounts = [], ...attach }: TeamNotice) {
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
    if (!session || session.unread === 0) return;
    session.unread = 0;
    this.report(account, "onupdatesession", session);
  }

  private report(account: string, event: keyof Callbacks, data: unknown) {
    for (const tell of this.state(account).devices) tell(event, data);
  }

  private state(account: string): AccountState {
    const state = this.accounts.get(account) ?? {
      sessions: new Map(),
      muted: new Set(),
      current: null,
      devices: new Set(),
    };
    this.accounts.set(account, state);
    return state;
  }

  private team(teamId: string): Team {
    const team = this.teams.get(teamId);
    if (!team) throw new MessagingError(803, "群聊不存在");
    return team;
  }

  private membersOf = (teamId: string) => this.members.get(teamId) ?? [];
  private isMember = (teamId: string, account: string) =>
    this.membersOf(teamId).some((member) => member.account === account);

  private readers = ({ scene, from, to }: IMMessage) =>
    scene === "team"
      ? this.membersOf(to).map((member) => member.account)
      : [...new Set([from, to])];

  private keyOf = (account: string, scene: Scene, to: string) =>
    scene === "team" ? `team-${to}` : [account, to].sort().join("|");

  /** A message as one of the people in its conversation sees it. */
  private viewOf(msg: IMMessage, account: string): IMMessage {
    const isOwn = msg.from === account;
    const other = msg.scene === "team" || isOwn ? msg.to : msg.from;
    return { ...msg, sessionId: `${msg.scene}-${other}`, flow: isOwn ? "out" : "in" };
  }
}
