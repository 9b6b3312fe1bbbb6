import { type ComponentProps, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { Navigation } from "@/core/navigation/navigation";
import { getPixel } from "@/core/utils/metrics";
import { HeaderRightMore } from "./HeaderRightMore";

/** What a header offers: what each text does. */
type HeaderActions = Readonly<Record<string, () => void>>;

interface Look
  extends Pick<
    ComponentProps<typeof HeaderRightMore>,
    "text" | "icon" | "hideText" | "color" | "fontSize" | "count" | "isSingle"
  > {
  /** Actions with a button of their own each, before the one for the others. */
  beside?: HeaderActions;
}

/**
 * Offers these actions at the right of the screen's header for as long as there are any. A press
 * runs the newest function that stands behind its text.
 */
export function useHeaderMenu(
  navigation: Navigation,
  actions: HeaderActions | null,
  { beside = {}, ...look }: Look = {},
) {
  const all = { ...beside, ...actions };
  const latest = useRef<HeaderActions>(all);
  latest.current = all;
  const texts = Object.keys(actions ?? {});
  const buttons = Object.keys(beside);
  const shown = JSON.stringify([texts, buttons, look]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `shown` tells when it looks different
  useEffect(() => {
    if (texts.length + buttons.length === 0) return;
    const run = (text: string) => () => latest.current[text]?.();
    const events = texts.map(run);
    const menu = texts.length > 0 && (
      <HeaderRightMore
        {...look}
        singleEvent={events[0]}
        actionOptions={texts}
        actionEvents={events}
      />
    );
    const headerRight = (
      <View style={styles.buttons}>
        {buttons.map((text) => (
          <HeaderRightMore key={text} text={text} isSingle singleEvent={run(text)} />
        ))}
        {menu}
      </View>
    );
    navigation.setParams({ headerRight: buttons.length > 0 ? headerRight : menu });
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

const styles = StyleSheet.create({ buttons: { flexDirection: "row", gap: getPixel(14) } });
