import { runInAction } from "mobx";
import { AppState } from "react-native";
import { uploadInTurn } from "@/core/data/uploadTurns";
import appStore from "@/core/session/AppStore";
import { setIconBadge } from "@/platform/badge";
import { keptFiles } from "@/platform/keptFiles";
import { cutTeams, mergeTeams } from "@/platform/messaging/lists";
import { MessagingClient } from "@/platform/messaging/MessagingClient";
import type {
  Callbacks,
  IMError,
  IMMessage,
  IMUser,
  Relation,
  Session,
  SystemNotice,
  Team,
  TeamOptions,
} from "@/platform/messaging/types";
import { onNetworkChange } from "@/platform/network";
import { startPushes, stopPushes } from "@/platform/notifications";
import { sendFile } from "@/platform/sendFile";
import { ask } from "./ask";
import { BaseIMAction } from "./BaseIMAction";
import { connectOptions } from "./connectOptions";
import IMNimStore, { type NotifiedTeam } from "./IMNimStore";
import IMTeamAction from "./IMTeamAction";
import { ImConfig } from "./ImConfig";
import P2PStore from "./P2PStore";
import SessionStore from "./SessionStore";

const membershipNotices = ["addTeamMembers", "dismissTeam", "leaveTeam", "removeTeamMembers"];

const listOf = <T>(value: T | readonly T[]) => [value].flat() as T[];

/** The connection to the messaging service: what it reports becomes what the stores hold. */
export class IMLinkAction extends BaseIMAction {
  private stopWatching = () => {};
  /** Who the service has been asked about since the last connection. */
  private readonly asked = new Set<string>();

  /** `withHistory` also fetches the last messages of every session, as after a sign-in. */
  initNIM(withHistory = false) {
    IMNimStore.setConnectStatus(true);
    const { imAccount, imToken } = appStore.user ?? {};
    this.end();
    if (!imAccount || !imToken) return;
    const nim = new MessagingClient({
      ...connectOptions(),
      account: imAccount,
      token: imToken,
      // One on a dead line is given up: the pictures after it wait for it.
      upload: (url, uri, fields) =>
        uploadInTurn(true, (watch) => sendFile(url, uri, fields, {}, watch)),
      ...this.callbacks(withHistory),
    });
    ImConfig.nim = nim;
    void this.takePushes(nim).catch(() => {});
    const endNetwork = onNetworkChange(() => ImConfig.nim?.reconnect());
    // What was tried in vain in the background is tried again as soon as somebody looks.
    const screen = AppState.addEventListener(
      "change",
      (state) => state === "active" && ImConfig.nim?.wake(),
    );
    this.stopWatching = () => {
      endNetwork();
      screen.remove();
    };
  }

  login() {
    this.initNIM(true);
  }

  /** Nothing of the user's chats stays, whether or not the service can still be told. */
  logout() {
    ImConfig.nim?.request("logout", {});
    this.end();
    void stopPushes().catch(() => {});
    P2PStore.empty();
    SessionStore.empty();
    IMNimStore.reset();
    runInAction(() => {
      appStore.userInfoMap = {};
      if (appStore.user) appStore.user.imToken = "";
    });
    void keptFiles.clear().catch(() => {});
  }

  /** The icon shows no number before the user has allowed it. */
  private async takePushes(nim: MessagingClient) {
    const token = await startPushes();
    if (token) nim.setPushToken(token);
    await setIconBadge(SessionStore.allUnReadNumber);
  }

  private end() {
    this.stopWatching();
    this.stopWatching = () => {};
    ImConfig.nim?.disconnect();
    ImConfig.nim = null;
  }

  private callbacks(withHistory: boolean): Partial<Callbacks> {
    let isFirst = true;
    const onmyinfo = (user: IMUser) =>
      runInAction(() => (IMNimStore.myInfo = { ...IMNimStore.myInfo, ...user }));
    const onusers = (users: IMUser | IMUser[]) => IMNimStore.addUsers(listOf(users));
    const onsysmsg = (notices: SystemNotice | SystemNotice[]) => this.onSysMsgs(notices);
    return {
      onconnect: () => {
        this.asked.clear();
        IMNimStore.setConnectStatus(false);
      },
      onwillreconnect: () => IMNimStore.setConnectStatus(true),
      ondisconnect: () => IMNimStore.setConnectStatus(false),
      onmyinfo,
      onupdatemyinfo: onmyinfo,
      onusers,
      onupdateuser: onusers,
      onsessions: (sessions) => {
        void this.onSession(sessions, withHistory && isFirst);
        isFirst = false;
      },
      onupdatesession: (session) => void this.onUpdateSession(session),
      onmsg: (msg) => this.onMsg(msg),
      onofflinemsgs: (record) => void this.saveOfflineMsgs(record),
      onsysmsg,
      onofflinesysmsgs: onsysmsg,
      onupdatesysmsg: onsysmsg,
      onCreateTeam: (team) => this.onCreateTeam(team),
      onupdateteam: (teams) => this.onUpdateTeam(teams),
      onAddTeamMembers: (record) => this.onAddTeamMembers(record),
      onRemoveTeamMembers: (record) => this.onRemoveTeamMembers(record),
      onDismissTeam: (record) => this.onDismissTeam(record),
      onmutelist: (list) => this.onMutelist(list),
    };
  }

