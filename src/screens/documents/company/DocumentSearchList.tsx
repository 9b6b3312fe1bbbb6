import { type ReactElement, useState } from "react";
import { Search } from "@/components/chrome";
import { type PagedAnswer, RefreshListViewWrap } from "@/components/list";
import type { DocumentSummary } from "./OfficailStore";

interface Props {
  /** Names what `read` lists: another one starts the list again, and keeps the search. */
  listed?: string;
  /** Without one there is nothing to search. */
  placeholder?: string;
  read: (query: { page: number; queryValue: string }) => Promise<PagedAnswer<DocumentSummary>>;
  renderItem: (item: DocumentSummary) => ReactElement;
}

/** Company documents, newest first. */
export function DocumentSearchList({ listed = "", placeholder, read, renderItem }: Props) {
  const [text, setText] = useState("");
  return (
    <>
      {placeholder && <Search value={text} placeholder={placeholder} onChangeText={setText} />}
      <RefreshListViewWrap
        key={`${listed} ${text}`}
        loadDataList={(page) => read({ page, queryValue: text })}
        emptyText="暂无发文"
        renderItem={({ item }) => renderItem(item)}
      />
    </>
  );
}
