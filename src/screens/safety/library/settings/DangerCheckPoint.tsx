/*
 * Lists the check points of one check item, where they can be opened for editing, added or
 * deleted. The check item itself is edited from here too, with the loaded data handed to its form.
 * Deleting runs in two steps: the row asks for confirmation, and remove then sends the request
 * through useWrite.
 */
import { FlatList, StyleSheet } from "react-native";
import { CustomButton, CustomButtonBorder, FootButtons } from "@/components/basic";
import { useTitle } from "@/components/chrome";
import { PanelTitle } from "@/components/form";
import { LocalLoading, useLoad } from "@/components/loading";
import { askFirst } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import libraryStore from "../DangerSourceLibraryStore";
import { RemovableRow } from "./RemovableRow";

/** The check points of a check item. */
export default function DangerCheckPoint({ navigation, params }: ScreenProps<"DangerCheckPoint">) {
  const { itemId } = params;
  const write = useWrite({ text: "删除中", isShown: true });
  const { data, frame } = useLoad(() => libraryStore.getHiddenDangerCheckItem(itemId));
  const name = data?.name;
  useTitle(name);

  // The call needs the check item's id along with the point's. The toast appears only when write
  // reports success; no local state is changed here, since the list is drawn from what useLoad
  // holds.
  const remove = async (pointId: string) => {
    const send = () => libraryStore.hiddenDangerCheckPointDelete(itemId, pointId);
    if (await write(send)) showToast("删除成功");
  };
  const editItem = () => {
    // The form starts from the values passed along and does not load the item itself. Opened
    // before the load is done, it would show an empty name for an existing item.
    if (!data) return;
    // The route wants a plain boolean, so a missing answer is passed on as false.
    const isEnsureProject = data.isEnsureProject ?? false;
    navigation.navigate("AddOrEditCheckEntry", {
      item: { id: itemId, name: data.name ?? "", isEnsureProject },
    });
  };
  // Empty while loading as well as for an item without points.
  const points = itemsOf(data?.checkPoints);
  return (
    <>
      <LocalLoading {...frame} empty={points.length === 0} text="当前列表为空">
        <FlatList
          style={styles.list}
          data={points}
          keyExtractor={(point) => point.id ?? ""}
          ListHeaderComponent={<PanelTitle text="检查点" />}
          renderItem={({ item }) => {
            // Null fields become empty strings because the route parameter is typed with plain
            // strings. The same object serves the row's text, the edit page and the deletion.
            const point = { id: item.id ?? "", name: item.name ?? "" };
            return (
              <RemovableRow
                text={point.name}
                onPress={() => navigation.navigate("AddOrEditCheckPoint", { itemId, point })}
                onRemove={() => askFirst("确定删除 ？", () => void remove(point.id))}
              />
            );
          }}
        />
      </LocalLoading>
      <FootButtons>
        <CustomButtonBorder text="编辑检查项" onPress={editItem} />
        <CustomButton
          text="添加检查点"
          onPress={() => navigation.navigate("AddOrEditCheckPoint", { itemId })}
        />
      </FootButtons>
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
});
