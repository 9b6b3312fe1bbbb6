import { StyleSheet, View } from "react-native";
import { colors } from "@/core/utils/colors";

/** The third tab of the attendance application. */
export default function SettingsTab() {
  return <View style={styles.page} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
});
