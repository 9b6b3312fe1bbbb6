/*
 * Shows a team's members in a grid of four columns and, for a manager, two more tiles that add and
 * remove people. Members and tools share one list, told apart by whether the entry has an account.
 * Adding opens the contact picker with a confirm function that sends the request and reports the
 * outcome; removing is left to the RemoveMembers page.
 */
import { observer } from "mobx-react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { useTitle } from "@/components/chrome";
import { Avatar } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import IMTeamAction from "@/messaging/core/IMTeamAction";
import type { TeamMember } from "@/platform/messaging/types";
import { showToast } from "@/platform/toast";
import { useMember, useTeamMembers } from "./useTeamMembers";

/**
 * One component per tile, so that useMember runs for the tiles that the list has mounted and not
 * for the whole team.
 */
const Member = observer(({ member }: { member: TeamMember }) => {
  const { name, avatar } = useMember(member);
  return (
    <View style={styles.tile}>
      <Avatar uri={avatar} name={name} size={42} />
      <CustomText style={styles.name} numberOfLines={1}>
        {name}
      </CustomText>
    </View>
  );
});

/**
 * Must never gain a field called account: the list takes any entry with one for a member.
 */
interface ToolProps {
  icon: GlyphName;
  label: string;
  onPress: () => void;
}

const Tool = ({ icon, label, onPress }: ToolProps) => (
  <Pressable accessibilityRole="button" style={styles.tile} onPress={onPress}>
    <View style={styles.tool}>
      <FontIcon name={icon} size={getPixel(20)} color={colors.textHint} />
    </View>
    <CustomText style={styles.name}>{label}</CustomText>
  </Pressable>
);

/** Everybody in a team; who manages it adds and removes people. */
export default observer(({ navigation, params }: ScreenProps<"TeamMembers">) => {
  const { teamId } = params;
  const { members, count, isManager } = useTeamMembers(teamId);
  useTitle(`群成员(${count}人)`);

  const add = () => {
    // The members at the time of the press. The picker gets them, and confirm filters against the
    // same list, so both agree on who is already in.
    const constImAccounts = members.map(({ account }) => account);
    navigation.push("MulContact", {
      type: "user",
      constImAccounts,
      // Gives false when there is nobody to add, otherwise a promise that tells whether adding
      // worked.
      confirm: (users) => {
        // A user without imAccount yields an empty array, which flatMap drops. If a is already a
        // member, choosing a, b and somebody without an account leaves only b.
        const accounts = users
          .flatMap(({ imAccount }) => imAccount ?? [])
          .filter((account) => !constImAccounts.includes(account));
        if (accounts.length === 0) {
          // The message appears only if somebody chosen lacks an account; if all of them are
          // members already, nothing is said.
          if (users.some(({ imAccount }) => !imAccount)) showToast("当前选中的用户未激活");
          return false;
        }
        LoadingUtil.showLoading("提交中", 30_000);
        // Turns the callback into a promise. It resolves to false on an error and does not reject,
        // so the caller needs no catch for a refused request.
        return new Promise<boolean>((resolve) => {
          IMTeamAction.addTeamMembers(teamId, accounts, "", (error) => {
            LoadingUtil.hideLoading();
            if (error) showToast("操作失败");
            resolve(!error);
          });
        });
      },
    });
  };

  const remove = () => navigation.push("RemoveMembers", { teamId });
  // The labels also serve as list keys, so they must differ from each other and from the members'
  // accounts.
  const tools: ToolProps[] = [
    { icon: "addAttendance", label: "添加", onPress: add },
    { icon: "jian_", label: "移除", onPress: remove },
  ];

  return (
    <FlatList<TeamMember | ToolProps>
      style={styles.page}
      contentContainerStyle={styles.grid}
      numColumns={4}
      windowSize={5}
      data={isManager ? [...members, ...tools] : members}
      keyExtractor={(tile) => ("account" in tile ? tile.account : tile.label)}
      renderItem={({ item }) => ("account" in item ? <Member member={item} /> : <Tool {...item} />)}
    />
  );
});

/**
 * The tile's 25% belongs to the four columns of the list; a last row that is not full keeps its
 * tiles at that width instead of stretching them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  grid: { paddingVertical: getPixel(10) },
  tile: { width: "25%", alignItems: "center", paddingVertical: getPixel(10) },
  name: {
    maxWidth: "90%",
    marginTop: getPixel(6),
    fontSize: getPixel(12),
    color: colors.textSecond,
  },
  tool: {
    width: getPixel(42),
    height: getPixel(42),
    borderRadius: getPixel(21),
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: colors.placeholder,
    alignItems: "center",
    justifyContent: "center",
  },
});
