import { useEffect } from "react";
import { useNavigation } from "@/core/navigation/context";
import IMSessionAction from "@/messaging/core/IMSessionAction";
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
  const navigation = useNavigation();
  useEffect(() => {
    const open = () => {
      P2PStore.setChatroomReady(true);
      P2PStore.getLocalHistory(sessionId);
      void P2PStore.getHistoryMsgs(sessionId, limit, scene);
      IMSessionAction.setCurrentSession(sessionId);
      SessionStore.emptyLocalUnread(sessionId);
    };
    open();
    // What a notice leads to may lead to another conversation, which closes before this one.
    const stopFocus = navigation.addListener("focus", () => {
      if (!P2PStore.isChatroomReady || P2PStore.sessionId !== sessionId) open();
    });
    return () => {
      stopFocus();
      IMSessionAction.resetCurrSession();
      P2PStore.setChatroomReady(false);
      P2PStore.saveEmptyMsg(sessionId);
    };
  }, [navigation, sessionId, scene, limit]);
}
