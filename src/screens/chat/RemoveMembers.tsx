import { observer } from "mobx-react";
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { PersonRow, SelectionConfirmBar } from "@/components/contacts";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import IMTeamAction from "@/messaging/core/IMTeamAction";
import { showToast } from "@/platform/toast";
import { avatarOf, nameOf, useTeamMembers } from "./useTeamMembers";

/** Takes people out of a team; its owner stays. */
export default observer(({ navigation, params }: ScreenProps<"RemoveMembers">) => {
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
    <View style={styles.page}>
      <FlatList
        data={members.filter(({ type }) => type !== "owner")}
        extraData={chosen}
        keyExtractor={({ account }) => account}
        renderItem={({ item }) => (
          <PersonRow
            name={nameOf(item)}
            avatar={avatarOf(item)}
            isActive
            mark={chosen.includes(item.account) ? "selected" : "unselected"}
            onPress={() => toggle(item.account)}
          />
        )}
      />
      <SelectionConfirmBar
        text={`已选择${chosen.length}人 `}
        disabled={chosen.length === 0}
        confirm={remove}
      />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
