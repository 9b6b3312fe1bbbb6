/*
 * Lists the posts of a project and opens one on a tap. Managers also get a button for adding a
 * post.
 */
import { FlatList } from "react-native";
import { AddBtn, Foot } from "@/components/basic";
import { PanelSelect } from "@/components/form";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import projectPosts from "./ProjectPostStore";

/** The posts that a project's members hold. */
export default function ProjectPost({ navigation, params }: ScreenProps<"ProjectPost">) {
  // Managing is off unless the caller says otherwise, which hides the add button here and makes
  // the post's own screen read-only.
  const { projectId, isManager = false } = params;
  const { data, frame } = useLoad(() => projectPosts.getPositions(projectId));
  // Goes along to CreateProjectPost in both cases. An edit adds the post's id and whether it is
  // the system's, as that screen takes both from its params.
  const common = { projectId, isManager };
  // The add button stands outside the loading frame, so a manager has it even if the project has
  // no posts yet.
  return (
    <>
      <LocalLoading {...frame} empty={data?.length === 0} text="暂无岗位设置">
        <FlatList
          data={data}
          ListFooterComponent={Foot}
          keyExtractor={({ id }) => id ?? ""}
          renderItem={({ item: { id, name, isSystem } }) => (
            <PanelSelect
              title={name ?? ""}
              placeholder=""
              onPress={() =>
                navigation.navigate("CreateProjectPost", {
                  ...common,
                  type: "edit",
                  id: id ?? "",
                  isSystem: isSystem ?? false,
                })
              }
            />
          )}
        />
      </LocalLoading>
      {isManager && (
        <AddBtn
          onPress={() => navigation.navigate("CreateProjectPost", { ...common, type: "add" })}
        />
      )}
    </>
  );
}
