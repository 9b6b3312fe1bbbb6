/*
 * Edits the people or departments of a group, or the people it leaves out, with params.type
 * choosing between the three. The members are a local draft, changed by the contact picker and by
 * the remove buttons. The header action first asks the store whether any of them belong to another
 * group. If none do, the draft goes to cb at once; otherwise the user is asked whether to move
 * them.
 */
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { useHeaderAction, useTitle } from "@/components/chrome";
import { Avatar } from "@/components/list";
import { AddLine, useRequest } from "@/components/record";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import attendanceGroupStore from "../AttendanceGroupStore";
import { askToMove } from "../edit/askToMove";
import { type Named, named } from "../groupFields";
import type { MemberParams } from "./groupParams";

const titles = {
  staffIds: "参与考勤人员",
  departments: "选择部门",
  excludeStaffIds: "不参与考勤人员",
};

/** Who of the given ones clocks in with another group than this. */
function takenNames({ type, groupId }: MemberParams, ids: string[]) {
  if (type === "staffIds") return attendanceGroupStore.getStaffsAttendanceGroup(groupId, ids);
  if (type === "departments") return attendanceGroupStore.getDeptsAttendanceGroup(groupId, ids);
  // People left out of a group can't clash with another one, so the empty answer lets save finish
  // without a request.
  return Promise.resolve([]);
}

interface RowProps {
  member: Named;
  withAvatar: boolean;
  onRemove: (id: string) => void;
}

/**
 * The spoken label carries the name, since the visible 移除 is the same in each row.
 */
const MemberRow = ({ member: { id, name, user }, withAvatar, onRemove }: RowProps) => (
  <View style={styles.row}>
    {withAvatar && <Avatar uri={user?.avatar} name={name} />}
    <CustomText numberOfLines={1} style={styles.name}>
      {name}
    </CustomText>
    <PressableText
      accessibilityLabel={`移除${name}`}
      room={{ left: getPixel(12), right: getPixel(16) }}
      textStyle={styles.remove}
      onPress={() => onRemove(id)}
    >
      移除
    </PressableText>
  </View>
);

/** The departments or people that a group has, or leaves out. */
export function MemberList({ navigation, ...params }: MemberParams & { navigation: Navigation }) {
  const { type, cb } = params;
  const isDepartments = type === "departments";
  // Starts from the members passed in; the caller's list stays unchanged until finish calls cb.
  const [members, setMembers] = useState(params.members);
  const request = useRequest();
  useTitle(titles[type]);

  // The only way out that hands over the draft. The caller gets the members before this screen
  // goes.
  const finish = () => {
    cb(members);
    navigation.goBack();
  };
  const save = async () => {
    const ids = members.map(({ id }) => id);
    // The answer has three cases: an empty list finishes, names lead to the question, and
    // undefined does neither, so the screen stays open with the draft.
    const names = await request.ask(() => takenNames(params, ids));
    if (names?.length === 0) finish();
    else if (names) {
      // Declining also leaves the screen, but without cb, so the caller keeps its former members.
      const no = () => navigation.goBack();
      askToMove(names, isDepartments ? "等部门" : "等成员", { yes: finish, no });
    }
  };
  useHeaderAction(navigation, "确定", save);

  // Replaces the draft rather than adding to it. The picker is given the current members, so what
  // it confirms is taken as the full new list.
  const take = (chosen: readonly { id?: string | null; name?: string | null }[]) =>
    setMembers(chosen.map(named));
  const select = () =>
    isDepartments
      ? navigation.push("MulCompanyContact", { type: "dept", deptValue: members, confirm: take })
      : navigation.push("MulCompanyContact", { type: "staff", staffValue: members, confirm: take });
  // Filters the latest state, so quick removals one after another all count.
  const remove = (id: string) => setMembers((now) => now.filter((member) => member.id !== id));

  return (
    <FlatList
      style={styles.page}
      data={members}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={
        <AddLine text={isDepartments ? "添加部门" : "添加人员"} onPress={select} />
      }
      ListHeaderComponentStyle={styles.head}
      renderItem={({ item }) => (
        <MemberRow member={item} withAvatar={!isDepartments} onRemove={remove} />
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  head: { marginBottom: getPixel(10) },
  row: {
    minHeight: getPixel(54),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(20),
    borderBottomWidth: 0.8,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  name: { flex: 1, minWidth: 0, fontSize: getPixel(15), color: colors.title },
  remove: { paddingVertical: getPixel(10), fontSize: getPixel(14), color: colors.red },
});
