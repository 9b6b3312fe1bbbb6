/*
 * Draws a titled text field whose value can be typed or filled in by links on the title's line. No
 * state is kept here: typed text leaves through `onChangeText` and stays in the field only when
 * the parent passes it back as `value`. A link does no more than run its `press`, so the caller
 * has to change `value` there for a choice to show.
 */
import type { Ref } from "react";
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from "react-native";
import { CustomInput, CustomText, PressableText } from "@/components/basic";
import { getPixel } from "@/core/utils/metrics";
import { RequiredMark } from "./FormRow";
import { rowStyles } from "./rowStyles";

export interface RowLink {
  /**
   * Doubles as the React key of the link, so it has to be unique within one `selectOptions`.
   */
  label: string;
  press: () => void;
}

interface Props {
  title: string;
  /** Without any, one link "选择" calls `selectValue`. */
  selectOptions?: readonly RowLink[];
  selectValue?: () => void;
  value?: string | null;
  placeholder?: string;
  onChangeText: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  getRef?: Ref<TextInput>;
  required?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A text that is typed, or chosen through the links above it. */
export function PanelInputSelect({ title, selectOptions = [], value, ...props }: Props) {
  // After this `input` holds just `placeholder` and `onChangeText`, which are spread on the field.
  // A prop added to Props lands on CustomInput too unless it is taken out here.
  const { selectValue, required, containerStyle, getRef, onFocus, onBlur, ...input } = props;
  // An empty array counts as none given, so `[]` gets the default link as well.
  const links =
    selectOptions.length > 0 ? selectOptions : [{ label: "选择", press: () => selectValue?.() }];
  return (
    <View style={[rowStyles.frame, styles.row, containerStyle]}>
      {required && <RequiredMark top={getPixel(15)} />}
      <View style={styles.head}>
        <CustomText style={[rowStyles.title, styles.title]}>{title}</CustomText>
        {links.map(({ label, press }) => (
          <PressableText key={label} textStyle={rowStyles.link} onPress={press}>
            {label}
          </PressableText>
        ))}
      </View>
      <CustomInput
        {...input}
        ref={getRef}
        value={value ?? ""}
        accessibilityLabel={title}
        style={[rowStyles.text, styles.input]}
        onFocus={() => onFocus?.()}
        onBlur={() => onBlur?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: getPixel(72), paddingTop: getPixel(12) },
  head: { flexDirection: "row", alignItems: "center", gap: getPixel(20) },
  title: { flex: 1 },
  input: { height: getPixel(34) },
});
