/*
 * Draws the panel that filters by a number of days, either one of a few fixed ones or one typed in
 * the last row. The owner holds the edit: dayEditOf makes it from a stored value, presses and
 * typing replace it through onEdit, and only the confirm button passes the days on.
 */
import { useRef } from "react";
import { ScrollView, StyleSheet, type TextInput, View } from "react-native";
import { CustomInput, CustomText } from "@/components/basic";
import { CheckRadio } from "@/components/list/CheckRadio";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { daysText } from "./filterTabs";
import { PanelEnd } from "./PanelEnd";

interface DayEdit {
  /** The last row, whose days are typed, is marked. */
  custom: boolean;
  /**
   * Text and not a number, so that "" can stand for 全部 and stay distinct from "0".
   */
  days: string;
}

/**
 * The values of the fixed rows, in the order they are shown; dayEditOf treats whatever isn't here
 * as typed.
 */
const known = ["", "0", "3", "7", "30"];

/**
 * null and undefined become "" and mark 全部; 7 marks its fixed row, and 15 the typed one.
 */
export const dayEditOf = (value: unknown): DayEdit => {
  const days = String(value ?? "");
  return { days, custom: !known.includes(days) };
};

interface Props {
  edit: DayEdit;
  onEdit: (edit: DayEdit) => void;
  onConfirm: (days: string) => void;
}

/** How soon something runs out. */
export function DayPanel({ edit, onEdit, onConfirm }: Props) {
  // custom is kept apart from days because typing 7 must not move the mark to the fixed row with
  // that value.
  const { custom, days } = edit;
  const field = useRef<TextInput>(null);
  // Typing keeps digits only and drops zeros at the start that stand before another digit: "07"
  // becomes "7", while a lone "0" stays.
  return (
    <>
      <ScrollView style={styles.rows}>
        {known.map((value) => (
          <CheckRadio
            key={value}
            type="circle"
            title={value === "" ? "全部" : daysText(value)}
            checked={!custom && days === value}
            onPress={() => onEdit({ custom: false, days: value })}
          />
        ))}
        <CheckRadio
          type="circle"
          checked={custom}
          onPress={() => onEdit({ custom: true, days: "0" })}
          presses={{ 天数: custom && (() => field.current?.focus()) }}
          after={
            <View style={styles.typed}>
              <CustomText selectable={false}>近</CustomText>
              <CustomInput
                ref={field}
                style={styles.input}
                keyboardType="numeric"
                accessibilityLabel="天数"
                editable={custom}
                selectTextOnFocus
                value={custom ? days : ""}
                onChangeText={(text) =>
                  onEdit({ custom: true, days: text.replace(/\D|^0+(?=\d)/g, "") })
                }
              />
              <CustomText selectable={false}>天</CustomText>
            </View>
          }
        />
      </ScrollView>
      <PanelEnd
        onReset={() => onEdit({ custom: false, days: "" })}
        onConfirm={() => onConfirm(days)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  rows: { flexGrow: 0, flexShrink: 1 },
  typed: { flexDirection: "row", alignItems: "center", marginLeft: getPixel(12), gap: getPixel(8) },
  input: {
    width: getPixel(70),
    height: getPixel(30),
    textAlign: "center",
    borderWidth: 1,
    borderColor: colors.arrow,
    borderRadius: getPixel(3),
  },
});
