import { StyleSheet } from "react-native";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** What the board's blocks look alike in. */
export const boardStyles = StyleSheet.create({
  row: {
    minHeight: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
    paddingHorizontal: getPixel(16),
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  wide: { flex: 2, minWidth: 0, fontSize: getPixel(14), color: colors.title },
  narrow: { flex: 1, textAlign: "center", fontSize: getPixel(14), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  bar: {
    minHeight: getPixel(36),
    margin: getPixel(16),
    paddingHorizontal: getPixel(12),
    paddingVertical: getPixel(9),
    borderRadius: getPixel(4),
    fontSize: getPixel(13),
    color: colors.textSecond,
    backgroundColor: "#F3FAFF",
  },
});
