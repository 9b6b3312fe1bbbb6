import { useEffect, useState } from "react";
import { PagedList } from "@/components/list/pagedList";
import { dealSysError } from "@/core/screen/session";
import groupSettingStore, { type FaceStaff } from "./GroupSettingStore";

/** The staff whose name holds the keyword, page by page. */
export function useFaces(keyword: string) {
  const load = (page: number) =>
    groupSettingStore.getCompanyStaffs(keyword, page).catch((failure) => {
      dealSysError(failure);
      return null;
    });
  const [list] = useState(() => new PagedList<FaceStaff>([], load, (next) => set(next)));
  const [{ rows, total, state, failed }, set] = useState(list.state);
  useEffect(() => {
    list.begin();
    return () => list.stop();
  }, [list]);
  return {
    isLoading: state !== "idle" && state !== "end",
    isComplete: rows.length >= total,
    more: () => void list.more(),
    refresh: () => void list.refresh(),
    failed,
    rows,
  };
}
