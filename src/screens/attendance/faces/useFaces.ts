import { usePagedList } from "@/components/list/usePagedList";
import { dealSysError } from "@/core/screen/session";
import groupSettingStore, { type FaceStaff } from "./GroupSettingStore";

/** The staff whose name holds the keyword, page by page. */
export function useFaces(keyword: string) {
  const load = (page: number) =>
    groupSettingStore.getCompanyStaffs(keyword, page).catch((failure) => {
      dealSysError(failure);
      return null;
    });
  const { list, shown } = usePagedList<FaceStaff>(load);
  const { rows, state, failed } = shown;
  return {
    isLoading: state !== "idle" && state !== "end",
    isComplete: state === "end",
    more: () => void list.more(),
    refresh: () => void list.refresh(),
    failed,
    rows,
  };
}
