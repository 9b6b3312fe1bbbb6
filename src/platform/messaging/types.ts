/** What the messaging service sends and takes. */

export type Scene = "p2p" | "team";

export interface IMFile {
  url?: string;
  /** A local address, shown until the upload is done. */
  fakeUrl?: string;
  name?: string;
  ext?: string;
  size?: number;
  md5?: string;
  w?: number;
  h?: number;
  type?: string;
  duration?: number;
  custom?: string;
}

export interface IMUser {
  account: string;
  nick?: string;
  avatar?: string;
}

/** A notice of what happened in a team. */
export interface TeamNotice {
  type?: string;
  users?: IMUser[];
  accounts?: string[];
  team?: Partial<Team> & Record<string, unknown>;
  mute?: boolean;
}

export interface IMMessage {
  /** "p2p-" and the other account, or "team-" and the team's id. */
  sessionId: string;
  /** Given by the sender; unique. */
  idClient: string;
  /** Given by the service once it has the message. */
  idServer?: string;
  time: number;
  scene: Scene;
  from: string;
  fromNick?: string;
  to: string;
  flow: "in" | "out";
  type: string;
  text?: string;
  tip?: string;
  file?: IMFile;
  content?: string;
  custom?: string;
  attach?: TeamNotice;
  status?: "sending" | "success" | "fail";
  /** While it is being sent: the id that its entry has in the list. */
  idClientFake?: string;
  sending?: boolean;
  deletedIdClient?: string;
}

export interface Session {
  id: string;
  scene: Scene;
  to: string;
  unread: number;
  lastMsg?: IMMessage | null;
  updateTime: number;
  /** Until when the other side has read what was written to them. */
  msgReceiptTime?: number;
}

export interface Team {
  teamId: string;
  name: string;
  avatar?: string;
  owner: string;
  intro?: string;
  announcement?: string;
  memberNum?: number;
  createTime?: number;
  custom?: string;
  serverCustom?: string;
  validToCurrentUser?: boolean;
}

export interface TeamMember {
  id: string;
  teamId: string;
  account: string;
  type: "owner" | "manager" | "normal";
  nickInTeam?: string;
  muteTeam?: boolean;
}

export interface Relation {
  account: string;
}

export interface SystemNotice {
  type: string;
  msg?: IMMessage;
  deletedIdClient?: string;
}

export interface IMError {
  message: string;
  code?: number | string;
  event?: unknown;
}

export type Done<T> = (error: IMError | null, result: T) => void;

export interface TeamOptions {
  type: string;
  name: string;
  accounts: string[];
  joinMode?: string;
  beInviteMode?: string;
  avatar?: string;
  level?: number;
  custom?: string;
}

interface Address {
  scene: Scene;
  to: string;
}

/** Every request with what it takes and what it answers. */
export interface Requests {
  logout: [object, undefined];
  ping: [object, undefined];
  setPushToken: [{ token: string }, undefined];
  getUser: [{ account: string; sync?: boolean }, IMUser | null];
  getHistoryMsgs: [
    Address & { limit: number; lastMsgId?: string; endTime?: number },
    { msgs: IMMessage[] },
  ];
  deleteMsg: [{ msg: IMMessage }, IMMessage];
  sendMsgReceipt: [{ msg: IMMessage }, undefined];
  resetSessionUnread: [{ sessionId: string }, undefined];
  setCurrSession: [{ sessionId: string | null }, undefined];
  deleteSession: [Address, undefined];
  createTeam: [TeamOptions, { team: Team; owner: TeamMember }];
  getTeams: [object, Team[]];
  getTeam: [{ teamId: string }, Team];
  getTeamMembers: [{ teamId: string }, { teamId: string; members: TeamMember[] }];
  addTeamMembers: [{ teamId: string; accounts: string[]; ps?: string }, { team: Team }];
  removeTeamMembers: [{ teamId: string; accounts: string[] }, { team: Team }];
  updateTeam: [
    { teamId: string; name?: string; intro?: string; announcement?: string },
    Partial<Team>,
  ];
  updateInfoInTeam: [{ teamId: string; nickInTeam?: string; muteTeam?: boolean }, TeamMember];
  notifyForNewTeamMsg: [{ teamIds: string[] }, Record<string, string>];
  markInMutelist: [{ account: string; isAdd: boolean }, { record: Relation }];
  send: [{ msg: IMMessage }, IMMessage];
}

/** What the service reports by itself. */
export interface Callbacks {
  onconnect: () => void;
  onwillreconnect: () => void;
  ondisconnect: () => void;
  onmyinfo: (user: IMUser) => void;
  onupdatemyinfo: (user: IMUser) => void;
  onusers: (users: IMUser | IMUser[]) => void;
  onupdateuser: (user: IMUser) => void;
  onsessions: (sessions: Session[]) => void;
  onupdatesession: (session: Session) => void;
  onmsg: (msg: IMMessage) => void;
  onofflinemsgs: (record: { msgs: IMMessage[] }) => void;
  onsysmsg: (notice: SystemNotice | SystemNotice[]) => void;
  onofflinesysmsgs: (notices: SystemNotice[]) => void;
  onupdatesysmsg: (notice: SystemNotice) => void;
  onCreateTeam: (team: Team) => void;
  onupdateteam: (team: Team | Team[]) => void;
  onAddTeamMembers: (record: { team: Team; accounts: string[] }) => void;
  onRemoveTeamMembers: (record: { team: Team; accounts: string[] }) => void;
  onDismissTeam: (record: { teamId: string }) => void;
  onmutelist: (list: Relation[]) => void;
}
