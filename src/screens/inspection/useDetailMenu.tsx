import { useEffect } from "react";
import { useHeaderMenu } from "@/components/chrome";
import { useNavigation } from "@/core/navigation/context";
import { addListener } from "@/core/utils/events";
import type { SheetAction } from "./SheetList";

/** Puts what can be done with a sheet into the header of its detail. */
export function useDetailMenu(actions: readonly SheetAction[]) {
  const navigation = useNavigation();
  useHeaderMenu(navigation, Object.fromEntries(actions.map(({ text, press }) => [text, press])));
}

/** A detail follows what is changed elsewhere. */
export function useRefreshDetail(reload: () => void) {
  useEffect(() => {
    const events = addListener("refreshDetail", reload);
    return () => events.remove();
  }, [reload]);
}
