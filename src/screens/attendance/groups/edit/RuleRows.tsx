/*
 * Renders the rules for lateness, flexible arrival and punching outside, and turns wheel entries
 * and switches into form fields. The two lateness rows share one list of entries, and each choice
 * sets a switch and its minutes together. Outside punching and its two requirements are tied, so
 * their handlers set more than one field at a time.
 */
import { observer } from "mobx-react";
import { StyleSheet } from "react-native";
import { FontIcon } from "@/components/basic";
import { PanelSwitch, PanelTitle } from "@/components/form";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { minutesText } from "../groupFields";
import type { GroupForm } from "./GroupForm";
import { WheelRow } from "./WheelRow";

/**
 * The same text that minutesText gives for a rule that is off.
 */
const OFF = "关闭";
/**
 * In minutes; the last entry of the wheel is "361分钟".
 */
const LONGEST_LATE = 361;
/**
 * OFF takes position 0, so the entry at position n stands for n minutes.
 */
const lateEntries = [
  OFF,
  ...Array.from({ length: LONGEST_LATE }, (_, at) => minutesText(true, at + 1)),
];
/**
 * Plain numbers, because the flex row reads them with Number, which would give NaN for "5分钟".
 */
const flexEntries = ["0", "5", "10", "15", "30"];

/** Marks a switch as a part of the one above it. */
const Part = () => (
  <FontIcon name="right" size={getPixel(12)} color={colors.placeholder} style={styles.part} />
);

/** What counts as late, and what a punch needs. */
export const RuleRows = observer(({ group }: { group: GroupForm }) => {
  const { form } = group;
  const { seriousLateMinutes, absentLateMinutes, allowOutWork } = form;

  // parseInt stops at the unit, so "15分钟" gives 15. OFF gives NaN, which becomes 0.
  const setSeriousLate = (entry: string) =>
    group.set({
      enableSeriousLate: entry !== OFF,
      seriousLateMinutes: Number.parseInt(entry, 10) || 0,
    });
  const setAbsentLate = (entry: string) => {
    const minutes = Number.parseInt(entry, 10) || 0;
    // With serious lateness at 20, choosing 20 only shows the toast and leaves the form as it was,
    // while 21 is taken. OFF counts as 0 and passes.
    if (minutes > 0 && minutes <= seriousLateMinutes) {
      showToast("旷工迟到必须大于严重迟到分钟设置");
    } else group.set({ enableAbsentLate: minutes > 0, absentLateMinutes: minutes });
  };
  // Switching off clears both requirements, which mean nothing without outside punching. Switching
  // on spreads false, which adds no fields.
  const setOutWork = (isOn: boolean) =>
    group.set({
      allowOutWork: isOn,
      ...(!isOn && { mustRemarkForOutWork: false, mustPicForOutWork: false }),
    });

  return (
    <>
      <PanelTitle text="迟到设置" />
      <WheelRow
        title="设置严重迟到"
        value={minutesText(form.enableSeriousLate, seriousLateMinutes)}
        entries={lateEntries}
        entry={minutesText(true, seriousLateMinutes)}
        onChoose={setSeriousLate}
      />
      <WheelRow
        title="设置旷工迟到"
        value={minutesText(form.enableAbsentLate, absentLateMinutes)}
        entries={lateEntries}
        entry={minutesText(true, absentLateMinutes)}
        onChoose={setAbsentLate}
      />
      <PanelTitle text="弹性打卡设置" />
      <WheelRow
        title="允许晚到时间"
        value={minutesText(true, form.flexMinutes)}
        entries={flexEntries}
        entry={String(form.flexMinutes)}
        onChoose={(entry) => group.set({ flexMinutes: Number(entry) })}
      />
      <PanelTitle text="其他设置" />
      <PanelSwitch
        label="打卡必须拍照"
        value={form.mustPic}
        onPress={(mustPic) => group.set({ mustPic })}
      />
      <PanelSwitch label="允许外勤打卡" value={allowOutWork} onPress={setOutWork} />
      <PanelSwitch
        label="外勤打卡必需填写备注"
        beforTitle={<Part />}
        value={form.mustRemarkForOutWork}
        onPress={(isOn) => group.set({ mustRemarkForOutWork: isOn, allowOutWork: isOn })}
      />
      <PanelSwitch
        label="外勤打卡必需拍照"
        beforTitle={<Part />}
        value={form.mustPicForOutWork}
        onPress={(isOn) => group.set({ mustPicForOutWork: isOn, allowOutWork: isOn })}
      />
    </>
  );
});

const styles = StyleSheet.create({ part: { marginRight: getPixel(6) } });
