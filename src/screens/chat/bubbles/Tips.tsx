/*
 * Draws the centred notes that stand between bubbles: a ready-made time, and an event whose words
 * are worked out here from the message itself.
 */
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { generateTeamSysmMsg } from "@/messaging/core/teamNotice";
import type { IMMessage } from "@/platform/messaging/types";

/** The time between two messages. */
export const MsgTip = ({ text }: { text: string }) => (
  <CustomText style={styles.time}>{text}</CustomText>
);

/** What has happened, in the middle of the conversation. */
export function Tips({ msg }: { msg: IMMessage }) {
  // A team message with an attachment gets its words from generateTeamSysmMsg; a message of
  // another scene, or a team message without an attachment, falls back on its own tip.
  const text = msg.scene === "team" && msg.attach ? generateTeamSysmMsg(msg) : msg.tip;
  // An empty or missing text draws nothing, so no blank grey pill and no extra margin are left
  // between the bubbles.
  if (!text) return null;
  return (
    <View style={styles.line}>
      <CustomText style={styles.tip}>{text}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  time: {
    marginVertical: getPixel(10),
    fontSize: getPixel(12),
    textAlign: "center",
    color: "#a4a4a4",
  },
  line: { alignItems: "center", marginVertical: getPixel(8), paddingHorizontal: getPixel(40) },
  tip: {
    paddingHorizontal: getPixel(10),
    paddingVertical: getPixel(4),
    borderRadius: getPixel(4),
    fontSize: getPixel(12),
    textAlign: "center",
    color: colors.textSecond,
    backgroundColor: "#ECECEC",
    overflow: "hidden",
  },
});
