import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { EmptyView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { ScoreLine } from "../../shared/ScoreLine";
import { levelOf } from "./levelOf";

const BLANK = "\u00a0";

/** A project's check record as the list of them is given it. */
export interface ProjectRecord {
  id: string;
  projectName?: string | null;
  isSubmitted?: boolean | null;
  submitterName?: string | null;
  score?: number | null;
  startTime?: string | null;
  endTime?: string | null;
  problems?: readonly { isResolved?: boolean | null }[] | null;
}

/** The check records of several projects, with their scores. */
export default function SIManageCheckProject({
  navigation,
  params: { item = [], levels = [], board },
}: ScreenProps<"SIManageCheckProject">) {
  const open = ({ id, isSubmitted }: ProjectRecord) => {
    const name = isSubmitted ? "SIDetail" : "SIMineCreate";
    navigation.navigate(name, { id, board }, name);
  };
  return (
    <FlatList
      style={styles.page}
      data={item}
      keyExtractor={({ id }) => id}
      contentContainerStyle={item.length === 0 && styles.page}
      ListEmptyComponent={<EmptyView containerStyle={styles.empty} />}
      renderItem={({ item: record }) => (
        <ProjectRow
          record={record}
          level={levelOf(record.score, levels)}
          onPress={() => open(record)}
        />
      )}
    />
  );
}

interface RowProps {
  record: ProjectRecord;
  level: string;
  onPress: () => void;
}

function ProjectRow({ record, level, onPress }: RowProps) {
  const { projectName, isSubmitted, submitterName, score, startTime, endTime } = record;
  const problems = record.problems ?? [];
  const open = problems.filter(({ isResolved }) => isResolved === false).length;
  return (
    <Pressable accessibilityRole="button" style={styles.row} onPress={onPress}>
      <CustomText numberOfLines={1} selectable={false} style={styles.name}>
        {projectName}
      </CustomText>
      {isSubmitted && (
        <>
          <View style={styles.line}>
            <CustomText selectable={false} style={styles.note}>
              提交人: {submitterName}
            </CustomText>
            <ScoreLine score={score} level={level} />
          </View>
          <CustomText selectable={false} style={styles.note}>
            {`${startTime?.slice(0, 16) ?? ""} 至 ${endTime?.slice(0, 16) ?? ""}`}
          </CustomText>
          {problems.length > 0 && (
            <CustomText selectable={false} style={styles.problems}>
              {["问题:", `总数(${problems.length})`, `未解决(${open})`].join(BLANK)}
            </CustomText>
          )}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  empty: { backgroundColor: "transparent" },
  row: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  name: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  problems: { fontSize: getPixel(12), color: colors.deepOrange },
});
