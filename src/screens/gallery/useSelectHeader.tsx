/*
 * Swaps a grid's title, right-hand buttons and back action as ticking starts and ends. The buttons
 * call the functions of `select`, which change `ticked`, and the changed count makes the effect
 * set the header anew.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { HeaderRightMore } from "@/components/chrome";
import type { Navigation } from "@/core/navigation/navigation";
import { getPixel } from "@/core/utils/metrics";
import type { Entries } from "./useEntries";

/**
 * Names and handlers are split into two arrays below, matched by their position.
 */
interface MenuEntry {
  text: string;
  press: () => void;
}

/** The header of a grid whose entries can be ticked; `menu` must not change. */
export function useSelectHeader(
  navigation: Navigation,
  title: string,
  { ticked, select }: Entries,
  menu: readonly MenuEntry[],
) {
  const count = ticked?.length;
  // `menu` is a dependency, so an array built during render would set the parameters after each
  // render.
  useEffect(() => {
    // Compared with undefined because a count of 0 still means that ticking is on.
    if (count === undefined) {
      const headerRight = (
        <View style={styles.actions}>
          <HeaderRightMore text="选择" isSingle singleEvent={select.start} />
          {menu.length > 0 && (
            <HeaderRightMore
              actionOptions={menu.map(({ text }) => text)}
              actionEvents={menu.map(({ press }) => press)}
            />
          )}
        </View>
      );
      navigation.setParams({ title, headerRight, back: undefined });
      return;
    }
    // `select` is rebuilt when the rows change, so 全选 covers the rows loaded by then.
    const headerRight = (
      <View style={styles.actions}>
        <HeaderRightMore text="全选" isSingle singleEvent={select.all} />
        <HeaderRightMore text="取消" isSingle singleEvent={select.end} />
      </View>
    );
    navigation.setParams({ title: `已选中${count}个图片`, headerRight, back: select.end });
  }, [navigation, title, count, select, menu]);
}

const styles = StyleSheet.create({ actions: { flexDirection: "row", gap: getPixel(14) } });
