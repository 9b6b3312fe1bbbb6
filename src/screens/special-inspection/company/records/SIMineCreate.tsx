/*
 * Fills in a company's check record through a CompanyRecordForm that the page keeps for as long as
 * it is open. If a submit finds that others came first, the form gets a summary and stays open;
 * the same page then asks how to settle it, and the next send confirms it. The components are
 * observers, so a change of the form's summary or mode redraws them.
 */
import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { ActionSheet, type ActionSheetRef } from "@/components/chrome";
import { PanelTitle } from "@/components/form";
import { FormRow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { RecordPage } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { CheckRecordRows } from "../../shared/CheckRecordRows";
import { CompanyRecordForm, type SummaryMode } from "./CompanyRecordForm";

/** A check record while its checker fills it in, and then settles the project's summary. */
const SIMineCreate = observer(({ params }: ScreenProps<"SIMineCreate">) => {
  // The initializer runs once. Built directly in the render, a new form would replace the user's
  // input on each redraw.
  const [record] = useState(() => new CompanyRecordForm(params.id));
  // The summary appears only after a submit has asked for it, so this also tells the first step
  // from the second.
  const isSettling = record.summary !== null;
  return (
    <RecordPage
      record={record}
      isStored
      isCommitted={isSettling}
      sendText={isSettling ? "确定" : undefined}
      mayDelete={false}
    >
      {isSettling && <ModeRow record={record} />}
      <CheckRecordRows
        record={record}
        factLabel="检查周期"
        tree="SIManageCheckInfo"
        sourceType="SpecialInspect"
        isJoining={isSettling && record.mode === "合并"}
      />
    </RecordPage>
  );
});

export default SIMineCreate;

/**
 * The sheet answers with an index into this list, so the options shown and the modes chosen stay
 * in step.
 */
const modes: SummaryMode[] = ["合并", "覆盖"];

/** Whether the record is joined to what others have found, or takes its place. */
const ModeRow = observer(({ record }: { record: CompanyRecordForm }) => {
  const sheet = useRef<ActionSheetRef>(null);
  return (
    <>
      <PanelTitle text="已有其他参与人提交，请确认该项目的汇总结果" />
      <FormRow title="汇总模式" onPress={() => sheet.current?.show()}>
        <CustomText selectable={false} style={[rowStyles.value, styles.mode]}>
          {record.mode}
        </CustomText>
        <FontIcon name="arrow-down-filling" size={getPixel(12)} color={colors.accent} />
      </FormRow>
      <ActionSheet
        ref={sheet}
        options={modes}
        onPress={(index) => {
          const mode = modes[index];
          // An index outside the list is ignored. A real change refills the form: "合并" from the
          // summary, "覆盖" from the user's own stored record.
          if (mode) record.chooseMode(mode);
        }}
      />
    </>
  );
});

const styles = StyleSheet.create({ mode: { marginRight: getPixel(4), color: colors.accent } });
