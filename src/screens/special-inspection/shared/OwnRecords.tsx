/*
 * Lists the user's own check records page by page, with a search by task name and a filter by
 * period. The typed name is kept in state and given to the list as `search`; the list asks for
 * pages with the chosen tabs, and both end up in one filter for `loadPage`.
 */
import { type ReactElement, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Search } from "@/components/chrome";
import type { FilterTab } from "@/components/filter";
import { periodTab, wholePeriod } from "@/components/filter/filterTabs";
import { FilteredList, type PagedAnswer } from "@/components/list";

interface OwnRecordFilter {
  recorderId: string;
  taskName: string;
  startDate?: string;
  endDate?: string;
}

/**
 * Made once, outside the component, so the list gets the same array at each render.
 */
const filters: FilterTab[] = [periodTab()];

interface Props<T> {
  placeholder: string;
  /** Who the user is there; "" for somebody who only looks on, and so has none. */
  recorderId: string;
  /**
   * Not called when `recorderId` is empty. The list then gets an empty page at once, and no
   * request is made without a recorder.
   */
  loadPage: (page: number, filter: OwnRecordFilter) => Promise<PagedAnswer<T>>;
  renderItem: (record: T) => ReactElement;
}

/** The user's own check records, found by the task's name and by time. */
export function OwnRecords<T>({ placeholder, recorderId, loadPage, renderItem }: Props<T>) {
  // Changes with the text that `Search` reports, and is sent as `taskName` without trimming.
  const [taskName, setTaskName] = useState("");
  return (
    <View style={styles.page}>
      <Search placeholder={placeholder} onChangeText={setTaskName} />
      <View style={styles.page}>
        <FilteredList<T>
          filters={filters}
          search={taskName}
          loadPage={async (page, tabs) =>
            recorderId
              ? loadPage(page, { recorderId, taskName, ...wholePeriod(tabs) })
              : { list: [] }
          }
          renderItem={({ item }) => renderItem(item)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
