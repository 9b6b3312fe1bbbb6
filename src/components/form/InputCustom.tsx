/*
 * Draws one focused text field with an optional clear glyph and a hint below it. It keeps no text
 * of its own: typing and clearing both go out through onChangeText, and the field shows whatever
 * value comes back.
 */
import { StyleSheet, View } from "react-native";
import { CustomInput, CustomText, IconButton, roomAfter } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel, getPixelHeight } from "@/core/utils/metrics";

interface Params {
  /** What the text is, for those who can't see it. */
  label?: string;
  /**
   * An empty string also falls back to "请输入".
   */
  placeholder?: string;
  value: string;
  /**
   * Gets "" when the clear glyph is pressed.
   */
  onChangeText: (text: string) => void;
  /** The keyboard's own key was pressed. */
  save?: () => void;
  /** What is wrong with the text. */
  hint?: string;
  /** Null for a text of any length. */
  maxLength?: number | null;
  multiline?: boolean;
  /**
   * Even when this is off, the glyph appears only while there is text to clear.
   */
  hideRightIcon?: boolean;
}

/** A page for a single text. */
export function InputCustom({ params }: { params: Params }) {
  // The default of 500 applies only when maxLength is left out. Null passes it by and becomes
  // undefined at the field, which means no limit.
  const { label, placeholder, value, onChangeText, save, hint, maxLength = 500, ...look } = params;
  return (
    <>
      <View style={styles.field}>
        <CustomInput
          autoFocus
          accessibilityLabel={label}
          placeholder={placeholder || "请输入"}
          value={value}
          maxLength={maxLength ?? undefined}
          multiline={look.multiline}
          style={styles.input}
          onChangeText={onChangeText}
          onSubmitEditing={() => save?.()}
        />
        {!look.hideRightIcon && value !== "" && (
          <IconButton
            name="guanbiFill"
            label="清空"
            room={roomAfter}
            size={getPixel(18)}
            color={colors.placeholder}
            onPress={() => onChangeText("")}
          />
        )}
      </View>
      {hint ? <CustomText style={styles.hint}>{hint}</CustomText> : null}
    </>
  );
}

/**
 * The input takes the width the glyph leaves, and minWidth 0 lets it shrink for that. Its height
 * moves between the 46 and 145 design heights.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: "row",
    alignItems: "center",
    marginTop: getPixel(12),
    paddingHorizontal: getPixel(20),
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
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(8),
    fontSize: getPixel(13),
    color: colors.red,
  },
});
