/*
 * Renders a pressable row for each category key inside PeriodFigures, which loads the answer and
 * hands it to the child function. The figure in a row comes from the category's own total
 * function. A press pushes the list of staff with both the key, which picks the texts there, and
 * the type, which goes into the request. The period isn't passed along: that screen takes it from
 * the shared store as it opens.
 */
import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { categoryKeys, categoryOf } from "./categories";
import { PeriodFigures } from "./PeriodFigures";
import statisticsStore from "./StatisticsStore";

/** The company's attendance over a week or a month; each figure opens the staff behind it. */
export function CompanyWeekMonthStatistics() {
  const navigation = useNavigation();
  return (
    <PeriodFigures read={() => statisticsStore.getAttendanceCompanyStat()}>
      {(stat) =>
        categoryKeys.map((key) => {
          // A null answer becomes {}, so total still gets an object to take apart and falls back
          // to zero: "0人" for late, "0小时" for avgWorkHours.
          const { title, type, total } = categoryOf(key);
          return (
            <Pressable
              key={key}
              accessibilityRole="button"
              style={styles.row}
              onPress={() => navigation.push("WeekMonthCarditems", { key, type })}
            >
              <CustomText selectable={false} style={styles.label}>
                {title}
              </CustomText>
              <CustomText selectable={false} style={styles.value}>
                {total(stat ?? {})}
              </CustomText>
              <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
            </Pressable>
          );
        })
      }
    </PeriodFigures>
  );
}

const styles = StyleSheet.create({
  row: {
    height: getPixel(50),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(6),
    paddingLeft: getPixel(16),
    paddingRight: getPixel(12),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  label: { flex: 1, fontSize: getPixel(15), color: colors.title },
  value: { fontSize: getPixel(15), color: colors.textSecond },
});
