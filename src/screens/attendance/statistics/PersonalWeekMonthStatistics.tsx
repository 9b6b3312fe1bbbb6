/*
 * Shows one staff member's week or month. PeriodFigures loads the answer for staffId, StaffLine
 * heads it with the person, and staffFigures turns it into the props that are spread into each
 * StatisticsFigureRow. The read function takes the period from the shared store when it runs, so
 * only staffId is passed in. StatisticsTab keys this component by staffId, so another person gets
 * a fresh mount and not the figures already loaded.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { Avatar } from "@/components/list";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { PeriodFigures } from "./PeriodFigures";
import { StatisticsFigureRow } from "./StatisticsFigureRow";
import statisticsStore, { type StaffStat } from "./StatisticsStore";
import { staffFigures } from "./staffFigures";

/** One staff member's attendance over a week or a month. */
export const PersonalWeekMonthStatistics = ({ staffId }: { staffId: string }) => (
  <PeriodFigures read={() => statisticsStore.getAttendanceStaffStat(staffId)}>
    {(stat) => (
      <>
        <StaffLine staffId={staffId} staff={stat?.staff} />
        {staffFigures(stat).map((figure, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two kinds of leave may have one name
          <StatisticsFigureRow key={at} {...figure} />
        ))}
      </>
    )}
  </PeriodFigures>
);

interface StaffLineProps {
  /**
   * Comes from the caller and not from the answer, so the calendar button has its id even when the
   * answer holds no staff.
   */
  staffId: string;
  /**
   * NonNullable takes off the null that the whole answer may be, so that its staff field can be
   * named as a type.
   */
  staff?: NonNullable<StaffStat>["staff"];
}

function StaffLine({ staffId, staff }: StaffLineProps) {
  const navigation = useNavigation();
  // Undefined as soon as the staff or the group is missing; that, a null name and an empty one all
  // lead to "未加入考勤组" below.
  const group = staff?.attendanceGroup?.name;
  return (
    <View style={styles.staff}>
      <Avatar uri={staff?.user?.avatar} name={staff?.name} />
      <View style={styles.names}>
        <CustomText numberOfLines={1} style={styles.name}>
          {staff?.name}
        </CustomText>
        <CustomText numberOfLines={1} style={styles.group}>
          {group ? `考勤组: ${group}` : "未加入考勤组"}
        </CustomText>
      </View>
      <Pressable
        accessibilityRole="button"
        style={styles.calendar}
        onPress={() => navigation.push("AttendanceCalendar", { staffId })}
      >
        <FontIcon name="s_kaoqin_rili" size={getPixel(16)} color={colors.accent} />
        <CustomText selectable={false} style={styles.link}>
          打卡月历
        </CustomText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  staff: {
    flexDirection: "row",
    alignItems: "center",
    marginBottom: getPixel(8),
    paddingLeft: getPixel(16),
    backgroundColor: colors.white,
  },
  names: { flex: 1, gap: getPixel(4), paddingVertical: getPixel(14), marginLeft: getPixel(10) },
  name: { fontSize: getPixel(16), color: colors.title },
  group: { fontSize: getPixel(13), color: colors.textSecond },
  calendar: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(5),
    padding: getPixel(16),
  },
  link: { fontSize: getPixel(14), color: colors.accent },
});
