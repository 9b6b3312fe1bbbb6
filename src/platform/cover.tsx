import { type ReactNode, useEffect } from "react";
import { BackHandler, StyleSheet, View } from "react-native";
import { Overlay } from "./overlay";

export interface CoverProps {
  visible: boolean;
  /** The phone's back button; without it the cover stays. */
  onRequestClose?: () => void;
  children: ReactNode;
}

/**
 * Covers the screen and takes its touches. Not a modal window: an iPhone that opens or closes another
 * at the same moment would drop one of them.
 */
export function Cover({ visible, onRequestClose, children }: CoverProps) {
  useEffect(() => {
    if (!visible) return;
    const back = BackHandler.addEventListener("hardwareBackPress", () => {
      onRequestClose?.();
      return true;
    });
    return () => back.remove();
  }, [visible, onRequestClose]);
  if (!visible) return null;
  return (
    <Overlay>
      <View style={styles.cover}>{children}</View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: "center", justifyContent: "center" },
});
