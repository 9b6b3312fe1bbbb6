/*
 * Lets the user change the first or the last day of a period, one at a time. TwoDays merges the
 * picked day into the pair and reports the whole pair without checking it; DaysLink puts a check
 * of the order in between.
 */
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { isBackwards } from "@/core/utils/periods";
import { showToast } from "@/platform/toast";
import type { Period } from "./ProjectKanbanStore";
import { ToggleMonthPanel } from "./ToggleMonthPanel";

type Days = Omit<Period, "type">;

interface Props {
  days: Days;
  onChange: (days: Days) => void;
}

/** Two days, each to be changed by itself. */
export const TwoDays = ({ days, onChange }: Props) => (
  <View style={styles.days}>
    <ToggleMonthPanel
      date={days.startDate}
      showIcon={false}
      onSelect={(startDate) => onChange({ ...days, startDate })}
    />
    <CustomText style={styles.dash}> - </CustomText>
    <ToggleMonthPanel
      date={days.endDate}
      showIcon={false}
      onSelect={(endDate) => onChange({ ...days, endDate })}
    />
  </View>
);

/** The first and the last day of a block's figures. */
export const DaysLink = ({ days, onChange }: Props) => (
  <TwoDays
    days={days}
    onChange={(next) => {
      // A refused pair never reaches onChange, so the caller's days stay as they were and the
      // panels go on showing them.
      if (isBackwards(next.startDate, next.endDate)) showToast("开始时间不能大于结束时间");
      else onChange(next);
    }}
  />
);

const styles = StyleSheet.create({
  days: { flexDirection: "row", alignItems: "center" },
  dash: { fontSize: getPixel(13), color: colors.textSecond },
});
