/*
 * Shows alerts one at a time in a modal drawn by the app. Alert.alert can be called from anywhere,
 * as it goes through a module variable that the mounted AlertHost points at its own queue. Closing
 * the last dialog gives the focus back to the field the user was typing in, unless an answer had
 * something to do.
 */
import { useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { AlertButton } from "./alert";
import { Modal } from "./modal";

interface Dialog {
  title: string;
  message?: string;
  buttons: AlertButton[];
}

/**
 * Does nothing until a host is mounted, and again after it unmounts; an alert raised then isn't
 * kept for later.
 */
let open: (dialog: Dialog) => void = () => {};

export const Alert = {
  alert: (title: string, message?: string, buttons: AlertButton[] = [{ text: "确定" }]) =>
    open({ title, message, buttons }),
};

/** A browser has no dialogs of the system's kind: these look like them. */
export function AlertHost() {
  const [dialogs, setDialogs] = useState<Dialog[]>([]);
  /** What the user typed into, and goes on with unless an answer does something. */
  const field = useRef<HTMLElement>(null);

  useEffect(() => {
    open = (dialog) => {
      const { activeElement: at } = document;
      if (at instanceof HTMLElement && at.matches("input, textarea")) {
        // The window around the question would give the focus back so that the page jumps.
        at.blur();
        // Set only when a text field has the focus, so a second alert raised over the first keeps
        // the field remembered earlier.
        field.current = at;
      }
      // Added at the end: the dialog on show stays until it is answered.
      setDialogs((waiting) => [...waiting, dialog]);
    };
    return () => {
      open = () => {};
    };
  }, []);

  const dialog = dialogs[0];
  useEffect(() => {
    // While another dialog waits, the focus stays away from the field; it returns when the queue
    // is empty.
    if (dialog) return;
    field.current?.focus({ preventScroll: true });
    field.current = null;
  }, [dialog]);
  if (!dialog) return null;
  const choose = (button: AlertButton) => {
    // The dialog on show is the first in the queue, so this drops just that one. An alert raised
    // by onPress joins behind those waiting.
    setDialogs((waiting) => waiting.slice(1));
    // An answer with a handler may move on to something else, so the field is forgotten before the
    // effect could focus it.
    if (button.onPress) field.current = null;
    button.onPress?.();
  };
  // A request to close counts as pressing 取消. Without such a button it is ignored, and the user
  // has to choose.
  const cancel = dialog.buttons.find(({ text }) => text === "取消");
  return (
    <Modal transparent onRequestClose={() => cancel && choose(cancel)}>
      <View style={styles.layer}>
        <View style={styles.dialog} role="alertdialog" aria-label={dialog.title}>
          <View style={styles.texts} tabIndex={-1}>
            <Text style={styles.title}>{dialog.title}</Text>
            {dialog.message ? <Text style={styles.message}>{dialog.message}</Text> : null}
          </View>
          <View style={styles.buttons}>
            {dialog.buttons.map((button, at) => (
              <Pressable
                key={button.text}
                role="button"
                style={[styles.button, at > 0 && styles.next]}
                onPress={() => choose(button)}
              >
                <Text style={styles.buttonText}>{button.text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.35)",
  },
  dialog: {
    width: getPixel(280),
    borderRadius: getPixel(12),
    overflow: "hidden",
    backgroundColor: colors.white,
  },
  texts: { padding: getPixel(20), gap: getPixel(10) },
  title: { fontSize: getPixel(17), fontWeight: "600", textAlign: "center", color: colors.title },
  message: {
    fontSize: getPixel(15),
    lineHeight: getPixel(21),
    textAlign: "center",
    color: colors.textSecond,
  },
  buttons: { flexDirection: "row", borderTopWidth: 1, borderColor: colors.line },
  button: { flex: 1, height: getPixel(46), alignItems: "center", justifyContent: "center" },
  next: { borderLeftWidth: 1, borderColor: colors.line },
  buttonText: { fontSize: getPixel(16), color: colors.accent },
});
