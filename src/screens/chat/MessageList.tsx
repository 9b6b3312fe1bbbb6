/*
 * Draws the messages of one session from P2PStore, and redraws when they change because observer
 * tracks what is read while rendering. The list has the newest message first, and inverting it
 * puts that first item at the bottom. Notifications and tips go to Tips and other messages to
 * DialogBox, with a time above where timeLineOf gives one.
 */
import { observer } from "mobx-react";
import { useEffect, useRef } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { useDailyRedraw } from "@/core/utils/useNewDay";
import P2PStore from "@/messaging/core/P2PStore";
import { DialogBox } from "./bubbles/DialogBox";
import { MsgTip, Tips } from "./bubbles/Tips";
import { timeLineOf } from "./timeLines";

interface Props {
  sessionId: string;
  /** The other side's name, for who has no picture. */
  title?: string;
  onTouch?: () => void;
  /**
   * Called when about half a visible length is left before the oldest message, since the end of an
   * inverted list is its top.
   */
  onOldest?: () => void;
}

/** A conversation, the newest message at the bottom. */
export const MessageList = observer(({ sessionId, title, onTouch, onOldest }: Props) => {
  const msgs = P2PStore.msgs[sessionId] ?? [];
  useDailyRedraw();
  const list = useRef<FlatList>(null);
  const [newest] = msgs;
  // Holds an id only while the newest message is being sent. The effect below runs when this value
  // changes, so redraws during the sending don't pull the reader down again.
  const sent = newest?.sending ? newest.idClient : null;
  // Whoever writes while they read what came earlier sees what they wrote.
  useEffect(() => {
    // In an inverted list, offset 0 is the bottom.
    if (sent) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [sent]);
  return (
    <FlatList
      ref={list}
      inverted
      bounces={false}
      style={styles.list}
      contentContainerStyle={styles.content}
      data={msgs}
      initialNumToRender={20}
      keyExtractor={({ idClient }) => idClient}
      onTouchStart={onTouch}
      onEndReached={onOldest}
      onEndReachedThreshold={0.5}
      renderItem={({ item, index }) => {
        const time = timeLineOf(msgs, index);
        return (
          <View>
            {time && <MsgTip text={time} />}
            {item.type === "notification" || item.type === "tip" ? (
              <Tips msg={item} />
            ) : (
              <DialogBox msg={item} title={title} />
            )}
          </View>
        );
      }}
    />
  );
});

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.page },
  content: { paddingVertical: getPixel(10) },
});
