import { observer } from "mobx-react";
import { useState } from "react";
import { FlatList } from "react-native";
import { PersonRow, SelectionConfirmBar } from "@/components/contacts";
import type { ScreenProps } from "@/core/navigation/navigation";
import IMTeamAction from "@/messaging/core/IMTeamAction";
import type { TeamMember } from "@/platform/messaging/types";
import { showToast } from "@/platform/toast";
import { useMember, useTeamMembers } from "./useTeamMembers";

interface RowProps {
  member: TeamMember;
  isChosen: boolean;
  toggle: (account: string) => void;
}

const MemberRow = observer(({ member, isChosen, toggle }: RowProps) => (
  <PersonRow
    {...useMember(member)}
    isActive
    mark={isChosen ? "selected" : "unselected"}
    onPress={() => toggle(member.account)}
  />
));

/** Takes people out of a team; its owner stays. */
export default function RemoveMembers({ navigation, params }: ScreenProps<"RemoveMembers">) {
  const { teamId, cb } = params;
  const { members } = useTeamMembers(teamId);
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const toggle = (account: string) =>
    setChosen(
      chosen.includes(account) ? chosen.filter((other) => other !== account) : [...chosen, account],
    );
  const remove = () => {
    IMTeamAction.removeTeamMembers(teamId, [...chosen], (error) => {
      setChosen([]);
      if (error) {
        showToast("操作失败");
        return;
      }
      showToast("已移除该成员");
      cb?.();
      navigation.goBack();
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
}
