/*
 * Shows the settings of a conversation and carries out two of them itself: clearing the kept files
 * and emptying the local messages, each after a question. Muting and complaining are left to the
 * callbacks.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { PanelSelect, PanelSwitch } from "@/components/form";
import { formatFileSize } from "@/core/utils/numbers";
import { localFolderOf } from "@/messaging/core/localFiles";
import P2PStore from "@/messaging/core/P2PStore";
import { Alert } from "@/platform/alert";
import { keptFiles } from "@/platform/keptFiles";

interface Props {
  sessionId: string;
  isMute: boolean;
  setMute: (isMute: boolean) => void;
  complain: () => void;
}

/**
 * Only the yes button has an action, so no just closes the alert.
 */
const ask = (question: string, action: () => void) =>
  Alert.alert(question, undefined, [{ text: "否" }, { text: "是", onPress: action }]);

/** What every conversation offers: silence, room on the device, and a complaint. */
export function ConversationSettings({ sessionId, isMute, setMute, complain }: Props) {
  const [size, setSize] = useState(0);
  useEffect(() => {
    // A failed measurement is ignored and leaves the size as it was, 0 at first.
    keptFiles.sizeOf(localFolderOf(sessionId)).then(setSize, () => {});
  }, [sessionId]);

  const clearFiles = () => {
    // A size of 0 can mean empty or not measured, and in both cases no question is asked. After
    // clearing, the size drops to 0 only if that succeeded.
    if (size === 0) return;
    ask("确认清除缓存?", () => {
      keptFiles.clear(localFolderOf(sessionId)).then(
        () => setSize(0),
        () => {},
      );
    });
  };
  return (
    <View>
      <PanelSwitch label="消息免打扰" value={isMute} onPress={setMute} />
      <PanelSelect
        placeholder=""
        title="清除缓存"
        value={formatFileSize(size)}
        onPress={clearFiles}
      />
      <PanelSelect
        placeholder=""
        title="清空本地聊天记录"
        onPress={() => ask("确认清除记录?", () => P2PStore.emptyMessage(sessionId))}
      />
      <PanelSelect placeholder="" title="投诉" onPress={complain} />
    </View>
  );
}
