import { StyleSheet } from "react-native";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** What all form rows share: frame, title at the left, value at the right. */
export const rowStyles = StyleSheet.create({
  frame: {
    width: "100%",
    paddingHorizontal: getPixel(20),
    borderBottomWidth: 0.8,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { minHeight: getPixel(50), flexDirection: "row", alignItems: "center" },
  title: { fontSize: getPixel(14), color: colors.textSecond },
  /** Keeps a title of several lines off the row's edges. */
  aired: { paddingVertical: getPixel(8) },
  caption: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  value: {
    flex: 1,
    minWidth: 0,
    marginLeft: getPixel(15),
    fontSize: getPixel(15),
    textAlign: "right",
    color: colors.title,
  },
  text: { fontSize: getPixel(15), color: colors.title },
  placeholder: { color: "#ccc" },
  disabled: { color: colors.textHint },
  link: { fontSize: getPixel(15), color: colors.accent },
  required: {
    position: "absolute",
    left: getPixel(10),
    fontSize: getPixel(14),
    color: "#FF6C6C",
  },
});
