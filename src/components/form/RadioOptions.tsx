import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import type { EnumEntry } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { GrowingInput } from "./GrowingInput";

export interface RadioProps<V> {
  radioOptions: readonly EnumEntry<V>[];
  value?: V | null;
  change: (value: V) => void;
  /** "row" puts all on one line; "col" the title above. */
  radioLayout?: "row" | "col";
  /** With either of these a remark field follows the options. */
  placeholder?: string;
  inputValue?: string | null;
  inputChange?: (text: string) => void;
}

type OptionsProps<V> = Pick<RadioProps<V>, "radioOptions" | "value" | "change"> & {
  /** What is asked, for a browser's user who comes to the answers by the tab key. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/** Options of which one is chosen; values are compared strictly. Each is as high as its line. */
export const RadioOptions = <V,>({
  label,
  radioOptions,
  value,
  change,
  style,
}: OptionsProps<V>) => (
  <View
    accessibilityRole="radiogroup"
    {...(Platform.OS === "web" && { "aria-label": label })}
    style={[styles.options, style]}
  >
    {radioOptions.map((option) => {
      const chosen = value !== undefined && value !== null && option.value === value;
      return (
        <Pressable
          key={option.label}
          accessibilityRole="radio"
          aria-checked={chosen}
          style={styles.option}
          onPress={() => change(option.value)}
        >
          <FontIcon
            name={chosen ? "select" : "unselect"}
            size={getPixel(18)}
            color={chosen ? colors.accent : "#DBDBDB"}
          />
          <CustomText selectable={false} style={styles.label}>
            {option.label}
          </CustomText>
        </Pressable>
      );
    })}
  </View>
);

type RemarkProps = Pick<RadioProps<unknown>, "placeholder" | "inputValue" | "inputChange">;

/** The remark under a choice, where one is wanted. */
export const RadioRemark = ({ placeholder, inputValue, inputChange }: RemarkProps) =>
  placeholder || inputValue ? (
    <GrowingInput
      minHeight={40}
      value={inputValue ?? ""}
      placeholder={placeholder}
      onChangeText={(text) => inputChange?.(text)}
    />
  ) : null;

const styles = StyleSheet.create({
  options: { flexDirection: "row", flexWrap: "wrap", alignContent: "stretch" },
  option: {
    minHeight: getPixel(36),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(4),
    paddingHorizontal: getPixel(5),
  },
  label: { fontSize: getPixel(15), color: "#454545" },
});
