/*
 * Edits one unit project of a plan: which unit it is, and the works planned for it. It holds no
 * state of its own. The choices and edits made on the screens it opens come back through callbacks
 * and go to the parent as change functions, which the parent applies to the unit's current value
 * and merges into it.
 */
import { StyleSheet, View } from "react-native";
import { IconButton } from "@/components/basic";
import { PanelDivider, PanelSelect } from "@/components/form";
import { AddLine, askFirst } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { EntryRow } from "../EntryRow";
import type { PlanTask, UnitTask } from "./planFields";

interface Props {
  projectId: string;
  unitTask: UnitTask;
  /**
   * Takes a function and not a value, because a screen opened from here answers later, when the
   * unit captured at the press may be out of date. The answer may hold just the changed fields.
   */
  onChange: (change: (unitTask: UnitTask) => Partial<UnitTask>) => void;
  onDelete: () => void;
}

/** What a plan has for one unit project. */
export function UnitTaskRows({ projectId, unitTask, onChange, onDelete }: Props) {
  const navigation = useNavigation();
  const { unit, itemList } = unitTask;
  const chooseUnit = () =>
    navigation.push("SelectBreakdownEngineer", {
      projectId,
      type: "Unit",
      engineerId: unit?.id,
      // Only the unit is replaced; the works already entered stay with the row.
      confirm: ({ engineer }) =>
        onChange(() => ({ unit: { id: engineer.id ?? "", name: engineer.name ?? "" } })),
    });
  const addTask = () =>
    navigation.push("BuildPlanOtherContent", {
      title: "添加施工作业",
      // Appends to the list as it is at that moment, not as it was when the screen was opened.
      onOk: (task) => onChange((now) => ({ itemList: [...now.itemList, task] })),
    });
  const editTask = (item: PlanTask, index: number) =>
    navigation.push("BuildPlanOtherContent", {
      title: "编辑施工作业",
      item,
      // The work is found again by its position, since it has no id, and is replaced as a whole.
      onOk: (task) =>
        onChange((now) => ({
          itemList: now.itemList.map((other, at) => (at === index ? task : other)),
        })),
    });
  const deleteTask = (index: number) =>
    onChange((now) => ({ itemList: now.itemList.filter((_, at) => at !== index) }));

  // Both the icon and the named press of the row go through this, so neither deletes a unit and
  // its works unasked.
  const askToDelete = () => askFirst("确定删除单位工程", onDelete, "是");

  return (
    <View>
      <PanelSelect
        title="单位工程"
        beforeTitle={
          <View style={styles.delete}>
            <IconButton
              name="delete"
              label="删除单位工程"
              size={getPixel(18)}
              color={colors.red}
              onPress={askToDelete}
            />
          </View>
        }
        placeholder="请选择单位工程"
        value={unit?.name}
        onPress={chooseUnit}
        presses={{ 删除单位工程: askToDelete }}
      />
      {itemList.map((item, index) => (
        <EntryRow
          key={String(index)}
          title={item.name}
          note={[item.startDate, item.endDate].filter(Boolean).join(" 至 ")}
          onPress={() => editTask(item, index)}
          onDelete={() => deleteTask(index)}
        />
      ))}
      <AddLine text="添加施工作业" onPress={addTask} />
      <PanelDivider />
    </View>
  );
}

const styles = StyleSheet.create({ delete: { marginRight: getPixel(10) } });
