/*
 * Lays a panel over the course list in which the user walks down a tree of sources and catalogues
 * and picks one node. The whole tree is loaded once through courseStore; going down or back merely
 * lengthens or shortens the path, and the rows shown are derived from it. Picking a node hands it
 * to onSelect and closes the panel, while pressing the shade closes it without a choice.
 */
import { useState } from "react";
import { FlatList, Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { EmptyView, LocalLoading, useLoad } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import courseStore from "./CourseStore";
import type { CatalogNode } from "./catalog";

interface Props {
  /** Where the panel begins. */
  top: number;
  /**
   * Receives whichever node was picked, a whole source as well as a catalogue at any depth.
   */
  onSelect: (node: CatalogNode) => void;
  /**
   * The panel doesn't hide itself: the parent has to stop rendering it, and the path is lost with
   * it.
   */
  close: () => void;
}

/** Drops down over the courses: which source or catalogue to see. */
export function CourseCatalogTree({ top, onSelect, close }: Props) {
  // The roots are the two sources, both with id "0". That is why the list's keys join id and name:
  // by id alone the two rows would clash.
  const { data: roots, frame } = useLoad(() => courseStore.getCollegeCatalogTree());
  /** The nodes through which the user has come down. */
  const [path, setPath] = useState<readonly CatalogNode[]>([]);
  // The last node of the path supplies the rows, and an empty path means the roots. After going
  // from 企业资源 into one of its catalogues the path has two nodes and that catalogue's children are
  // shown; 返回上一级 drops the last node and brings back the children of 企业资源.
  const level = path.length > 0 ? path.at(-1)?.children : roots;
  const choose = (node: CatalogNode) => {
    onSelect(node);
    close();
  };
  // A row has two targets: the left part picks the node itself, the right part goes one level
  // down. A source can be entered even when it has no catalogues, and then the empty text appears;
  // a catalogue gets the way down only if it has children.
  const row = (node: CatalogNode) => (
    <View style={styles.row}>
      <Pressable accessibilityRole="radio" style={styles.choice} onPress={() => choose(node)}>
        <Image source={require("@/assets/brl/images/radio_circle.png")} style={styles.mark} />
        <CustomText numberOfLines={1} selectable={false} style={styles.name}>
          {node.name}
        </CustomText>
      </Pressable>
      {(node.id === "0" || Boolean(node.children?.length)) && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${node.name}下级`}
          style={styles.next}
          onPress={() => setPath([...path, node])}
        >
          <FontIcon name="xiaji" size={getPixel(15)} color={colors.accent} />
          <CustomText selectable={false} style={styles.link}>
            下级
          </CustomText>
        </Pressable>
      )}
    </View>
  );
  return (
    <View style={[styles.layer, { top }]}>
      <View style={styles.panel}>
        {path.length > 0 && (
          <Pressable
            accessibilityRole="button"
            style={styles.back}
            onPress={() => setPath(path.slice(0, -1))}
          >
            <FontIcon name="s_kaoqin_arrow_zuo" size={getPixel(15)} color={colors.accent} />
            <CustomText selectable={false} style={styles.link}>
              返回上一级
            </CustomText>
          </Pressable>
        )}
        <LocalLoading {...frame}>
          <FlatList
            data={level}
            keyExtractor={({ id, name }) => `${id} ${name}`}
            renderItem={({ item }) => row(item)}
            ListEmptyComponent={<EmptyView text="没有下级目录" />}
          />
        </LocalLoading>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="关闭目录"
        style={styles.shade}
        onPress={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: "absolute", left: 0, right: 0, bottom: 0, zIndex: 10 },
  panel: { height: getPixel(300), backgroundColor: colors.white },
  shade: { flex: 1, backgroundColor: "rgba(0, 0, 0, 0.3)" },
  row: {
    height: getPixel(50),
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  choice: {
    flex: 1,
    height: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingLeft: getPixel(16),
  },
  mark: { width: getPixel(18), height: getPixel(18) },
  name: { flex: 1, fontSize: getPixel(16), color: colors.title },
  next: {
    height: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(4),
    paddingHorizontal: getPixel(16),
  },
  back: {
    height: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(6),
    paddingHorizontal: getPixel(16),
    backgroundColor: colors.page,
  },
  link: { fontSize: getPixel(14), color: colors.accent },
});
