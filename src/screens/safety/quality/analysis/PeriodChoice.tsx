/*
 * Shows the chosen period and opens a selection page to change it. The period itself is kept by
 * the caller, which gets the new value through onPeriod.
 */
import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";

/**
 * The type, the label shown and the options to choose from all come from this list, so a new
 * period is added here alone. Without "as const" the values would widen to string and Period with
 * them.
 */
const periods = [
  { label: "近1周", value: "Week" },
  { label: "近1月", value: "Month" },
  { label: "近3月", value: "ThreeMonth" },
] as const;
export type Period = (typeof periods)[number]["value"];
export const firstPeriod: Period = "Week";

interface Props {
  period: Period;
  onPeriod: (period: Period) => void;
}

/** How far back the figures go. */
export function PeriodChoice({ period, onPeriod }: Props) {
  const navigation = useNavigation();
  // The options and the callback travel in the route params, and the present value goes along.
  const choose = () =>
    navigation.navigate("CommonPage", {
      title: "选择范围",
      type: "selectSingleType",
      value: period,
      datasource: periods,
      // Only the value is passed on; the label is looked up again when drawing.
      onPress: (option: { value: Period }) => onPeriod(option.value),
    });
  return (
    <Pressable accessibilityRole="button" style={styles.choice} onPress={choose}>
      <CustomText selectable={false} style={styles.text}>
        {getListLabel(period, periods)}
      </CustomText>
      <FontIcon name="s_shouqi" size={getPixel(13)} color={colors.accent} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  choice: {
    height: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(6),
  },
  text: { fontSize: getPixel(15), color: colors.accent },
});
