/*
 * Shows one project's total, head count and average over a range of days, above a list of its
 * members. The first display can come straight from the report passed in by the caller; other
 * ranges are read from the store. Members keep the order of the report and are numbered by their
 * position in it, starting at 1. Pressing one passes that member's entry on to ScoreDetail, which
 * needs no request of its own.
 */
import { useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { Backdrop, CustomText, FontIcon } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { Avatar } from "@/components/list";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getCurrentMonthFirst, getCurrentMonthLast } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { DayRange, type Days } from "./DayRange";
import examineStore from "./ExamineStore";
import { NumberLabel } from "./NumberLabel";

/** A project's points over a range of days, and its members by what they earned. */
export default function MemberScore({ navigation, params }: ScreenProps<"MemberScore">) {
  const { projectId, projectName, form } = params;
  // Held in state so that the object stays the same one across renders, which the comparison in
  // the loader depends on. Either end falls back to the current month's when the caller gives
  // none.
  const [given] = useState<Days>(() => ({
    monthStart: params.monthStart ?? getCurrentMonthFirst(),
    monthEnd: params.monthEnd ?? getCurrentMonthLast(),
  }));
  // Starts as the very object in `given`. DayRange builds a new object for each accepted pick, so
  // from the first pick on the two differ.
  const [days, setDays] = useState(given);
  // The comparison is by identity and not by value. Opened with range A, the screen shows `form`;
  // after a change to B and back to A, the days read the same but the object is new, so the store
  // is asked. The string of both days is the key that ties the load to the range.
  const { data: report, frame } = useLoad(async () => {
    // What the caller has read already needn't be asked for again.
    if (form && days === given) return form;
    // Gives null when the project has no report for these days; the optional reads of `report`
    // below allow for that.
    return examineStore.getProjectScores(projectId, days);
  }, `${days.monthStart} ${days.monthEnd}`);
  useHeaderAction(navigation, "积分规则", () => navigation.push("RankRules"));

  // `as const` keeps each pair a tuple, so the label stays a string that can serve as a key and
  // the value keeps its own type. Until a report is there the values are undefined and the labels
  // stand alone.
  const figures = [
    ["总积分", report?.totalScore],
    ["人数", report?.numOfPerson],
    ["平均分", report?.averageScore],
  ] as const;
  return (
    <>
      <View style={styles.top}>
        <CustomText numberOfLines={1} style={styles.project}>
          {projectName}
        </CustomText>
        <DayRange days={days} onChange={setDays} />
        <FontIcon name="down" size={getPixel(12)} color={colors.arrow} />
      </View>
      <TimeLoadingForPage {...frame}>
        <Backdrop
          source={require("@/assets/brl/images/work/project/score_banner_bg.png")}
          style={styles.banner}
          imageStyle={styles.bannerPicture}
        >
          {figures.map(([label, value]) => (
            <View key={label} style={styles.figure}>
              <CustomText style={styles.number}>{value}</CustomText>
              <CustomText style={styles.label}>{label}</CustomText>
            </View>
          ))}
        </Backdrop>
        <FlatList
          style={styles.list}
          data={itemsOf(report?.personList)}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => (
            <Pressable
              accessibilityRole="button"
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              onPress={() => navigation.navigate("ScoreDetail", { projectId, form: item })}
            >
              <NumberLabel index={index + 1} />
              <Avatar name={item.name} size={33} />
              <CustomText numberOfLines={1} selectable={false} style={styles.name}>
                {item.name}
              </CustomText>
              <CustomText selectable={false} style={styles.score}>
                {item.totalScore}
              </CustomText>
            </Pressable>
          )}
        />
      </TimeLoadingForPage>
    </>
  );
}

/**
 * The project's name takes the room the date range leaves and may shrink below its text's width,
 * so a long name is cut off and the dates stay visible.
 */
const styles = StyleSheet.create({
  top: {
    minHeight: getPixel(46),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(6),
    paddingHorizontal: getPixel(16),
    backgroundColor: colors.white,
  },
  project: { flex: 1, minWidth: 0, fontSize: getPixel(15), color: colors.title },
  banner: {
    height: getPixel(100),
    margin: getPixel(16),
    flexDirection: "row",
    alignItems: "center",
  },
  bannerPicture: { borderRadius: getPixel(8) },
  figure: { flex: 1, alignItems: "center", gap: getPixel(6) },
  number: { fontSize: getPixel(24), fontWeight: "bold", color: colors.white },
  label: { fontSize: getPixel(13), color: colors.white },
  list: {
    flex: 1,
    marginHorizontal: getPixel(16),
    borderRadius: getPixel(8),
    backgroundColor: colors.white,
  },
  row: {
    height: getPixel(56),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
  },
  pressed: { backgroundColor: colors.page },
  name: { flex: 1, minWidth: 0, fontSize: getPixel(15), color: colors.title },
  score: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
});
