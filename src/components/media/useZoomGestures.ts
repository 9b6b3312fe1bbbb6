/*
 * Turns the touches on a pager into animated values: one set for the strip of pages, one for the
 * picture on show. A touch starts with a grant, becomes one kind of gesture at its first clear
 * move, and finishes with a release or a termination. Zoom, gesture and timers are plain variables
 * inside one memo, so following a finger needs no render. The page belongs to the caller: it is
 * asked for through `onPage`, and its new value resets the zoom.
 */
import { useEffect, useMemo, useRef } from "react";
import { Animated, type GestureResponderEvent, PanResponder } from "react-native";
import { onScreen, type Point, pageAfter, type Size, whole, type Zoom, zoomAt } from "./zoom";

/**
 * A finger that has moved less than this can still become a tap or a long press.
 */
const TAP_MOVE = 8;
const LONG_PRESS = 500;
const DOUBLE_TAP = 250;
const DOUBLE_TAP_SCALE = 2.5;
/** How far down a picture is pulled to put it away. */
const CLOSING = 100;

interface Options {
  screen: Size;
  page: number;
  count: number;
  onPage: (page: number) => void;
  onClose: () => void;
  onLongPress?: () => void;
}

type Gesture = "none" | "page" | "pan" | "pinch" | "close";

const middle = (touches: readonly Point[]): Point => ({
  x: touches.reduce((sum, { x }) => sum + x, 0) / touches.length,
  y: touches.reduce((sum, { y }) => sum + y, 0) / touches.length,
});
const distance = ([a, b]: readonly Point[]) => (a && b ? Math.hypot(a.x - b.x, a.y - b.y) : 0);

/**
 * The touches of a picture pager: two fingers or a double tap enlarge, one finger moves an enlarged
 * picture or turns the page; a tap or a pull downwards closes.
 */
