/*
 * Draws the rows of an approval form that deal with working time: a moment, a duration and a kind
 * of leave. The form keeps the text of the first two under the row's title, while WorkTime
 * supplies the unit, the application type and the leave balances. A changed moment is written to
 * the form and then reported to WorkTime; a chosen leave goes to WorkTime directly. As observers,
 * the rows redraw when the observable values that they read change.
 */
import { observer } from "mobx-react";
import { StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { rowOf } from "@/components/customForm/input";
import { PanelDatetime, PanelInput, PanelRadio, PanelSelect } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { AuditForm } from "./AuditForm";
import type { FlowInput } from "./auditFormGql";
import { leaveLabel, type WorkTime } from "./WorkTime";

interface Props {
  form: AuditForm;
  input: FlowInput;
  workTime: WorkTime;
}

/** What the user should know about the row above. */
export const Note = ({ text }: { text: string }) => (
  <CustomText style={styles.note}>{text}</CustomText>
);

/**
 * These values are what follows the plus sign in the text of a half day.
 */
const halves = [
  { value: "0", label: "上午" },
  { value: "1", label: "下午" },
];

/** A day, a moment, or half a day, by the unit that the form counts in. */
export const TimeInput = observer(({ form, input, workTime }: Props) => {
  const { unit } = workTime;
  const isHalf = unit === "HalfDay";
  const row = rowOf(input);
  // A half day is kept as the day, a plus sign and "0" or "1". Text without a plus sign counts as
  // the morning, and empty text gives an empty day, which hides the choice of halves.
  const [day = "", half = "0"] = form.textOf(row.title).split("+");
  const change = (text: string) => {
    // Choosing the same value again must not count as a change of date.
    if (text === form.textOf(row.title)) return;
    form.set(row.title, { text });
    // Comes after the form has been set, so that what reads the form from here finds the new text.
    workTime.dateChanged();
  };
  return (
    <>
      <PanelDatetime
        {...row}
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

/** At most two decimals, and none that say nothing. */
const rounded = (text: string) => String(Math.round(Number(text) * 100) / 100);

/** Worked out from the two moments; overtime can be put right by hand. */
export const DurationInput = observer(({ form, input, workTime }: Props) => {
  const { appType, unitText } = workTime;
  const { title, required } = rowOf(input);
  const text = form.textOf(title);
  // Typing is stored as it stands and rounded only on leaving the field, so that a half-typed
  // decimal is not disturbed. "1.236" then becomes "1.24", and "2.50" becomes "2.5".
  const change = (typed: string) => form.set(title, { text: typed });
  // The unit is added only to the title that is shown; the plain title remains the key into the
  // form.
  const hasUnit = appType === "Leave" || appType === "OverTime";
  return (
    <>
      <PanelInput
        title={hasUnit ? `${title} (${unitText})` : title}
        required={required}
        value={text}
        placeholder={input.tip || "请选择时间区间"}
        numeric="float"
        editable={appType === "OverTime"}
        onChangeText={change}
        onBlur={() => text !== "" && change(rounded(text))}
      />
      {appType === "Leave" && title === "时长" && <Note text="根据所在考勤组班次自动计算时长" />}
    </>
  );
});

/** The kinds of leave, with what is left of each. */
export const LeaveInput = observer(({ input, workTime }: Props) => {
  const navigation = useNavigation();
  const row = rowOf(input);
  const { balances, leave } = workTime;
  const choose = () =>
    navigation.navigate("CommonPage", {
      title: row.title,
      type: "selectSingleType",
      value: leave?.holiday?.id ?? "",
      datasource: balances.map((balance) => ({
        value: balance.holiday?.id,
        label: leaveLabel(balance),
        balance,
      })),
      // The option carries its whole balance entry, so no search by id is needed afterwards.
      onPress: (option: { balance: (typeof balances)[number] }) =>
        workTime.chooseLeave(option.balance),
    });
  // Until a leave has been chosen there is no label to show.
  return <PanelSelect {...row} value={leave && leaveLabel(leave)} onPress={choose} />;
});

const styles = StyleSheet.create({
  note: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(8),
    fontSize: getPixel(12),
    color: colors.textSecond,
  },
});
