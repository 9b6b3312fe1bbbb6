/*
 * Chooses the row for one form input through a chain of early returns: explanations first, then
 * inputs with attendance rules, and whatever falls through goes to the shared InputRow. The order
 * decides, as a date belongs to cardReply before workTime is asked about it.
 */
import { observer } from "mobx-react";
import { InputRow } from "@/components/customForm/InputRow";
import { Explanation } from "../Explanation";
import type { AuditForm } from "./AuditForm";
import type { FlowInput } from "./auditFormGql";
import { CardRows } from "./CardRows";
import { LEAVE_TYPE } from "./sheetValue";
import { isDuration, PAY } from "./WorkTime";
import { DurationInput, LeaveInput, Note, TimeInput } from "./workTimeInputs";

interface Props {
  form: AuditForm;
  input: FlowInput;
}

/** One thing that the form asks; those that attendance has rules for have rows of their own. */
export const SheetInput = observer(({ form, input }: Props) => {
  const { inputType, isBuildIn } = input;
  const { workTime, cardReply, submitter } = form;
  const title = input.title ?? "";
  if (inputType === "ExplainText") {
    return <Explanation title={title} address={input.explainAddress} />;
  }
  if (cardReply && inputType === "Date") {
    return <CardRows form={form} input={input} cardReply={cardReply} />;
  }
  if (workTime) {
    const props = { form, input, workTime };
    if (inputType === "Date") return <TimeInput {...props} />;
    // Dates and durations are taken without the isBuildIn mark, while leave and pay below need it,
    // so other questions with those titles stay ordinary rows.
    if (inputType === "Digital" && isDuration(input)) return <DurationInput {...props} />;
    if (isBuildIn && title === LEAVE_TYPE) return <LeaveInput {...props} />;
    // The rule says what the overtime is made good with.
    if (isBuildIn && title === PAY && !workTime.choosesPay) return null;
  }
  // The form keeps the answer; this row only reads it by title and writes changes back.
  return (
    <>
      <InputRow
        input={input}
        answer={form.answerTo(title)}
        companyId={submitter.companyId}
        onChange={(answer) => form.set(title, answer)}
      />
      {inputType === "SingleText" && workTime?.tips ? <Note text={workTime.tips} /> : null}
    </>
  );
});
