/*
 * Turns reviewed questions into filled squares, green or red, for the answer card.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { AnswerCard, type CardSquare } from "../questions/AnswerCard";
import { isRight } from "./reviewItems";

/** Which questions of a review went right; each opens above the card. */
export default function ResultCard({ navigation, params }: ScreenProps<"ResultCard">) {
  const { questions: items } = params;
  const squares = items.map((item): CardSquare => {
    const right = isRight(item);
    return {
      number: item.number,
      type: item.question.type ?? "",
      state: right ? "正确" : "错误",
      color: right ? colors.green : colors.red,
      isFilled: true,
    };
  });
  const open = (number: number) => {
    // A number isn't a position: with only the wrong questions 3 and 8 in the list, 8 is found at
    // index 1.
    const index = items.findIndex((item) => item.number === number);
    // A screen already open below keeps its own index, hence push.
    navigation.push("ResultAnalyze", { items, index });
  };
  return <AnswerCard squares={squares} onPress={open} />;
}
