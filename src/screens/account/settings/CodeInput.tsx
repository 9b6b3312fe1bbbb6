/*
 * Draws one box per digit and leaves all typing to a single invisible input on top of them. The
 * component holds no state: the owner passes the text in, and hears what was typed through
 * onChangeText, which it may refuse by leaving value as it is.
 */
import { StyleSheet, TextInput, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/**
 * ValidateCode checks a code as soon as it has this length; its hint text states the 6 separately.
 */
export const CODE_LENGTH = 6;
const places = Array.from({ length: CODE_LENGTH }, (_, place) => place);

interface Props {
  value: string;
  onChangeText: (text: string) => void;
}

/** Boxes for the digits of a code, filled through one input that lies over them all. */
export const CodeInput = ({ value, onChangeText }: Props) => (
  <View style={styles.boxes}>
    {places.map((place) => (
      <View key={place} style={[styles.box, place === value.length && styles.next]}>
        <CustomText selectable={false} style={styles.digit}>
          {value[place]}
        </CustomText>
      </View>
    ))}
    <TextInput
      autoFocus
      accessibilityLabel="验证码"
      keyboardType="number-pad"
      textContentType="oneTimeCode"
      caretHidden
      value={value}
      onChangeText={onChangeText}
      style={styles.input}
    />
  </View>
);

/**
 * With "123" typed, the box at place 3 gets the accent border; at six digits no box does.
 */
const styles = StyleSheet.create({
  boxes: { flexDirection: "row", gap: getPixel(10) },
  box: {
    flex: 1,
    height: getPixel(48),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: getPixel(4),
    borderColor: colors.line,
  },
  next: { borderColor: colors.accent },
  digit: { fontSize: getPixel(22), color: colors.title },
  input: { ...StyleSheet.absoluteFill, opacity: 0 },
});
