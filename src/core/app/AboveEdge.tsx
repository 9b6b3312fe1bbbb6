import { type ReactNode, useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { LowerEdge, WhiteFoot } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";

interface Props {
  /** The colour behind the phone's own bar; without one, that of the page or of its foot. */
  ground?: string;
  children: ReactNode;
}

/**
 * What every screen stands on: the page's colour, ending above the bar that a phone draws over its
 * lower edge.
 */
export function AboveEdge({ ground, children }: Props) {
  const insets = useSafeAreaInsets();
  const [feet, setFeet] = useState(0);
  const addFoot = useCallback(() => {
    setFeet((count) => count + 1);
    return () => setFeet((count) => count - 1);
  }, []);
  const backgroundColor = ground ?? (feet > 0 ? colors.white : colors.page);
  return (
    <View style={[styles.page, { paddingBottom: insets.bottom, backgroundColor }]}>
      <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>
        <WhiteFoot value={addFoot}>
          <LowerEdge value={insets.bottom}>
            <View style={styles.page}>{children}</View>
          </LowerEdge>
        </WhiteFoot>
      </SafeAreaInsetsContext>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
