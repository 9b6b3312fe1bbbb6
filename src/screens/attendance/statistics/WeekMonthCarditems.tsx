/*
 * Lists the staff behind one company figure, loading them page by page. The key from the route
 * picks the title and the functions that make each row's texts, while the type goes into the
 * request. The range is taken from the shared store once, on mount, and serves for each page. A
 * press on a row pushes that person's own statistics with the tabs hidden.
 */
import { useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useTitle } from "@/components/chrome";
import { RefreshListViewWrap } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { categoryOf } from "./categories";
import { StaffStatusRow } from "./StaffStatusRow";
import statisticsStore from "./StatisticsStore";
import cardDetailStore from "./WeekMonthCardDetailStore";

/** The staff behind one figure of the company's week or month. */
export default function WeekMonthCarditems({
  navigation,
  params,
}: ScreenProps<"WeekMonthCarditems">) {
  // key and type must belong to the same category, or the texts wouldn't match the staff loaded;
  // CompanyWeekMonthStatistics takes both from one entry.
  const { key = "missCard", type = "" } = params;
  // second is undefined for missCard, absent and outWork, whose rows show nothing beside the
  // department.
  const { title, first, second } = categoryOf(key);
  // Whoever is opened from here moves the shared period on; the list stays with its own.
  const [dateRange] = useState(statisticsStore.dateRange);
  useTitle(title);

  // Reading the store's range here would mix two periods in one list once the shared one had
  // moved.
  const load = (page: number) => cardDetailStore.getCompanyAttendanceSummary(type, dateRange, page);
  const open = useCallback(
    (staffId: string) =>
      navigation.push("Clock", { screenName: "statistics", hideTab: true, staffId }),
    [navigation],
  );
  // Month and day without the year: the fourth of March gives "03.04".
  const day = (text: string) => formatDate(text, "MM.dd");

  return (
    <>
      {key === "avgWorkHours" && (
        <View style={styles.head}>
          <CustomText style={styles.range}>
            {day(dateRange.startDate)} -{day(dateRange.endDate)}，以下员工平均工时
          </CustomText>
          <CustomText style={styles.formula}>平均工时=员工打卡工时总和/员工打卡天数总和</CustomText>
        </View>
      )}
      <View style={styles.list}>
        <RefreshListViewWrap
          loadDataList={load}
          renderItem={({ item }) => (
            <StaffStatusRow
              staff={item.staff}
              first={first(item)}
              second={second?.(item)}
              onPress={open}
            />
          )}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    gap: getPixel(6),
    marginTop: getPixel(10),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(12),
    backgroundColor: colors.white,
  },
  range: { fontSize: getPixel(15), color: colors.title },
  formula: { fontSize: getPixel(12), color: colors.textSecond },
  list: { flex: 1, marginTop: getPixel(10) },
});
