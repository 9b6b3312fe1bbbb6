/*
 * Draws the small lines that stand under a punch, and builds the line for the due time on the
 * general one. The icon's column keeps its width without an icon, so a text that has none still
 * lines up with those above it.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { formatAttendTime } from "@/core/utils/attendance";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** A small line about a punch, behind its icon. */
export const CardLine = ({ icon, text }: { icon?: GlyphName; text: string }) => (
  <View style={styles.line}>
    <View style={styles.icon}>
      {icon && <FontIcon name={icon} size={getPixel(14)} color={colors.textHint} />}
    </View>
    <CustomText style={styles.text}>{text}</CustomText>
  </View>
);

interface Props {
  /**
   * Both may be missing. An unset `startFlag` reads as the end of work, "下班时间", and without a
   * `requireTime` no line is drawn.
   */
  card: { startFlag?: boolean | null; requireTime?: string | null };
}

/** When a punch is due; a free one never is. */
export const RequiredTime = ({ card: { startFlag, requireTime } }: Props) =>
  requireTime ? (
    <CardLine
      icon="s_kaoqin_shijian"
      text={`${startFlag ? "上班" : "下班"}时间: ${formatAttendTime(requireTime)} `}
    />
  ) : null;

/**
 * The text's line is taller than the icon, whose small top padding brings it down towards the
 * middle of the first line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row" },
  icon: { width: getPixel(20), paddingTop: getPixel(3) },
  text: {
    flex: 1,
    fontSize: getPixel(13),
    lineHeight: getPixel(21),
    color: colors.textSecond,
  },
});
