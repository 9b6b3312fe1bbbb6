/*
 * Draws a title and a row of checkboxes from two inputs: the options, and a list of states laid
 * over them by id. Nothing is stored here, so a press shows only once the caller passes the
 * changed state back.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { RequiredMark } from "./FormRow";
import { rowStyles } from "./rowStyles";

export interface CheckOption {
  /**
   * Compared with ===, so 1 and "1" are different options.
   */
  id: string | number;
  label: string;
  /** Checked. */
  value?: boolean;
}

interface Props {
  title?: string;
  required?: boolean;
  checkOptions: readonly CheckOption[];
  /** The state of options by id; an option without an entry keeps its own. */
  value?: readonly Pick<CheckOption, "id" | "value">[];
  /**
   * Gets every option with its state filled in, not just the one pressed.
   */
  change: (options: CheckOption[]) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Options of which any may be checked. */
export function PanelCheckBox({ title, required, checkOptions, value = [], ...props }: Props) {
  // An entry goes before the option's own state: an option with true and an entry with false is
  // unchecked. An entry that has no value counts as unchecked too; the option's own state is used
  // only when no entry is found.
  const options = checkOptions.map((option) => ({
    ...option,
    value: (value.find((entry) => entry.id === option.id) ?? option).value ?? false,
  }));
  // Works on the merged options, so the states that came through value are kept for those not
  // pressed.
  const flip = (id: CheckOption["id"]) =>
    props.change(
      options.map((option) => (option.id === id ? { ...option, value: !option.value } : option)),
    );
  return (
    <View style={[rowStyles.frame, rowStyles.line, styles.row, props.containerStyle]}>
      {required && <RequiredMark />}
      <CustomText style={[rowStyles.title, styles.title]}>{title}</CustomText>
      {options.map((option) => (
        <Pressable
          key={option.id}
          accessibilityRole="checkbox"
          aria-checked={option.value}
          style={styles.option}
          onPress={() => flip(option.id)}
        >
          <FontIcon
            name={option.value ? "checkedbox" : "checkbox"}
            size={getPixel(18)}
            color={option.value ? colors.accent : "#DBDBDB"}
          />
          <CustomText selectable={false} style={styles.label}>
            {option.label}
          </CustomText>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: getPixel(48) },
  title: { flex: 1 },
  option: {
    minHeight: getPixel(40),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(4),
    marginLeft: getPixel(12),
  },
  label: { fontSize: getPixel(15), color: "#454545" },
});
