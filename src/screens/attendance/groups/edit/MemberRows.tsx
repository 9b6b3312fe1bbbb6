/*
 * Renders the rows that choose who takes part in a group and who is left out. The kind of group
 * decides between department and staff rows or a single project row, while the row for excluded
 * people stays in both cases. Values come from the form, and presses go to the pickers, which
 * write their result back into the same form, so the observer renders again.
 */
import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelRadio, PanelSelect } from "@/components/form";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { excludedText, summary } from "../groupFields";
import type { GroupForm } from "./GroupForm";
import type { useMemberPickers } from "./useMemberPickers";

/**
 * The const assertion keeps the values as the literals "Company" and "Project", which
 * setGroupObject accepts; plain strings would not fit its parameter.
 */
const objects = [
  { label: "企业成员", value: "Company" },
  { label: "项目成员", value: "Project" },
] as const;

interface Props {
  group: GroupForm;
  /**
   * Typed from the hook itself, so a renamed or removed picker shows up here as a type error.
   */
  pickers: ReturnType<typeof useMemberPickers>;
}

/** Who clocks in with the group. */
export const MemberRows = observer(({ group, pickers }: Props) => {
  const { groupObject, departments, staffs, excludeStaffs, project } = group.form;
  return (
    <>
      <PanelRadio
        title="考勤对象"
        radioOptions={objects}
        value={groupObject}
        change={(value) => group.setGroupObject(value)}
      />
      {groupObject === "Company" ? (
        <>
          <PanelSelect
            title="参与考勤部门"
            placeholder=""
            value={summary(departments, "个部门")}
            containerStyle={styles.above}
            onPress={pickers.selectDepts}
          />
          <View style={styles.note}>
            <CustomText style={styles.noteText}>新员工自动加入本考勤组</CustomText>
          </View>
          <PanelSelect
            title="参与考勤人员"
            value={summary(staffs, "人")}
            onPress={pickers.selectStaffs}
          />
        </>
      ) : (
        <PanelSelect
          required
          title="参与考勤项目"
          value={project?.name}
          onPress={pickers.selectProject}
        />
      )}
      <PanelSelect
        title="无需考勤的人员"
        value={excludedText(excludeStaffs)}
        onPress={pickers.selectExcludeStaffs}
      />
    </>
  );
});

/**
 * The department row gives up its bottom border because the note below it draws the line for both.
 */
const styles = StyleSheet.create({
  above: { borderBottomWidth: 0 },
  note: {
    paddingHorizontal: getPixel(20),
    paddingBottom: getPixel(10),
    borderBottomWidth: 0.8,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  noteText: { fontSize: getPixel(12), color: colors.textSecond },
});
