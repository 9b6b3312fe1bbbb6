import {
  type ComponentProps,
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { FilterRoom, type FilterTab, FiltrateModal } from "@/components/filter";
import type { EnumEntry } from "@/core/utils/lists";
import type { PagedAnswer } from "./pagedList";
import { type RefreshListRef, RefreshListViewWrap } from "./RefreshListViewWrap";

type ListProps<T> = ComponentProps<typeof RefreshListViewWrap<T>>;

/** What tabs offer, by their keys. */
export type FilterChoices = Readonly<Record<string, readonly EnumEntry[]>>;

interface Props<T> extends Pick<ListProps<T>, "renderItem" | "emptyText"> {
  /** The bar's tabs with the values they start with; those without `data` are given it by `loadChoices`. */
  filters: readonly FilterTab[];
  /** The rows don't wait for it, and are there without it. */
  loadChoices?: () => Promise<FilterChoices>;
  /** The bar comes with the first answer to `loadChoices`; its place is kept free. */
  hidesBar?: boolean;
  /** Pages count from 0. */
  loadPage: (page: number, tabs: readonly FilterTab[]) => Promise<PagedAnswer<T>>;
  /** What is searched for, in a bar that the screen has: another text starts the list again. */
  search?: string;
  /** Stands between the bar and the rows. */
  children?: ReactNode;
  dateName?: ComponentProps<typeof FiltrateModal>["dateName"];
  ref?: Ref<RefreshListRef>;
}

/**
 * A failure is only told to whoever opens a tab that waits for its choices; `isFailed` says nothing
 * until the first answer.
 */
function useChoices(load: () => Promise<FilterChoices> = async () => ({})) {
  const [choices, setChoices] = useState<FilterChoices>();
  const [isFailed, setFailed] = useState<boolean>();
  const latest = useRef(load);
  latest.current = load;
  const read = useCallback(() => latest.current().then(setChoices, () => setFailed(true)), []);
  useEffect(() => void read(), [read]);
  const retry = () => {
    setFailed(false);
    void read();
  };
  return { choices, isFailed, retry };
}

/** A paged list of records under a bar of filters. */
export function FilteredList<T>({ filters, loadChoices, loadPage, ref, ...props }: Props<T>) {
  const { hidesBar = false, search, children, dateName, ...rows } = props;
  const { choices, isFailed, retry } = useChoices(loadChoices);
  const tabs = useRef(filters);
  const list = useRef<RefreshListRef>(null);
  /** Counts the choices: the rows from before answer none of them, also where nothing can be read. */
  const [round, setRound] = useState(0);
  useImperativeHandle(ref, () => ({ onHeaderRefresh: () => list.current?.onHeaderRefresh() }));
  return (
    <>
      {filters.length > 0 &&
        (hidesBar && !choices && isFailed === undefined ? (
          <FilterRoom />
        ) : (
          <FiltrateModal
            dataSource={filters.map((tab) => ({ ...tab, data: tab.data ?? choices?.[tab.key] }))}
            isFailed={isFailed}
            onRetry={retry}
            dateName={dateName}
            submit={(chosen) => {
              tabs.current = chosen;
              setRound((last) => last + 1);
            }}
          />
        ))}
      {children}
      <RefreshListViewWrap
        key={`${search} ${round}`}
        {...rows}
        ref={list}
        loadDataList={(page) => loadPage(page, tabs.current)}
      />
    </>
  );
}
