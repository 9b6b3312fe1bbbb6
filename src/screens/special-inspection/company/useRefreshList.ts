import { useEvent } from "@/core/utils/useEvent";

/** Loads a page again whenever lists do. */
export function useRefreshList(reload: () => void) {
  useEvent("refreshList", reload);
}
