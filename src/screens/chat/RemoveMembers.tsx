/*
 * Lists a team's members without the owner, lets the user mark some of them, and removes the
 * marked ones in one request. The page holds the marked accounts; the rows only report a press,
 * and the bar below shows the count and stays disabled while it is zero. Success leads back,
 * failure keeps the page open.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { FlatList } from "react-native";
import { PersonRow, SelectionConfirmBar } from "@/components/contacts";
import type { ScreenProps } from "@/core/navigation/navigation";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import IMTeamAction from "@/messaging/core/IMTeamAction";
import type { TeamMember } from "@/platform/messaging/types";
import { showToast } from "@/platform/toast";
import { useMember, useTeamMembers } from "./useTeamMembers";

interface RowProps {
  member: TeamMember;
  isChosen: boolean;
  toggle: (account: string) => void;
}

/**
 * A component per row, because useMember is a hook and cannot be called inside renderItem; it also
 * lets a row render again by itself when what it observes changes.
 */
const MemberRow = observer(({ member, isChosen, toggle }: RowProps) => (
  <PersonRow
    {...useMember(member)}
    isActive
    mark={isChosen ? "selected" : "unselected"}
    onPress={() => toggle(member.account)}
  />
));

/** Takes people out of a team; its owner stays. */
export default observer(({ navigation, params }: ScreenProps<"RemoveMembers">) => {
  const { teamId } = params;
  const { members } = useTeamMembers(teamId);
  const [chosen, setChosen] = useState<readonly string[]>([]);
  // Builds a new array each time, as React ignores a state set to the same one: with a and b
  // chosen, pressing a leaves b, pressing c gives a, b, c.
  const toggle = (account: string) =>
    setChosen(
      chosen.includes(account) ? chosen.filter((other) => other !== account) : [...chosen, account],
    );
  const remove = () => {
    LoadingUtil.showLoading("提交中", 30_000);
    // The marks are cleared on failure too, so another try starts with choosing again.
    IMTeamAction.removeTeamMembers(teamId, [...chosen], (error) => {
      LoadingUtil.hideLoading();
      setChosen([]);
      showToast(error ? "操作失败" : "已移除该成员");
      if (!error) navigation.goBack();
    });
  };
  return (
    <>
      <FlatList
        data={members.filter(({ type }) => type !== "owner")}
        extraData={chosen}
        keyExtractor={({ account }) => account}
        windowSize={5}
        renderItem={({ item }) => (
          <MemberRow member={item} isChosen={chosen.includes(item.account)} toggle={toggle} />
        )}
      />
      <SelectionConfirmBar
        text={`已选择${chosen.length}人 `}
        confirmText={`确定(${chosen.length})`}
        disabled={chosen.length === 0}
        confirm={remove}
      />
    </>
  );
});
