/*
 * Picks the row for one form input by its inputType, and draws texts, durations, pictures and
 * files itself while imported components draw the rest. Values stay in the form under the input's
 * title, and changes go back through form.set. Where the form has workTime or cardReply, some
 * kinds get rows that follow those rules instead of the plain ones.
 */
import { observer } from "mobx-react";
import { StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelInput, PanelTextArea } from "@/components/form";
import { FormRow } from "@/components/form/FormRow";
import { PanelAnnex, PanelMultiImage, withUpload } from "@/components/media";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Explanation } from "../Explanation";
import type { AuditForm } from "./AuditForm";
import type { FlowInput } from "./auditFormGql";
import { CardRows } from "./CardRows";
import { ChoiceInput, LeaveInput, PeopleInput, ProjectsInput } from "./ChoiceInputs";
import { DateInput } from "./DateInput";
import type { Filled } from "./inputValues";
import { isDuration, LEAVE_TYPE, PAY } from "./WorkTime";

export interface InputProps {
  form: AuditForm;
  input: FlowInput;
}

/** One thing that the form asks, by its kind. */
export const InputRow = observer(({ form, input }: InputProps) => {
  const { inputType, isBuildIn, title } = input;
  const { workTime } = form;
  // A kind that has no case here draws nothing.
  switch (inputType) {
    case "SingleText":
      return <TextInput form={form} input={input} />;
    case "MultiText":
      return <LongTextInput form={form} input={input} />;
    case "Digital":
      // A number is worked out from the dates only if the form has workTime and the title is one
      // of the known duration titles; any other number is typed in.
      return workTime && isDuration(input) ? (
        <DurationInput form={form} input={input} />
      ) : (
        <TextInput form={form} input={input} />
      );
    case "SingleSelect":
      // A question that merely has the same title, without the isBuildIn mark, stays an ordinary
      // choice.
      if (workTime && isBuildIn && title === LEAVE_TYPE) {
        return <LeaveInput input={input} workTime={workTime} />;
      }
      // The rule says what the overtime is made good with.
      if (workTime && isBuildIn && title === PAY && !workTime.choosesPay) return null;
      return <ChoiceInput form={form} input={input} />;
    case "MultiSelect":
      return <ChoiceInput form={form} input={input} />;
    case "Date":
      // With cardReply present, dates are drawn by its own rows and DateInput is not used.
      return form.cardReply ? (
        <CardRows form={form} input={input} cardReply={form.cardReply} />
      ) : (
        <DateInput form={form} input={input} />
      );
    case "Picture":
      return <PictureInput form={form} input={input} />;
    case "File":
      return <FileInput form={form} input={input} />;
    case "StaffSelect":
    case "DepartSelect":
      return <PeopleInput form={form} input={input} />;
    case "ProjectSelect":
      return <ProjectsInput form={form} input={input} />;
    case "ExplainText":
      return <Explanation title={title} address={input.explainAddress} />;
    default:
      return null;
  }
});

/** A row's title and mark, its value, and how it is changed. */
const rowOf = ({ form, input }: InputProps) => ({
  title: input.title ?? "",
  required: input.required === true,
  placeholder: input.tip || "请输入",
  value: form.textOf(input.title ?? ""),
  onChangeText: (text: string) => form.set(input.title ?? "", { text }),
});

/**
 * Serves both SingleText and Digital, but the tips appear only under texts. They can be an empty
 * string, which the ternary turns into null instead of passing it on as a child.
 */
const TextInput = observer((props: InputProps) => {
  const { workTime } = props.form;
  const isNumber = props.input.inputType === "Digital";
  return (
    <>
      <PanelInput {...rowOf(props)} numeric={isNumber} />
      {!isNumber && workTime?.tips ? (
        <CustomText style={styles.note}>{workTime.tips}</CustomText>
      ) : null}
    </>
  );
});

const LongTextInput = observer((props: InputProps) => <PanelTextArea {...rowOf(props)} />);

/** At most two decimals, and none that say nothing. */
const rounded = (text: string) => String(Math.round(Number(text) * 100) / 100);

/** Worked out from the two moments; overtime can be put right by hand. */
const DurationInput = observer((props: InputProps) => {
  // Leaving the field rounds what was typed: 2.456 becomes 2.46 and 2.50 becomes 2.5. An empty
  // field is skipped, since Number would turn it into 0.
  const { appType, unitText } = props.form.workTime ?? {};
  // These three are taken out of the spread because the title may gain a unit and the other two
  // are needed again on blur.
  const { title, value, onChangeText, ...row } = rowOf(props);
  // For these types the unit comes from the rules, so the title reads 时长 (天) when counting in days
  // or half days.
  const hasUnit = appType === "Leave" || appType === "OverTime";
  return (
    <>
      <PanelInput
        {...row}
        title={hasUnit ? `${title} (${unitText})` : title}
        value={value}
        placeholder={props.input.tip || "请选择时间区间"}
        numeric="float"
        editable={appType === "OverTime"}
        onChangeText={onChangeText}
        onBlur={() => value !== "" && onChangeText(rounded(value))}
      />
      {appType === "Leave" && title === "时长" && (
        <CustomText style={styles.note}>根据所在考勤组班次自动计算时长</CustomText>
      )}
    </>
  );
});

const PictureInput = observer(({ form, input }: InputProps) => {
  const title = input.title ?? "";
  // A function, not a value, so that a callback that fires long after the render still reads the
  // list as it is then.
  const files = () => form.valueOf(title).files;
  const change = (next: Filled["files"]) => form.set(title, { files: next });
  return (
    <PanelMultiImage
      hideInput
      type="photo"
      title={title}
      required={input.required === true}
      imageList={files()}
      addPhotos={change}
      deletePhoto={(index) => change(files().filter((_, at) => at !== index))}
      updatePhoto={(index, url, cover, size) => {
        // An index beyond the list is ignored; with would throw a RangeError for it. It also
        // returns a copy, so the stored array isn't changed in place.
        const file = files()[index];
        if (file) change(files().with(index, withUpload(file, url, cover, size)));
      }}
    />
  );
});

/**
 * The list that PanelAnnex passes is stored as it comes and isn't joined to the former files here.
 */
const FileInput = observer(({ form, input }: InputProps) => {
  const title = input.title ?? "";
  return (
    <>
      <FormRow title={title} required={input.required === true} />
      <PanelAnnex
        fileList={form.valueOf(title).files}
        pushFile={(files) => form.set(title, { files })}
      />
    </>
  );
});

/**
 * Shared by the tips under a text and the line under a leave's duration.
 */
const styles = StyleSheet.create({
  note: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(8),
    fontSize: getPixel(12),
    color: colors.textHint,
  },
});
