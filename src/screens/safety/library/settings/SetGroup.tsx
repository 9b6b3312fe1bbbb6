/*
 * Lists the project's groups, each with an edit button, and offers a header action for adding one.
 * Both lead to AddOrEditGroup: with an id and a name it edits, without parameters it starts a new
 * group. The name itself does not react to presses.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { rowStyles } from "@/components/form/rowStyles";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import libraryStore from "../DangerSourceLibraryStore";

/** The groups that the project's danger sources are filed under. */
export default function SetGroup({ navigation }: ScreenProps<"SetGroup">) {
  // The light query serves here because a row needs just the id and name. Both are passed on to
  // the edit page, which can fill its field without a request of its own.
  const { data, frame } = useLoad(() =>
    libraryStore.getHiddenDangerGroupsLight(appStore.projectId),
  );
  useHeaderAction(navigation, "添加", () => navigation.navigate("AddOrEditGroup"));
  return (
    <LocalLoading {...frame} empty={!data?.length} text="当前列表为空">
      <FlatList
        data={data}
        keyExtractor={({ id }) => id ?? ""}
        renderItem={({ item: { id, name } }) => (
          <View style={[rowStyles.frame, rowStyles.line]}>
            <CustomText style={[rowStyles.text, rowStyles.aired, styles.name]}>{name}</CustomText>
            <IconButton
              name="edit"
              label={`编辑${name}`}
              size={getPixel(20)}
              color={colors.accent}
              onPress={() =>
                navigation.navigate("AddOrEditGroup", { id: id ?? "", name: name ?? "" })
              }
            />
          </View>
        )}
      />
    </LocalLoading>
  );
}

/**
 * The name fills the row up to the edit button, which keeps the icons aligned at the right however
 * long the names are.
 */
const styles = StyleSheet.create({
  name: { flex: 1, marginRight: getPixel(15) },
});
