/*
 * Opens the session of work notices and lists its messages, with no input bar, so the user can
 * read but not answer here. The header leads to the same settings page as a conversation with a
 * person.
 */
import { useHeaderAction } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { parseSession } from "@/messaging/core/sessionId";
import { MessageList } from "./MessageList";
import { useOpenSession } from "./useOpenSession";

/** What the back end tells the user about their work. */
export default function WorkNotice({ navigation, params }: ScreenProps<"WorkNotice">) {
  const { sessionId, unread = 0, scene = "p2p" } = params;
  // At least 20 messages, or all unread ones if there are more: 0 gives 20, 35 gives 35.
  useOpenSession({ sessionId, scene, limit: Math.max(unread, 20) });
  const account = parseSession(sessionId)?.to ?? "";
  const openSettings = () => navigation.navigate("MsgSetting", { sessionId, account, scene });
  useHeaderAction(navigation, "设置", openSettings, {
    icon: "xiaoxi_more",
    color: colors.icon,
  });
  return <MessageList sessionId={sessionId} />;
}
