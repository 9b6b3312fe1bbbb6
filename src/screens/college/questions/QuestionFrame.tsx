import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { questionTypeMap } from "@/components/maps";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";

/** What an exam and its review show of a question. */
interface ShownQuestion {
  type: string | null;
  name: string | null;
  choices: readonly ({ key: string | null; content: string | null } | null)[] | null;
}

export interface QuestionProps {
  question: ShownQuestion;
  /** The answer as text. */
  value: string;
  /** Takes the new answer; without it the question is only read. */
  onChange?: (answer: string) => void;
}

interface Props {
  question: ShownQuestion;
  /** Follows the question's text. */
  ending?: string;
  children: ReactNode;
}

/** A question's text under the mark of its type, and what answers it. */
export const QuestionFrame = ({ question: { type, name }, ending = "", children }: Props) => (
  <View>
    <View style={styles.heading}>
      <CustomText style={styles.text}>
        <CustomText style={styles.type}>【{getListLabel(type, questionTypeMap)}】</CustomText>
        {name}
        {ending}
      </CustomText>
    </View>
    <View style={styles.answer}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(14),
    backgroundColor: colors.page,
  },
  text: { fontSize: getPixel(16), lineHeight: getPixel(25), color: colors.title },
  type: { color: colors.accent },
  answer: { paddingVertical: getPixel(6), backgroundColor: colors.white },
});
