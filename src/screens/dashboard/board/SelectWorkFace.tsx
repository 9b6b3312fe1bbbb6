/*
 * Loads the work faces of one project and day and lists them by name; a press opens the records of
 * that work face. Those records came with the list, so the next screen gets them as a param.
 */
import { FlatList } from "react-native";
import { PanelSelect } from "@/components/form";
import { LocalLoading, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import kanbanStore from "./ProjectKanbanStore";

/** Where work went on at a project's site on one day. */
export default function SelectWorkFace({ navigation, params }: ScreenProps<"SelectWorkFace">) {
  const { projectId, time } = params;
  // Until the load is done data is undefined, so the empty notice, which needs a length of exactly
  // 0, doesn't show too early.
  const { data, frame } = useLoad(() => kanbanStore.getWorkFaceList(projectId, time));
  return (
    <LocalLoading {...frame} empty={data?.length === 0} text="暂无数据">
      <FlatList
        data={data}
        keyExtractor={({ workFace }) => workFace ?? ""}
        renderItem={({ item }) => (
          <PanelSelect
            title={item.workFace ?? ""}
            placeholder=""
            onPress={() =>
              navigation.navigate("CheckWrokFaceList", { list: itemsOf(item.detail), projectId })
            }
          />
        )}
      />
    </LocalLoading>
  );
}
