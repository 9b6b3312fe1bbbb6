import type { ReactNode } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { LowerEdge } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";

interface Props {
  /** The colour behind the phone's own bar. */
  ground?: string;
  children: ReactNode;
}

/** Keeps a screen's lowest buttons clear of the bar that a phone draws over its lower edge. */
export function AboveEdge({ ground = colors.white, children }: Props) {
  const insets = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, paddingBottom: insets.bottom, backgroundColor: ground }}>
      <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>
        <LowerEdge value={insets.bottom}>{children}</LowerEdge>
      </SafeAreaInsetsContext>
    </View>
  );
}
