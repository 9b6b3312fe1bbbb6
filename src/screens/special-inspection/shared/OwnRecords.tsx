import { type ReactElement, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { Search } from "@/components/chrome";
import type { FilterTab } from "@/components/filter";
import { FilteredList, type PagedAnswer, type RefreshListRef } from "@/components/list";

export interface OwnRecordFilter {
  taskName: string;
  startDate?: string;
  endDate?: string;
}

/** The filter that the search text and the bar's tabs come to; half a period is none. */
export function ownRecordFilter(taskName: string, tabs: readonly FilterTab[]): OwnRecordFilter {
  const period = tabs.find(({ key }) => key === "date")?.value;
  const [startDate, endDate] = String(period ?? "").split(",");
  return startDate && endDate ? { taskName, startDate, endDate } : { taskName };
}

const filters: FilterTab[] = [{ name: "时间", key: "date", type: "date", value: "" }];

interface Props<T> {
  placeholder: string;
  loadPage: (page: number, filter: OwnRecordFilter) => Promise<PagedAnswer<T>>;
  /** `refresh` starts the list again from its first page. */
  renderItem: (record: T, refresh: () => void) => ReactElement;
}

/** The user's own check records, found by the task's name and by time. */
export function OwnRecords<T>({ placeholder, loadPage, renderItem }: Props<T>) {
  const list = useRef<RefreshListRef>(null);
  const text = useRef("");
  const refresh = () => list.current?.onHeaderRefresh();
  return (
    <View style={styles.page}>
      <Search
        placeholder={placeholder}
        onChangeText={(typed) => {
          text.current = typed;
          refresh();
        }}
      />
      <View style={styles.page}>
        <FilteredList<T>
          ref={list}
          filters={filters}
          loadPage={(page, tabs) => loadPage(page, ownRecordFilter(text.current, tabs))}
          renderItem={({ item }) => renderItem(item, refresh)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
