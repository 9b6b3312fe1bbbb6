/*
 * Lays a small translucent panel with a logo, the user's name, the time and the address over the
 * lower left corner of its parent. The values are read from the stores and the clock while
 * rendering, so the time shown is that of the last render.
 */
import { Image, StyleSheet, View } from "react-native";
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { CustomText } from "@/components/basic";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";

/** Who stands here, when and where; drawn over the picture, never into its file. */
export function Watermark() {
  // The order is fixed, which is why the index can serve as key below. A missing name or address
  // leaves its line empty instead of moving the others up.
  const lines = [
    appStore.user?.name,
    formatDate(new Date(), "yyyy-MM-dd hh:mm"),
    attendanceAppStore.locationInfo?.address,
  ];
  return (
    <View style={styles.mark}>
      <Image source={require("@/assets/images/watermark.png")} style={styles.picture} />
      <View style={styles.lines}>
        {lines.map((line, index) => (
          <CustomText key={String(index)} numberOfLines={1} selectable={false} style={styles.line}>
            {line ?? ""}
          </CustomText>
        ))}
      </View>
    </View>
  );
}

/**
 * `pointerEvents` lets touches through to the picture beneath. `flexShrink` keeps a long address
 * within `maxWidth`, where it is cut to one line.
 */
const styles = StyleSheet.create({
  mark: {
    position: "absolute",
    left: getPixel(12),
    bottom: getPixel(12),
    maxWidth: getPixel(300),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingVertical: getPixel(8),
    paddingHorizontal: getPixel(12),
    borderRadius: getPixel(4),
    // White on a bright sky would be lost.
    backgroundColor: "rgba(0, 0, 0, 0.3)",
    pointerEvents: "none",
  },
  picture: { width: getPixel(48), height: getPixel(48) },
  lines: { flexShrink: 1, gap: getPixel(2) },
  line: { fontSize: getPixel(14), color: colors.white },
});