  /** All sessions, at every connection: what an open conversation missed meanwhile is fetched. */
  async onSession(sessions: Session[], withHistory = false) {
    // Before anything is awaited: a chat that is begun meanwhile isn't among them.
    SessionStore.keepOnly(sessions);
    await SessionStore.getTeams(sessions);
    // Pushes have changed the number on the icon while the app was away.
    void setIconBadge(SessionStore.allUnReadNumber);
    if (withHistory) await P2PStore.getHistory(sessions);
    const open = sessions.find(({ id }) => id === P2PStore.sessionId);
    if (open && P2PStore.isChatroomReady) await P2PStore.getHistoryMsgs(open.id, 100, open.scene);
  }

  async onUpdateSession(session: Session) {
    const notice = session.lastMsg?.attach?.type ?? "";
    const isNewTeam = session.scene === "team" && !SessionStore.teamOf(session.to);
    if (isNewTeam || membershipNotices.includes(notice)) await SessionStore.getTeams(session);
    else SessionStore.mergeSession(session);
  }

  onMsg(msg: IMMessage) {
    P2PStore.pushMsg(msg);
  }

  saveOfflineMsgs({ msgs }: { msgs: IMMessage[] }) {
    return this.pushMsgs(msgs);
  }

  /**
   * Messages that came while the user was away: who sent them. The messages themselves follow with
   * `onSession`, without a gap.
   */
  async pushMsgs(received: IMMessage | IMMessage[]) {
    for (const { from } of listOf(received)) {
      if (this.asked.has(from)) continue;
      this.asked.add(from);
      const user = await ask("getUser", { account: from, sync: true }).catch(() => null);
      const avatar = user?.avatar === "null" ? "" : (user?.avatar ?? "");
      appStore.updateUserInfo({ account: from, avatar, nick: user?.nick ?? "" });
    }
  }

  onSysMsgs(notices: SystemNotice | SystemNotice[]) {
    for (const notice of listOf(notices)) {
      if (notice.type === "deleteMsg") P2PStore.recieveWithdrawMsg(notice);
    }
  }

  /** Teams whose members have changed, with the user's notification setting of each. */
  async onTeams(teams?: Team | Team[]) {
    if (!teams) return;
    const list = listOf(teams);
    const settings = await IMTeamAction.notifyForNewTeamMsg(list.map(({ teamId }) => teamId)).catch(
      () => null,
    );
    if (!settings) return;
    this.mergeTeams(list.map((team) => ({ ...team, muteTeam: settings[team.teamId] })));
  }

  onUpdateTeam(teams?: Team | Team[]) {
    if (!teams) return;
    this.mergeTeams(listOf(teams));
    for (const team of listOf(teams)) SessionStore.changeTeam(team.teamId, team);
  }

  onAddTeamMembers({ team }: { team: Team }) {
    void this.onTeams(team);
  }

  onRemoveTeamMembers({ team, accounts }: { team: Team; accounts: string[] }) {
    if (accounts.includes(appStore.user?.imAccount ?? "")) IMTeamAction.leaveTeam(team.teamId);
    else void this.onTeams(team);
  }

  onDismissTeam({ teamId }: { teamId: string }) {
    SessionStore.dismissTeam(teamId);
  }

  onMutelist(list: Relation[]) {
    SessionStore.initP2pMuteList(list);
  }

  async createTeam(options: TeamOptions) {
    try {
      return await ask("createTeam", options);
    } catch (failure) {
      await this.onerror(failure as IMError);
      throw failure;
    }
  }

  onCreateTeam(team: Team) {
    this.mergeTeams([team]);
  }

  private mergeTeams(teams: readonly NotifiedTeam[]) {
    const known = new Map(IMNimStore.teamlist.map((team) => [team.teamId, team]));
    const valid = teams.map((team) => ({
      ...known.get(team.teamId),
      validToCurrentUser: true,
      ...team,
    }));
    const left = valid.filter((team) => !team.validToCurrentUser).map(({ teamId }) => teamId);
    runInAction(() => {
      IMNimStore.teamlist = cutTeams(mergeTeams<NotifiedTeam>(IMNimStore.teamlist, valid), left);
    });
  }
}

export default new IMLinkAction();
