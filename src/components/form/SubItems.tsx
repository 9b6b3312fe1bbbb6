/*
 * Draws the rows of a form's list that can be removed: a remove button, an item, and in some of
 * them a count. SubRow is the common frame, ItemText shows the item as pressable text or as an
 * input, and CountBox holds the number. Values come in through props and edits go back through
 * callbacks, so the owner must store what it is told for a change to stay. The one local state is
 * the count's text while it is being typed.
 */
import { type ReactNode, useRef } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { CustomInput, CustomText, RemoveButton } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { rowStyles } from "./rowStyles";
import { useTyped } from "./useTyped";

interface RowProps {
  onDelete: () => void;
  /**
   * Comes after the shared frame in the style array, so it can override height and border.
   */
  rowStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A row of a list inside a form, which can be taken out. */
const SubRow = ({ onDelete, rowStyle, children }: RowProps) => (
  <View style={[styles.row, rowStyle]}>
    <RemoveButton label="移除" onPress={() => onDelete()} />
    {children}
  </View>
);

interface CountProps {
  num?: string | number | null;
  inputNum?: (text: string) => void;
  placeholder?: string;
  boxStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The count at the end of a row; a touch anywhere on its box starts typing. */
function CountBox({ num, inputNum, placeholder = "0", boxStyle, textStyle }: CountProps) {
  // Lets the surrounding box hand the focus to the input when a press lands beside the text.
  const field = useRef<TextInput>(null);
  // While being edited the field shows the raw text, not `num`: typing 12. into a count whose
  // owner stores 12 keeps the point until blur, when `num` shows again. A null `num` becomes an
  // empty string, so the placeholder appears, whereas 0 shows as 0.
  const typed = useTyped(String(num ?? ""), (text) => inputNum?.(text));
  // The box is no accessible element or tab stop of its own, so the labelled input inside is what
  // gets reached. `typed` brings value, onChangeText and onBlur; a later prop of the same name
  // would replace it.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={[styles.count, boxStyle]}
      onPress={() => field.current?.focus()}
    >
      <CustomInput
        {...typed}
        ref={field}
        placeholder={placeholder}
        keyboardType="numeric"
        accessibilityLabel="数量"
        style={[styles.countText, textStyle]}
      />
    </Pressable>
  );
}

interface ItemProps {
  onDelete: () => void;
  /** The item is chosen elsewhere; otherwise it is typed. */
  isSelect?: boolean;
  text?: string | null;
  /**
   * Shown for a chosen item while `text` is empty or null; `placeholder` does the same for a typed
   * one.
   */
  selectholder?: string;
  placeholder?: string;
  /** Called with the typed text, or with nothing when a chosen item is pressed. */
  onPress: (text?: string) => void;
  onFocus?: () => void;
}

interface NumberProps {
  num?: string | number | null;
  inputNum?: (text: string) => void;
}

function ItemText({
  isSelect,
  text,
  selectholder,
  placeholder = "请输入",
  ...props
}: ItemProps & { inputText?: StyleProp<TextStyle> }) {
  if (isSelect) {
    // The arrow drops the press event, so the owner gets undefined and can't mistake the event for
    // typed text. An empty `text` falls through `||` to `selectholder` and takes the placeholder
    // colour.
    return (
      <CustomText
        numberOfLines={1}
        selectable={false}
        style={[rowStyles.text, styles.middle, !text && rowStyles.placeholder]}
        onPress={() => props.onPress()}
      >
        {text || selectholder}
      </CustomText>
    );
  }
  // An empty string in place of null keeps the input controlled. Unlike in the count, nothing
  // typed is held here: the field shows what the owner has stored.
  return (
    <CustomInput
      value={text ?? ""}
      placeholder={placeholder}
      style={[rowStyles.text, styles.middle, styles.typed, props.inputText]}
      onChangeText={(typed) => props.onPress(typed)}
      onFocus={() => props.onFocus?.()}
    />
  );
}

interface PanelSubItemProps extends ItemProps, NumberProps {
  rowStyle?: StyleProp<ViewStyle>;
  inputText?: StyleProp<TextStyle>;
  inputBox?: StyleProp<ViewStyle>;
  inputNumStyle?: StyleProp<TextStyle>;
}

/** An item with its count. */
export const PanelSubItem = ({
  rowStyle,
  inputBox,
  inputNumStyle,
  ...props
}: PanelSubItemProps) => (
  <SubRow onDelete={props.onDelete} rowStyle={rowStyle}>
    <ItemText {...props} />
    <CountBox
      num={props.num}
      inputNum={props.inputNum}
      boxStyle={inputBox}
      textStyle={inputNumStyle}
    />
  </SubRow>
);

/** An item whose count may be left out. */
export const PanelSubText = ({
  hideNumberInput,
  ...props
}: ItemProps & NumberProps & { hideNumberInput?: boolean }) => (
  <SubRow onDelete={props.onDelete}>
    <ItemText {...props} />
    {!hideNumberInput && <CountBox num={props.num} inputNum={props.inputNum} />}
  </SubRow>
);

interface PanelSubInputItemProps extends Omit<ItemProps, "isSelect" | "selectholder">, NumberProps {
  /**
   * An empty string falls back to 0 as well, since `||` is used.
   */
  inputNumPlaceholder?: string;
  onSubmitEditing?: () => void;
  onBlur?: () => void;
}

/** A typed item and its count, both in boxes. */
export const PanelSubInputItem = ({
  text,
  placeholder = "请输入",
  ...props
}: PanelSubInputItemProps) => (
  <SubRow onDelete={props.onDelete} rowStyle={styles.boxedRow}>
    <CustomInput
      value={text ?? ""}
      placeholder={placeholder}
      style={[rowStyles.text, styles.box]}
      onChangeText={(typed) => props.onPress(typed)}
      onFocus={() => props.onFocus?.()}
      onBlur={() => props.onBlur?.()}
      onSubmitEditing={() => props.onSubmitEditing?.()}
    />
    <CountBox
      num={props.num}
      inputNum={props.inputNum}
      placeholder={props.inputNumPlaceholder || "0"}
      boxStyle={styles.countBox}
      textStyle={{ color: colors.title }}
    />
  </SubRow>
);

interface PanelSubInputProps {
  onDelete: () => void;
  text?: string | null;
  placeholder?: string;
  /**
   * Gets a string every time: no `isSelect` is passed, so the item is typed, and `??` covers the
   * optional argument of ItemText's callback.
   */
  onChange: (text: string) => void;
}

/** A typed item alone. */
export const PanelSubInput = ({ onDelete, text, placeholder, onChange }: PanelSubInputProps) => (
  <SubRow onDelete={onDelete}>
    <ItemText
      onDelete={onDelete}
      text={text}
      placeholder={placeholder}
      onPress={(typed) => onChange(typed ?? "")}
    />
  </SubRow>
);

/**
 * Later entries of a style array win, so `boxedRow` turns the row's height from 50 to 60 and drops
 * its line, and `countBox` widens the count from 55 to 70. `minWidth: 0` lets a long item shrink
 * rather than push the count out of the row.
 */
const styles = StyleSheet.create({
  row: {
    height: getPixel(50),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(20),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  boxedRow: { height: getPixel(60), borderBottomWidth: 0 },
  middle: { flex: 1, minWidth: 0, marginHorizontal: getPixel(12) },
  typed: { height: "100%" },
  box: {
    flex: 1,
    minWidth: 0,
    height: getPixel(40),
    marginHorizontal: getPixel(10),
    paddingHorizontal: getPixel(12),
    borderWidth: 1,
    borderColor: "#eee",
    borderRadius: getPixel(2),
  },
  count: {
    width: getPixel(55),
    height: getPixel(30),
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.accent,
    borderRadius: getPixel(2),
  },
  countBox: { width: getPixel(70), height: getPixel(40), borderColor: "#eee" },
  countText: { fontSize: getPixel(15), textAlign: "center", color: colors.accent },
});
