import { type ComponentProps, useEffect, useRef } from "react";
import type { Navigation } from "@/core/navigation/navigation";
import { HeaderRightMore } from "./HeaderRightMore";

/** What a header offers: what each text does. */
type HeaderActions = Readonly<Record<string, () => void>>;

type Look = Pick<
  ComponentProps<typeof HeaderRightMore>,
  "text" | "icon" | "hideText" | "color" | "fontSize" | "count" | "isSingle"
>;

/**
 * Offers these actions at the right of the screen's header for as long as there are any. A press
 * runs the newest function that stands behind its text.
 */
export function useHeaderMenu(
  navigation: Navigation,
  actions: HeaderActions | null,
  look: Look = {},
) {
  const latest = useRef(actions);
  latest.current = actions;
  const texts = Object.keys(actions ?? {});
  const shown = JSON.stringify([texts, look]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `shown` tells when it looks different
  useEffect(() => {
    if (texts.length === 0) return;
    const events = texts.map((text) => () => latest.current?.[text]?.());
    const headerRight = (
      <HeaderRightMore
        {...look}
        singleEvent={events[0]}
        actionOptions={texts}
        actionEvents={events}
      />
    );
    navigation.setParams({ headerRight });
    return () => navigation.setParams({ headerRight: undefined });
  }, [navigation, shown]);
}

/** Offers a single action that a press on its text runs at once; without a text there is none. */
export const useHeaderAction = (
  navigation: Navigation,
  text: string | null,
  action: () => void,
  look?: Look,
) =>
  useHeaderMenu(navigation, text ? { [text]: action } : null, {
    text: text ?? "",
    ...look,
    isSingle: true,
  });
