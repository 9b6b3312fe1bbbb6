/*
 * Lists a project's types and leads to the screens that add, change or import them. The project
 * comes from the route, or from the session when the route names none, and is passed on to both
 * screens so that they work on the same one.
 */
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { rowStyles } from "@/components/form/rowStyles";
import { LocalLoading, useLoad } from "@/components/loading";
import { AddLine } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import siteTypeStore from "./SiteTypeStore";

/** The kinds of work that a project has watched. */
export default function BaseDataSiteStationType({
  navigation,
  params,
}: ScreenProps<"BaseDataSiteStationType">) {
  const { projectId = appStore.projectId } = params;
  const { data, frame } = useLoad(() => siteTypeStore.getTypes(projectId), projectId);
  // The import screen has no title among its routes, so it is given here.
  useHeaderAction(navigation, "导入", () =>
    navigation.navigate("BaseDataImpSiteStationType", { title: "选择", projectId }),
  );
  // Without an id the form opens for a new type; a row passes its own id to change that one.
  const open = (id?: string) =>
    navigation.navigate("BaseDataAddSiteStationType", { id, projectId });
  return (
    <>
      <AddLine text="添加旁站类型" onPress={() => open()} />
      <LocalLoading {...frame} empty={data?.length === 0} text="暂无旁站类型">
        <FlatList
          data={data}
          keyExtractor={({ id }) => id ?? ""}
          renderItem={({ item: { id, name } }) => (
            <Pressable
              accessibilityRole="button"
              style={[rowStyles.frame, rowStyles.line, styles.row]}
              onPress={() => open(id ?? "")}
            >
              <View style={styles.badge}>
                <CustomText selectable={false} style={styles.letter}>
                  {[...(name ?? "")][0]}
                </CustomText>
              </View>
              <CustomText selectable={false} style={rowStyles.text}>
                {name}
              </CustomText>
            </Pressable>
          )}
        />
      </LocalLoading>
    </>
  );
}

/**
 * `row` stands last in the style array, so its gap and padding win over those of `rowStyles`. The
 * badge shows the first character of the name, split by code point so that a surrogate pair stays
 * whole; an empty name leaves it blank.
 */
const styles = StyleSheet.create({
  row: { gap: getPixel(12), paddingVertical: getPixel(10) },
  badge: {
    width: getPixel(32),
    height: getPixel(32),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(4),
    backgroundColor: colors.accent,
  },
  letter: { fontSize: getPixel(16), color: colors.white },
});
