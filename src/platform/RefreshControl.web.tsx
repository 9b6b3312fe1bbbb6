import { type ReactNode, useEffect, useRef, useState } from "react";
import {
  ActivityIndicator,
  type RefreshControlProps,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from "react-native";
import { colors } from "@/core/utils/colors";

/** How far the content has come down when letting go refreshes it. */
const FAR_ENOUGH = 50;

const swallow = (event: Event) => {
  event.stopPropagation();
  event.preventDefault();
};

type Point = Pick<MouseEvent, "clientX" | "clientY">;

interface Pull {
  onMove(distance: number): void;
  onRelease(distance: number): void;
}

/** Follows a finger or the mouse that pulls a scrolling element down from its top. */
function followPulls(scroller: HTMLElement, { onMove, onRelease }: Pull) {
  let from: Point | undefined;
  let distance = 0;

  const begin = (point: Point) => {
    from = scroller.scrollTop <= 0 ? point : undefined;
  };
  const move = (point: Point, event: Event) => {
    if (!from) return;
    const down = point.clientY - from.clientY;
    const aside = Math.abs(point.clientX - from.clientX);
    if (distance === 0 && Math.max(Math.abs(down), aside) <= 5) return;
    // A finger that went up or aside first is after something else.
    if (distance === 0 && down <= aside) {
      from = undefined;
      return;
    }
    // More than nothing, so that a pull taken back is still no press.
    distance = Math.max(1, down / 2);
    if (event.cancelable) event.preventDefault();
    onMove(distance);
  };
  const end = () => {
    if (distance > 0) {
      // What lies under the finger hasn't been pressed.
      window.addEventListener("click", swallow, { capture: true, once: true });
      setTimeout(() => window.removeEventListener("click", swallow, { capture: true }));
      onRelease(distance);
    }
    from = undefined;
    distance = 0;
  };

  const stop = new AbortController();
  const options = { signal: stop.signal, passive: false };
  const finger = (event: TouchEvent) => event.touches[0] ?? { clientX: 0, clientY: 0 };
  scroller.addEventListener("touchstart", (event) => begin(finger(event)), options);
  scroller.addEventListener("touchmove", (event) => move(finger(event), event), options);
  scroller.addEventListener("touchend", end, options);
  scroller.addEventListener("touchcancel", end, options);
  scroller.addEventListener("mousedown", (event) => begin(event), options);
  window.addEventListener("mousemove", (event) => move(event, event), options);
  window.addEventListener("mouseup", end, options);
  return () => stop.abort();
}

// The scroll view hands over itself and its style.
interface Props extends RefreshControlProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Pulling down refreshes in the browser too, with a finger or the mouse. */
export function RefreshControl({ refreshing, enabled = true, onRefresh, children, style }: Props) {
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const refresh = useRef(onRefresh);
  refresh.current = onRefresh;

  useEffect(() => {
    const scroller = (frame.current as unknown as HTMLElement).lastElementChild;
    if (!enabled || !(scroller instanceof HTMLElement)) return;
    const shift = (distance: number) => {
      scroller.style.transform = distance ? `translateY(${distance}px)` : "";
      scroller.style.userSelect = distance ? "none" : "";
      setPulled(distance);
    };
    return followPulls(scroller, {
      onMove: (distance) => shift(Math.min(distance, FAR_ENOUGH * 1.5)),
      onRelease: (distance) => {
        shift(0);
        if (distance >= FAR_ENOUGH) refresh.current?.();
      },
    });
  }, [enabled]);

  return (
    <View ref={frame} style={[style, styles.frame]}>
      <View style={[styles.top, refreshing && styles.inFront]}>
        {refreshing && <ActivityIndicator color={colors.accent} />}
        {pulled > 0 && (
          <Text style={styles.hint}>{pulled < FAR_ENOUGH ? "下拉刷新" : "松开刷新"}</Text>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  top: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    height: FAR_ENOUGH,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
  inFront: { zIndex: 1 },
  hint: { fontSize: 13, color: colors.textSecond },
});
