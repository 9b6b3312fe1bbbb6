/*
 * Turns the paged list's state into the flags and actions that FaceGrid shows.
 */
import { usePagedList } from "@/components/list/usePagedList";
import groupSettingStore, { type FaceStaff } from "./GroupSettingStore";

/** The staff whose name holds the keyword, page by page. */
export function useFaces(keyword: string) {
  const { list, shown } = usePagedList<FaceStaff>((page) =>
    groupSettingStore.getCompanyStaffs(keyword, page),
  );
  const { rows, state, failed } = shown;
  // Any state but these two counts as loading. The actions drop their promises, so they fit plain
  // event handlers.
  return {
    isLoading: state !== "idle" && state !== "end",
    isComplete: state === "end",
    more: () => void list.more(),
    refresh: () => void list.refresh(),
    failed,
    rows,
  };
}
