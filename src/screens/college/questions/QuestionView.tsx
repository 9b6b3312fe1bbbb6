/*
 * Picks the component that fits a question's type and hands it the props unchanged.
 */
import type { ComponentType } from "react";
import { JudgmentQuestion, MultiChoiceQuestion, SingleChoiceQuestion } from "./ChoiceQuestions";
import type { QuestionProps } from "./QuestionFrame";
import { BlankQuestion, ShortAnswerQuestion } from "./WrittenQuestions";

/**
 * The keys are the type names as the questions carry them; a type not entered here can't be shown.
 */
const views: Record<string, ComponentType<QuestionProps>> = {
  SingleChoice: SingleChoiceQuestion,
  MultiChoice: MultiChoiceQuestion,
  Judgment: JudgmentQuestion,
  Blank: BlankQuestion,
  ShortAnswer: ShortAnswerQuestion,
};

/** A question with its answer, as its type wants it. */
export function QuestionView(props: QuestionProps) {
  // An unknown or missing type draws nothing.
  const View = views[props.question.type ?? ""];
  return View ? <View {...props} /> : null;
}
