/*
 * Draws one task of a list as a record row, with its executor, participants and warning tags as
 * notes beneath. TaskRow reads everything from the summary it is given and keeps no state of its
 * own. The helpers turn nullable fields into text, and a single test on the same fields picks one
 * colour for all the tags of a row.
 */
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { RecordNote, RecordRow } from "@/components/list";
import { TaskImportantMap, TaskStatusMap, TaskUrgencyMap } from "@/components/maps";
import { itemsOf } from "@/core/data/graphql";
import { colors } from "@/core/utils/colors";
import { generateName, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import type { TaskSummary } from "./TaskDetailStore";

/**
 * A status without an entry, such as NotStart, gets the fallback "#f5ba52" in TaskRow.
 */
const statusColors: Record<string, string> = {
  Perform: "#23C78E",
  Finish: colors.textHint,
  Cancel: "#ea7e6d",
};

/**
 * A missing executor gives "-", while one whose name is null or empty gives 无执行人.
 */
function executorText({ executor }: TaskSummary) {
  if (!executor) return "-";
  return executor.name || "无执行人";
}

/** What makes a task stand out; an ordinary one has none of these. */
function tagsOf({ urgency, important, overdueDesc }: TaskSummary): string[] {
  // Blanks stand for what is ordinary. With urgency "Normal", important "VeryImportant" and no
  // overdueDesc, only the middle entry has text.
  const tags = [
    urgency === "Normal" ? "" : getListLabel(urgency, TaskUrgencyMap),
    important === "Normal" ? "" : getListLabel(important, TaskImportantMap),
    overdueDesc ? `已逾期 ${overdueDesc}` : "",
  ];
  // An empty or undefined label becomes an empty array, which flattening removes, so the result
  // holds only real text.
  return tags.flatMap((tag) => tag || []);
}

/**
 * One reason is enough to turn all the tags of the row red; otherwise they are orange.
 */
const isPressing = ({ urgency, important, overdueDesc }: TaskSummary) =>
  urgency === "VeryUrgency" || important === "VeryImportant" || Boolean(overdueDesc);

/** One task in the list. */
export function TaskRow({ task, onPress }: { task: TaskSummary; onPress: () => void }) {
  const names = itemsOf(task.participant).map(({ name }) => name ?? "");
  const tags = tagsOf(task);
  const look = isPressing(task) ? [styles.tag, styles.red] : [styles.tag, styles.orange];
  return (
    <RecordRow
      tag={task.taskType?.typeDesc}
      title={task.title}
      people={`发布人: ${task.publisher?.name ?? ""}  ${task.publishTime?.slice(0, 16) ?? ""}`}
      state={getListLabel(task.status, TaskStatusMap)}
      stateColor={statusColors[task.status ?? ""] ?? "#f5ba52"}
      onPress={onPress}
    >
      <RecordNote text={`执行人: ${executorText(task)}`} />
      {names.length > 0 && <RecordNote text={`参与人: ${generateName(names, 3)}`} />}
      {tags.length > 0 && (
        <View style={styles.line}>
          {tags.map((tag) => (
            <CustomText key={tag} selectable={false} style={look}>
              {tag}
            </CustomText>
          ))}
        </View>
      )}
    </RecordRow>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  tag: {
    paddingHorizontal: getPixel(6),
    paddingVertical: getPixel(2),
    borderRadius: getPixel(2),
    fontSize: getPixel(12),
  },
  red: { color: "rgb(249, 100, 82)", backgroundColor: "rgba(249, 100, 82, 0.15)" },
  orange: { color: "rgb(255, 142, 52)", backgroundColor: "rgba(255, 142, 52, 0.15)" },
});
