/*
 * Shows an attendance group: its name, the times of its work days with its rest days, and the
 * places where its people punch. The group id from the route goes into one query, whose answer is
 * held in `data`; while that is null the page has no content of its own. `Times` sends the
 * weekdays through `formatWorkDayGroup`, and `periodLines` turns the periods of a block into text.
 * Pressing a place opens the map at its coordinates.
 */
import { useEffect } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import graphClient from "@/core/data/GraphqlClient";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { formatAttendTime } from "@/core/utils/attendance";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { formatWorkDayGroup, GetCompanyAttendanceGroupInfo, type GroupRules } from "./groupRules";
import { WorkDayType } from "./punchEnums";

/**
 * Derived from what `formatWorkDayGroup` returns, so a change to the fields of the query reaches
 * `periodLines` through the types.
 */
type Period = ReturnType<typeof formatWorkDayGroup>["workArr"][number][number]["shiftTimes"];

/**
 * Gives one or two lines for a period, which `flatMap` joins into a single flat list in the order
 * of the periods.
 */
const periodLines = (shiftTimes: Period) =>
  itemsOf(shiftTimes).flatMap(({ workStart, workEnd, restStartTime, restEndTime }) => {
    // Where `formatAttendTime` gives nothing for an end, that side stays blank, so the text can't
    // read "undefined" or "null".
    const span = (from: string | null, to: string | null) =>
      `${formatAttendTime(from) ?? ""} - ${formatAttendTime(to) ?? ""}`;
    const work = `工作时间: ${span(workStart, workEnd)}`;
    // A rest needs both its ends: with just one of them known, the line is left out instead of
    // being shown half empty.
    return restStartTime && restEndTime
      ? [work, `休息时间: ${span(restStartTime, restEndTime)}`]
      : [work];
  });

const Times = ({ group }: { group: GroupRules }) => {
  // The days within one inner array of `workArr` have the same periods, so below the first day's
  // `shiftTimes` speak for the whole block, while the heading names them all. Monday and Wednesday
  // with equal times thus give one heading with two names and a single set of lines.
  const { workArr, restDay } = formatWorkDayGroup(group.weekDays);
  return (
    <View style={styles.section}>
      <CustomText style={styles.title}>考勤时间</CustomText>
      <CustomText style={styles.text}>{`迟到${group.flexMinutes ?? 0}分钟内不记迟到`}</CustomText>
      {workArr.map((days) => (
        <View key={days[0]?.day} style={styles.block}>
          <CustomText style={styles.days}>
            {days.map(({ day }) => getListLabel(day, WorkDayType)).join("、")}
          </CustomText>
          {periodLines(days[0]?.shiftTimes ?? null).map((line) => (
            <CustomText key={line} style={styles.text}>
              {line}
            </CustomText>
          ))}
        </View>
      ))}
      <CustomText style={styles.days}>{`${restDay.join("、")}休息`}</CustomText>
    </View>
  );
};

/** The rules that a staff member punches by. */
export default function ViewAttendanceGroup({
  navigation,
  params: { groupId },
}: ScreenProps<"ViewAttendanceGroup">) {
  const { data, frame } = useLoad(async () => {
    // Without an id no request goes out; the null keeps the page empty until the effect below has
    // led back.
    if (!groupId) return null;
    const variables = { groupId };
    return graphClient.ask(GetCompanyAttendanceGroupInfo, variables);
  });
  // Telling the user and going back are side effects, so they wait for an effect and don't run
  // during rendering.
  useEffect(() => {
    if (groupId) return;
    showToast("参数有误");
    navigation.goBack();
  }, [groupId, navigation]);

  return (
    <TimeLoadingForPage {...frame}>
      {data && (
        <ScrollView>
          <View style={styles.section}>
            <CustomText style={styles.name}>{`考勤组：${data.name ?? ""}`}</CustomText>
          </View>
          <Times group={data} />
          <View style={styles.section}>
            <CustomText style={styles.title}>考勤范围</CustomText>
            {itemsOf(data.coordinates).map(({ longitude, latitude, address }) => (
              <Pressable
                key={`${longitude},${latitude}`}
                accessibilityRole="button"
                style={({ pressed }) => [styles.place, pressed && styles.pressed]}
                onPress={() =>
                  navigation.navigate("Map", {
                    longitude: longitude ?? "",
                    latitude: latitude ?? "",
                  })
                }
              >
                <FontIcon name="location" size={getPixel(16)} color={colors.accent} />
                <CustomText selectable={false} style={styles.address}>
                  {address}
                </CustomText>
              </Pressable>
            ))}
          </View>
        </ScrollView>
      )}
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: getPixel(10), padding: getPixel(16), backgroundColor: colors.white },
  name: { fontSize: getPixel(16), color: colors.title },
  title: {
    marginBottom: getPixel(10),
    fontSize: getPixel(16),
    fontWeight: "bold",
    color: colors.title,
  },
  block: { marginTop: getPixel(6), marginBottom: getPixel(10) },
  days: { fontSize: getPixel(15), lineHeight: getPixel(24), color: colors.text },
  text: { fontSize: getPixel(14), lineHeight: getPixel(22), color: colors.textSecond },
  place: {
    flexDirection: "row",
    alignItems: "center",
    marginTop: getPixel(8),
    padding: getPixel(12),
    borderRadius: getPixel(4),
    backgroundColor: colors.page,
  },
  pressed: { opacity: 0.7 },
  address: { flex: 1, marginLeft: getPixel(8), fontSize: getPixel(14), color: colors.text },
});
