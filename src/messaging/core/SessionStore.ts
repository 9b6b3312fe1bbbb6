import { computed, makeObservable, observable, runInAction } from "mobx";
import { restoreStore } from "@/core/session/persist";

export interface Session {
  id: string;
  scene: "p2p" | "team";
  to: string;
  unread: number;
}

interface UserData {
  sessions: Record<string, unknown[]>;
  sessionList: Session[];
}

/** The signed-in user's chats, kept for each user of the phone. */
export class SessionStore {
  userData: Record<string, UserData> = {};
  sessionList: Session[] = [];

  constructor() {
    makeObservable(this, { userData: observable, sessionList: observable, newMsgCount: computed });
  }

  get newMsgCount() {
    return this.sessionList.reduce((sum, session) => sum + session.unread, 0);
  }

  restore() {
    return restoreStore(this, "SessionStore", ["userData"]);
  }

  checkUser(userId: string) {
    runInAction(() => {
      this.userData[userId] ??= { sessions: {}, sessionList: [] };
      this.sessionList = this.userData[userId].sessionList ?? [];
    });
  }

  clear() {
    runInAction(() => {
      this.userData = {};
      this.sessionList = [];
    });
  }
}

export default new SessionStore();
