import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, StateText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { TaskImportantMap, TaskStatusMap, TaskUrgencyMap } from "@/components/maps";
import { itemsOf } from "@/core/data/graphql";
import { colors } from "@/core/utils/colors";
import { generateName, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import type { TaskSummary } from "./TaskDetailStore";

const statusColors: Record<string, string> = {
  Perform: "#23C78E",
  Finish: "#999",
  Cancel: "#ea7e6d",
};

function executorText({ executor }: TaskSummary) {
  if (!executor) return "-";
  return executor.name || "无执行人";
}

/** What makes a task stand out; an ordinary one has none of these. */
function tagsOf({ urgency, important, overdueDesc }: TaskSummary): string[] {
  const tags = [
    urgency === "Normal" ? "" : getListLabel(urgency, TaskUrgencyMap),
    important === "Normal" ? "" : getListLabel(important, TaskImportantMap),
    overdueDesc ? `已逾期 ${overdueDesc}` : "",
  ];
  return tags.flatMap((tag) => tag || []);
}

const isPressing = ({ urgency, important, overdueDesc }: TaskSummary) =>
  urgency === "VeryUrgency" || important === "VeryImportant" || Boolean(overdueDesc);

/** One task in the list. */
export function TaskRow({ task, onPress }: { task: TaskSummary; onPress: () => void }) {
  const names = itemsOf(task.participant).map(({ name }) => name ?? "");
  const tags = tagsOf(task);
  const look = isPressing(task) ? [styles.tag, styles.red] : [styles.tag, styles.orange];
  return (
    <Pressable accessibilityRole="button" style={styles.row} onPress={onPress}>
      <View style={styles.line}>
        <PanelButtonCell text={task.taskType?.typeDesc ?? ""} textStyle={styles.type} />
        <CustomText numberOfLines={1} selectable={false} style={styles.title}>
          {task.title}
        </CustomText>
      </View>
      <View style={styles.line}>
        <CustomText selectable={false} style={styles.note}>
          发布人: {task.publisher?.name}
        </CustomText>
        <CustomText selectable={false} style={[styles.note, styles.free]}>
          {task.publishTime?.slice(0, 16)}
        </CustomText>
        <StateText color={statusColors[task.status ?? ""] ?? "#f5ba52"}>
          {getListLabel(task.status, TaskStatusMap)}
        </StateText>
      </View>
      <CustomText selectable={false} style={styles.note}>
        执行人: {executorText(task)}
      </CustomText>
      {names.length > 0 && (
        <CustomText numberOfLines={1} selectable={false} style={styles.note}>
          参与人: {generateName(names, 3)}
        </CustomText>
      )}
      {tags.length > 0 && (
        <View style={styles.line}>
          {tags.map((tag) => (
            <CustomText key={tag} selectable={false} style={look}>
              {tag}
            </CustomText>
          ))}
        </View>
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
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  type: { fontWeight: "bold" },
  title: { flex: 1, minWidth: 0, fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  free: { flex: 1 },
  tag: {
    paddingHorizontal: getPixel(6),
    paddingVertical: getPixel(2),
    borderRadius: getPixel(2),
    fontSize: getPixel(12),
  },
  red: { color: "rgb(249, 100, 82)", backgroundColor: "rgba(249, 100, 82, 0.15)" },
  orange: { color: "rgb(255, 142, 52)", backgroundColor: "rgba(255, 142, 52, 0.15)" },
});
