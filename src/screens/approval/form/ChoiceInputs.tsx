/*
 * Draws the form rows whose answer is chosen on another screen: offered texts, a kind of leave,
 * people or departments, and projects. A press opens a picker with the present answer and a
 * callback, and the callback writes the new answer into the form under the row's title. Leave is
 * the exception: it goes through workTime, which also has dates to reset. Texts are kept as text
 * or choices, while people, departments and projects are kept as refs.
 */
import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { PanelSelect } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { useNavigation } from "@/core/navigation/context";
import { getPixel } from "@/core/utils/metrics";
import type { AuditForm } from "./AuditForm";
import type { FlowInput } from "./auditFormGql";
import type { Ref } from "./inputValues";
import { leaveLabel, type WorkTime } from "./WorkTime";

interface Props {
  form: AuditForm;
  input: FlowInput;
}

/**
 * For offered texts, value and label are the same string.
 */
interface Option {
  value: string;
  label: string;
}

/**
 * The title is both the caption and the key of the answer, so a null title becomes an empty string
 * for both. The tip is tested with || so that an empty one gives way to the default text too,
 * which ?? would let through.
 */
const rowOf = ({ title, required, tip }: FlowInput) => ({
  title: title ?? "",
  required: required === true,
  placeholder: tip || "请选择",
});

/**
 * Keeps only id and name of what a picker returns, with an empty string for whatever is missing.
 */
const toRefs = (list: readonly { id?: string | null; name?: string | null }[]): Ref[] =>
  list.map(({ id, name }) => ({ id: id ?? "", name: name ?? "" }));

/** One or several of the texts that the form offers. */
export const ChoiceInput = observer(({ form, input }: Props) => {
  const navigation = useNavigation();
  const row = rowOf(input);
  const { text, choices } = form.valueOf(row.title);
  const toOption = (option: string | null): Option => ({
    value: option ?? "",
    label: option ?? "",
  });
  const datasource = (input.options ?? []).map(toOption);
  // Decides which field of the answer is read and written: text for one choice, choices for
  // several. Two choices A and C are shown as "A,C".
  const isSingle = input.inputType === "SingleSelect";
  const choose = () =>
    isSingle
      ? navigation.navigate("CommonPage", {
          title: row.title,
          type: "selectSingleType",
          value: text,
          datasource,
          onPress: (option: Option) => form.set(row.title, { text: option.value }),
        })
      : navigation.navigate("CommonPage", {
          title: row.title,
          type: "selectMultiType",
          value: choices.map(toOption),
          datasource,
          onPress: (chosen) =>
            form.set(row.title, { choices: chosen.map(({ value }) => String(value)) }),
        });
  return <PanelSelect {...row} value={isSingle ? text : choices.join(",")} onPress={choose} />;
});

/** The kinds of leave, with what is left of each. */
export const LeaveInput = observer(
  ({ input, workTime }: { input: FlowInput; workTime: WorkTime }) => {
    const navigation = useNavigation();
    const row = rowOf(input);
    const { balances, leave } = workTime;
    // Each option carries its whole balance, so the callback can hand it to chooseLeave without
    // looking it up again by id.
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
        onPress: (option: { balance: (typeof balances)[number] }) =>
          workTime.chooseLeave(option.balance),
      });
    // Null until a leave is chosen. A leave with 2 days left reads 年假 （剩余2天）, and one without a
    // limit shows its name alone.
    return <PanelSelect {...row} value={leave && leaveLabel(leave)} onPress={choose} />;
  },
);

/** People or departments of the company that the sheet is for. */
export const PeopleInput = observer(({ form, input }: Props) => {
  const navigation = useNavigation();
  const row = rowOf(input);
  const { refs } = form.valueOf(row.title);
  const route = input.isSingleSelect ? "RadioCompanyContact" : "MulCompanyContact";
  const { companyId } = form.submitter;
  const isStaff = input.inputType === "StaffSelect";
  // Shared by both kinds of picker, since staff and departments alike come with an id and a name.
  // The answer is stored before the form's screen is navigated to.
  const confirm = (chosen: readonly { id?: string | null; name?: string | null }[]) => {
    form.set(row.title, { refs: toRefs(chosen) });
    navigation.navigate("CompanyAuditForm", { id: form.app.id ?? "" });
  };
  // The same refs are passed as staffValue or deptValue, depending on what is being chosen.
  const choose = () =>
    isStaff
      ? navigation.push(route, { type: "staff", companyId, staffValue: refs, confirm })
      : navigation.push(route, { type: "dept", companyId, deptValue: refs, confirm });
  return (
    <PanelSelect
      {...row}
      value={refs.map(({ name }) => name).join(isStaff ? "," : "、")}
      onPress={choose}
    />
  );
});

/** Projects of the company, or only those that the user works on. */
export const ProjectsInput = observer(({ form, input }: Props) => {
  const navigation = useNavigation();
  const row = rowOf(input);
  const { refs } = form.valueOf(row.title);
  const choose = () =>
    navigation.push("SearchProject", {
      companyId: form.submitter.companyId,
      initialValue: refs,
      isSingleSelect: input.isSingleSelect === true,
      isMy: input.projectInputType === "Submitter",
      confirm: (projects) => form.set(row.title, { refs: toRefs(projects) }),
    });
  // The row gets its own content only when something is chosen. The clear button sets an answer
  // without any fields, the same way WorkTime empties the dates when the leave changes.
  return (
    <PanelSelect {...row} onPress={choose}>
      {refs.length > 0 && (
        <View style={styles.chosen}>
          <CustomText numberOfLines={1} selectable={false} style={rowStyles.value}>
            {refs.map(({ name }) => name).join("、")}
          </CustomText>
          <IconButton
            name="clear"
            label={`清除${row.title}`}
            size={getPixel(15)}
            color="#a5a5a5"
            style={styles.clear}
            onPress={() => form.set(row.title, {})}
          />
          <RowArrow />
        </View>
      )}
    </PanelSelect>
  );
});

const styles = StyleSheet.create({
  chosen: { width: "100%", flexDirection: "row", alignItems: "center" },
  clear: { marginLeft: getPixel(6) },
});
