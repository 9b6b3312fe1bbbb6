/*
 * Draws one message: the sender's picture, the content or a notice card, its sending state, and
 * the menu and picture viewer that open from it. The message is first turned into the form in
 * which it may be shown, and everything after that works on this form. A long press measures the
 * bubble, and the measured place opens BubbleMenu; a press on an image prepares the picture list
 * in P2PStore and mounts Pictures. Own messages use the same tree with the row reversed.
 */
import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { ActivityIndicator, Platform, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, SmallPressable } from "@/components/basic";
import { Avatar } from "@/components/list";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { customOf } from "@/messaging/core/messageList";
import { parseCustomMsg } from "@/messaging/core/messageTexts";
import P2PStore from "@/messaging/core/P2PStore";
import { resend } from "@/messaging/core/resend";
import { isFromSystem } from "@/messaging/core/systemAccounts";
import { copyText } from "@/platform/clipboard";
import type { IMMessage } from "@/platform/messaging/types";
import { NoticeCard } from "../notices/NoticeCard";
import { BubbleMenu, type Place } from "./BubbleMenu";
import { FileContent, ImageContent, TextContent, VideoContent } from "./contents";
import { Pictures } from "./Pictures";

/**
 * Two minutes, in milliseconds.
 */
const RECALL_TIME = 120_000;
const ASSISTANT = "项目助手";

interface Props {
  msg: IMMessage;
  /** The other side's name, for who has no picture. */
  title?: string;
}

/**
 * Builds the menu anew on each render, so opening it, which sets state, also checks the time for
 * recalling again. Deleting is offered for every message, copying for text alone.
 */
function entriesOf(msg: IMMessage, isPending: boolean) {
  const { sessionId, idClient, scene, text = "" } = msg;
  // Recalling needs an own message that has left the device and has an id from the server. One
  // sent 119 seconds ago may be recalled, one sent 120 seconds ago no longer. The value can be
  // undefined or an empty string instead of false, which the ternary below treats alike.
  const mayRecall =
    msg.flow === "out" && !isPending && msg.idServer && Date.now() - msg.time < RECALL_TIME;
  return [
    ...(mayRecall ? [{ label: "撤回", press: () => void P2PStore.withdrawMsg(msg, scene) }] : []),
    ...(msg.type === "text" ? [{ label: "复制", press: () => void copyText(text) }] : []),
    { label: "删除", press: () => P2PStore.deleteMsg(sessionId, idClient) },
  ];
}

/**
 * A notice has a fixed picture or icon instead of a person's avatar. Other messages take the
 * avatar from their custom data.
 */
function Sender({ msg, title }: Props) {
  const { fromNick } = msg;
  if (msg.type === "custom") {
    if (fromNick === ASSISTANT) {
      return <Avatar uri={require("@/assets/images/assistant.png")} name={fromNick} size={40} />;
    }
    return <FontIcon name="xiaoxi7" size={getPixel(40)} color={colors.green} />;
  }
  // title names the other side, so it stands in only for an incoming message between two people.
  // In a team, or for an own message, it would name the wrong person.
  const name = fromNick || (msg.flow === "in" && msg.scene === "p2p" ? title : "");
  return <Avatar uri={customOf(msg).avatar} name={name} size={40} />;
}

/** Anybody can send what looks like a notice: only the system's own acts, others' is read as text. */
const shownAs = (msg: IMMessage): IMMessage =>
  msg.type === "custom" && !isFromSystem(msg)
    ? { ...msg, type: "text", text: parseCustomMsg(msg) }
    : msg;

/** Nobody can press for long by keyboard: the key for menus does the same. A mouse gets the browser's. */
const byMenuKey = (open: () => void): object => ({
  onContextMenu: (event: MouseEvent) => {
    // Button 2 is the right mouse button; returning before preventDefault leaves the browser's own
    // menu in place.
    if (event.button === 2) return;
    event.preventDefault();
    open();
  },
});

