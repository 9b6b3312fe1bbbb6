/*
 * Lists the check items of one danger source and leads on from there. Pressing a row opens the
 * check points of that item; the foot buttons open the danger source itself for editing or a form
 * for a new check item. What is shown comes from a single load of the danger source.
 */
import { FlatList, StyleSheet } from "react-native";
import { CustomButton, CustomButtonBorder, FootButtons } from "@/components/basic";
import { useTitle } from "@/components/chrome";
import { PanelTitle } from "@/components/form";
import { LocalLoading, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import libraryStore from "../DangerSourceLibraryStore";
import { KeyBadge } from "../viewer/KeyBadge";
import { LibraryRow } from "./LibraryRow";

/** The check items of a danger source. */
export default function CheckEntry({ navigation, params }: ScreenProps<"CheckEntry">) {
  const { id } = params;
  // One query gives both the title and the list, so there is no second request for the check
  // items.
  const { data, frame } = useLoad(() => libraryStore.getHiddenDanger(id));
  const name = data?.name;
  // Undefined until the danger source has loaded.
  useTitle(name);
  // Also evaluated while data is still undefined. An empty list affects LocalLoading alone: the
  // foot buttons stand outside it, so the first check item can be added from here. In a row, an
  // isEnsureProject of null or false renders no badge.
  const items = itemsOf(data?.checkItems);
  return (
    <>
      <LocalLoading {...frame} empty={items.length === 0} text="当前列表为空">
        <FlatList
          style={styles.list}
          data={items}
          keyExtractor={(item) => item.id ?? ""}
          ListHeaderComponent={<PanelTitle text="检查项" />}
          renderItem={({ item }) => (
            <LibraryRow
              name={item.name}
              badge={item.isEnsureProject && <KeyBadge />}
              onPress={() =>
                navigation.navigate("DangerCheckPoint", {
                  itemId: item.id ?? "",
                  title: item.name ?? "",
                })
              }
            />
          )}
        />
      </LocalLoading>
      <FootButtons>
        <CustomButtonBorder
          text="编辑隐患类型"
          onPress={() => navigation.navigate("DangerType", { id })}
        />
        <CustomButton
          text="添加检查项"
          onPress={() => navigation.navigate("AddOrEditCheckEntry", { dangerId: id })}
        />
      </FootButtons>
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
});
