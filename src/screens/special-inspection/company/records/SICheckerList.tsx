import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import taskStore from "../tasks/SpecialInspectTaskStore";

/** Whose record is to be shown: somebody's, or "all" for the project's summary. */
export interface ChosenRecord {
  taskId: string;
  projectId: string;
  recorderId: string;
  name: string;
}

/** Who checks a project in a task. A record's detail chooses here whose it shows. */
export default function SICheckerList({ navigation, params }: ScreenProps<"SICheckerList">) {
  const { taskId, projectId, companyId, from, cb } = params;
  const { data, reload, frame } = useLoad(async () => {
    const task = await taskStore.getSpecialInspectTask(taskId);
    const range = itemsOf(task?.ranges).find((one) => one.projectId === projectId);
    const submitted = new Set(range?.submitChecker?.checkerIds);
    return itemsOf(range?.checkers).map(({ id, name }) => ({
      recorderId: id ?? "",
      name: name ?? "",
      isSubmitted: submitted.has(id),
    }));
  }, `${taskId} ${projectId}`);
  useEvent("refreshList", reload);

  const isChooser = from === "mineDetail";
  const open = (recorderId: string, name: string) => {
    if (!isChooser) {
      navigation.push("SITaskRecords", { id: taskId, recorderId, projectId, companyId });
      return;
    }
    cb?.({ taskId, recorderId, projectId, name });
    navigation.goBack();
  };
  return (
    <View style={styles.page}>
      <TimeLoadingForPage {...frame}>
        {data?.length ? (
          <FlatList
            data={data}
            keyExtractor={({ recorderId }) => recorderId}
            ListHeaderComponent={
              isChooser ? (
                <PersonRow name="汇总结果" onPress={() => open("all", "汇总结果")} />
              ) : null
            }
            renderItem={({ item: { recorderId, name, isSubmitted } }) => (
              <PersonRow
                name={name}
                state={isSubmitted ? "已提交" : "未提交"}
                onPress={isSubmitted ? () => open(recorderId, name) : undefined}
              />
            )}
          />
        ) : (
          <EmptyView text="暂无参与人" />
        )}
      </TimeLoadingForPage>
    </View>
  );
}

interface RowProps {
  name: string;
  state?: string;
  /** There is nothing to see of somebody who hasn't submitted. */
  onPress?: () => void;
}

const PersonRow = ({ name, state, onPress }: RowProps) => (
  <Pressable
    accessibilityRole={onPress && "button"}
    disabled={!onPress}
    style={[rowStyles.frame, rowStyles.line, styles.row]}
    onPress={onPress}
  >
    <CustomText numberOfLines={1} selectable={false} style={[rowStyles.text, styles.name]}>
      {name}
    </CustomText>
    {state && (
      <CustomText selectable={false} style={[styles.state, !onPress && styles.open]}>
        {state}
      </CustomText>
    )}
    {onPress && <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />}
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  row: { gap: getPixel(6) },
  name: { flex: 1, minWidth: 0 },
  state: { fontSize: getPixel(14), color: colors.textHint },
  open: { color: "#FFC351" },
});
