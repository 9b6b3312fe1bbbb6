import { useEffect, useId, useRef } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type ViewProps,
} from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

export const ROW = getPixel(36);
/** Rows shown above and below the chosen one. */
const AROUND = 2;
export const WHEEL_HEIGHT = ROW * (2 * AROUND + 1);
/** So long after the last movement the wheel has come to rest. */
const REST = 120;

const steps: Record<string, number> = { ArrowUp: -1, ArrowDown: 1 };
const isWeb = Platform.OS === "web";

interface Props {
  entries: readonly string[];
  value: string;
  onTurn: (value: string) => void;
  onMove: () => void;
  /** The wheel stands still again, and `onTurn` has told where. */
  onRest: () => void;
}

/** One column of a wheel: turned by dragging or scrolling, or by pressing an entry. */
export function WheelColumn({ entries, value, ...props }: Props) {
  const { onTurn, onMove, onRest } = props;
  const scroll = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const at = Math.max(entries.indexOf(value), 0);
  // It opens on its value: were it to roll there, the roll could carry it further.
  const offset = useRef(at * ROW);
  /** Where the wheel rolls by itself; what it passes on the way is no choice. */
  const target = useRef<number | null>(null);

  const rollTo = (index: number) => {
    const isThere = Math.abs(offset.current - index * ROW) <= 1;
    target.current = isThere ? null : index * ROW;
    if (!isThere) scroll.current?.scrollTo({ y: index * ROW });
    onRest();
  };
  const settle = () => {
    // A slow phone may hold up the roll.
    if (target.current !== null) return scroll.current?.scrollTo({ y: target.current });
    const index = Math.min(Math.max(Math.round(offset.current / ROW), 0), entries.length - 1);
    const turned = entries[index];
    if (turned !== undefined && turned !== value) onTurn(turned);
    rollTo(index);
  };
  const latest = useRef({ rollTo, settle, onRest });
  latest.current = { rollTo, settle, onRest };

  // The wheel follows its value, also when a limit has changed it.
  useEffect(() => latest.current.rollTo(at), [at]);
  // A column may go while it turns, when another brings fewer after it.
  useEffect(
    () => () => {
      clearTimeout(rest.current);
      latest.current.onRest();
    },
    [],
  );

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    clearTimeout(rest.current);
    if (target.current === null) onMove();
    else if (Math.abs(offset.current - target.current) <= 1) target.current = null;
    rest.current = setTimeout(() => latest.current.settle(), REST);
  };

  const turnBy = (step: number) => {
    const next = entries[at + step];
    if (next !== undefined) onTurn(next);
  };
  // Phones read it aloud as one thing, which a swipe up or down turns: it may have 200 entries.
  const spoken: ViewProps | false = !isWeb && {
    accessible: true,
    accessibilityRole: "adjustable",
    accessibilityValue: { text: value },
    accessibilityActions: [{ name: "increment" }, { name: "decrement" }],
    onAccessibilityAction: ({ nativeEvent }) =>
      turnBy(nativeEvent.actionName === "increment" ? 1 : -1),
  };
  // In a browser the tab key stops at a column, not at each entry, and the arrows turn it.
  const chosenId = useId();
  const keys = isWeb && {
    role: "radiogroup" as const,
    tabIndex: 0 as const,
    "aria-activedescendant": chosenId,
    onKeyDown: (event: KeyboardEvent) => {
      const step = steps[event.key];
      if (!step) return;
      event.preventDefault();
      turnBy(step);
    },
  };

  return (
    <View {...spoken} style={styles.column}>
      <ScrollView
        ref={scroll}
        {...keys}
        accessibilityElementsHidden
        importantForAccessibility="no-hide-descendants"
        contentContainerStyle={styles.content}
        contentOffset={{ x: 0, y: at * ROW }}
        onLayout={() => scroll.current?.scrollTo({ y: at * ROW, animated: false })}
        snapToInterval={ROW}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onTouchStart={() => {
          target.current = null;
        }}
        onScroll={follow}
      >
        {entries.map((entry, index) => (
          <Pressable
            key={entry}
            id={index === at ? chosenId : undefined}
            {...(isWeb && { tabIndex: -1 })}
            accessibilityRole="radio"
            aria-checked={index === at}
            style={styles.entry}
            onPress={() => onTurn(entry)}
          >
            <CustomText numberOfLines={1} style={[styles.text, index === at && styles.chosen]}>
              {entry}
            </CustomText>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { height: WHEEL_HEIGHT, flexGrow: 1, flexBasis: 0 },
  content: { paddingVertical: ROW * AROUND },
  entry: { height: ROW, alignItems: "center", justifyContent: "center" },
  text: { fontSize: getPixel(17), color: colors.textHint },
  chosen: { fontSize: getPixel(18), color: colors.title },
});
