/*
 * Shows short messages that any code can call for without being a component. showToast fills in
 * the defaults and hands the message to the mounted ToastHost through a variable of the module.
 * The host keeps it as state, runs one timer to show it and one to fade it out, and draws it in an
 * Overlay. A new message cancels the timers of the one before.
 */
import { useEffect, useState } from "react";
import { AccessibilityInfo, Animated, Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Overlay } from "./overlay";

interface ToastOptions {
  /** Milliseconds. */
  duration?: number;
  position?: "top" | "center" | "bottom";
  shadow?: boolean;
  animation?: boolean;
  hideOnPress?: boolean;
  /**
   * Milliseconds before it appears; the duration is counted from then on.
   */
  delay?: number;
}

const defaults: Required<ToastOptions> = {
  duration: 2000,
  position: "center",
  shadow: true,
  animation: true,
  hideOnPress: true,
  delay: 0,
};

type Toast = Required<ToastOptions> & { text: string };

/**
 * Set by the host while it is mounted. Until then, and after it is gone, a message is still
 * announced to screen readers but not drawn.
 */
let show: (toast: Toast | null) => void = () => {};

/** A short message over whatever is on screen; the newest one takes the place of the last. */
export function showToast(text: string, options?: ToastOptions | number) {
  // Some callers pass a duration left over from another facility.
  const own = typeof options === "object" ? options : {};
  // A new object each time, so that the same text shown twice still starts the host's timers anew.
  show({ ...defaults, ...own, text });
  AccessibilityInfo.announceForAccessibility(text);
}

/** Draws the toasts; mounted once, above everything else. */
export function ToastHost() {
  const [toast, setToast] = useState<Toast | null>(null);
  const [visible, setVisible] = useState(false);
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    show = setToast;
    return () => {
      show = () => {};
    };
  }, []);

  useEffect(() => {
    if (!toast) return;
    // Calls `done` only when the fade ran to its end. A newer toast's fade-in stops a fade-out
    // under way, and without this check the old one would then hide the new message.
    const fade = (toValue: number, done?: () => void) =>
      Animated.timing(opacity, {
        toValue,
        duration: toast.animation ? 150 : 0,
        useNativeDriver: true,
      }).start(({ finished }) => finished && done?.());
    const begin = setTimeout(() => {
      setVisible(true);
      fade(1);
    }, toast.delay);
    // With the defaults the fade starts at 2000 ms and the toast is gone at about 2150. It stays
    // mounted until then, or the fade would not be seen.
    const end = setTimeout(() => fade(0, () => setVisible(false)), toast.delay + toast.duration);
    return () => {
      clearTimeout(begin);
      clearTimeout(end);
    };
  }, [toast, opacity]);

  if (!toast || !visible) return null;
  return (
    <Overlay>
      <View style={[styles.layer, styles[toast.position]]}>
        <Animated.View style={[styles.toast, toast.shadow && styles.shadow, { opacity }]}>
          <Pressable
            accessibilityRole="alert"
            disabled={!toast.hideOnPress}
            onPress={() => setVisible(false)}
          >
            <Text allowFontScaling={false} style={styles.text}>
              {toast.text}
            </Text>
          </Pressable>
        </Animated.View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: "center",
    paddingVertical: getPixel(80),
    pointerEvents: "box-none",
  },
  top: { justifyContent: "flex-start" },
  center: { justifyContent: "center" },
  bottom: { justifyContent: "flex-end" },
  toast: {
    maxWidth: "80%",
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(10),
    borderRadius: getPixel(6),
    backgroundColor: "rgba(25, 31, 37, 0.86)",
  },
  shadow: { boxShadow: "0 4px 12px rgba(0, 0, 0, 0.15)" },
  text: {
    fontSize: getPixel(15),
    lineHeight: getPixel(21),
    color: colors.white,
    textAlign: "center",
  },
});
