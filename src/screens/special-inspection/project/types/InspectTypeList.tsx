/*
 * Lists the inspection types of a project and opens the newest task of the one tapped. For
 * managers each row also has a menu, shared by all rows: the chosen type is kept in state, and the
 * menu's actions are derived from it at each render. Ending and deleting ask for confirmation and
 * then go through useWrite, while starting and editing lead to form screens.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn } from "@/components/basic";
import { ActionMenu, type ActionSheetRef } from "@/components/chrome";
import { RefreshListViewWrap } from "@/components/list";
import { askFirst } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import { useNavigation } from "@/core/navigation/context";
import type { ProjectScope } from "@/core/session/scope";
import { InspectTypeRow } from "../../shared/InspectTypeRow";
import store, { type InspectTypeSummary } from "./ProjectSpecialInspectStore";

/** What a project inspects. Managers add to it, and start and end its tasks. */
export function InspectTypeList({ scope }: { scope: ProjectScope }) {
  const { projectId } = scope;
  const isManager = scope.getAuth("P_3000");
  const navigation = useNavigation();
  const sheet = useRef<ActionSheetRef>(null);
  // The type whose menu was opened last; it is null until then, and the menu has no actions.
  const [chosen, setChosen] = useState<InspectTypeSummary | null>(null);
  const write = useWrite({ isShown: true });

  // A running task opens by the id of the type, an ended one by the id of the task, as the two
  // screens expect. A type without a task, or with another status, does nothing when tapped.
  const open = ({ id, nearlyTask, baseInfo }: InspectTypeSummary) => {
    const title = baseInfo?.name ?? "";
    if (nearlyTask?.status === "Ongoing" && id) {
      navigation.push("ProjectSICheckProgress", { taskTypeId: id, projectId, title });
    } else if (nearlyTask?.status === "Complete" && nearlyTask.id) {
      navigation.push("ProjectSICheckResult", { id: nearlyTask.id, projectId, title });
    }
  };

  const actionsOf = ({ id, nearlyTask, baseInfo }: InspectTypeSummary) => {
    const taskTypeId = id ?? "";
    const name = baseInfo?.name ?? "";
    const start = {
      text: "开始新任务",
      press: () =>
        navigation.push("ProjectSIMutationNew", { taskTypeId, projectId, isEdit: false }),
    };
    const end = {
      text: "结束",
      // The write is wrapped in a function, so nothing is sent before the user confirms.
      press: () =>
        askFirst(
          `确认结束 ${name}吗？`,
          () => write(() => store.specialInspectTaskEndCheck(nearlyTask?.id ?? "")),
          "确定",
        ),
    };
    // Starting and ending exclude each other, so a type has one running task at a time as far as
    // this menu goes. No task or a "Complete" one gives start, edit and delete; an "Ongoing" one
    // gives end, edit and delete; another status leaves edit and delete.
    return [
      ...(!nearlyTask || nearlyTask.status === "Complete" ? [start] : []),
      ...(nearlyTask?.status === "Ongoing" ? [end] : []),
      {
        text: "编辑",
        // Changes the inspection type itself; its running task is changed from the progress
        // screen.
        press: () =>
          navigation.navigate("ProjectSIMutation", { taskTypeId, projectId, isEdit: true }),
      },
      {
        text: "删除",
        press: () =>
          askFirst(
            `确认删除 '${name}' 吗？`,
            () => write(() => store.specialInspectTaskTypeDelete(taskTypeId)),
            "确定",
          ),
      },
    ];
  };
  const actions = chosen ? actionsOf(chosen) : [];

  return (
    <View style={styles.page}>
      <RefreshListViewWrap<InspectTypeSummary>
        loadDataList={(page) => store.getSpecialInspectTaskTypes(page, projectId)}
        renderItem={({ item }) => (
          <InspectTypeRow
            type={item}
            fact={`开始时间: ${item.nearlyTask?.startDate ?? ""}`}
            status={item.nearlyTask?.status}
            onPress={() => open(item)}
            onMore={
              isManager
                ? () => {
                    // Chosen along with showing the sheet, so that the next render gives the
                    // shared menu the actions of this row and not those of the row opened before.
                    setChosen(item);
                    sheet.current?.show();
                  }
                : undefined
            }
          />
        )}
      />
      {isManager && (
        <AddBtn
          onPress={() => navigation.navigate("ProjectSIMutation", { projectId, isEdit: false })}
        />
      )}
      <ActionMenu ref={sheet} actions={actions} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