export function useZoomGestures(options: Options) {
  // The responder is made once, so its handlers read the options here; captured directly, they
  // would stay those of the first render.
  const latest = useRef(options);
  latest.current = options;
  const { width } = options.screen;

  // The strip starts at its page without sliding there: page 2 on a screen 400 wide begins at
  // -800.
  const values = useRef({
    /** The strip of pages. */
    track: new Animated.Value(-options.page * width),
    /** How far the picture is pulled down. */
    drop: new Animated.Value(0),
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }).current;

  const gestures = useMemo(() => {
    const { track, drop, scale, x, y } = values;
    let zoom = whole;
    let gesture: Gesture = "none";
    /** Where the touches and the picture were when the gesture, or a second finger, began. */
    let start = { touches: [] as Point[], zoom };
    let isTap = false;
    let longPress: ReturnType<typeof setTimeout> | undefined;
    let singleTap: ReturnType<typeof setTimeout> | undefined;

    const settle = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: 180, useNativeDriver: false }).start();
    const show = (next: Zoom) => {
      // The bounded zoom is kept, not the requested one, so that the next gesture starts from what
      // is seen.
      zoom = onScreen(next, latest.current.screen);
      scale.setValue(zoom.scale);
      x.setValue(zoom.x);
      y.setValue(zoom.y);
    };
    /** Measured from the middle of the screen. */
    const touchesOf = ({ nativeEvent }: GestureResponderEvent): Point[] => {
      const { width: across, height } = latest.current.screen;
      // On release the finger is no longer among the touches, so the event's own position stands
      // in for it.
      const touches = nativeEvent.touches?.length ? nativeEvent.touches : [nativeEvent];
      // On a screen 400 wide, a touch at 300 becomes x = 100.
      return touches.map(({ pageX, pageY }) => ({ x: pageX - across / 2, y: pageY - height / 2 }));
    };
    const turnTo = (page: number) => {
      settle(track, -page * latest.current.screen.width);
      // A new page comes back as an option and triggers the reset; for the same page the strip
      // just slides back.
      if (page !== latest.current.page) latest.current.onPage(page);
    };
    const tap = (at: Point) => {
      if (singleTap === undefined) {
        // Closing waits until no second tap can follow, because a double tap must zoom and not
        // close.
        singleTap = setTimeout(() => {
          singleTap = undefined;
          latest.current.onClose();
        }, DOUBLE_TAP);
        return;
      }
      clearTimeout(singleTap);
      singleTap = undefined;
      show(zoom.scale > 1 ? whole : zoomAt(zoom, DOUBLE_TAP_SCALE, at));
    };
    const stopWaiting = () => {
      isTap = false;
      clearTimeout(longPress);
    };
    const end = () => {
      clearTimeout(longPress);
      settle(track, -latest.current.page * latest.current.screen.width);
      settle(drop, 0);
      gesture = "none";
    };

    const responder = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,

      onPanResponderGrant: (event) => {
        start = { touches: touchesOf(event), zoom };
        gesture = "none";
        isTap = true;
        longPress = setTimeout(() => {
          // Otherwise lifting the finger after a long press would count as a tap and close the
          // pictures.
          isTap = false;
          latest.current.onLongPress?.();
        }, LONG_PRESS);
      },

      onPanResponderMove: (event, { dx, dy }) => {
        const touches = touchesOf(event);
        // Measuring on from the old touches would make the picture jump, since their middle shifts
        // with each finger. A pinch that goes down to one finger stays a pinch and only moves the
        // picture.
        if (touches.length !== start.touches.length) {
          // A finger came or went: go on from where the picture is now.
          start = { touches, zoom };
          if (touches.length > 1) gesture = "pinch";
          stopWaiting();
          return;
        }
        if (gesture === "none") {
          // A move of 5 by 6 is about 7.8 long and decides nothing yet; 6 by 6 is about 8.5 and
          // does.
          if (touches.length < 2 && Math.hypot(dx, dy) < TAP_MOVE) return;
          stopWaiting();
          if (touches.length > 1) gesture = "pinch";
          else if (zoom.scale > 1) gesture = "pan";
          else gesture = Math.abs(dx) > Math.abs(dy) ? "page" : "close";
        }
        const [from, to] = [middle(start.touches), middle(touches)];
        if (gesture === "page") {
          track.setValue(-latest.current.page * latest.current.screen.width + dx);
        } else if (gesture === "close") {
          // An upward pull leaves the picture at 0.
          drop.setValue(Math.max(dy, 0));
        } else {
          // Fingers that were 100 apart and are now 150 give 1.5, so a starting scale of 2 asks
          // for 3. Counting from the start keeps small errors from adding up.
          const grown = touches.length > 1 ? distance(touches) / distance(start.touches) || 1 : 1;
          show(zoomAt(start.zoom, start.zoom.scale * grown, from, to));
        }
      },

      onPanResponderRelease: (event, { dx, dy, vx }) => {
        // `end` clears the gesture, so it is copied first. `end` also sends the strip back to the
        // old page, so `turnTo` has to come after it to win.
        const [was, { page, count, screen }] = [gesture, latest.current];
        end();
        if (isTap) tap(touchesOf(event)[0] ?? { x: 0, y: 0 });
        else if (was === "page") turnTo(pageAfter(page, count, { dx: dx / screen.width, vx }));
        else if (was === "close" && dy > CLOSING) latest.current.onClose();
      },
      onPanResponderTerminate: end,
    });
    return {
      handlers: responder.panHandlers,
      /** Shows a page whole. */
      reset: () => {
        show(whole);
        settle(track, -latest.current.page * latest.current.screen.width);
      },
      // Without this, a tap just before unmounting could still call `onClose` afterwards.
      forget: () => {
        clearTimeout(longPress);
        clearTimeout(singleTap);
      },
    };
  }, [values]);

  const { page } = options;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page begins whole
  useEffect(() => gestures.reset(), [gestures, page, width]);
  // `forget` is returned, not called: it runs as the cleanup.
  useEffect(() => gestures.forget, [gestures]);
  return { ...values, handlers: gestures.handlers };
}
