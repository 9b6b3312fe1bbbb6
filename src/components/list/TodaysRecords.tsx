import { FlatList, type ListRenderItem, StyleSheet } from "react-native";
import { TitleRow } from "@/components/chrome";
import { LocalLoading, type useLoad } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import { RefreshControl } from "@/platform/RefreshControl";

interface Props<T> {
  title: string;
  /** Opens all records. */
  onMore: () => void;
  /** How they were read, as `useLoad` gives it. */
  of: ReturnType<typeof useLoad<readonly T[]>>;
  emptyText: string;
  renderItem: ListRenderItem<T>;
}

/** What there is of today, on the home of its application; to be pulled down for the newest. */
export function TodaysRecords<T>({ of, ...props }: Props<T>) {
  useEvent("newDay", of.restart);
  return (
    <>
      <TitleRow label={props.title} containerStyle={styles.title} onPress={props.onMore} />
      <LocalLoading {...of.frame} empty={of.data?.length === 0} text={props.emptyText}>
        <FlatList
          data={of.data}
          renderItem={props.renderItem}
          refreshControl={
            <RefreshControl refreshing={false} colors={[colors.accent]} onRefresh={of.reload} />
          }
        />
      </LocalLoading>
    </>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: getPixel(20) } });
