import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn } from "@/components/basic";
import { ActionMenu, type ActionSheetRef } from "@/components/chrome";
import { type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { askFirst, useRequest } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { readProjectScope } from "@/core/session/scope";
import { InspectTypeRow } from "../../shared/InspectTypeRow";
import store, { type InspectTypeSummary } from "./ProjectSpecialInspectStore";

/** What a project inspects. Managers add to it, and start and end its tasks. */
export function InspectTypeList({ projectId }: { projectId: string }) {
  const navigation = useNavigation();
  const [isManager, setManager] = useState(false);
  const list = useRef<RefreshListRef>(null);
  const sheet = useRef<ActionSheetRef>(null);
  const [chosen, setChosen] = useState<InspectTypeSummary | null>(null);
  const request = useRequest();

  const load = async (page: number) => {
    if (page === 0) setManager((await readProjectScope(projectId)).getAuth("P_3000"));
    return store.getSpecialInspectTaskTypes(page, projectId);
  };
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
    const change = async (send: () => Promise<unknown>) => {
      if (await request(send)) list.current?.onHeaderRefresh();
    };
    const start = {
      text: "开始新任务",
      press: () =>
        navigation.push("ProjectSIMutationNew", { taskTypeId, projectId, isEdit: false }),
    };
    const end = {
      text: "结束",
      press: () =>
        askFirst(
          `确认结束 ${name}吗？`,
          () => change(() => store.specialInspectTaskEndCheck(nearlyTask?.id ?? "")),
          "确定",
        ),
    };
    return [
      ...(!nearlyTask || nearlyTask.status === "Complete" ? [start] : []),
      ...(nearlyTask?.status === "Ongoing" ? [end] : []),
      {
        text: "编辑",
        press: () =>
          navigation.navigate("ProjectSIMutation", { taskTypeId, projectId, isEdit: true }),
      },
      {
        text: "删除",
        press: () =>
          askFirst(
            `确认删除 '${name}' 吗？`,
            () => change(() => store.specialInspectTaskTypeDelete(taskTypeId)),
            "确定",
          ),
      },
    ];
  };
  const actions = chosen ? actionsOf(chosen) : [];

  return (
    <View style={styles.page}>
      <RefreshListViewWrap<InspectTypeSummary>
        ref={list}
        loadDataList={load}
        renderItem={({ item }) => (
          <InspectTypeRow
            type={item}
            fact={`开始时间: ${item.nearlyTask?.startDate ?? ""}`}
            status={item.nearlyTask?.status}
            onPress={() => open(item)}
            onMore={
              isManager
                ? () => {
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
