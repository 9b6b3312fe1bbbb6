/*
 * Shows one level of a class tree at a time and hands the class that is picked to the caller's
 * confirm. The classes are loaded as a flat list, and the rows shown are those whose parentId is
 * the id of the last entry in levels. Pressing 下级 appends a class to that path, and the breadcrumb
 * cuts the path back. Picking a class calls confirm and then leaves the screen, so a class with
 * children can be picked just as well as one without.
 */
import { useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, PressableText } from "@/components/basic";
import { CustomBreadCrumb } from "@/components/chrome";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import officailStore from "./OfficailStore";

/**
 * The id does real work: it is the parentId that a class must have to appear on the first level.
 */
const top = { id: "0", name: "全部分类" };

/** Chooses the class of a company document; classes lie in a tree. */
export default function SelectDocClassify({
  navigation,
  params,
}: ScreenProps<"SelectDocClassify">) {
  // The id in value marks the row that was chosen before; it doesn't open the level on which that
  // row lies.
  const { value, confirm } = params;
  // The path from the root to the level shown, which never becomes empty: pressing entry 1 of
  // three keeps slice(0, 2), and pressing the root keeps the root.
  const [levels, setLevels] = useState([top]);
  // Going down or up filters this one list again and loads nothing.
  const { data = [], frame } = useLoad(() => officailStore.getClassify());
  const level = levels.at(-1)?.id;
  return (
    <TimeLoadingForPage {...frame}>
      {levels.length > 1 && (
        <CustomBreadCrumb
          key={level}
          breadData={levels}
          onPress={(_, index) => setLevels(levels.slice(0, index + 1))}
        />
      )}
      <FlatList
        contentContainerStyle={data.length === 0 && styles.whole}
        data={data.filter(({ parentId }) => parentId === level)}
        keyExtractor={({ id }) => id ?? ""}
        ListEmptyComponent={<EmptyView text="暂无分类" />}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <Pressable
              accessibilityRole="radio"
              aria-checked={item.id === value}
              style={styles.choice}
              onPress={() => {
                confirm(item);
                navigation.goBack();
              }}
            >
              <FontIcon
                name={item.id === value ? "select" : "unselect"}
                size={getPixel(20)}
                color={item.id === value ? colors.accent : colors.placeholder}
              />
              <CustomText selectable={false} style={styles.name}>
                {item.name}
              </CustomText>
            </Pressable>
            {data.some(({ parentId }) => parentId === item.id) && (
              <PressableText
                room={0}
                textStyle={styles.next}
                onPress={() => setLevels([...levels, { id: item.id ?? "", name: item.name ?? "" }])}
              >
                下级
              </PressableText>
            )}
          </View>
        )}
      />
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  choice: {
    flex: 1,
    minHeight: getPixel(50),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingHorizontal: getPixel(16),
  },
  name: { flex: 1, fontSize: getPixel(15), color: colors.text },
  next: { padding: getPixel(14), fontSize: getPixel(14), color: colors.accent },
});
