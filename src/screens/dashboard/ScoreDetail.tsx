/*
 * Shows one person's total, rank and scored items, as a chart and as a table. It asks for nothing
 * itself: the whole report arrives in the route's params, either from the company's list of people
 * or from a project's members. The total and the rank are taken from the report as they are and
 * not worked out from the items.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Echarts } from "@/components/chart";
import { Avatar } from "@/components/list";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { isAttendance, scoreChart } from "./scores";

/** What one person earned points for. */
export default function ScoreDetail({ params: { form } }: ScreenProps<"ScoreDetail">) {
  // The two kinds of report differ in the field for the name. An entry from the company's list has
  // `userName`, a project's member has `name`, and the `in` test lets TypeScript narrow the union.
  const name = "userName" in form ? form.userName : form.name;
  // Attendance items are still in this list. The chart filters them out, and the table yields
  // false for them, which React draws as nothing. The chart is left out when the total is 0 or
  // missing; the ternary with null matters there, since `0 &&` would leave a bare 0 outside a text
  // element, which React Native rejects.
  const items = itemsOf(form.itemList);
  return (
    <ScrollView>
      <View style={styles.head}>
        <Figure label="总积分" value={form.totalScore} />
        <View style={styles.column}>
          <Avatar name={name} size={60} />
          <CustomText style={styles.name}>{name}</CustomText>
        </View>
        <Figure label="排名" value={form.rank} />
      </View>
      {form.totalScore ? (
        <View style={styles.chart}>
          <Echarts option={scoreChart(items.filter((item) => !isAttendance(item)))} height={200} />
        </View>
      ) : null}
      <View style={styles.row}>
        <CustomText style={[styles.wide, styles.caption]}>得分项</CustomText>
        <CustomText style={[styles.narrow, styles.caption]}>次数</CustomText>
        <CustomText style={[styles.narrow, styles.caption]}>得分</CustomText>
      </View>
      {items.length === 0 && <CustomText style={styles.none}>暂未获得积分</CustomText>}
      {items.map(
        (item, index) =>
          !isAttendance(item) && (
            <View key={item.itemCode} style={[styles.row, index % 2 === 1 && styles.tinted]}>
              <CustomText style={[styles.wide, styles.text]}>{item.itemName}</CustomText>
              <CustomText style={[styles.narrow, styles.text]}>{item.count}</CustomText>
              <CustomText style={[styles.narrow, styles.score]}>{item.totalScore}</CustomText>
            </View>
          ),
      )}
    </ScrollView>
  );
}

/**
 * A missing value leaves the number blank, while 0 is shown as 0.
 */
const Figure = ({ label, value }: { label: string; value?: number | null }) => (
  <View style={styles.column}>
    <CustomText style={styles.number}>{value}</CustomText>
    <CustomText style={styles.label}>{label}</CustomText>
  </View>
);

/**
 * The captions and the items share `wide` and `narrow`, so the columns line up at 3:2:2. Of 350
 * units between the paddings, the item's name gets 150 and the count and the score 100 each.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: getPixel(20),
    backgroundColor: colors.white,
  },
  column: { flex: 1, alignItems: "center", gap: getPixel(8) },
  number: { fontSize: getPixel(24), fontWeight: "bold", color: colors.accent },
  label: { fontSize: getPixel(13), color: colors.textSecond },
  name: { fontSize: getPixel(16), color: colors.title },
  chart: { marginTop: getPixel(8), backgroundColor: colors.white },
  row: {
    minHeight: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(20),
    backgroundColor: colors.white,
  },
  tinted: { backgroundColor: "#F3FAFF" },
  wide: { flex: 3 },
  narrow: { flex: 2, textAlign: "center" },
  caption: { fontSize: getPixel(13), color: colors.textSecond },
  text: { fontSize: getPixel(14), color: colors.title },
  score: { fontSize: getPixel(15), fontWeight: "bold", color: colors.accent },
  none: {
    paddingVertical: getPixel(40),
    textAlign: "center",
    fontSize: getPixel(14),
    color: colors.textSecond,
    backgroundColor: colors.white,
  },
});
