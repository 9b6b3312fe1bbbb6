/*
 * Looks a user up by the typed number and offers to add the one found. The friend state drives the
 * page: undefined before any answer, null for nobody, or the user, who gets either an add button
 * or a note that they are a friend already. Searching goes through request and adding through
 * write, and a falsy result from either leaves the page as it was.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Search } from "@/components/chrome";
import contactStore from "@/components/contacts/ContactStore";
import { PanelButtonCell } from "@/components/form";
import { Avatar } from "@/components/list";
import { useRequest } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import addFriendStore, { type FoundUser } from "./AddFriendStore";

/** Finds another user by the mobile number, to make them a friend. */
export default function AddByPhone({ navigation }: ScreenProps<"AddByPhone">) {
  const request = useRequest();
  const write = useWrite();
  const [phone, setPhone] = useState("");
  /** Null when the last search found nobody. */
  const [friend, setFriend] = useState<FoundUser | null>();

  const search = async () => {
    // The result is wrapped in an object so that finding nobody still counts as an answer: null
    // becomes { found: null }, which is truthy and reaches setFriend. Unwrapped, it would look the
    // same as an ask that gave nothing.
    const find = async () => ({ found: await addFriendStore.getFriend(phone) });
    const answer = await request.ask(find, "搜索中");
    if (answer) setFriend(answer.found);
  };
  const add = async ({ id }: FoundUser) => {
    // The toast and the return to the previous page wait for a truthy result from write; without
    // one the found user stays on show and can be added again.
    if (!(await write(() => contactStore.userAddFriends(appStore.userId, id ?? "")))) return;
    showToast("添加成功");
    navigation.goBack();
  };

  return (
    <>
      <Search
        autoFocus
        keyboardType="number-pad"
        placeholder="输入对方手机号搜索"
        value={phone}
        onChangeText={setPhone}
        afterText={phone ? "搜索" : undefined}
        afterEvent={search}
      />
      {friend === null && (
        <CustomText style={styles.none}>无法找到该用户，请检查手机号是否正确 </CustomText>
      )}
      {friend && (
        <View style={styles.row}>
          <Avatar uri={friend.avatar} name={friend.name} size={40} />
          <CustomText style={styles.name}>{friend.name}</CustomText>
          {friend.isFriend ? (
            <CustomText style={styles.known}>已是好友</CustomText>
          ) : (
            <PanelButtonCell text="添加" onPress={() => add(friend)} />
          )}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  none: { paddingVertical: getPixel(50), textAlign: "center", color: colors.textSecond },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    marginTop: getPixel(8),
    padding: getPixel(16),
    backgroundColor: colors.white,
  },
  name: { flex: 1, fontSize: getPixel(16), color: colors.title },
  known: { fontSize: getPixel(14), color: colors.textSecond },
});
