/*
 * Lists the designated materials of one project, each with its brands on a single line. A pressed
 * row opens the editor with the material's id, while the add button passes no id, and by that the
 * editor knows that a new one is meant. Both pass the project on, so the editor works on the
 * project of this list even if it isn't the session's.
 */
import { FlatList, Pressable, StyleSheet } from "react-native";
import { AddBtn, CustomText, Foot } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { LocalLoading, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import materialsStore from "./DesignateMaterialsStore";

/** The materials of which a project's owner names the brands. */
export default function BaseDataMaterials({
  navigation,
  params,
}: ScreenProps<"BaseDataMaterials">) {
  // The session's project steps in only if the page was opened without one.
  const { projectId = appStore.projectId } = params;
  // `data` falls back to an empty list, so its length can be read before an answer has come.
  const { data = [], frame } = useLoad(
    () => materialsStore.getProjectDesignateMaterials(projectId),
    projectId,
  );
  // The add button stands outside the loading frame, so it doesn't depend on what the frame shows
  // for an empty list. Blank brands are dropped before joining: "A", "" and "B" read "A、B".
  return (
    <>
      <LocalLoading {...frame} empty={data.length === 0} text="暂无甲指材料数据">
        <FlatList
          data={data}
          ListFooterComponent={Foot}
          keyExtractor={({ id }) => id ?? ""}
          renderItem={({ item: { id, name, brands } }) => (
            <Pressable
              accessibilityRole="button"
              style={[rowStyles.frame, styles.row]}
              onPress={() =>
                navigation.navigate("BaseDataMaterialsAcceptance", { id: id ?? "", projectId })
              }
            >
              <CustomText selectable={false} style={styles.name}>
                {name}
              </CustomText>
              <CustomText numberOfLines={1} selectable={false} style={styles.brands}>
                品牌: {itemsOf(brands).filter(Boolean).join("、")}
              </CustomText>
            </Pressable>
          )}
        />
      </LocalLoading>
      <AddBtn onPress={() => navigation.navigate("BaseDataMaterialsAcceptance", { projectId })} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { gap: getPixel(6), paddingVertical: getPixel(14) },
  name: { fontSize: getPixel(16), color: colors.title },
  brands: { fontSize: getPixel(13), color: colors.textSecond },
});
