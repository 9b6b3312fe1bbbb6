/*
 * Searches a box by name as the user types, below `parentId` or in the whole box when it is left
 * out. The first page of results is fetched here, to tell an empty result from a full one, and
 * then handed to `BoxList`, which asks for further pages with the same name. A folder among the
 * results opens on the box's usual folder route.
 */
import { StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { Search, useTitle } from "@/components/chrome";
import { EmptyView, RetryView, useSearch } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { BoxList } from "./BoxList";
import { boxOf } from "./boxes";
import { levelsOf } from "./FolderBreadcrumb";
import { routesOf } from "./placeRoutes";

/** Finds files and folders by name, on every level of a box. */
export default function SearchFile({ navigation, params }: ScreenProps<"SearchFile">) {
  const { isProject, isPublic, projectId, isManageFile, isDangerous, parentId } = params;
  const box = boxOf({ isProject, isPublic, projectId, isManageFile, isDangerous });
  // The name is kept with its answer: the message and the list's key then belong to the results
  // shown, even while `text` is already further on. An empty name asks nothing.
  const { data, failed, reload, text, search } = useSearch(async (name) =>
    name === "" ? null : { name, first: await box.list({ name, parentId }) },
  );
  const projectTitle = isDangerous ? "危大工程资料" : "搜索项目资料";
  const title = isProject ? projectTitle : "搜索企业资料";
  useTitle(title);

  // The order of the checks matters: a cleared field shows nothing whatever the last search
  // brought, and a failure is shown before older results could be.
  const results = () => {
    if (text === "") return null;
    if (failed) return <RetryView onPress={reload} />;
    if (!data) return null;
    if (!data.first.list?.length) {
      const message = (
        <CustomText style={styles.message}>
          未找到符合条件“<CustomText style={styles.typed}>{data.name}</CustomText>”的条目
        </CustomText>
      );
      // The button clears the search, which empties the page for a new name.
      return <EmptyView text={message} emptyBtnText="重新输入" emptyBtnPress={() => search("")} />;
    }
    // Another name gives another key, so the new first page replaces the old list. The trail of a
    // folder opened here starts at 搜索结果, not at the top of the box, because the folders in between
    // aren't open.
    return (
      <BoxList
        key={data.name}
        navigation={navigation}
        box={box}
        query={{ name: data.name, parentId }}
        first={data.first}
        emptyText="没有其他符合条件的条目"
        onOpen={({ id, name }) =>
          navigation.push(routesOf(box.place).folder, {
            ...box.place,
            boxId: id ?? "",
            boxName: name ?? "",
            above: levelsOf(navigation, { boxName: "搜索结果" }),
          })
        }
      />
    );
  };
  return (
    <>
      <Search autoFocus value={text} placeholder="请输入文件或文件夹名" onChangeText={search} />
      {results()}
    </>
  );
}

const styles = StyleSheet.create({
  message: {
    marginTop: getPixel(15),
    paddingHorizontal: getPixel(24),
    fontSize: getPixel(15),
    color: colors.textSecond,
    textAlign: "center",
  },
  typed: { fontWeight: "bold", color: colors.text },
});
