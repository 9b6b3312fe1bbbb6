/*
 * Shows the user, their attendance group and the day on screen, and lets them open the group or
 * choose another day. The user comes from attendanceAppStore, the rest from clockInStore, and the
 * component observes both. It keeps no day of its own: the wheel starts from currentTime and hands
 * the choice to updateSelectTime.
 */
import { observer } from "mobx-react";
import { useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { CustomText, FontIcon, SmallPressable } from "@/components/basic";
import { Avatar } from "@/components/list";
import { DatetimeWheel, type DatetimeWheelRef } from "@/components/wheel";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import clockInStore from "./ClockInStore";
import { updateSelectTime } from "./usePunchDay";

/** Whose punches these are, by whose rules, and of which day. */
export const PunchHeader = observer(() => {
  const navigation = useNavigation();
  // The wheel is rendered all along and opened through this ref, which is null until it has
  // mounted.
  const wheel = useRef<DatetimeWheelRef>(null);
  const { currentUser } = attendanceAppStore;
  // currentTime is the day being looked at, not necessarily today.
  const { currentTime, attendanceCardsByDate: day, myStaff } = clockInStore;
  // The day on screen may not have been read yet.
  const group = day.currentDateTime ? day.group : myStaff.attendanceGroup;
  // Tells "not read yet" from "has no group". Until either the day or the staff record is there,
  // the line stays blank instead of claiming that the user belongs to no group; once one has
  // arrived without a group, the text appears.
  const noGroup = day.currentDateTime || myStaff.id ? "未加入考勤组" : "";

  // Uses the same group as the line on screen, so the rules opened are those of the chosen day,
  // not always the user's present ones.
  const viewAttendanceGroup = () => {
    if (group?.id) navigation.push("ViewAttendanceGroup", { groupId: group.id });
    else showToast("请先加入考勤组");
  };
  // One text for both the eye and the screen reader, 7 May 2024 giving "2024.05.07".
  const date = formatDate(currentTime, "yyyy.MM.dd");
  return (
    <View style={styles.row}>
      <Avatar uri={currentUser.avatar} name={currentUser.staffName} size={38} />
      <Pressable accessibilityRole="button" style={styles.person} onPress={viewAttendanceGroup}>
        <CustomText selectable={false} numberOfLines={1} style={styles.name}>
          {currentUser.staffName}
        </CustomText>
        <CustomText selectable={false} numberOfLines={1} style={styles.group}>
          {group ? `考勤组：${group.name ?? ""}` : noGroup}
        </CustomText>
      </Pressable>
      <SmallPressable
        accessibilityLabel={`选择日期，${date}`}
        style={styles.day}
        onPress={() => wheel.current?.show()}
      >
        <CustomText selectable={false} style={styles.date}>
          {date}
        </CustomText>
        <FontIcon name="arrow_down" size={getPixel(12)} color="#576A95" />
      </SmallPressable>
      <DatetimeWheel ref={wheel} mode="date" value={currentTime} onSelect={updateSelectTime} />
    </View>
  );
});

/**
 * person takes the width left between avatar and date, and minWidth 0 lets it shrink below its
 * text, so a long name is cut to one line instead of pushing the date out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    padding: getPixel(16),
    backgroundColor: colors.white,
  },
  person: { flex: 1, minWidth: 0, marginHorizontal: getPixel(12), gap: getPixel(4) },
  // Both lines have their height before they are known.
  name: {
    height: getPixel(23),
    fontSize: getPixel(16),
    lineHeight: getPixel(23),
    fontWeight: "bold",
    color: colors.title,
  },
  group: {
    height: getPixel(19),
    fontSize: getPixel(13),
    lineHeight: getPixel(19),
    color: colors.textSecond,
  },
  day: { flexDirection: "row", alignItems: "center", gap: getPixel(4) },
  date: {
    height: getPixel(22),
    fontSize: getPixel(15),
    lineHeight: getPixel(22),
    color: "#576A95",
  },
});
