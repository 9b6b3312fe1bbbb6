import { useCallback, useEffect, useRef, useState } from "react";
import { PagedList } from "@/components/list/pagedList";
import { dealSysError } from "@/core/screen/session";
import groupSettingStore, { type FaceStaff } from "./GroupSettingStore";

/** The company's staff, page by page, and how many of them have no face yet. */
export function useFaces() {
  const keyword = useRef("");
  const [noFaceUrlNum, setNoFaceUrlNum] = useState(0);
  const [list] = useState(
    () =>
      new PagedList<FaceStaff>(
        [],
        (page) =>
          groupSettingStore.getCompanyStaffs(keyword.current, page).catch((failure) => {
            dealSysError(failure);
            return null;
          }),
        (next) => set(next),
      ),
  );
  const [shown, set] = useState(list.state);

  const count = useCallback(
    // The grid tells of a failure.
    () => groupSettingStore.getCompanyNotEnterFaceUrlNum().then(setNoFaceUrlNum, () => {}),
    [],
  );
  useEffect(() => {
    list.begin();
    count();
    return () => list.stop();
  }, [list, count]);

  return {
    ...shown,
    noFaceUrlNum,
    more: () => void list.more(),
    search: (text: string) => {
      keyword.current = text;
      list.refresh();
    },
    reload: () => {
      list.refresh();
      count();
    },
  };
}
