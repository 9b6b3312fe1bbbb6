import { type ReactElement, type Ref, useImperativeHandle } from "react";
import { ActivityIndicator, FlatList, StyleSheet, View } from "react-native";
import { CustomText, Foot, PressableText } from "@/components/basic";
import { EmptyView, LoadingForPage, RetryView } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { RefreshControl } from "@/platform/RefreshControl";
import type { LoadPage, PagedState } from "./pagedList";
import { useFill } from "./useFill";
import { usePagedList } from "./usePagedList";

export interface RefreshListRef {
  /** Starts again from the first page. */
  onHeaderRefresh(): void;
}

interface Props<T> {
  /** The first page, which the screen has loaded already. */
  initDataList?: readonly T[] | null;
  loadDataList: LoadPage<T>;
  renderItem: (row: { item: T; index: number }) => ReactElement | null;
  /** Stands in for an empty list. */
  emptyText?: string;
  ref?: Ref<RefreshListRef>;
}

/** The paged list of records; "refreshList" starts it again from the first page. */
export function RefreshListViewWrap<T>({ initDataList, loadDataList, ...props }: Props<T>) {
  const { renderItem, emptyText, ref } = props;
  const { list, shown, reason } = usePagedList(loadDataList, initDataList ?? []);
  useImperativeHandle(ref, () => ({ onHeaderRefresh: () => void list.refresh() }), [list]);
  const fill = useFill(() => list.more());
  return (
    <FlatList
      {...fill}
      style={styles.list}
      contentContainerStyle={shown.rows.length === 0 && styles.whole}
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
      ListEmptyComponent={
        <NoRows list={shown} text={emptyText} reason={reason} onRetry={() => list.refresh()} />
      }
      ListFooterComponent={<ListEnd list={shown} onRetry={() => list.more()} />}
    />
  );
}

interface StateProps {
  list: PagedState<unknown>;
  onRetry: () => void;
}

interface EmptyTexts {
  text?: string;
  reason?: string;
}

/** What a list shows in place of rows. */
export function NoRows({ list, text, reason, onRetry }: StateProps & EmptyTexts) {
  const { state, failed } = list;
  if (failed) return <RetryView text={reason} onPress={onRetry} />;
  if (state === "end") return <EmptyView text={text} />;
  return state === "opening" ? <LoadingForPage /> : null;
}

/**
 * There as soon as more can be asked for, and of one height from then on: the list reports its end
 * anew whenever its length changes, so a spinner that went would start a failed load again.
 */
export function ListEnd({ list: { rows, state, failed, pageSize }, onRetry }: StateProps) {
  if (rows.length === 0 || state === "opening") return null;
  const isWhole = state === "end";
  return (
    <>
      {!(isWhole && rows.length <= pageSize) && (
        <View style={styles.end}>
          {state === "loadingMore" && <ActivityIndicator />}
          {isWhole && <CustomText style={styles.endText}>没有更多了</CustomText>}
          {failed && (
            <PressableText room={0} textStyle={styles.retry} onPress={onRetry}>
              加载失败，点击重试
            </PressableText>
          )}
        </View>
      )}
      {isWhole && <Foot />}
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  whole: { flexGrow: 1 },
  end: { height: getPixel(46), alignItems: "center", justifyContent: "center" },
  endText: { fontSize: getPixel(13), color: colors.textSecond },
  retry: { padding: getPixel(10), fontSize: getPixel(13), color: colors.accent },
});