/** One message with its sender. */
export const DialogBox = observer(({ msg: sent, title }: Props) => {
  // Must come before any look at the type: a custom message from an ordinary account is text from
  // here on, so it gets a text bubble and a copy entry and never reaches NoticeCard.
  const msg = shownAs(sent);
  const bubble = useRef<View>(null);
  const [menu, setMenu] = useState<Place | null>(null);
  const [isViewing, setViewing] = useState(false);
  const isOwn = msg.flow === "out";
  // While this holds, the spinner shows, pictures do not open and recalling is not offered. A
  // loading mark in a message from the system is ignored.
  const isPending = customOf(msg).loading === true && !isFromSystem(msg);

  // measureInWindow answers through a callback, so the menu opens a little later. A width of 0 is
  // replaced by 50 to give the menu something to centre on. A notice card has no bubble view, so
  // the ref is null there and nothing opens.
  const openMenu = () =>
    bubble.current?.measureInWindow((x, y, width) => setMenu({ x, y, width: width || 50 }));
  const openPictures = () => {
    if (isPending) return;
    // Before setViewing, because Pictures looks for its message in the list on its first render
    // and keeps the index it found as its initial state.
    P2PStore.prepareImageList(msg.sessionId);
    setViewing(true);
  };
  const content = () => {
    const props = { msg, onLongPress: openMenu };
    if (msg.type === "text") return <TextContent {...props} />;
    if (msg.type === "image") return <ImageContent {...props} onPress={openPictures} />;
    // Looks at the file's own type and stands before the general file case, so a video that
    // arrives as a plain file is still shown as a video. Any type not handled here gives an empty
    // bubble.
    if (msg.file?.type === "video") return <VideoContent {...props} />;
    return msg.type === "file" ? <FileContent {...props} /> : null;
  };

  return (
    <View style={[styles.row, isOwn && styles.own]}>
      <Sender msg={msg} title={title} />
      <View style={[styles.body, isOwn && styles.ownBody]}>
        {msg.scene === "team" && !isOwn && (
          <CustomText style={styles.nick}>{msg.fromNick}</CustomText>
        )}
        {msg.type === "custom" ? (
          <NoticeCard msg={msg} />
        ) : (
          <View style={[styles.line, isOwn && styles.own]}>
            <View
              ref={bubble}
              {...(Platform.OS === "web" && byMenuKey(openMenu))}
              style={[
                styles.bubble,
                isOwn ? styles.sent : styles.received,
                msg.type === "text" && styles.bordered,
              ]}
            >
              {content()}
            </View>
            {isPending && <ActivityIndicator size="small" />}
            {msg.status === "fail" && (
              <SmallPressable
                accessibilityLabel="发送失败，重新发送"
                onPress={() => void resend(msg)}
              >
                <View style={styles.failed}>
                  <CustomText style={styles.mark}>!</CustomText>
                </View>
              </SmallPressable>
            )}
          </View>
        )}
      </View>
      {msg.type !== "custom" && <View style={styles.slot} />}
      <BubbleMenu place={menu} entries={entriesOf(msg, isPending)} close={() => setMenu(null)} />
      {isViewing && <Pictures msg={msg} close={() => setViewing(false)} />}
    </View>
  );
});

/**
 * The slot is as wide as the avatar, 40, and keeps the same space free on the opposite side, so a
 * long bubble does not reach the edge. Notice cards are drawn without it and may use that width.
 * The sent and received styles set only colours; the border appears when bordered adds its width,
 * which happens for text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "flex-start",
    gap: getPixel(10),
    paddingHorizontal: getPixel(12),
    paddingVertical: getPixel(8),
  },
  own: { flexDirection: "row-reverse" },
  body: { flex: 1, alignItems: "flex-start" },
  ownBody: { alignItems: "flex-end" },
  nick: { marginBottom: getPixel(4), fontSize: getPixel(12), color: colors.textSecond },
  line: { maxWidth: "100%", flexDirection: "row", alignItems: "center", gap: getPixel(8) },
  bubble: { flexShrink: 1, borderRadius: getPixel(6) },
  sent: { borderColor: "#A0D2F2", backgroundColor: "#C1E7FF" },
  received: { borderColor: "#e8e8e8", backgroundColor: colors.white },
  bordered: { borderWidth: 1 },
  slot: { width: getPixel(40) },
  failed: {
    width: getPixel(20),
    height: getPixel(20),
    borderRadius: getPixel(10),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.badge,
  },
  mark: { fontSize: getPixel(14), fontWeight: "bold", color: colors.white },
});
