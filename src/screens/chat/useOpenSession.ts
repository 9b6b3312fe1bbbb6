import { useEffect } from "react";
import { tell } from "@/messaging/core/ask";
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
    tell("setCurrSession", { sessionId });
    SessionStore.emptyLocalUnread(sessionId);
    return () => {
      tell("setCurrSession", { sessionId: null });
      P2PStore.setChatroomReady(false);
      P2PStore.saveEmptyMsg(sessionId);
    };
  }, [sessionId, scene, limit]);
}
