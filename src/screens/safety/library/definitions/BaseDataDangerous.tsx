/*
 * Lists a project's own danger sources by name and gravity, and leads on to the other screens: a
 * row opens the detail by its id, the add button opens an empty form for the same project. The
 * rows come from the light list query, so whatever else a source holds is loaded by the detail
 * screen.
 */
import { FlatList } from "react-native";
import { AddBtn, Foot } from "@/components/basic";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { NotedRow } from "./NotedRow";
import definitionStore from "./ProjectDangerSourceStore";

/** The danger sources that a project has defined for itself. */
export default function BaseDataDangerous({
  navigation,
  params,
}: ScreenProps<"BaseDataDangerous">) {
  // Without a project in the params the current one of the session is shown.
  const { projectId = appStore.projectId } = params;
  const { data, frame } = useLoad(
    () => definitionStore.getProjectDangerSourceList(projectId),
    projectId,
  );
  return (
    <>
      <LocalLoading {...frame} empty={data?.length === 0}>
        <FlatList
          data={data}
          ListFooterComponent={Foot}
          keyExtractor={({ id }) => id ?? ""}
          renderItem={({ item: { id, name, isGreat } }) => (
            <NotedRow
              name={name}
              note={isGreat ? "重大危险源" : "一般危险源"}
              onPress={() => navigation.navigate("BaseDataDangerousDetail", { id: id ?? "" })}
            />
          )}
        />
      </LocalLoading>
      <AddBtn onPress={() => navigation.navigate("BaseDataAddDangerous", { projectId })} />
    </>
  );
}
