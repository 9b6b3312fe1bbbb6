import {
  type ReactElement,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { ActivityIndicator, FlatList, RefreshControl, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { addListener } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import { type PagedAnswer, PagedList } from "./pagedList";

export interface RefreshListRef {
  /** Starts again from the first page. */
  onHeaderRefresh(): void;
}

interface Props<T> {
  /** The first page, which the screen has loaded already. */
  initDataList?: readonly T[] | null;
  /** Pages count from 0. A loader that fails resolves with nothing. */
  loadDataList: (page?: number) => Promise<PagedAnswer<T> | undefined | null>;
  renderItem: (row: { item: T; index: number }) => ReactElement | null;
  ref?: Ref<RefreshListRef>;
}

/** The paged list of records; "refreshList" starts it again from the first page. */
export function RefreshListViewWrap<T>({ initDataList, loadDataList, renderItem, ref }: Props<T>) {
  const load = useRef(loadDataList);
  load.current = loadDataList;
  const [list] = useState(
    () =>
      new PagedList<T>(
        initDataList ?? [],
        (page) => load.current(page),
        (next) => set(next),
      ),
  );
  const [shown, set] = useState(list.state);
  useImperativeHandle(ref, () => ({ onHeaderRefresh: () => void list.refresh() }), [list]);
  useEffect(() => {
    list.begin();
    const events = addListener("refreshList", () => list.refresh());
    return () => {
      events.remove();
      list.stop();
    };
  }, [list]);

  return (
    <FlatList
      style={styles.list}
      data={shown.rows}
      renderItem={renderItem}
      keyExtractor={(_, index) => String(index)}
      refreshControl={
        <RefreshControl
          refreshing={shown.state === "refreshing"}
          colors={[colors.accent]}
          onRefresh={() => list.refresh()}
        />
      }
      onEndReached={() => list.more()}
      onEndReachedThreshold={0.4}
      ListHeaderComponent={
        shown.state === "refreshing" ? <ActivityIndicator style={styles.busy} /> : null
      }
      ListFooterComponent={
        <>
          {shown.state === "loadingMore" && <ActivityIndicator style={styles.busy} />}
          {shown.state === "end" && shown.rows.length > shown.pageSize && (
            <CustomText style={styles.end}>没有更多了</CustomText>
          )}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  busy: { paddingVertical: getPixel(14) },
  end: {
    paddingVertical: getPixel(14),
    fontSize: getPixel(13),
    textAlign: "center",
    color: colors.textHint,
  },
});
