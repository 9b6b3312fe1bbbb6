/*
 * Lists the current project's machine categories and lets the user add, rename or delete them.
 * Adding and renaming both lead to the EditCategory screen, while deleting happens here, after a
 * confirmation, through the write hook. The list itself is loaded from the store.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { rowStyles } from "@/components/form/rowStyles";
import { LocalLoading, useLoad } from "@/components/loading";
import { askFirst } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import machineryStore from "./MachineryStore";

/** The kinds of machines that a project keeps. */
export default function MachineCategory({ navigation }: ScreenProps<"MachineCategory">) {
  // `data` is undefined until the list has arrived, and `data?.length === 0` is then false, so the
  // empty state appears for a loaded list without rows only.
  const { data, frame } = useLoad(() => machineryStore.getTypes(appStore.projectId));
  const write = useWrite({ text: "删除中", isShown: true });
  const remove = async (id: string) => {
    // The toast depends on the result of `write`, so a falsy result isn't announced as a deletion.
    if (await write(() => machineryStore.deleteType(id))) showToast("已删除");
  };
  // The action has no label until the categories are loaded. It navigates without an id, which
  // makes EditCategory add a category; the pencil in a row passes id and name, which makes it
  // rename one.
  useHeaderAction(navigation, data ? "新增类别" : null, () => navigation.navigate("EditCategory"));
  return (
    <LocalLoading {...frame} empty={data?.length === 0}>
      <FlatList
        data={data}
        keyExtractor={({ id }) => id ?? ""}
        renderItem={({ item: { id, name } }) => (
          <View style={[rowStyles.frame, rowStyles.line, styles.row]}>
            <CustomText style={[rowStyles.text, rowStyles.aired, styles.name]}>{name}</CustomText>
            <IconButton
              name="editCategory"
              label={`编辑${name}`}
              size={getPixel(20)}
              color={colors.accent}
              onPress={() =>
                navigation.navigate("EditCategory", {
                  id: id ?? "",
                  name: name ?? "",
                })
              }
            />
            <IconButton
              name="delete"
              label={`删除${name}`}
              size={getPixel(20)}
              color={colors.red}
              onPress={() => askFirst("确定删除该机械类别？", () => void remove(id ?? ""), "确定")}
            />
          </View>
        )}
      />
    </LocalLoading>
  );
}

/**
 * The name takes all the width left over, which keeps both icons at the right end of the row.
 */
const styles = StyleSheet.create({
  row: { gap: getPixel(24) },
  name: { flex: 1 },
});
