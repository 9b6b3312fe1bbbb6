/*
 * Shows the questions that are answered in writing: several short inputs for blanks, one large
 * field for an essay. Each change goes out through onChange as the whole answer text, and the
 * inputs show what comes back in value, so the parent has to store it for typing to stick.
 */
import { StyleSheet, View } from "react-native";
import { CustomInput, CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { BLANK, blanksOf, countBlanks, withBlank } from "../exams/answers";
import { QuestionFrame, type QuestionProps } from "./QuestionFrame";

/** One numbered input for each blank of the text; read again, one for each part of the answer. */
export function BlankQuestion({ question, value, onChange }: QuestionProps) {
  const name = question.name ?? "";
  // Can be shorter than the number of blanks, since withBlank cuts off empty ones at the end; the
  // inputs behind it fall back to "".
  const given = blanksOf(value);
  // While answering, the marks in the text set the number of inputs; in reading, the answer does.
  // With two marks and the answer "7" that makes two inputs while answering and one in reading.
  const count = onChange ? countBlanks(name) : given.length;
  return (
    <QuestionFrame question={{ ...question, name: name.replaceAll(BLANK, "(___)") }}>
      {Array.from({ length: count }, (_, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a blank is known by its place
        <View key={at} style={styles.blank}>
          <CustomText style={styles.number}>{at + 1}.</CustomText>
          <CustomInput
            multiline
            accessibilityLabel={`第${at + 1}空`}
            placeholder="请输入"
            editable={onChange !== undefined}
            value={given[at] ?? ""}
            onChangeText={(text) => onChange?.(withBlank(value, at, text))}
            style={[styles.input, styles.line]}
          />
        </View>
      ))}
    </QuestionFrame>
  );
}

/**
 * The text goes out as typed, commas included, because it is never split into parts. For reading
 * it becomes plain text that grows with its length, where the input has a fixed height.
 */
export const ShortAnswerQuestion = ({ question, value, onChange }: QuestionProps) => (
  <QuestionFrame question={question}>
    {onChange ? (
      <CustomInput
        multiline
        accessibilityLabel="答案"
        placeholder="请输入"
        value={value}
        onChangeText={onChange}
        style={[styles.input, styles.essay]}
      />
    ) : (
      <CustomText style={styles.read}>{value}</CustomText>
    )}
  </QuestionFrame>
);

const styles = StyleSheet.create({
  blank: {
    flexDirection: "row",
    gap: getPixel(8),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(8),
  },
  number: { width: getPixel(20), paddingTop: getPixel(10), fontSize: getPixel(16) },
  input: {
    padding: getPixel(10),
    borderWidth: 1,
    borderColor: "#E4E4E4",
    borderRadius: getPixel(4),
    fontSize: getPixel(16),
    textAlignVertical: "top",
    color: colors.title,
  },
  line: { flex: 1, minHeight: getPixel(44) },
  essay: { height: getPixel(400), marginHorizontal: getPixel(16), marginVertical: getPixel(8) },
  read: {
    minHeight: getPixel(60),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(8),
    fontSize: getPixel(16),
    lineHeight: getPixel(24),
    color: colors.title,
  },
});
