/*
 * Switches a grid's header between its usual menu and the one for ticking. The mode is on while
 * `ticked` is defined, so an empty list still belongs to it.
 */
import { useEffect } from "react";
import { useHeaderMenu } from "@/components/chrome";
import type { Navigation } from "@/core/navigation/navigation";
import type { Entries } from "./useEntries";

/** The header of a grid whose entries can be ticked. */
export function useSelectHeader(
  navigation: Navigation,
  title: string,
  { ticked, select }: Entries,
  menu: Readonly<Record<string, () => void>>,
) {
  useHeaderMenu(
    navigation,
    ticked ? { 取消: select.end } : menu,
    ticked
      ? { text: "取消", isSingle: true, beside: { 全选: select.all } }
      : { beside: { 选择: select.start } },
  );
  const count = ticked?.length;
  // Runs on the count and not on the list, so swapping one tick for another doesn't set the
  // parameters again.
  useEffect(() => {
    if (count === undefined) navigation.setParams({ title, back: undefined });
    else navigation.setParams({ title: `已选中${count}个图片`, back: select.end });
  }, [navigation, title, count, select]);
}
