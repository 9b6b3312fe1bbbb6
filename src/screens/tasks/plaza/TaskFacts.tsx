/*
 * Lays out the facts of a task as labelled rows, with either a button that creates its record or a
 * link to the one it has. No state is kept: everything follows from the task and `isExecutor`,
 * with `createsRecord` and `showsRelation` having a say about the record. Creating, opening and
 * unlinking are left to the callbacks.
 */
import { Image, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, RemoveButton } from "@/components/basic";
import { PanelDetailRow } from "@/components/detail";
import { PanelButtonCell } from "@/components/form";
import { itemsOf } from "@/core/data/graphql";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { ProjectTask } from "./TaskDetailStore";
import { createsRecord, showsRelation } from "./taskRecord";

/**
 * Keyed by the task's status. A status without an entry, or none at all, finds undefined, and the
 * picture is left out.
 */
const stamps: Record<string, number> = {
  NotStart: require("@/assets/brl/images/tasks/not_start.png"),
  Perform: require("@/assets/brl/images/tasks/perform.png"),
  Finish: require("@/assets/brl/images/tasks/finish.png"),
  Cancel: require("@/assets/brl/images/tasks/cancel.png"),
};

interface Props {
  task: ProjectTask;
  /**
   * Handed in separately because the task doesn't carry its project; the caller takes the name
   * from the scope.
   */
  projectName: string;
  isExecutor: boolean;
  onCreate: () => void;
  onOpen: () => void;
  /**
   * The remove button stands beside the link and appears whenever the link does; whether the task
   * is still open isn't asked for it.
   */
  onUnlink: () => void;
}

/** What a task is, and the record that was made for it. */
export function TaskFacts({ task, projectName, isExecutor, ...props }: Props) {
  const { taskType, relation, status, executor, overdueDesc, finishTime } = task;
  // Only the two ends are excluded, so a missing or unfamiliar status counts as open.
  const isOpen = status !== "Cancel" && status !== "Finish";
  // All four conditions must hold. The executor of a task in "Perform" without a record gets the
  // button if the type creates one; once a record is tied to it or the status is "Finish", the
  // button is gone. Removing the tie from an open task brings it back.
  const mayCreate =
    isExecutor && isOpen && !relation?.id && createsRecord(taskType?.typeFlag ?? "");
  // The row below joins these with "、"; a task without participants gives an empty text.
  const names = itemsOf(task.participant).map(({ name }) => name);
  return (
    <View style={styles.block}>
      <View style={styles.title}>
        <FontIcon name="cailiaojianzheng" size={getPixel(20)} color={colors.accent} />
        <CustomText selectable style={styles.name}>
          {task.title}
        </CustomText>
      </View>
      <PanelDetailRow label="发布时间" value={task.publishTime} />
      <PanelDetailRow label="项目名称" value={projectName} />
      <PanelDetailRow label="任务描述" value={task.remark} />
      <PanelDetailRow
        label="任务类型"
        value={taskType?.typeDesc}
        after={
          mayCreate && <PanelButtonCell text="创建" isSolid height={22} onPress={props.onCreate} />
        }
      />
      {relation?.id && showsRelation(task, isExecutor) ? (
        <View style={styles.link}>
          <CustomText
            numberOfLines={1}
            accessibilityRole="link"
            style={styles.linkText}
            onPress={props.onOpen}
          >
            {relation.desc}
          </CustomText>
          <RemoveButton label="移除关联" onPress={props.onUnlink} />
        </View>
      ) : null}
      <PanelDetailRow label="执行人" value={executor?.name || "无执行人"} />
      <PanelDetailRow label="参与人" value={names.join("、")} />
      <PanelDetailRow label="开始时间" value={task.start} />
      <PanelDetailRow
        label="截止时间"
        value={task.end}
        after={
          overdueDesc ? <CustomText style={styles.late}>逾期{overdueDesc}</CustomText> : undefined
        }
      />
      {finishTime ? <PanelDetailRow label="完成时间" value={finishTime} /> : null}
      {stamps[status ?? ""] !== undefined && (
        <Image source={stamps[status ?? ""]} style={styles.stamp} />
      )}
    </View>
  );
}

/**
 * The stamp lies over the upper right corner and reaches 12 + 70 = 82 in from the edge. The title
 * keeps 90 free on that side, so a long name wraps before it runs under the picture. With
 * `pointerEvents` at "none", presses go through the stamp to what lies beneath.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: getPixel(8), backgroundColor: colors.white },
  title: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingLeft: getPixel(20),
    paddingRight: getPixel(90),
    paddingVertical: getPixel(10),
  },
  name: { flex: 1, fontSize: getPixel(17), fontWeight: "bold", color: colors.title },
  link: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    marginLeft: getPixel(110),
    marginRight: getPixel(20),
    paddingVertical: getPixel(6),
  },
  linkText: { flex: 1, minWidth: 0, fontSize: getPixel(15), color: colors.link },
  late: { fontSize: getPixel(14), lineHeight: getPixel(22), color: "#EE1D1D" },
  stamp: {
    position: "absolute",
    top: getPixel(8),
    right: getPixel(12),
    width: getPixel(70),
    height: getPixel(70),
    resizeMode: "contain",
    pointerEvents: "none",
  },
});
