import { useEffect } from "react";
import { HeaderRightMore } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { parseSession } from "@/messaging/core/sessionId";
import { MessageList } from "./MessageList";
import { useOpenSession } from "./useOpenSession";

/** What the back end tells the user about their work. */
export default function WorkNotice({ navigation, params }: ScreenProps<"WorkNotice">) {
  const { sessionId, unread = 0, scene = "p2p" } = params;
  useOpenSession({ sessionId, scene, limit: Math.max(unread, 20) });
  useEffect(() => {
    const account = parseSession(sessionId)?.to ?? "";
    navigation.setParams({
      headerRight: (
        <HeaderRightMore
          text="设置"
          icon="xiaoxi_more"
          color={colors.icon}
          fontSize={getPixel(22)}
          isSingle
          singleEvent={() => navigation.navigate("MsgSetting", { sessionId, account, scene })}
        />
      ),
    });
  }, [navigation, sessionId, scene]);
  return <MessageList sessionId={sessionId} />;
}
