import { runInAction } from "mobx";
import { cutSessionsByIds, mergeMsgs } from "@/platform/messaging/lists";
import type { IMError, Session } from "@/platform/messaging/types";
import { ask } from "./ask";
import { BaseIMAction } from "./BaseIMAction";
import IMNimStore from "./IMNimStore";
import { ImConfig } from "./ImConfig";
import { parseSession } from "./sessionId";

/** The open session: its mark at the service, its history, and deleting sessions. */
export class IMSessionAction extends BaseIMAction {
  setCurrentSession(sessionId?: string | null) {
    if (sessionId) ImConfig.nim?.setCurrSession(sessionId);
    else runInAction(() => (IMNimStore.currentSessionMsgs = []));
  }

  resetCurrSession() {
    ImConfig.nim?.setCurrSession(null);
    runInAction(() => (IMNimStore.currentSessionId = null));
  }

  /** Puts the page before the oldest message in front. Rejects when there is none. */
  async getHistoryMsgs(sessionId: string, limit = 10) {
    const session = parseSession(sessionId);
    if (!session) return { msgs: [] };
    const [oldest] = IMNimStore.currentSessionMsgs;
    const from = oldest?.idServer && { lastMsgId: oldest.idServer, endTime: oldest.time };
    const answer = await ask("getHistoryMsgs", { ...session, limit, ...from }).catch(
      async (error: IMError) => {
        throw (await this.onerror(error)) ?? error;
      },
    );
    runInAction(() => {
      IMNimStore.currentSessionId = sessionId;
      if (answer.msgs.length > 0) {
        IMNimStore.currentSessionMsgs = mergeMsgs(answer.msgs, IMNimStore.currentSessionMsgs);
      }
    });
    if (answer.msgs.length === 0 && oldest) throw "没有更多消息了";
    return answer;
  }

  async deleteSession({ id, scene, to }: Pick<Session, "id" | "scene" | "to">) {
    await ask("deleteSession", { scene, to });
    runInAction(() => {
      IMNimStore.sessionlist = cutSessionsByIds(IMNimStore.sessionlist, [id]);
    });
  }
}

export default new IMSessionAction();
