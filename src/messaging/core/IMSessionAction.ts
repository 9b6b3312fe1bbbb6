import { runInAction } from "mobx";
import { AppError } from "@/core/config/ErrorCode";
import type { IMError, Session } from "@/platform/messaging/types";
import { BaseIMAction } from "./BaseIMAction";
import IMNimStore from "./IMNimStore";
import { ImConfig } from "./ImConfig";
import P2PStore from "./P2PStore";
import SessionStore from "./SessionStore";

const PAGE = 10;

/** The session that is open on screen. */
export class IMSessionAction extends BaseIMAction {
  /** What arrives in the open session counts as read. */
  setCurrentSession(sessionId: string | null = null) {
    ImConfig.nim?.setCurrSession(sessionId);
    runInAction(() => (IMNimStore.currentSessionId = sessionId));
  }

  resetCurrSession() {
    this.setCurrentSession();
  }

  /** Reads the page before the oldest message. Rejects when there is none. */
  async getHistoryMsgs(sessionId: string, limit = PAGE) {
    const held = P2PStore.msgs[sessionId]?.length ?? 0;
    const answer = await P2PStore.readOlder(sessionId, limit).catch(async (error: IMError) => {
      throw (await this.onerror(error)) ?? error;
    });
    if (answer.msgs.length === 0 && held > 0) throw new AppError("没有更多消息了");
    return answer;
  }

  deleteSession = (session: Session) => SessionStore.deleteSession(session);
}

export default new IMSessionAction();
