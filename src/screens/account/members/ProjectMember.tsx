/*
 * Lists a project's members, filtered by post, and gives managers ways to add, edit and admit
 * people. Three loads feed it: the posts with their head counts, the number of open applications
 * and the members themselves. `positionId` links filter and list, since choosing a post sets it
 * and the member load reads it. `isManager` opens the header action, the tappable rows and the
 * button at the bottom.
 */
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { type FilterTab, FiltrateModal } from "@/components/filter";
import { PanelButton, PanelButtonCell } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { Avatar, PictureRow } from "@/components/list";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import projectMembers, { type ListedMember } from "./ProjectMemberStore";

/**
 * Without `onPress` the row is for reading alone and shows no arrow.
 */
const MemberRow = ({ member, onPress }: { member: ListedMember; onPress?: () => void }) => (
  <PictureRow
    picture={<Avatar uri={member.user?.avatar} name={member.name} size={40} fontSize={16} />}
    title={member.name}
    beside={
      <PanelButtonCell
        text={member.dutyFlag ? "在岗" : "离岗"}
        color={member.dutyFlag ? colors.green : colors.textHint}
      />
    }
    notes={[`手机: ${member.mobile ?? ""}`, `岗位: ${member.position?.name ?? ""}`]}
    end={
      <>
        {member.transferFlag && <PanelButtonCell text="借调中" color={colors.accent} />}
        {onPress && <RowArrow />}
      </>
    }
    onPress={onPress}
  />
);

/** Who works on a project, by their posts. */
export default function ProjectMember({ navigation, params }: ScreenProps<"ProjectMember">) {
  const { projectId, isManager = false } = params;
  // Empty means that no post is chosen.
  const [positionId, setPositionId] = useState("");
  const groups = useLoad(() => projectMembers.getPositionGroup(projectId));
  // The hook has to be called on every render, so the condition sits inside it: others get 0
  // without a request.
  const applies = useLoad(async () => (isManager ? projectMembers.countApplies(projectId) : 0));
  const { data, reload, frame } = useLoad(
    () => projectMembers.getMembers(projectId, positionId),
    positionId,
  );
  // Reloads the three together, because a member added or removed changes the counts in the post
  // labels as well as the list.
  const refresh = () => {
    reload();
    groups.reload();
    applies.reload();
  };

  useHeaderAction(
    navigation,
    isManager ? "成员审核" : null,
    () => navigation.navigate("ApplyList", { type: "project", projectId }),
    { count: applies.data },
  );

  // Passes the id alone; the form loads the current record itself.
  const edit = ({ id }: ListedMember) =>
    navigation.navigate("CreateProjectMember", { type: "edit", projectId, projectMember: { id } });
  const add = () =>
    navigation.push("RadioCompanyContact", {
      type: "staff",
      companyId: data?.companyId,
      confirm: (staffs) => {
        // With nobody chosen, neither of the screens below is opened.
        if (staffs.length === 0) return false;
        // The form comes in place of the picker.
        navigation.navigate("ProjectMember", params, navigation.key);
        // Has to come second: the form then lies on this list, and closing it leads back here
        // instead of to the picker.
        navigation.navigate("CreateProjectMember", { type: "add", projectId, staffs });
      },
    });

  // The joined labels are the key of the filter. A count that goes from "A (2)" to "A (3)"
  // therefore mounts it anew with fresh options, and the chosen post survives because it is kept
  // in `positionId`.
  const options = groups.data ?? [];
  const posts: FilterTab = {
    key: "position",
    type: "single",
    name: "岗位",
    data: options,
    value: positionId,
    label: options.find(({ value }) => value === positionId)?.label,
  };
  return (
    <>
      <View style={styles.page}>
        <FiltrateModal
          key={options.map(({ label }) => label).join()}
          dataSource={[posts]}
          submit={([tab]) => setPositionId(String(tab?.value ?? ""))}
        />
        <LocalLoading
          {...frame}
          reload={refresh}
          empty={data?.members.length === 0}
          text="暂无项目成员数据"
        >
          <FlatList
            data={data?.members}
            keyExtractor={({ id }) => id ?? ""}
            renderItem={({ item }) => (
              <MemberRow member={item} onPress={isManager ? () => edit(item) : undefined} />
            )}
          />
        </LocalLoading>
      </View>
      {isManager && <PanelButton btnText="从企业添加" onSubmit={add} />}
    </>
  );
}

/**
 * The page takes the height that is left, which keeps the manager's button below the list.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });
