import { createContext, type ReactNode, useMemo, useRef, useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { KeyboardScrollView } from "@/components/chrome";
import { getPixel } from "@/core/utils/metrics";

/** How a row with suggestions gets the room for them. */
interface SuggestionHost {
  /** The row whose suggestions are open; only one has them at a time. */
  readonly active: string | null;
  /** Brings the row to the top and holds the form still there. */
  open(id: string, row: View | null): void;
  close(): void;
}

export const SuggestionContext = createContext<SuggestionHost>({
  active: null,
  open: () => {},
  close: () => {},
});

/** In a browser a field is in focus, and the form has moved, before the press on it ends. */
const PRESS = 300;

/** The scrolling part of a form. A tap beside the rows closes suggestions and keyboard. */
export function FormScroll({ children }: { children: ReactNode }) {
  const content = useRef<View>(null);
  const [active, setActive] = useState<string | null>(null);
  const [scrollToY, setScrollToY] = useState<number>();
  const openedAt = useRef(0);

  const host = useMemo(
    () => ({
      active,
      open: (id: string, row: View | null) => {
        setActive(id);
        openedAt.current = Date.now();
        if (content.current) row?.measureLayout(content.current, (_, y) => setScrollToY(y));
      },
      close: () => {
        setActive(null);
        setScrollToY(undefined);
      },
    }),
    [active],
  );
  return (
    <KeyboardScrollView
      disabledScroll={active !== null}
      scrollToY={scrollToY}
      touchableWithoutFeedback={() => {
        if (Date.now() - openedAt.current < PRESS) return;
        host.close();
        Keyboard.dismiss();
      }}
    >
      <View ref={content}>
        <SuggestionContext value={host}>{children}</SuggestionContext>
        {active !== null && <View style={styles.room} />}
      </View>
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  // Lets the last row come to the top as well.
  room: { height: getPixel(500) },
});
