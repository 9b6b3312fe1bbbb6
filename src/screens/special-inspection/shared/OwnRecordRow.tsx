import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, StateOf } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { ownRecordMap } from "./results";

const BLANK = "\u00a0";

interface Props {
  record: {
    status: string | null;
    submitterTime: string | null;
    countInfo: { problemsNum: number | null; unResolveProblemsNum: number | null } | null;
  };
  name?: string | null;
  /** What stands beside the state. */
  fact: string;
  project?: string | null;
  onPress: () => void;
}

/** One of the user's own check records. */
export function OwnRecordRow({ record, name, fact, project, onPress }: Props) {
  const { status, submitterTime, countInfo } = record;
  const problems = countInfo?.problemsNum ?? 0;
  return (
    <Pressable accessibilityRole="button" style={styles.row} onPress={onPress}>
      <CustomText numberOfLines={1} selectable={false} style={styles.name}>
        {name}
      </CustomText>
      <View style={styles.line}>
        <CustomText numberOfLines={1} selectable={false} style={[styles.note, styles.free]}>
          {fact}
        </CustomText>
        <StateOf value={status} map={ownRecordMap} />
      </View>
      {project ? (
        <CustomText numberOfLines={1} selectable={false} style={styles.note}>
          项目：{project}
        </CustomText>
      ) : null}
      {status === "Submitted" && (
        <CustomText selectable={false} style={styles.note}>
          提交时间：{submitterTime?.slice(0, 16)}
        </CustomText>
      )}
      {problems > 0 && (
        <CustomText selectable={false} style={styles.problems}>
          {`问题：总数（${problems}）${BLANK}${BLANK}未解决（${countInfo?.unResolveProblemsNum ?? 0}）`}
        </CustomText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  name: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  free: { flex: 1, minWidth: 0 },
  problems: {
    paddingHorizontal: getPixel(10),
    paddingVertical: getPixel(6),
    borderRadius: getPixel(2),
    fontSize: getPixel(13),
    color: colors.deepOrange,
    backgroundColor: "#FFF7F0",
  },
});
