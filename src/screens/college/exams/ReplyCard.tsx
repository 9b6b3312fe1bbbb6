/*
 * Turns the exam's answers into coloured squares for the shared answer card and leads a press back
 * to the exam.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { AnswerCard, type CardSquare } from "../questions/AnswerCard";

const BLUE = "#1890FF";
const GREY = "#A7BACC";

/** Which questions of the exam are answered; each leads back to its own. */
export default function ReplyCard({ navigation, params }: ScreenProps<"ReplyCard">) {
  // An answer of mere spaces counts as open. The current question is blue and filled even then,
  // though its state still says so.
  const squares = params.questions.map(({ number, questionType, result }): CardSquare => {
    const isAnswered = result.trim() !== "";
    return {
      number,
      type: questionType,
      state: isAnswered ? "已答" : "未答",
      color: number === params.number || isAnswered ? BLUE : GREY,
      isFilled: number === params.number,
    };
  });
  // Moves the exam first, so it already stands at the chosen question when its screen shows again.
  const press = (number: number) => {
    params.pressItem(number);
    navigation.goBack();
  };
  return <AnswerCard squares={squares} onPress={press} />;
}
