/*
 * Draws a sheet with a bar of two buttons above a row of wheel columns. The owner holds the
 * values: a turn goes up through onTurn and comes back as new values. The sheet itself tracks
 * which columns are still moving, and holds a confirmation back until the last has come to rest.
 */
import { useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, Veil } from "@/components/basic";
import { useLowerEdge } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Modal } from "@/platform/modal";
import { ROW, WHEEL_HEIGHT, WheelColumn } from "./WheelColumn";

interface Props {
  visible: boolean;
  title: string;
  columns: readonly (readonly string[])[];
  /**
   * Matched to the columns by place; a missing one is passed on as an empty string, which makes
   * the column stand at its first entry.
   */
  values: readonly string[];
  confirmText?: string;
  cancelText?: string;
  onTurn: (column: number, value: string) => void;
  /**
   * Carries no values, as the owner already has them from onTurn.
   */
  onConfirm: () => void;
  onCancel: () => void;
  /** A touch beside the sheet, or the phone's back button. */
  onClose: () => void;
}

/** A wheel of columns, from below. */
export function WheelSheet({ visible, onClose, ...props }: Props) {
  const bottom = useLowerEdge();
  return (
    <Modal transparent visible={visible} onRequestClose={onClose}>
      <View style={styles.screen}>
        <Veil style={styles.veil} onPress={onClose} />
        <View style={[styles.sheet, { paddingBottom: bottom }]}>
          <Wheel {...props} />
        </View>
      </View>
    </Modal>
  );
}

function Wheel({ title, columns, values, ...props }: Omit<Props, "visible" | "onClose">) {
  const { confirmText = "确定", cancelText = "取消", onTurn, onConfirm, onCancel } = props;
  // The places of the columns that are turning. A set, because a column reports movement with
  // every scroll event but rest must clear it at once.
  const moving = useRef(new Set<number>());
  const [isWaiting, setWaiting] = useState(false);
  // The count itself is never read. Changing a ref draws nothing, so this state forces the render
  // after which the effect looks at the set again.
  const [, setRests] = useState(0);

  // "确定" pressed while a column still turns means what it comes to rest on.
  useEffect(() => {
    // The effect has no dependency list and so runs after every render. A column tells its last
    // turn before its rest, and both land in one render, so the onConfirm called here already
    // knows the final value.
    if (!isWaiting || moving.current.size > 0) return;
    // Taken back before confirming, or later renders would confirm the same press again.
    setWaiting(false);
    onConfirm();
  });
  const rest = (column: number) => {
    // Columns also report rest when they roll to a value or are removed; deleting a place that
    // isn't in the set does no harm. Without the report on removal, a column that goes while
    // turning would block the confirmation for good.
    moving.current.delete(column);
    setRests((rests) => rests + 1);
  };
  return (
    <>
      <View style={styles.bar}>
        <Pressable accessibilityRole="button" style={styles.button} onPress={onCancel}>
          <CustomText style={styles.cancel}>{cancelText}</CustomText>
        </Pressable>
        <CustomText numberOfLines={1} style={styles.title}>
          {title}
        </CustomText>
        <Pressable
          accessibilityRole="button"
          style={styles.button}
          onPress={() => setWaiting(true)}
        >
          <CustomText style={styles.confirm}>{confirmText}</CustomText>
        </Pressable>
      </View>
      <View style={styles.wheel}>
        <View style={styles.band} />
        {columns.map((entries, at) => (
          <WheelColumn
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is known by its place
            key={at}
            entries={entries}
            value={values[at] ?? ""}
            onTurn={(value) => onTurn(at, value)}
            onMove={() => moving.current.add(at)}
            onRest={() => rest(at)}
          />
        ))}
      </View>
    </>
  );
}

/**
 * The band marks the chosen row: the wheel is five rows high, so (5 - 1) / 2 puts it two rows
 * down, level with the padding inside a column. It is drawn before the columns and lies behind
 * them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "flex-end" },
  veil: { backgroundColor: "rgba(0, 0, 0, 0.3)" },
  sheet: { backgroundColor: colors.white },
  bar: {
    height: getPixel(46),
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  button: { height: "100%", justifyContent: "center", paddingHorizontal: getPixel(20) },
  cancel: { fontSize: getPixel(16), color: "#A6A6A6" },
  title: { flex: 1, fontSize: getPixel(16), textAlign: "center", color: colors.title },
  confirm: { fontSize: getPixel(16), color: "#007FF9" },
  wheel: { height: WHEEL_HEIGHT, flexDirection: "row", paddingHorizontal: getPixel(16) },
  band: {
    position: "absolute",
    left: getPixel(16),
    right: getPixel(16),
    top: (WHEEL_HEIGHT - ROW) / 2,
    height: ROW,
    borderRadius: getPixel(6),
    backgroundColor: colors.page,
  },
});
