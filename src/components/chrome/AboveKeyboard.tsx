import { type ReactNode, useRef, useState } from "react";
import {
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  enabled?: boolean;
}

/**
 * A part of a screen that reaches down to the keyboard and no further, wherever it begins. Neither
 * system shrinks the app's window for its keyboard: Android draws both from edge to edge.
 */
export function AboveKeyboard({ children, style, enabled }: Props) {
  const place = useRef<View>(null);
  const [top, setTop] = useState(0);
  return (
    <View
      ref={place}
      style={styles.place}
      onLayout={() => place.current?.measureInWindow((_, y) => setTop(y))}
    >
      <KeyboardAvoidingView
        style={[styles.place, style]}
        behavior="padding"
        enabled={enabled}
        keyboardVerticalOffset={top}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ place: { flex: 1 } });
