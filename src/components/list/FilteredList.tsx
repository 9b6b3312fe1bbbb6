import { type ComponentProps, type Ref, useImperativeHandle, useRef, useState } from "react";
import { type FilterTab, FiltrateModal } from "@/components/filter";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { dealSysError } from "@/core/screen/session";
import type { PagedAnswer } from "./pagedList";
import { type RefreshListRef, RefreshListViewWrap } from "./RefreshListViewWrap";

type ListProps<T> = ComponentProps<typeof RefreshListViewWrap<T>>;

interface Props<T> extends Pick<ListProps<T>, "renderItem" | "emptyText"> {
  /** The bar's tabs with the values they start with. */
  loadFilters: () => Promise<readonly FilterTab[]>;
  /** Pages count from 0. */
  loadPage: (page: number, tabs: readonly FilterTab[]) => Promise<PagedAnswer<T>>;
  dateName?: ComponentProps<typeof FiltrateModal>["dateName"];
  ref?: Ref<RefreshListRef>;
}

/** A paged list of records under a bar of filters. */
export function FilteredList<T>({ loadFilters, loadPage, dateName, ref, ...rows }: Props<T>) {
  const tabs = useRef<readonly FilterTab[]>([]);
  const list = useRef<RefreshListRef>(null);
  const refresh = () => list.current?.onHeaderRefresh();
  useImperativeHandle(ref, () => ({ onHeaderRefresh: refresh }));
  const { data, reload, ...state } = useLoad(async () => {
    tabs.current = await loadFilters();
    return tabs.current;
  });
  const [reason, setReason] = useState<string>();
  const load = async (page = 0) => {
    try {
      return await loadPage(page, tabs.current);
    } catch (failure) {
      setReason(dealSysError(failure)?.message);
    }
  };
  return (
    <TimeLoadingForPage timeFirstLoad {...state} reload={reload}>
      <FiltrateModal
        dataSource={data ?? []}
        dateName={dateName}
        submit={(chosen) => {
          tabs.current = chosen;
          refresh();
        }}
      />
      <RefreshListViewWrap {...rows} reason={reason} ref={list} loadDataList={load} />
    </TimeLoadingForPage>
  );
}
