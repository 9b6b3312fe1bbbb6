/*
 * Shows the week that holds the picked day, with a handle below it that asks for the full months.
 * `picked` alone decides which week is drawn, so choosing a day in another week moves the strip
 * there. Each column puts the weekday's name, without its first character, above a day button,
 * whose press area reaches up over that name.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, SmallPressable } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getDayWeek } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { DayButton } from "./DayButton";
import { weekOf } from "./month";

interface Props {
  /**
   * Serves twice: `weekOf` finds the week to draw from it, and the day equal to it is marked. It
   * must be written just as `weekOf` writes its days, or none would be marked.
   */
  picked: string;
  onPick: (day: string) => void;
  /**
   * The strip doesn't know whether the months are open; it just reports the press on the handle.
   */
  onOpenMonths: () => void;
}

/** Up over the name of its weekday. */
const dayRoom = { top: getPixel(26), left: getPixel(7), right: getPixel(7) };

/** The week around the picked day. */
export const WeekStrip = ({ picked, onPick, onOpenMonths }: Props) => (
  <View style={styles.strip}>
    <View style={styles.week}>
      {weekOf(picked).map((day) => (
        <View key={day} style={styles.column}>
          <CustomText selectable={false} style={styles.weekday}>
            {getDayWeek(day).slice(1)}
          </CustomText>
          <DayButton day={day} isPicked={day === picked} room={dayRoom} onPick={onPick} />
        </View>
      ))}
    </View>
    <SmallPressable
      accessibilityLabel="展开月历"
      room={{ bottom: getPixel(14) }}
      style={styles.handle}
      onPress={onOpenMonths}
    >
      <View style={styles.bar} />
    </SmallPressable>
  </View>
);

const styles = StyleSheet.create({
  // Above the page that follows, into which the handle's room reaches.
  strip: { zIndex: 1, paddingTop: getPixel(12), backgroundColor: colors.white },
  week: { flexDirection: "row", paddingHorizontal: getPixel(8) },
  column: { flex: 1, alignItems: "center", gap: getPixel(6) },
  weekday: { fontSize: getPixel(13), color: colors.textSecond },
  handle: { height: getPixel(30), alignItems: "center", justifyContent: "center" },
  bar: {
    width: getPixel(40),
    height: getPixel(4),
    borderRadius: getPixel(2),
    backgroundColor: colors.arrow,
  },
});
