/*
 * Lets the user drag rows of equal height into a new order. Each DragRow follows its own gesture
 * and reports the distance; DragList turns that into a target place, shifts the rows between and,
 * on the drop, hands the reordered copy to onMove. The list keeps no order of its own, so the
 * owner has to pass the new items back in.
 */
import { type ReactNode, useRef, useState } from "react";
import { Animated, type GestureResponderHandlers, PanResponder, View } from "react-native";

interface Props<T> {
  items: readonly T[];
  /** Screen points; every row is this high. */
  rowHeight: number;
  /**
   * Must be unique and stay with its item, since a row's lifted state lives under this key.
   */
  keyOf: (item: T) => string;
  /** `handle` goes to the part of the row that lifts it. */
  renderRow: (item: T, handle: GestureResponderHandlers) => ReactNode;
  onMove: (items: T[]) => void;
}

interface RowProps {
  /** Where the row makes room for the lifted one. */
  shift: number;
  onDrag: (distance: number) => void;
  /**
   * Also called with 0 when the gesture is taken away, which ends the drag without a move.
   */
  onDrop: (distance: number) => void;
  render: (handle: GestureResponderHandlers) => ReactNode;
}

function DragRow({ shift, render, ...handlers }: RowProps) {
  // The pan responder is created once and would keep the handlers of the first render. Reading
  // them through this ref gives it the row's current index and items.
  const latest = useRef(handlers);
  latest.current = handlers;
  const offset = useRef(new Animated.Value(0)).current;
  const [isLifted, setLifted] = useState(false);

  const drag = useRef(
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // Refuses to give the gesture up on request, for example to a ScrollView around the list
      // that wants to scroll.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        offset.setValue(0);
        setLifted(true);
      },
      onPanResponderMove: (_, { dy }) => {
        offset.setValue(dy);
        latest.current.onDrag(dy);
      },
      onPanResponderRelease: (_, { dy }) => {
        setLifted(false);
        latest.current.onDrop(dy);
      },
      onPanResponderTerminate: () => {
        setLifted(false);
        latest.current.onDrop(0);
      },
    }),
  ).current;

  return (
    <Animated.View
      style={{
        zIndex: isLifted ? 1 : 0,
        opacity: isLifted ? 0.85 : 1,
        transform: [{ translateY: isLifted ? offset : shift }],
      }}
    >
      {render(drag.panHandlers)}
    </Animated.View>
  );
}

/** A short list whose rows can be dragged to another place. */
export function DragList<T>({ items, rowHeight, keyOf, renderRow, onMove }: Props<T>) {
  const [drag, setDrag] = useState<{ from: number; to: number } | null>(null);

  // Rounds to the nearest row and stays inside the list. With rows of 50, a drag of 80 from place
  // 1 gives 1 + round(1.6) = 3; in a list of three rows that is held at 2.
  const placeOf = (from: number, distance: number) =>
    Math.max(0, Math.min(items.length - 1, from + Math.round(distance / rowHeight)));

  const drop = (from: number, distance: number) => {
    setDrag(null);
    const to = placeOf(from, distance);
    if (to === from) return;
    const moved = [...items];
    // The inner splice runs first and takes the row out; the outer one puts it into the shortened
    // list. Moving A from 0 to 2 in A, B, C, D gives B, C, A, D.
    moved.splice(to, 0, ...moved.splice(from, 1));
    onMove(moved);
  };

  /** The rows between the lifted one's old and new place make room. */
  const shiftOf = (at: number) => {
    // The lifted row follows the finger instead. Dragged from 1 to 3, it makes rows 2 and 3 go up
    // by one height; dragged from 3 to 1, rows 1 and 2 go down.
    if (!drag || at === drag.from) return 0;
    if (at > drag.from && at <= drag.to) return -rowHeight;
    return at < drag.from && at >= drag.to ? rowHeight : 0;
  };

  return (
    <View>
      {items.map((item, at) => (
        <DragRow
          key={keyOf(item)}
          shift={shiftOf(at)}
          onDrag={(distance) => setDrag({ from: at, to: placeOf(at, distance) })}
          onDrop={(distance) => drop(at, distance)}
          render={(handle) => renderRow(item, handle)}
        />
      ))}
    </View>
  );
}
