import type { AccessibilityProps } from "react-native";

/** What can be pressed in a row, by what it is called; without a function it can't be at the moment. */
export type RowPresses = Record<string, (() => unknown) | false | null | undefined>;

/**
 * For a row that is pressed and holds more to press: an iPhone shows it as one thing, and VoiceOver
 * reaches the rest only as its actions.
 */
export function rowActions(presses: RowPresses = {}): AccessibilityProps {
  const names = Object.keys(presses).filter((name) => presses[name]);
  if (names.length === 0) return {};
  return {
    accessibilityActions: names.map((name) => ({ name, label: name })),
    onAccessibilityAction: ({ nativeEvent }) => {
      const press = presses[nativeEvent.actionName];
      if (press) press();
    },
  };
}
