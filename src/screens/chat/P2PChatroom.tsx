/*
 * Joins the message list, the input bar and the header of one conversation. The session id yields
 * the other side's account, which is looked up as a person or as a team depending on scene; name,
 * title and the right to write follow from that record. Because the page is an observer, it
 * renders again when the records it read in the stores change. Sending goes through P2PStore, and
 * every message shares the same envelope of sender and receiver.
 */
import { observer } from "mobx-react";
import { useEffect, useRef } from "react";
import { StyleSheet } from "react-native";
import { AboveKeyboard, useHeaderAction, useTitle } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import IMNimStore from "@/messaging/core/IMNimStore";
import P2PStore from "@/messaging/core/P2PStore";
import SessionStore, { isOpenTo } from "@/messaging/core/SessionStore";
import { parseSession } from "@/messaging/core/sessionId";
import { ChatInputBar, type ChatInputBarRef } from "./ChatInputBar";
import { MessageList } from "./MessageList";
import { useOpenSession } from "./useOpenSession";

/**
 * The least number of messages to ask for when some are unread.
 */
const SCREENFUL = 20;

/** The conversation with a person or a team. */
export default observer(({ navigation, params }: ScreenProps<"P2PChatroom">) => {
  const { sessionId, scene = "p2p", unread = 0 } = params;
  // An id that yields no receiver gives an empty account, so the lookups below still get a string.
  const to = parseSession(sessionId)?.to ?? "";
  const other = scene === "p2p" ? IMNimStore.userInfos[to] : undefined;
  const team = scene === "team" ? SessionStore.teamOf(to) : undefined;
  // || rather than ?? lets an empty nick or team name fall through to the title that came with the
  // route.
  const name = other?.nick || team?.name || params.title || "";
  const isDismissed = params.isDismissed === true || team?.isDismissed === true;
  /** The user may have been removed while they read. */
  const mayWrite = !isDismissed && isOpenTo(team);
  const bar = useRef<ChatInputBarRef>(null);
  // A ref and not state: the new value counts at once, even for a second call before the next
  // render, and setting it renders nothing.
  const refreshing = useRef(false);
  // With 5 unread the limit is 20, with 35 it is 35, so the unread ones fit; with none it is 100.
  useOpenSession({ sessionId, scene, limit: unread ? Math.max(unread, SCREENFUL) : 100 });

  useEffect(() => {
    if (scene === "p2p") IMNimStore.getUser(to);
  }, [scene, to]);

  const title = isDismissed ? `${name}(已解散)` : name;
  useTitle(title);
  const openSettings = () => {
    if (scene === "team") navigation.navigate("TeamDetail", { sessionId, teamId: to });
    else navigation.navigate("MsgSetting", { sessionId, account: to, scene, accountName: name });
  };
  useHeaderAction(navigation, mayWrite ? "设置" : null, openSettings, {
    icon: "xiaoxi_more",
    color: colors.icon,
  });

  const readOlder = () => {
    if (refreshing.current) return;
    refreshing.current = true;
    // Until this runs, further calls of readOlder return at once, so one page is requested at a
    // time.
    const cb = () => {
      refreshing.current = false;
    };
    P2PStore.getNextPageMsgs({ sessionId, cb });
  };

  // toName and toAvatar come from the person's record only; in a team both stay empty, whatever
  // the heading shows.
  const out = {
    sessionId,
    scene,
    from: appStore.user?.imAccount ?? "",
    to,
    toAvatar: other?.avatar ?? "",
    toName: other?.nick ?? "",
  };
  return (
    <AboveKeyboard style={styles.page}>
      <MessageList
        sessionId={sessionId}
        title={name}
        onTouch={() => bar.current?.close()}
        onOldest={readOlder}
      />
      {mayWrite && (
        <ChatInputBar
          ref={bar}
          submitText={(text) => void P2PStore.sendTextMsg({ ...out, text })}
          submitImage={(pictures) => {
            // Each picture becomes a message of its own, and none waits for the one before.
            for (const data of pictures) void P2PStore.sendImageMsg({ ...out, data });
          }}
          submitVideo={(data) => void P2PStore.sendVideoMsg({ ...out, data })}
          submitFile={(data) => void P2PStore.sendFileMsg({ ...out, data })}
        />
      )}
    </AboveKeyboard>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
