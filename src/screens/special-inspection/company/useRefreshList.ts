import { useEffect } from "react";
import { addListener } from "@/core/utils/events";

/** Loads a page again whenever lists do. */
export function useRefreshList(reload: () => void) {
  useEffect(() => {
    const refresh = addListener("refreshList", reload);
    return () => refresh.remove();
  }, [reload]);
}
