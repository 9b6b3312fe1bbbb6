import { type ReactNode, useEffect, useRef } from "react";
import { Platform, Pressable, ScrollView, StyleSheet } from "react-native";
import { AboveKeyboard } from "./AboveKeyboard";

interface Props {
  children?: ReactNode;
  /** Holds the form still while a row's own editor is open over it. */
  disabledScroll?: boolean;
  /** Where the form stands meanwhile. */
  scrollToY?: number;
  /** A tap that nothing in the form takes. */
  touchableWithoutFeedback?: () => void;
}

const isIos = Platform.OS === "ios";

/** The scroll view of every form: it keeps the focused input above the keyboard. */
export function KeyboardScrollView({ children, disabledScroll = false, ...props }: Props) {
  const { scrollToY, touchableWithoutFeedback } = props;
  const scroll = useRef<ScrollView>(null);
  useEffect(() => {
    if (disabledScroll && scrollToY !== undefined) {
      scroll.current?.scrollTo({ y: scrollToY, animated: !isIos });
    }
  });
  return (
    <AboveKeyboard enabled={!isIos}>
      <ScrollView
        ref={scroll}
        scrollEnabled={!disabledScroll}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps={disabledScroll ? "handled" : "never"}
      >
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={styles.content}
          onPress={() => touchableWithoutFeedback?.()}
        >
          {children}
        </Pressable>
      </ScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ content: { cursor: "auto" } });
