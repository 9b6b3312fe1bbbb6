import { observer } from "mobx-react";
import { type PagedAnswer, RefreshListViewWrap } from "@/components/list";
import type { Navigation } from "@/core/navigation/navigation";
import type { Box } from "./boxes";
import type { BoxFile, BoxQuery } from "./CloudStore";
import { CloudFileRow } from "./rows/CloudFileRow";
import { CloudFolderRow } from "./rows/CloudFolderRow";

interface Props {
  navigation: Navigation;
  box: Box;
  query: BoxQuery;
  /** The first page, where it is there already. */
  first?: PagedAnswer<BoxFile>;
  emptyText?: string;
  /** A folder is being chosen: nothing else can be done. */
  isChoice?: boolean;
  /** What is being moved; it can't go into itself. */
  moveId?: string;
  onOpen: (folder: BoxFile) => void;
}

/** The files and folders that a query finds. Another query wants another `key`. */
export const BoxList = observer(function BoxList({ box, query, first, ...props }: Props) {
  const { navigation, emptyText = "当前资料柜为空", isChoice, moveId, onOpen } = props;
  return (
    <RefreshListViewWrap
      initDataList={first?.list}
      loadDataList={(page) => box.list({ ...query, page })}
      emptyText={emptyText}
      renderItem={({ item }) => {
        const row = { item, box, navigation, isChoice };
        if (item.isFile) return <CloudFileRow {...row} />;
        const isMoved = moveId !== undefined && item.id === moveId;
        return <CloudFolderRow {...row} isVeiled={isMoved} onOpen={() => onOpen(item)} />;
      }}
    />
  );
});
