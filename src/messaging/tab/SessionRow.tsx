/*
 * Draws one conversation in the message list, and opens it on a tap. Each render passes the
 * session through describe, which looks up the team or the user in the stores and returns one
 * common shape, so the markup hardly needs to know which kind it shows. Those lookups happen
 * inside an observer, so a change to an observable they read redraws the row. What isn't known yet
 * shows as an empty name until the stores have it.
 */
import { observer } from "mobx-react";
import { useEffect } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CountBadge, CustomText, FontIcon, rowActions } from "@/components/basic";
import { Avatar, CImage } from "@/components/list";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { parseJson } from "@/core/utils/json";
import { getPixel } from "@/core/utils/metrics";
import { useDailyRedraw } from "@/core/utils/useNewDay";
import IMNimStore from "@/messaging/core/IMNimStore";
import { sessionMsg } from "@/messaging/core/messageTexts";
import SessionStore, { type ChatTeam, isOpenTo } from "@/messaging/core/SessionStore";
import { formatDate } from "@/messaging/core/sessionTime";
import type { Session } from "@/platform/messaging/types";
import { showToast } from "@/platform/toast";

/**
 * The list works out every row's position from this number, so the row's style has to keep exactly
 * this height.
 */
export const ROW_HEIGHT = getPixel(72);

const REMOVED = "您已被移出此群聊";
/**
 * Keyed by the groupType in a team's custom data. A type without an entry, such as "other", gives
 * undefined, and the row then shows no tag.
 */
const groupTags: Record<string, string> = { project: "项目", company: "企业" };

/** Which kind of group a team is: that of a project, of a company, or one that people made. */
function tagOf(team?: ChatTeam) {
  // The custom data is JSON text: {"groupType":"company"} gives 企业. Every step is optional because
  // the team, its data or the field may be absent.
  const custom = parseJson(team?.serverCustom) as { groupType?: string } | null | undefined;
  return groupTags[custom?.groupType ?? ""];
}

/** Who the session is with, and whether it can be opened and makes itself heard. */
function describe({ scene, to, lastMsg }: Session) {
  if (scene === "team") {
    // The team may not be known, hence the fallbacks below; isOpenTo gets it as it is and decides
    // alone whether the row counts as valid.
    const team = SessionStore.teamOf(to);
    return {
      name: team?.name ?? "",
      avatar: team?.avatar,
      tag: tagOf(team),
      isMuted: team?.muteTeam === true,
      isDismissed: team?.isDismissed === true,
      isValid: isOpenTo(team),
    };
  }
  const user = IMNimStore.userInfos[to];
  // An incoming message carries the other person's nick, which goes before the stored one. An
  // outgoing message's nick is left out, as it would name the sender and not the person written
  // to.
  const incoming = lastMsg?.flow === "in" ? lastMsg.fromNick : undefined;
  return {
    name: incoming || user?.nick || "",
    avatar: user?.avatar,
    isMuted: SessionStore.p2pMuteList.some(({ account }) => account === to),
    isDismissed: false,
    isValid: true,
  };
}

function Unread({ count, isMuted }: { count: number; isMuted: boolean }) {
  // A muted session never shows its number: 5 unread messages give the icon with a dot, none give
  // the icon alone.
  if (isMuted) {
    return (
      <View style={styles.muted} accessibilityLabel="消息免打扰">
        <FontIcon name="mute" size={getPixel(16)} color={colors.placeholder} />
        {count > 0 && <View style={styles.dot} />}
      </View>
    );
  }
  return <CountBadge count={count} />;
}

interface Props {
  session: Session;
  /** Changes when everything is to be read again. */
  round: number;
  /** For those who can't see what a swipe uncovers. */
  onDelete: () => void;
}

export const SessionRow = observer(({ session, round, onDelete }: Props) => {
  const navigation = useNavigation();
  useDailyRedraw();
  const { id, scene, to, unread, lastMsg, updateTime } = session;
  const { name, avatar, tag, isMuted, isDismissed, isValid } = describe(session);
  // Read during render so that the observer notices a reconnection, which then runs the effect
  // below again.
  const isConnected = !IMNimStore.connecting;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each round reads the name again
  useEffect(() => {
    // Asks for the other person only while connected. A row first drawn offline asks once the
    // connection is back, and a new round asks again for the same person. Teams aren't fetched
    // here.
    if (scene === "p2p" && isConnected) IMNimStore.getUser(to);
  }, [scene, to, isConnected, round]);

  const open = () => {
    // Being removed is checked first, so an invalid session only shows the toast and never
    // navigates. Notice sessions come next, since they have a screen of their own; whatever is
    // left opens as a chat.
    if (!isValid) showToast(REMOVED);
    else if (IMNimStore.noticeIds.includes(id)) {
      navigation.navigate("WorkNotice", { sessionId: id, unread });
    } else {
      // Only a team hands its name on as the title; a p2p session passes an empty one.
      const title = scene === "team" ? name : "";
      navigation.navigate("P2PChatroom", { sessionId: id, scene, title, unread, isDismissed });
    }
  };

  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={open}
      {...rowActions({ 删除: onDelete })}
    >
      {scene === "team" && !avatar ? (
        <CImage.TeamAvatar style={styles.team} />
      ) : (
        <Avatar uri={avatar} name={name} size={44} fontSize={14} />
      )}
      <View style={styles.middle}>
        <View style={styles.line}>
          <CustomText style={styles.name} numberOfLines={1}>
            {name}
          </CustomText>
          {tag && (
            <CustomText style={styles.tag} numberOfLines={1}>
              {tag}
            </CustomText>
          )}
        </View>
        <CustomText style={styles.preview} numberOfLines={1}>
          {isValid ? sessionMsg(lastMsg) : REMOVED}
        </CustomText>
      </View>
      <View style={styles.end}>
        <CustomText style={styles.time}>
          {updateTime ? formatDate(updateTime, true) : ""}
        </CustomText>
        {isValid && <Unread count={unread} isMuted={isMuted} />}
      </View>
    </Pressable>
  );
});

/**
 * The middle and the end each draw the bottom line at full height, so together they form one line
 * that leaves out the avatar. The dot is positioned absolutely and takes no room beside the mute
 * icon.
 */
const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: getPixel(16),
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.page },
  team: { width: getPixel(44), height: getPixel(44), borderRadius: getPixel(22) },
  middle: {
    flex: 1,
    height: "100%",
    justifyContent: "center",
    marginLeft: getPixel(12),
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  line: { flexDirection: "row", alignItems: "center" },
  name: { flexShrink: 1, fontSize: getPixel(16), color: colors.title },
  tag: {
    flexShrink: 0,
    marginLeft: getPixel(6),
    paddingHorizontal: getPixel(4),
    borderRadius: getPixel(3),
    fontSize: getPixel(11),
    lineHeight: getPixel(16),
    color: colors.accent,
    backgroundColor: "#E8F6FF",
  },
  preview: { marginTop: getPixel(5), fontSize: getPixel(13), color: colors.textSecond },
  end: {
    height: "100%",
    justifyContent: "center",
    alignItems: "flex-end",
    paddingLeft: getPixel(10),
    paddingRight: getPixel(16),
    gap: getPixel(6),
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  time: { fontSize: getPixel(12), color: colors.textSecond },
  muted: { height: getPixel(18) },
  dot: {
    position: "absolute",
    top: getPixel(-2),
    right: getPixel(-3),
    width: getPixel(7),
    height: getPixel(7),
    borderRadius: getPixel(4),
    backgroundColor: colors.badge,
  },
});
