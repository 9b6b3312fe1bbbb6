import { useEffect } from "react";
import { ImConfig } from "@/messaging/core/ImConfig";
import P2PStore from "@/messaging/core/P2PStore";
import SessionStore from "@/messaging/core/SessionStore";
import type { Scene } from "@/platform/messaging/types";

interface Options {
  sessionId: string;
  scene: Scene;
  /** How many messages are fetched at first. */
  limit: number;
}

/** While a conversation is on screen its messages are read and kept. */
export function useOpenSession({ sessionId, scene, limit }: Options) {
  useEffect(() => {
    P2PStore.setChatroomReady(true);
    P2PStore.getLocalHistory(sessionId);
    void P2PStore.getHistoryMsgs(sessionId, limit, scene);
    ImConfig.nim?.setCurrSession(sessionId);
    SessionStore.emptyLocalUnread(sessionId);
    return () => {
      ImConfig.nim?.setCurrSession(null);
      P2PStore.setChatroomReady(false);
      P2PStore.saveEmptyMsg(sessionId);
    };
  }, [sessionId, scene, limit]);
}
