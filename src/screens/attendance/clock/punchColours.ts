import { colors } from "@/core/utils/colors";

/** What a colour says of a punch. */
export const punchColours = {
  normal: colors.accent,
  out: colors.green,
  abnormal: colors.deepOrange,
};
