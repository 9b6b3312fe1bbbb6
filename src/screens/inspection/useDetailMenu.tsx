import { useEffect, useRef } from "react";
import { HeaderRightMore } from "@/components/chrome";
import { useNavigation } from "@/core/navigation/context";
import { addListener } from "@/core/utils/events";
import type { SheetAction } from "./SheetList";

/** Puts what can be done with a sheet into the header of its detail. */
export function useDetailMenu(actions: readonly SheetAction[]) {
  const navigation = useNavigation();
  const latest = useRef(actions);
  latest.current = actions;
  const texts = actions.map(({ text }) => text).join();
  useEffect(() => {
    const options = texts === "" ? [] : texts.split(",");
    const headerRight = options.length > 0 && (
      <HeaderRightMore
        actionOptions={options}
        actionEvents={options.map((_, at) => () => latest.current[at]?.press())}
      />
    );
    navigation.setParams({ headerRight });
  }, [navigation, texts]);
}

/** A detail follows what is changed elsewhere. */
export function useRefreshDetail(reload: () => void) {
  useEffect(() => {
    const events = addListener("refreshDetail", reload);
    return () => events.remove();
  }, [reload]);
}
