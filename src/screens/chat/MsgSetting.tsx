/*
 * Shows the mute switch and the complaint entry of one conversation. The route's scene decides
 * whether the team record or the list of muted people in SessionStore is read for the switch and
 * written on a change.
 */
import { observer } from "mobx-react";
import { ScrollView } from "react-native";
import type { ScreenProps } from "@/core/navigation/navigation";
import SessionStore from "@/messaging/core/SessionStore";
import { ConversationSettings } from "./ConversationSettings";

/** The settings of a conversation with one person. */
export default observer(({ navigation, params }: ScreenProps<"MsgSetting">) => {
  const { sessionId, account, scene, accountName } = params;
  const isTeam = scene === "team";
  // A team that the store does not hold counts as not muted, since undefined === true is false.
  const isMute = isTeam
    ? SessionStore.teamOf(account)?.muteTeam === true
    : SessionStore.p2pMuteList.some((relation) => relation.account === account);
  return (
    <ScrollView>
      <ConversationSettings
        sessionId={sessionId}
        isMute={isMute}
        setMute={(value) => {
          // The two setters take their arguments in opposite order.
          if (isTeam) SessionStore.updateInTeam(account, value);
          else void SessionStore.setP2pMuteStatus(value, account);
        }}
        complain={() =>
          navigation.navigate("ComplaintTypes", { from: "p2p", accountId: sessionId, accountName })
        }
      />
    </ScrollView>
  );
});
