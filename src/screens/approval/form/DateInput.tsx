/*
 * Draws a date row whose answer is a single text. A half day is kept as the day and a digit joined
 * by a plus sign, so the afternoon of a day reads 2026-05-04+1.
 */
import { observer } from "mobx-react";
import { PanelDatetime, PanelRadio } from "@/components/form";
import type { AuditForm } from "./AuditForm";
import type { FlowInput } from "./auditFormGql";

interface Props {
  form: AuditForm;
  input: FlowInput;
}

const halves = [
  { value: "0", label: "上午" },
  { value: "1", label: "下午" },
];

/** A day, a moment, or half a day, by the unit that the form counts in. */
export const DateInput = observer(({ form, input }: Props) => {
  const { workTime } = form;
  const title = input.title ?? "";
  const unit = workTime?.unit ?? "Hour";
  const isHalf = unit === "HalfDay";
  // A text without a plus sign leaves half at "0", the morning; an empty text leaves day empty,
  // which hides the choice of halves.
  const [day = "", half = "0"] = form.textOf(title).split("+");
  // The text is stored first because dateChanged reads the dates back from the form.
  const change = (text: string) => {
    form.set(title, { text });
    workTime?.dateChanged();
  };
  return (
    <>
      <PanelDatetime
        title={title}
        required={input.required === true}
        placeholder={input.tip || "请选择"}
        mode={input.isDateTime && unit === "Hour" ? "datetime" : "date"}
        value={day}
        onSelect={(text) => text && change(isHalf ? `${text}+${half}` : text)}
      />
      {isHalf && day !== "" && (
        <PanelRadio
          title=""
          radioOptions={halves}
          value={half}
          change={(next) => change(`${day}+${next}`)}
        />
      )}
    </>
  );
});
