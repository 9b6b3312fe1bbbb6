import { makeObservable, observable, runInAction } from "mobx";
import { restoreStore } from "@/core/session/persist";

const persistedFields = ["myInfo", "userInfos", "mutelist", "teamlist", "sessionlist"] as const;

const emptyState = () => ({
  myInfo: {} as Record<string, unknown>,
  userInfos: {} as Record<string, Record<string, unknown>>,
  mutelist: [] as unknown[],
  teamlist: [] as unknown[],
  sessionlist: [] as unknown[],
});

/** What the messaging service reports and several screens share. */
export class IMNimStore {
  myInfo = emptyState().myInfo;
  userInfos = emptyState().userInfos;
  mutelist = emptyState().mutelist;
  teamlist = emptyState().teamlist;
  sessionlist = emptyState().sessionlist;

  constructor() {
    makeObservable(this, {
      myInfo: observable,
      userInfos: observable,
      mutelist: observable,
      teamlist: observable,
      sessionlist: observable,
    });
  }

  restore() {
    return restoreStore(this, "IMNimStore", persistedFields);
  }

  reset() {
    runInAction(() => Object.assign(this, emptyState()));
  }
}

export default new IMNimStore();
