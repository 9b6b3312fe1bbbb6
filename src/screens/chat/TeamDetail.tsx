/*
 * Shows a team's heading, a short row of its members, its editable texts and the settings of its
 * conversation. The team record comes from SessionStore, while members, count and the user's own
 * role come from useTeamMembers. Editing happens on the UpdateTeam page, which gets the present
 * text, the role and the reload function as parameters. Names and pictures of people are resolved
 * inside small components, so that only members on display cause a lookup.
 */
import { observer } from "mobx-react";
import { Image, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelSelect } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { Avatar } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { emit } from "@/core/utils/events";
import { parseJson } from "@/core/utils/json";
import { getPixel } from "@/core/utils/metrics";
import SessionStore, { type ChatTeam } from "@/messaging/core/SessionStore";
import type { TeamMember } from "@/platform/messaging/types";
import { ConversationSettings } from "./ConversationSettings";
import { useMember, useTeamMembers } from "./useTeamMembers";

/**
 * Caps the cost of the page as well as the row's length: every mounted Face calls useMember, so a
 * team of 2000 still needs seven lookups here and not 2000.
 */
const SHOWN = 7;

/**
 * The hook sits in a component of its own because the number of faces changes with the member
 * list, and hooks may not be called in a loop of varying length.
 */
const Face = observer(({ member }: { member: TeamMember }) => {
  const { name, avatar } = useMember(member);
  return <Avatar uri={avatar} name={name} size={38} />;
});

/** By whom and when the team was made. */
const Origin = observer(({ team }: { team: ChatTeam }) => {
  // serverCustom and custom hold JSON text; the first that is not empty is parsed.
  const { serverCustom, custom, owner, createTime } = team;
  // The cast checks nothing at run time, and the result may be null or undefined, hence the ?.
  // where ownerName is read.
  const record = parseJson(serverCustom || custom) as { ownerName?: string } | null | undefined;
  // Called even when the record already names the owner, since a hook must run on every render.
  // The name found here is the fallback, and the account is all that is passed in.
  const { name } = useMember({ account: owner });
  return (
    <CustomText style={styles.note}>
      {record?.ownerName || name} 于{formatDate(createTime, "yyyy-MM-dd")}创建
    </CustomText>
  );
});

/** A team's own page: who is in it, what it is called, and its conversation's settings. */
export default observer(({ navigation, params }: ScreenProps<"TeamDetail">) => {
  const { sessionId, teamId } = params;
  const { members, count, myInfo, isManager, load } = useTeamMembers(teamId);
  // Undefined when the store does not hold the team. The page then shows the bundled picture,
  // leaves out the origin line and reads mute as off, so each access needs its ?.
  const team = SessionStore.teamOf(teamId);

  // Returns a handler instead of navigating: edit("name", …) runs during render and only captures
  // the value, and the inner function runs on the press. The load it hands over as cb is called by
  // UpdateTeam after a successful save, so that the members, and with them the own nickname, are
  // read again. Name and introduction are disabled here for who does not manage the team, but the
  // announcement opens for everybody, as UpdateTeam shows it read-only to them.
  const edit = (attr: "name" | "intro" | "nickInTeam" | "announcement", value?: string) => () =>
    navigation.navigate("UpdateTeam", { attr, value, isManager, teamId, cb: load });

  return (
    <ScrollView>
      <View style={styles.head}>
        <Image
          source={team?.avatar ? { uri: team.avatar } : require("@/assets/images/team_avatar.png")}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <CustomText style={styles.name} numberOfLines={1}>
            {team?.name}
          </CustomText>
          {team?.createTime && <Origin team={team} />}
        </View>
      </View>
      <PanelSelect
        placeholder=""
        title="群成员"
        value={`${count}人`}
        onPress={() => navigation.push("TeamMembers", { teamId })}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="群成员"
        style={styles.members}
        onPress={() => navigation.push("TeamMembers", { teamId })}
      >
        {members.slice(0, SHOWN).map((member) => (
          <Face key={member.account} member={member} />
        ))}
      </Pressable>
      <PanelSelect
        placeholder=""
        title="群名称"
        value={team?.name}
        disabled={!isManager}
        onPress={edit("name", team?.name)}
      />
      <PanelSelect
        placeholder=""
        title="群昵称"
        value={myInfo?.nickInTeam}
        onPress={edit("nickInTeam", myInfo?.nickInTeam)}
      />
      <PanelSelect
        placeholder=""
        title="群介绍"
        value={team?.intro}
        disabled={!isManager}
        onPress={edit("intro", team?.intro)}
      />
      <PanelSelect placeholder="" title="群公告" onPress={edit("announcement", team?.announcement)}>
        <View style={styles.announcement}>
          <CustomText selectable={false} style={styles.badge}>
            点击
          </CustomText>
          <CustomText selectable={false} style={rowStyles.text}>
            群公告
          </CustomText>
          <RowArrow />
        </View>
      </PanelSelect>
      <View style={styles.divider} />
      <ConversationSettings
        sessionId={sessionId}
        isMute={team?.muteTeam === true}
        setMute={(value) => {
          // No nickname and no callback are passed, unlike in UpdateTeam, which saves the nickname
          // through the same method.
          SessionStore.updateInTeam(teamId, value);
          // Sent right after the call above, without waiting for an answer from it.
          emit("refreshSession");
        }}
        complain={() =>
          navigation.navigate("ComplaintTypes", {
            from: "group",
            accountId: sessionId,
            accountName: team?.name,
          })
        }
      />
    </ScrollView>
  );
});

/**
 * The picture's radius is half its side, 28 of 56, which makes it a circle; whoever changes one
 * must change the other. Lengths go through getPixel, so they scale together.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(14),
    padding: getPixel(20),
    marginBottom: getPixel(8),
    backgroundColor: colors.white,
  },
  picture: { width: getPixel(56), height: getPixel(56), borderRadius: getPixel(28) },
  texts: { flex: 1, gap: getPixel(5) },
  name: { fontSize: getPixel(18), fontWeight: "bold", color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  members: {
    flexDirection: "row",
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    marginBottom: getPixel(8),
    backgroundColor: colors.white,
  },
  announcement: { flexDirection: "row", alignItems: "center" },
  badge: {
    marginRight: getPixel(6),
    paddingHorizontal: getPixel(5),
    borderRadius: getPixel(3),
    fontSize: getPixel(11),
    lineHeight: getPixel(17),
    color: colors.white,
    backgroundColor: colors.accent,
  },
  divider: { height: getPixel(8) },
});
