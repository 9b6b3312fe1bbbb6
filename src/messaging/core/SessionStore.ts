import { computed, observableRef, reaction, runInAction } from "mobx";
import appStore from "@/core/session/AppStore";
import { restoreStore } from "@/core/session/persist";
import { setIconBadge } from "@/platform/badge";
import { keyValueStore } from "@/platform/keyValueStore";
import {
  cutRelations,
  cutSessionsByIds,
  cutTeams,
  mergeRelations,
  mergeSessions,
} from "@/platform/messaging/lists";
import type { Relation, Session, Team } from "@/platform/messaging/types";
import { ask } from "./ask";
import { BaseIMAction } from "./BaseIMAction";
import IMTeamAction, { type MemberChange, type TeamChange } from "./IMTeamAction";
import P2PStore from "./P2PStore";

/** A team with what only this device knows of it. */
export type ChatTeam = Team & { muteTeam?: boolean; isDismissed?: boolean };

/** A team that the user was removed from can't be opened; a dismissed one can still be read. */
export const isOpenTo = (team?: ChatTeam) =>
  team?.validToCurrentUser !== false || team.isDismissed === true;

interface UserData {
  sessionList: readonly Session[];
  teamList: readonly ChatTeam[];
  p2pMuteList: readonly Relation[];
}

const KEY = "SessionStore";
/** Hundreds of sessions are long to write, and the service knows them all: typing comes first. */
const SAVE_PAUSE = 3000;

const UNCHANGED = "修改失败，请稍后重试";

const emptyData: UserData = { sessionList: [], teamList: [], p2pMuteList: [] };

/**
 * The signed-in user's sessions, teams and muted people. They lie under the user's id, so that
 * whoever signs in next starts with nothing.
 */
export class SessionStore extends BaseIMAction {
  userData: Record<string, Partial<UserData>> = {};

  constructor() {
    super({ loading: false });
    this.track({
      userData: observableRef,
      sessionList: computed,
      teamList: computed,
      p2pMuteList: computed,
      newMsgCount: computed,
      allUnReadNumber: computed,
    });
  }

  get sessionList() {
    return this.own.sessionList;
  }
  get teamList() {
    return this.own.teamList;
  }
  get p2pMuteList() {
    return this.own.p2pMuteList;
  }
  private get own(): UserData {
    return { ...emptyData, ...this.userData[appStore.userId] };
  }

  /** The tab's badge: unread messages of people and teams that aren't muted. */
  get newMsgCount() {
    return this.countUnread((team) => team !== undefined && !team.muteTeam);
  }

  /** The app icon's badge also counts teams that are not known yet. */
  get allUnReadNumber() {
    return this.countUnread((team) => !team?.muteTeam);
  }

  private countUnread(counts: (team?: ChatTeam) => boolean) {
    const muted = new Set(this.p2pMuteList.map(({ account }) => account));
    const teams = new Map(this.teamList.map((team) => [team.teamId, team]));
    return this.sessionList
      .filter(({ scene, to }) => {
        if (scene === "p2p") return !muted.has(to);
        const team = teams.get(to);
        return isOpenTo(team) && counts(team);
      })
      .reduce((sum, { unread }) => sum + (unread || 0), 0);
  }

  /** Brings back what the device keeps; from then on the icon's badge follows. */
  async restore() {
    await restoreStore(this, KEY, ["userData"], { delay: SAVE_PAUSE });
    // Nobody's chats outlast a sign-out that the end of the app cut short.
    if (appStore.token) this.checkUser(appStore.userId);
    else {
      this.empty();
      P2PStore.empty();
    }
    reaction(
      () => this.allUnReadNumber,
      (count) => void setIconBadge(count),
      { fireImmediately: true },
    );
  }

  /** Nothing stays on the device either, not even until the next save. */
  override empty() {
    super.empty();
    this.write({});
  }

  /** At once, as the app may end before the next save. */
  private write(fields: object) {
    void keyValueStore.write(KEY, JSON.stringify(fields)).catch(() => {});
  }

  /** From now on the record is this user's alone; one who has none starts with nothing. */
  checkUser(userId: string) {
    if (Object.keys(this.userData).some((id) => id !== userId)) P2PStore.empty();
    runInAction(() => {
      this.userData = { [userId]: { ...this.userData[userId] } };
    });
  }

  mergeSession(session: Session | readonly Session[]) {
    this.save({ sessionList: mergeSessions(this.sessionList, session) });
  }

  emptyLocalUnread(sessionId: string) {
    this.save({
      sessionList: this.sessionList.map((session) =>
        session.id === sessionId ? { ...session, unread: 0 } : session,
      ),
    });
  }

  initP2pMuteList(p2pMuteList: Relation[]) {
    this.save({ p2pMuteList });
  }

