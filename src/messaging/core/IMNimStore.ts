import {
  action,
  computed,
  makeObservable,
  observable,
  observableRef,
  observableShallow,
  runInAction,
} from "mobx";
import appStore from "@/core/session/AppStore";
import { restoreStore } from "@/core/session/persist";
import { keyValueStore } from "@/platform/keyValueStore";
import type { IMUser, Relation, Session, Team } from "@/platform/messaging/types";
import { ask } from "./ask";
import keptMessages from "./keptMessages";

/** A team with the user's own setting: 0 means that its messages are notified. */
export type NotifiedTeam = Team & { muteTeam?: number };

const KEY = "IMNimStore";
/** Scrolling through the sessions reads a name after the other. */
const SAVE_PAUSE = 3000;

const persistedFields = ["myInfo", "userInfos", "mutelist", "teamlist", "sessionlist"] as const;

const emptyState = () => ({
  myInfo: {} as Partial<IMUser>,
  userInfos: {} as Record<string, IMUser>,
  mutelist: [] as Relation[],
  teamlist: [] as NotifiedTeam[],
  sessionlist: [] as Session[],
  currentSessionId: null as string | null,
});

/** What the messaging service reports and several screens share. */
export class IMNimStore {
  myInfo = emptyState().myInfo;
  userInfos = emptyState().userInfos;
  mutelist = emptyState().mutelist;
  teamlist = emptyState().teamlist;
  sessionlist = emptyState().sessionlist;
  currentSessionId = emptyState().currentSessionId;
  /** Sessions that open as work notices instead of chats. */
  noticeIds = ["p2p-brl_job_notice", "brl_system"];
  connecting = false;

  constructor() {
    makeObservable(this, {
      myInfo: observableRef,
      // Each row follows its own user alone.
      userInfos: observableShallow,
      mutelist: observableRef,
      teamlist: observableRef,
      sessionlist: observableRef,
      currentSessionId: observable,
      currentSessionMsgs: computed,
      connecting: observable,
      setConnectStatus: action,
      addUsers: action,
      reset: action,
    });
  }

  /** Those of the open session, the oldest first. */
  get currentSessionMsgs() {
    return (keptMessages.msgs[this.currentSessionId ?? ""] ?? []).toReversed();
  }

  async restore() {
    await restoreStore(this, KEY, persistedFields, { delay: SAVE_PAUSE });
    if (!appStore.token) this.reset();
  }

  setConnectStatus(connecting: boolean) {
    this.connecting = connecting;
  }

  /** Lays what is new over what is known of each user. */
  addUsers(users: readonly IMUser[]) {
    for (const user of users) {
      const { account, nick, avatar } = user;
      const known = this.userInfos[account];
      const isSame = known && known.nick === nick && known.avatar === avatar;
      if (account && !isSame) this.userInfos[account] = { ...known, ...user };
    }
  }

  /** Reads a user's record, which `userInfos` then holds too. */
  getUser(account: string, done: (user: IMUser) => void = () => {}) {
    ask("getUser", { account }).then(
      (user) => {
        if (!user) return;
        this.addUsers([user]);
        runInAction(() => done(user));
      },
      () => {},
    );
  }

  /** Nothing stays on the device either, not even until the next save. */
  reset() {
    Object.assign(this, emptyState());
    void keyValueStore.write(KEY, "{}").catch(() => {});
  }
}

export default new IMNimStore();
