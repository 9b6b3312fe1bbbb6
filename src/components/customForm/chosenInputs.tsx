/*
 * Shows the rows of a custom form that are answered by picking: offered texts, people or
 * departments, and projects. Each row draws its answer through answerText and, when pressed, opens
 * a picker page with the current answer as its starting value. The page calls back with what was
 * picked, and the row passes on only the field of Answer that its input type uses. The rows keep
 * no state of their own, so a new value shows once the owner hands down a new answer.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { PanelSelect } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { answerText, toRefs } from "./answers";
import { type InputRowProps, rowOf } from "./input";

/**
 * A null text becomes an empty string as both value and label, so the picker gets strings
 * throughout.
 */
const toOption = (text: string | null) => ({ value: text ?? "", label: text ?? "" });

/** One or several of the texts that the form offers. */
export function ChoiceInput({ input, answer, onChange }: InputRowProps) {
  const navigation = useNavigation();
  const row = rowOf(input);
  const page = { title: row.title, datasource: (input.options ?? []).map(toOption) };
  // SingleSelect answers with text and the other types with choices. That matches the storage in
  // answers.ts, where SingleSelect has no entry in lists and is therefore kept as plain text,
  // while MultiSelect is kept as a JSON array.
  const choose = () =>
    input.inputType === "SingleSelect"
      ? navigation.navigate("CommonPage", {
          ...page,
          type: "selectSingleType",
          value: answer.text,
          onPress: ({ value }: { value: string }) => onChange({ text: value }),
        })
      : navigation.navigate("CommonPage", {
          ...page,
          type: "selectMultiType",
          value: answer.choices.map(toOption),
          onPress: (chosen) => onChange({ choices: chosen.map(({ value }) => String(value)) }),
        });
  // A text wins over a list: "A" shows as it is, and the choices A and B show as "A,B".
  return <PanelSelect {...row} value={answerText(answer, ",")} onPress={choose} />;
}

/** People or departments of a company. */
export function PeopleInput({ input, answer, onChange, companyId }: InputRowProps) {
  const navigation = useNavigation();
  // Null counts as several, so only an input that is explicitly single opens the radio page.
  const route = input.isSingleSelect ? "RadioCompanyContact" : "MulCompanyContact";
  const isDepartment = input.inputType === "DepartSelect";
  // Entries without an id are dropped here, and a missing name becomes an empty string.
  const confirm = (chosen: Parameters<typeof toRefs>[0]) => onChange({ refs: toRefs(chosen) });
  const choose = () =>
    isDepartment
      ? navigation.push(route, { type: "dept", companyId, deptValue: answer.refs, confirm })
      : navigation.push(route, { type: "staff", companyId, staffValue: answer.refs, confirm });
  return (
    <PanelSelect
      {...rowOf(input)}
      value={answerText(answer, isDepartment ? "、" : ",")}
      onPress={choose}
    />
  );
}

/** Projects of a company, or only those that the user works on. */
export function ProjectsInput({ input, answer, onChange, companyId }: InputRowProps) {
  const navigation = useNavigation();
  const row = rowOf(input);
  const isChosen = answer.refs.length > 0;
  // The same words name the clear button and the matching entry in presses, so both have to come
  // from this one constant.
  const clear = `清除${row.title}`;
  const choose = () =>
    navigation.push("SearchProject", {
      companyId,
      initialValue: answer.refs,
      isSingleSelect: input.isSingleSelect === true,
      isMy: input.projectInputType === "Submitter",
      confirm: (projects) => onChange({ refs: toRefs(projects) }),
    });
  // Clearing sends an empty change, so the receiver has to take absent fields as empty rather than
  // keep the old refs.
  return (
    <PanelSelect {...row} onPress={choose} presses={{ [clear]: isChosen && (() => onChange({})) }}>
      {isChosen && (
        <View style={styles.chosen}>
          <CustomText numberOfLines={1} selectable={false} style={rowStyles.value}>
            {answerText(answer, "、")}
          </CustomText>
          <IconButton
            name="clear"
            label={clear}
            size={getPixel(15)}
            color={colors.note}
            style={styles.clear}
            onPress={() => onChange({})}
          />
          <RowArrow />
        </View>
      )}
    </PanelSelect>
  );
}

const styles = StyleSheet.create({
  chosen: { width: "100%", flexDirection: "row", alignItems: "center" },
  clear: { marginLeft: getPixel(6) },
});
