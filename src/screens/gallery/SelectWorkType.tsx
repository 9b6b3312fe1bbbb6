/*
 * Lists the work types of the filter store; a tap hands one to the caller and goes back. Managers
 * also get buttons to add, rename and delete. Names are typed on a common page that calls back
 * with the text. Adding goes through `store`, which can look for a type that an earlier attempt
 * has already made, while renaming and deleting go through `change`, which reads the list again
 * after a failure.
 */
import { observer } from "mobx-react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { PanelButton } from "@/components/form";
import { askToDelete } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useSendOnce } from "@/components/record/useSendOnce";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import filterStore, { type GalleryWorkType } from "./FilterStore";
import galleryStore from "./GalleryStore";

/** Chooses what kind of work a photo shows; managers keep the project's own kinds here. */
const SelectWorkType = observer(({ navigation, params }: ScreenProps<"SelectWorkType">) => {
  const { isManager } = galleryStore;
  const write = useWrite();
  const change = async (send: () => Promise<unknown>) => {
    // After a failure it may have got through.
    if (!(await write(send))) await filterStore.getOptions().catch(() => {});
  };
  const store = useSendOnce<{ name: string }>(async ({ sent, isWhole }) => {
    // Another name is another kind of work.
    if (!isWhole) return [];
    // Has to come first: the comparison below is only worth something against a fresh list, in
    // which a type from an attempt without an answer would appear.
    await filterStore.getOptions();
    // The name alone decides, as it is all that was sent; the id is not known on this side.
    return alike(filterStore.WorkTypes, sent, ["name"]);
  });

  // The caller gets the whole type and not just its id, so it can show the name without looking it
  // up. The callback runs before this page is left.
  const choose = (type: GalleryWorkType) => {
    params.onPress(type);
    navigation.goBack();
  };
  // Serves both adding and renaming: `value` is the text to start from, "" for a new type and the
  // present name for an old one, and `save` gets what was entered.
  const askForName = (value: string, save: (name: string) => void) =>
    navigation.navigate("CommonPage", {
      title: "添加工作类型",
      type: "inputSingleType",
      placeholder: "请填写类型名",
      onPress: save,
      value,
    });
  // `void` drops the promise, because the page's callback expects no result.
  const add = (name: string) => void store({ name }, () => filterStore.createWorkType(name));

  return (
    <>
      <ScrollView>
        {filterStore.WorkTypes.map((type) => {
          // System types can be chosen like the others but get no buttons to rename or delete
          // them, not even for managers.
          const { isSystem } = type;
          // Serves as the row's key, as the id to change and for marking the row that equals
          // `params.value`.
          const id = type.id ?? "";
          const name = type.name ?? "";
          return (
            <View key={id} style={styles.row}>
              <Pressable accessibilityRole="radio" style={styles.name} onPress={() => choose(type)}>
                <CustomText
                  selectable={false}
                  style={[styles.text, id === params.value && styles.chosen]}
                >
                  {name}
                </CustomText>
              </Pressable>
              {isManager && !isSystem && (
                <>
                  <IconButton
                    name="tuku_edit"
                    label={`修改${name}`}
                    size={getPixel(18)}
                    color={colors.textHint}
                    onPress={() =>
                      askForName(name, (next) => {
                        // Runs when the name page calls back, with `id` still that of the row
                        // whose button was pressed.
                        void change(() => filterStore.editWorkType(id, next));
                      })
                    }
                  />
                  <IconButton
                    name="tuku_delete"
                    label={`删除${name}`}
                    size={getPixel(18)}
                    color={colors.textHint}
                    onPress={() =>
                      askToDelete(() => void change(() => filterStore.deleteWorkType(id)))
                    }
                  />
                </>
              )}
            </View>
          );
        })}
      </ScrollView>
      {isManager && <PanelButton btnText="+ 新增工作类型" onSubmit={() => askForName("", add)} />}
    </>
  );
});

export default SelectWorkType;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(20),
    paddingHorizontal: getPixel(20),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  name: { flex: 1, height: getPixel(50), justifyContent: "center" },
  text: { fontSize: getPixel(16), color: colors.title },
  chosen: { color: colors.accent },
});
