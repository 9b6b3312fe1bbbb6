/*
 * Edits one text in local state and passes each change on to the opener's callback at once. There
 * is no result on closing: the opener has to keep what it hears, since save is called without the
 * text.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomInput, CustomText, IconButton } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel, getPixelHeight } from "@/core/utils/metrics";

export interface InputCustomParams {
  /** What the text is, for those who can't see it. */
  label?: string;
  /** What it starts with. */
  value?: string;
  /**
   * Also called with an empty text when the clear button is pressed.
   */
  onChangeText?: (text: string) => void;
  /** The keyboard's own key was pressed. */
  save?: () => void;
  /** What is wrong with the text. */
  hint?: string;
  /**
   * Counts characters; 500 when left out.
   */
  maxLength?: number;
  multiline?: boolean;
  /**
   * Hides the clear button, which otherwise shows as soon as there is text.
   */
  hideRightIcon?: boolean;
}

/** A page for a single text; whoever opens it hears of each change. */
export default function InputCustom({ params }: { params: InputCustomParams }) {
  const { label, onChangeText, save, hint, maxLength = 500, multiline, hideRightIcon } = params;
  // The given value is only the start; a later change of params.value doesn't replace what was
  // typed.
  const [text, setText] = useState(params.value ?? "");
  // Typing and clearing both go through here, so the field and the opener can't drift apart.
  const change = (typed: string) => {
    setText(typed);
    onChangeText?.(typed);
  };
  return (
    <View style={styles.page}>
      <View style={styles.field}>
        <CustomInput
          autoFocus
          accessibilityLabel={label}
          placeholder="请输入"
          value={text}
          maxLength={maxLength}
          multiline={multiline}
          style={styles.input}
          onChangeText={change}
          onSubmitEditing={() => save?.()}
        />
        {!hideRightIcon && text !== "" && (
          <IconButton
            name="guanbiFill"
            label="清空"
            size={getPixel(18)}
            color={colors.placeholder}
            onPress={() => change("")}
          />
        )}
      </View>
      {hint ? <CustomText style={styles.hint}>{hint}</CustomText> : null}
    </View>
  );
}

/**
 * The minimum width of 0 lets a long text shrink beside the clear button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: getPixel(12), backgroundColor: colors.page },
  field: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(16),
    backgroundColor: colors.white,
  },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: getPixelHeight(46),
    maxHeight: getPixelHeight(145),
    paddingVertical: getPixel(12),
    fontSize: getPixel(16),
    color: colors.title,
  },
  hint: {
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(8),
    fontSize: getPixel(13),
    color: colors.red,
  },
});
