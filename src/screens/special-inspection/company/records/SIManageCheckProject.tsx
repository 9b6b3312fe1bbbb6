/*
 * Lists check records of several projects that the caller passes in whole; nothing is loaded here.
 * Each row gets the level that belongs to its score among the given levels. Whether a record is
 * submitted decides both its look and where a press leads: to the detail if it is, to the form if
 * not.
 */
import { FlatList, StyleSheet } from "react-native";
import { ProblemCounts, RecordNote, RecordRow } from "@/components/list";
import { EmptyView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { ScoreLine } from "../../shared/ScoreLine";
import { levelOf } from "./levelOf";

/** A project's check record as the list of them is given it. */
export interface ProjectRecord {
  id: string;
  projectName?: string | null;
  isSubmitted?: boolean | null;
  submitterName?: string | null;
  score?: number | null;
  startTime?: string | null;
  endTime?: string | null;
  /**
   * A missing isResolved means unknown, and the row doesn't count it as open.
   */
  problems?: readonly { isResolved?: boolean | null }[] | null;
}

/** The check records of several projects, with their scores. */
export default function SIManageCheckProject({
  navigation,
  params: { item = [], levels = [], board },
}: ScreenProps<"SIManageCheckProject">) {
  // A null or missing isSubmitted counts as not submitted and opens the form.
  const open = ({ id, isSubmitted }: ProjectRecord) => {
    const name = isSubmitted ? "SIDetail" : "SIMineCreate";
    navigation.navigate(name, { id, board }, name);
  };
  return (
    <FlatList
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
  // Before the submit the row shows the project's name alone, without score, people, times or
  // problem counts.
  if (!isSubmitted) return <RecordRow title={projectName} onPress={onPress} />;
  // With isResolved false, null and true the row counts three problems and one open. The times are
  // cut to 16 characters, so "2026-12-24 16:00:00" shows as "2026-12-24 16:00".
  const problems = record.problems ?? [];
  return (
    <RecordRow
      title={projectName}
      beside={<ScoreLine score={score} level={level} />}
      people={`提交人: ${submitterName ?? ""}`}
      onPress={onPress}
    >
      <RecordNote text={`${startTime?.slice(0, 16) ?? ""} 至 ${endTime?.slice(0, 16) ?? ""}`} />
      <ProblemCounts
        all={problems.length}
        open={problems.filter(({ isResolved }) => isResolved === false).length}
      />
    </RecordRow>
  );
}

/**
 * The flex is for the empty list alone, so that its notice can fill the page; on a filled list it
 * would hold the content to the height of the screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  empty: { backgroundColor: "transparent" },
});
