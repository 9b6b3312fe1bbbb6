/*
 * Lists a project's contract sections, with a delete button on each row and a button below the
 * list that opens the creation screen. The same loaded list feeds the rows and the code suggested
 * for the next section. Deleting goes through a confirmation and then through write, while adding
 * happens entirely on the other screen.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { CustomText, RemoveButton } from "@/components/basic";
import { PanelButton } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { LocalLoading, useLoad } from "@/components/loading";
import { askFirst } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getPixel } from "@/core/utils/metrics";
import contractSections from "./ContractSectionStore";
import { nextCode } from "./nextCode";

/** The contract sections of a project; who may add and delete them is for the back end to say. */
export default function ConContractSectionSetting({
  navigation,
  params,
}: ScreenProps<"ConContractSectionSetting">) {
  const { projectId } = params;
  const write = useWrite({ text: "加载中", isShown: true });
  const { data, frame } = useLoad(() => contractSections.getConContractSectionList(projectId));
  // Runs from the confirmation's callback, so pressing the row's button alone deletes nothing.
  const remove = (id: string) => write(() => contractSections.conContractSectionDelete(id));
  const add = () => {
    // Until the list is loaded this is an empty array, and the suggestion is then made as if the
    // project had no sections. With three sections loaded, nextCode gets the count 3 and their
    // three codes.
    const taken = (data ?? []).map(({ sectionCode }) => sectionCode);
    navigation.navigate("ConContractSectionCreate", {
      projectId,
      sectionCode: nextCode("", taken.length, taken),
    });
  };
  // While data is undefined the comparison with 0 is false, so the empty text is asked for only
  // after a list without sections has been read.
  return (
    <>
      <LocalLoading {...frame} empty={data?.length === 0} text="暂无标段信息">
        <FlatList
          data={data}
          keyExtractor={(section) => section.id ?? ""}
          renderItem={({ item: { id, sectionName } }) => (
            <View style={[rowStyles.frame, rowStyles.line, styles.row]}>
              <RemoveButton
                label={`删除${sectionName ?? ""}`}
                onPress={() => askFirst("是否删除该标段？", () => remove(id ?? ""), "确定")}
              />
              <CustomText numberOfLines={1} style={rowStyles.text}>
                {sectionName}
              </CustomText>
            </View>
          )}
        />
      </LocalLoading>
      <PanelButton btnText="添加标段" onSubmit={add} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { gap: getPixel(10) },
});
