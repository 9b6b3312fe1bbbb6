import { isValidElement } from "react";
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { EmptyView } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props<T extends object> {
  datasource: readonly T[];
  value?: unknown;
  /** The field compared with `value`, and the one shown: a text, or an element drawn as it is. */
  idField?: string;
  label?: string;
  /** Stands in for an empty list. */
  emptyText?: string;
  /** Laid over each row. */
  style?: StyleProp<ViewStyle>;
  onPress?: (option: T) => void;
  /** Called after `onPress`. */
  cb?: () => void;
}

interface RowProps {
  role: "radio" | "checkbox";
  /** A text, or an element drawn as it is. */
  label: unknown;
  chosen: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** An entry of a list of options. */
export const OptionRow = ({ role, label, chosen, style, onPress }: RowProps) => (
  <Pressable
    accessibilityRole={role}
    aria-checked={chosen}
    style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}
    onPress={onPress}
  >
    {isValidElement(label) ? (
      <View style={styles.element}>{label}</View>
    ) : (
      <CustomText selectable={false} style={[styles.label, chosen && styles.chosen]}>
        {String(label ?? "")}
      </CustomText>
    )}
    {chosen && <FontIcon name="duigou" size={getPixel(22)} color={colors.accent} />}
  </Pressable>
);

/** A list of which one entry is chosen; ids are compared strictly. */
export function SelectSingleOption<T extends object>({ datasource, value, ...props }: Props<T>) {
  const { idField = "value", label = "label", emptyText, style, onPress, cb } = props;
  const press = (option: T) => {
    if (!onPress) return;
    onPress(option);
    cb?.();
  };
  if (datasource.length === 0) return <EmptyView text={emptyText || undefined} />;
  return (
    <ScrollView style={styles.list} scrollIndicatorInsets={{ right: 1 }}>
      {datasource.map((option, index) => (
        <OptionRow
          // biome-ignore lint/suspicious/noArrayIndexKey: ids may repeat
          key={index}
          role="radio"
          label={option[label as keyof T]}
          chosen={option[idField as keyof T] === value}
          style={style}
          onPress={() => press(option)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: {
    minHeight: getPixel(54),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(10),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.8 },
  label: { flex: 1, fontSize: getPixel(16), color: "#232323" },
  element: { flex: 1 },
  chosen: { color: colors.accent },
});
