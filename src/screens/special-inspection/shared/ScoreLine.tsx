import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelDetailRow } from "@/components/detail";
import { PanelButtonCell } from "@/components/form";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  score?: number | null;
  level?: string | null;
}

/** What an inspection has come to: the points and the level that they reach. */
export const ScoreLine = ({ score, level }: Props) => (
  <View style={styles.line}>
    <CustomText style={styles.score}>{score ?? 0}分</CustomText>
    {level ? (
      <PanelButtonCell text={level} color={colors.accent} height={20} style={styles.level} />
    ) : null}
  </View>
);

/** A row of a record with its points and level. */
export const ResultRow = (props: Props) => (
  <PanelDetailRow label="检查结果" after={<ScoreLine {...props} />} containerStyle={styles.row} />
);

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(8) },
  row: { alignItems: "center", gap: getPixel(10) },
  score: { fontSize: getPixel(17), fontWeight: "bold", color: colors.deepOrange },
  level: { maxWidth: getPixel(120) },
});