  async setP2pMuteStatus(isAdd: boolean, account: string) {
    const answer = await ask("markInMutelist", { account, isAdd }).catch(() => null);
    if (!answer) {
      this.showToast(UNCHANGED);
      return;
    }
    const change = isAdd ? mergeRelations : cutRelations;
    this.save({ p2pMuteList: change(this.p2pMuteList, answer.record) });
  }

  /** Without a nickname the user keeps the one they have in the team. */
  updateInTeam(
    teamId: string,
    muteTeam: boolean,
    nickInTeam?: string,
    done?: MemberChange["done"],
  ) {
    IMTeamAction.updateInfoInTeam({
      teamId,
      muteTeam,
      nickInTeam,
      done: (error, member) => {
        if (error) this.showToast(UNCHANGED);
        else this.changeTeam(teamId, { muteTeam });
        done?.(error, member);
      },
    });
  }

  updateTeam({ done, ...change }: TeamChange) {
    IMTeamAction.updateTeam({
      ...change,
      done: (error, changed) => {
        if (error) this.showToast(UNCHANGED);
        else this.changeTeam(change.teamId, changed);
        done?.(error, changed);
      },
    });
  }

  /**
   * Reads the user's teams again, then merges the sessions: a session of a new team needs its name.
   * A team that the service no longer reports stays, with its flags; one that this device has never
   * heard of stands there without its own name.
   */
  async getTeams(sessions: Session | readonly Session[]) {
    try {
      const teams = await ask("getTeams", {});
      const teamIds = teams.map(({ teamId }) => teamId);
      const settings = teams.length > 0 ? await ask("notifyForNewTeamMsg", { teamIds }) : {};
      const fresh = teams.map((team) => ({ ...team, muteTeam: settings[team.teamId] === "1" }));
      // What is missing was dismissed, or the user was removed from it.
      const gone = cutTeams(this.teamList, teamIds).map((team) => ({
        ...team,
        validToCurrentUser: false,
      }));
      const known = [...fresh, ...gone];
      const unknown = ([sessions].flat() as Session[])
        .filter(({ scene, to }) => scene === "team" && !known.some(({ teamId }) => teamId === to))
        .map(({ to, lastMsg }) => ({
          teamId: to,
          name: "群聊",
          owner: "",
          validToCurrentUser: false,
          isDismissed: lastMsg?.attach?.type === "dismissTeam",
        }));
      this.save({ teamList: [...known, ...unknown] });
    } catch {
      // The teams stay as they were; what people wrote is shown all the same.
    }
    this.mergeSession(sessions);
  }

  /**
   * What isn't among all the sessions of the service was deleted on another phone. Its messages stay:
   * one may still wait to be sent.
   */
  keepOnly(sessions: readonly Session[]) {
    const ids = new Set(sessions.map(({ id }) => id));
    this.save({ sessionList: this.sessionList.filter(({ id }) => ids.has(id)) });
  }

  async deleteSession({ id, scene, to }: Session) {
    const isDeleted = await ask("deleteSession", { scene, to }).then(
      () => true,
      () => false,
    );
    if (!isDeleted) {
      this.showToast("删除失败，请检查网络后重试");
      return;
    }
    this.save({ sessionList: cutSessionsByIds(this.sessionList, [id]) });
    P2PStore.deleteSession(id);
    // A group that the user is still in can be opened from the address book.
    const team = scene === "team" ? this.teamOf(to) : undefined;
    if (team?.validToCurrentUser === false || team?.isDismissed) this.deleteLocalTeam(to);
    // The service says no more of it: what storage still had would stay for good.
    this.write({ userData: this.userData });
  }

  getTeam(teamId: string): ChatTeam | { owner: { name: string } } {
    return this.teamOf(teamId) ?? { owner: { name: "" } };
  }

  teamOf = (teamId: string) => this.teamList.find((team) => team.teamId === teamId);

  getTeamMembers = (teamId: string) => IMTeamAction.getTeamMembers(teamId);

  dismissTeam(teamId: string) {
    this.changeTeam(teamId, { isDismissed: true });
  }

  deleteLocalTeam(teamId: string) {
    this.save({ teamList: cutTeams(this.teamList, [teamId]) });
  }

  /** What others have changed of a team, its name for instance. */
  changeTeam(teamId: string, changes: Partial<ChatTeam>) {
    this.save({
      teamList: this.teamList.map((team) =>
        team.teamId === teamId ? { ...team, ...changes } : team,
      ),
    });
  }

  private save(changes: Partial<UserData>) {
    const { userId } = appStore;
    if (!userId) return;
    runInAction(() => {
      this.userData = {
        ...this.userData,
        [userId]: { ...this.userData[userId], ...changes },
      };
    });
  }
}

export default new SessionStore();
