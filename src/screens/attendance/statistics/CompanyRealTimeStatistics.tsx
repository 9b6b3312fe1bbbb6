/*
 * Shows for one chosen day how many of the expected staff have punched, as a ring, with counts of
 * missed, late, early and outside punches. The chosen day lives in the statistics store, not in
 * React state. The outer component writes it there and then renders itself again; the inner one is
 * mounted anew for each choice and loads its own figures. So the store must have the day before
 * the inner one mounts.
 */
import { useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, PressableText } from "@/components/basic";
import { type ChartOption, Echarts } from "@/components/chart";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { DatetimeWheel, type DatetimeWheelRef } from "@/components/wheel";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { useNewDay } from "@/core/utils/useNewDay";
import statisticsStore from "./StatisticsStore";

/** One day of the company: who has punched of those who should. */
export function CompanyRealTimeStatistics() {
  // Counts the choices. Its change is what renders the page after the store was written, and as
  // part of the key it makes even the same day load again.
  const [round, setRound] = useState(0);
  const day = statisticsStore.realTimeDate;
  const choose = (chosen: string) => {
    // Comes before the new round, as the next render reads the day back from the store.
    statisticsStore.chooseDay(chosen);
    setRound(round + 1);
  };
  // Gets the same function as the wheel, so a day set from here also passes through the store and
  // loads afresh.
  useNewDay(day, choose);
  // A new key discards the old Day with its data, so the figures of one day never stand under the
  // date of another.
  return <Day key={`${day} ${round}`} day={day} choose={choose} />;
}

/** One day, which loads for itself. */
function Day({ day, choose }: { day: string; choose: (day: string) => void }) {
  const navigation = useNavigation();
  const wheel = useRef<DatetimeWheelRef>(null);
  // No day is passed: the request relies on the one that was put in the store before this mounted.
  const { data, frame } = useLoad(() => statisticsStore.getAttendanceRealTimeStat());
  // Missing figures count as 0. The ring gets the punched and the remaining staff: 30 of 50 gives
  // slices of 30 and 20. With 0 of 0 the second slice is 1, since a pie of zeros would show no
  // pale ring. With 12 of 10 the remainder of -2 is raised to 0, and the ring is full.
  const carded = data?.cardStaffNum ?? 0;
  const expected = data?.groupStaffNum ?? 0;
  // An entry without a colour of its own keeps that of the number style. The counts may be
  // undefined here and are shown as 0 below.
  const counts = [
    { label: "缺卡", count: data?.missCardNum },
    { label: "迟到", count: data?.lateNum },
    { label: "早退", count: data?.earlyNum },
    { label: "外勤", count: data?.outWorkNum, color: colors.green },
  ];
  return (
    <TimeLoadingForPage {...frame}>
      <View style={styles.view}>
        <Pressable
          accessibilityRole="button"
          style={styles.day}
          onPress={() => wheel.current?.show()}
        >
          <FontIcon name="s_kaoqin_rili" size={getPixel(16)} color={colors.accent} />
          <CustomText selectable={false} style={styles.date}>
            {day.replaceAll("-", ".")}
          </CustomText>
          <FontIcon name="s_kaoqin_arrow_xia" size={getPixel(12)} color="#A3A5A8" />
        </Pressable>
        <DatetimeWheel ref={wheel} mode="date" value={day} onSelect={choose} />
        <View style={styles.ring}>
          <Echarts option={ringOption(carded, expected)} height={getPixel(RING)} />
          <View style={[StyleSheet.absoluteFill, styles.board]}>
            <CustomText style={styles.caption}>打卡人数/应到人数</CustomText>
            <CustomText style={styles.share}>
              {carded}/{expected}
            </CustomText>
          </View>
        </View>
        <View style={styles.counts}>
          {counts.map(({ label, count, color }, index) => (
            <View key={label} style={[styles.count, index > 0 && styles.divided]}>
              <CustomText style={[styles.number, color && { color }]}>{count ?? 0}</CustomText>
              <CustomText style={styles.caption}>{label}</CustomText>
            </View>
          ))}
        </View>
        <PressableText textStyle={styles.link} onPress={() => navigation.push("RealTimeDetails")}>
          打卡明细
        </PressableText>
      </View>
    </TimeLoadingForPage>
  );
}

/**
 * Side of the square that holds the chart and the text laid over its middle, before scaling. It
 * has to stand above the styles, which read it as soon as the module is loaded; the component
 * reads it only when it renders.
 */
const RING = 240;

/** Nobody expected is a whole pale ring. */
const ringOption = (carded: number, expected: number): ChartOption => ({
  color: [colors.accent, "#d5edff"],
  series: [
    {
      type: "pie",
      radius: ["74%", "90%"],
      silent: true,
      label: { show: false },
      labelLine: { show: false },
      data: [{ value: carded }, { value: Math.max(expected - carded, carded ? 0 : 1) }],
    },
  ],
});

/**
 * The board fills the ring's square and centres its text, so the two stay aligned when the size
 * changes.
 */
const styles = StyleSheet.create({
  view: {
    flexGrow: 1,
    alignItems: "center",
    paddingVertical: getPixel(16),
    backgroundColor: colors.white,
  },
  day: { flexDirection: "row", alignItems: "center", gap: getPixel(8), padding: getPixel(10) },
  date: { fontSize: getPixel(16), color: colors.title },
  ring: { width: getPixel(RING), height: getPixel(RING), marginTop: getPixel(6) },
  board: {
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(8),
  },
  caption: { fontSize: getPixel(13), color: colors.textSecond },
  share: { fontSize: getPixel(30), fontWeight: "bold", color: colors.accent },
  counts: { width: "100%", flexDirection: "row", marginTop: getPixel(20) },
  count: { flex: 1, alignItems: "center", gap: getPixel(6) },
  divided: { borderLeftWidth: 1, borderColor: colors.line },
  number: { fontSize: getPixel(24), fontWeight: "bold", color: colors.title },
  link: {
    marginTop: getPixel(20),
    padding: getPixel(10),
    fontSize: getPixel(15),
    color: colors.accent,
  },
});
