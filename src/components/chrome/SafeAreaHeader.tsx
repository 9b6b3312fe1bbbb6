import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "@/core/utils/colors";

/** The white ground, below the status bar, for a header that a screen draws itself. */
export function SafeAreaHeader({ children }: { children?: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return <View style={[styles.header, { paddingTop: top }]}>{children}</View>;
}

const styles = StyleSheet.create({ header: { backgroundColor: colors.white } });
