/*
 * Shows the entry to a company's college, a picture above three tiles, two of which carry the
 * number of open tasks. On mount and on each focus it asks for the user's staff id in that company
 * and, with it, for the two numbers. Each number goes into its own state as it arrives. A request
 * that fails leaves the number on show as it was.
 */
import { useCallback, useEffect, useState } from "react";
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";
import { CountBadge, CustomText, FontIcon } from "@/components/basic";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import homeStore from "./CollegeHomeStore";

interface TileProps {
  label: string;
  picture: ImageSourcePropType;
  /** How much is open; nothing is said of none. */
  count?: number;
  onPress: () => void;
}

/**
 * A tile without a count, such as the one for courses, hands 0 to the badge. The label takes all
 * the free width, which keeps the badge and the arrow at the right edge.
 */
const Tile = ({ label, picture, count = 0, onPress }: TileProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Image source={picture} style={styles.icon} />
    <CustomText selectable={false} style={styles.label}>
      {label}
    </CustomText>
    <CountBadge count={count} />
    <FontIcon name="jinru" size={getPixel(16)} color={colors.placeholder} />
  </Pressable>
);

/** The way into the company's college. */
export default function CompanyCollege({ navigation, params }: ScreenProps<"CompanyCollege">) {
  // With || an empty companyId in the params falls back to the current company too, which ?? would
  // not do.
  const companyId = params.companyId || appStore.companyId;
  const [testCount, setTestCount] = useState(0);
  const [studyCount, setStudyCount] = useState(0);

  // The tiles lead on whether or not the numbers arrive.
  const count = useCallback(async () => {
    // A failed request is turned into "", the same answer as for a user without a staff record.
    // Both end at the next line, since the counts can't be asked for without a staff id.
    const staffId = await homeStore.getStaffId(companyId).catch(() => "");
    if (!staffId) return;
    // The two requests run side by side and each handles its own failure: if this one fails and 3
    // studies are open, the study tile still changes to 3.
    homeStore.countOpenExams(staffId).then(setTestCount, () => {});
    homeStore.countOpenStudies(staffId).then(setStudyCount, () => {});
  }, [companyId]);
  // The numbers are asked for again on focus because they may have changed while the user was on a
  // task screen. What addListener returns serves as the cleanup, so a changed companyId doesn't
  // leave a listener behind that counts for the former company.
  useEffect(() => {
    count();
    return navigation.addListener("focus", count);
  }, [navigation, count]);

  return (
    <ScrollView>
      <Image
        source={require("@/assets/brl/images/college/test_desc.jpg")}
        resizeMode="cover"
        style={styles.picture}
      />
      <View style={styles.tiles}>
        <Tile
          label="考试任务"
          picture={require("@/assets/brl/images/college/test_task.png")}
          count={testCount}
          onPress={() => navigation.navigate("TestTask", { companyId })}
        />
        <Tile
          label="学习任务"
          picture={require("@/assets/brl/images/college/test_task.png")}
          count={studyCount}
          onPress={() => navigation.navigate("StudyTask", { companyId })}
        />
        <Tile
          label="课程学习"
          picture={require("@/assets/brl/images/college/test_study.png")}
          onPress={() => navigation.navigate("CollegeCourse")}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  picture: { width: "100%", height: getPixel(200) },
  tiles: { gap: getPixel(12), padding: getPixel(16) },
  tile: {
    height: getPixel(80),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(14),
    paddingHorizontal: getPixel(18),
    borderRadius: getPixel(8),
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.7 },
  icon: { width: getPixel(40), height: getPixel(40), resizeMode: "contain" },
  label: { flex: 1, fontSize: getPixel(17), color: colors.title },
});
