/*
 * Lists the published scoring templates of a project, narrowed by a search text, and lets the user
 * tick one. The ticked id is kept apart from the loaded list; the header action looks it up there,
 * passes the whole template to `params.onPress` and goes back. A row's preview opens the
 * template's tree for reading without ticking it.
 */
import { useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, PressableText, roomAfter } from "@/components/basic";
import { Search, useHeaderAction } from "@/components/chrome";
import { EmptyView, TimeLoadingForPage, useSearch } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { toTree } from "../../shared/tree";
import store from "./ProjectSpecialInspectStore";

/** The scoring templates that an inspection can go by. */
export default function ProjectSISelectTemplate({
  navigation,
  params,
}: ScreenProps<"ProjectSISelectTemplate">) {
  // An empty search text is passed as undefined, not as an empty name. An absent
  // `params.projectId` is undefined too, which makes the store's default parameter take the
  // current project.
  const { data, reload, text, search, ...state } = useSearch((name) =>
    store.getProjectInspectTemplates(name || undefined, params.projectId),
  );
  // Holds one id at most, so ticking a second template unticks the first, and tapping the ticked
  // one again clears it.
  const [ticked, setTicked] = useState<string | null>(null);
  useHeaderAction(navigation, "确定", () => {
    // Searches the list as it is loaded now. If "a" was ticked and a later search returns just "b"
    // and "c", nothing is found and the user is asked to choose again.
    const template = data?.find(({ id }) => id === ticked);
    if (!template) return showToast("请选择模板");
    params.onPress(template);
    navigation.goBack();
  });
  // Each row has two separate press targets, the radio and the preview link. The preview builds
  // its tree from the `results` that came with the list, so it needs no id lookup.
  return (
    <>
      <Search value={text} placeholder="请输入关键词搜索" onChangeText={search} />
      <TimeLoadingForPage timeFirstLoad {...state} reload={reload}>
        <FlatList
          data={data}
          keyExtractor={({ id }) => id ?? ""}
          contentContainerStyle={data?.length === 0 && styles.page}
          ListEmptyComponent={<EmptyView />}
          renderItem={({ item: { id, name, results } }) => (
            <View style={styles.row}>
              <Pressable
                accessibilityRole="radio"
                aria-checked={id === ticked}
                style={styles.choice}
                onPress={() => setTicked(id === ticked ? null : id)}
              >
                <FontIcon
                  name={id === ticked ? "select" : "unselect"}
                  size={getPixel(20)}
                  color={id === ticked ? colors.accent : colors.placeholder}
                />
                <CustomText numberOfLines={1} selectable={false} style={styles.name}>
                  {name}
                </CustomText>
              </Pressable>
              <PressableText
                accessibilityLabel={`预览${name}`}
                room={roomAfter}
                textStyle={styles.link}
                onPress={() =>
                  navigation.navigate("ProjectSICheckInfo", {
                    item: toTree(results),
                    edit: false,
                    detail: true,
                  })
                }
              >
                预览
              </PressableText>
            </View>
          )}
        />
      </TimeLoadingForPage>
    </>
  );
}

/**
 * `page` is put on the list's content only when the list is empty: its `flex: 1` stretches the
 * content to full height for the empty view. In `choice`, `flex: 1` with `minWidth: 0` lets a long
 * name shrink to one line instead of pushing the preview link out.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingRight: getPixel(16),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  choice: {
    flex: 1,
    minWidth: 0,
    minHeight: getPixel(52),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingHorizontal: getPixel(16),
  },
  name: { flex: 1, fontSize: getPixel(15), color: colors.title },
  link: { padding: getPixel(8), fontSize: getPixel(14), color: colors.accent },
});
