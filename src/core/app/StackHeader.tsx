import type { NativeStackHeaderProps } from "@react-navigation/native-stack";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CustomText } from "@/components/basic";
// Not from the folder's index: the page that signs in would load all of it.
import { GoBack } from "@/components/chrome/GoBack";
import type { HeaderParams } from "@/core/navigation/navigation";
import { createNavigation } from "@/core/navigation/rootNavigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** The header of every stack. It shows what the route's parameters say: title, right side, back. */
export function StackHeader({ route, options, navigation, back: way }: NativeStackHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { headerRight, back } = (route.params ?? {}) as HeaderParams;
  const own = createNavigation(route.key, {
    isFocused: navigation.isFocused,
    addListener: () => () => {},
  });
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.bar}>
        <View style={styles.side}>{(way || back) && <GoBack navigation={own} back={back} />}</View>
        <CustomText style={styles.title} numberOfLines={1} accessibilityRole="header">
          {options.title}
        </CustomText>
        <View style={[styles.side, styles.right]}>{headerRight}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  bar: {
    height: 48,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(12),
  },
  // Both sides grow alike, so that the title stays in the middle until it needs the room.
  side: { flexGrow: 1, flexBasis: getPixel(70), flexDirection: "row" },
  right: { justifyContent: "flex-end" },
  title: {
    flexShrink: 1,
    fontSize: getPixel(17),
    fontWeight: "600",
    color: "#000",
    textAlign: "center",
  },
});
