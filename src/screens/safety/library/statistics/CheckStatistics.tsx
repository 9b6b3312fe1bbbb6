/*
 * Shows two layers of figures for the current project: three totals across the top and a table
 * with one row for each unit project. A single load from the store supplies both, and the frame
 * that comes with it drives the loading display around them. A press on a total leads to the
 * patrol screen or to the problem screen, with a type that says which problems to list. The
 * component keeps no state of its own. StatisticalAnalysis gives it a new key on each tab press,
 * and the remount that follows is what fetches fresh figures.
 */
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { LocalLoading, useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import safetyStatisticsStore from "./SafetyStatisticsStore";

/** How often the site was patrolled and what was found, in all and in each unit project. */
export function CheckStatistics() {
  const navigation = useNavigation();
  // Totals and rows come back in one answer, so they are replaced together. The project id is read
  // when the loader runs, not when the component is defined.
  const { data, frame } = useLoad(() => safetyStatisticsStore.checkTotalCount(appStore.projectId));
  // Undefined until the first answer. The elements inside LocalLoading are built on every render,
  // also before there is data, so the reads below need their optional chaining.
  const total = data?.total;
  return (
    <LocalLoading {...frame}>
      <View style={styles.totals}>
        <Total
          label="巡视"
          count={total?.patrolCount}
          unit="次"
          onPress={() => navigation.navigate("SecurityPatrol")}
        />
        <Total
          label="发现问题"
          count={total?.problemAll}
          unit="个"
          onPress={() => navigation.navigate("SecurityProblem", { type: "all" })}
        />
        <Total
          label="未解决问题"
          count={total?.problemProcess}
          unit="个"
          onPress={() => navigation.navigate("SecurityProblem", { type: "Processing" })}
        />
      </View>
      <FlatList
        style={styles.table}
        data={data?.units}
        keyExtractor={({ unitEngineerId }) => unitEngineerId ?? ""}
        ListHeaderComponent={
          <View style={[styles.row, styles.head]}>
            <CustomText style={[styles.unit, styles.caption]}>单位工程</CustomText>
            <CustomText style={[styles.patrols, styles.caption]}>巡视</CustomText>
            <CustomText style={[styles.problems, styles.caption]}>发现问题</CustomText>
            <CustomText style={[styles.problems, styles.caption]}>未解决问题</CustomText>
          </View>
        }
        ListEmptyComponent={<CustomText style={styles.none}>暂无数据</CustomText>}
        renderItem={({ item, index }) => (
          <View style={[styles.row, index % 2 === 1 && styles.striped]}>
            <CustomText numberOfLines={2} style={styles.unit}>
              {item.unitEngineer?.name}
            </CustomText>
            <CustomText style={styles.patrols}>{item.patrolCount ?? 0}</CustomText>
            <CustomText style={styles.problems}>{item.problemAll ?? 0}</CustomText>
            <CustomText style={styles.problems}>{item.problemProcess ?? 0}</CustomText>
          </View>
        )}
      />
    </LocalLoading>
  );
}

interface TotalProps {
  label: string;
  /**
   * May be missing before the load ends or null in the answer; both are shown as 0.
   */
  count?: number | null;
  /**
   * The measure word set after the number, such as "次" for patrols.
   */
  unit: string;
  onPress: () => void;
}

/**
 * The unit is nested in the count's text so that the two run on as one line. Nested text inherits
 * its parent's style, so the label style has to set the normal weight itself, or the unit would
 * turn bold like the number.
 */
const Total = ({ label, count, unit, onPress }: TotalProps) => (
  <Pressable accessibilityRole="button" style={styles.total} onPress={onPress}>
    <CustomText selectable={false} style={styles.label}>
      {label}
    </CustomText>
    <CustomText selectable={false} style={styles.count}>
      {count ?? 0}
      <CustomText style={styles.label}> {unit}</CustomText>
    </CustomText>
  </Pressable>
);

/**
 * Header and rows use the same column styles, which keeps the captions above their figures. The
 * flex shares are 5, 1, 2 and 2. If 328 is left for the cells and getPixel changes nothing, the
 * patrols' tenth would be 32.8, so the minimum of 40 applies and the other 288 are split into 160,
 * 64 and 64. The caption style comes after the column style in the header's arrays, so its smaller
 * size and paler colour win.
 */
const styles = StyleSheet.create({
  totals: {
    flexDirection: "row",
    paddingVertical: getPixel(18),
    marginBottom: getPixel(10),
    backgroundColor: colors.white,
  },
  total: { flex: 1, alignItems: "center", gap: getPixel(8) },
  label: { fontSize: getPixel(13), fontWeight: "normal", color: colors.textSecond },
  count: { fontSize: getPixel(26), fontWeight: "bold", color: colors.accent },
  table: { flex: 1, backgroundColor: colors.white },
  row: {
    minHeight: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(8),
  },
  head: { borderBottomWidth: 1, borderColor: colors.line },
  striped: { backgroundColor: "#F3FAFF" },
  caption: { fontSize: getPixel(12), color: colors.textSecond },
  unit: {
    flex: 5,
    paddingRight: getPixel(6),
    fontSize: getPixel(14),
    lineHeight: getPixel(20),
    color: colors.title,
  },
  // Wide enough for four digits.
  patrols: {
    flex: 1,
    minWidth: getPixel(40),
    fontSize: getPixel(14),
    textAlign: "center",
    color: colors.title,
  },
  problems: { flex: 2, fontSize: getPixel(14), textAlign: "center", color: colors.title },
  none: {
    paddingVertical: getPixel(30),
    fontSize: getPixel(14),
    textAlign: "center",
    color: colors.textSecond,
  },
});
