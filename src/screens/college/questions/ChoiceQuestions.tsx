/*
 * Shows the three question types that are answered by tapping an option, and turns each tap into
 * the new answer text for onChange. Nothing is stored here: what is chosen is read from value each
 * time. Without onChange the rows get no onPress, which disables them for reading.
 */
import { keysOf, toggleKey } from "../exams/answers";
import { OptionRow } from "./OptionRow";
import { QuestionFrame, type QuestionProps } from "./QuestionFrame";

const ENDING = "（ ）。";

/**
 * A choice without a key is dropped, since the key is what the answer stores.
 */
const choicesOf = ({ choices }: QuestionProps["question"]) =>
  (choices ?? []).flatMap((choice) =>
    choice?.key ? [{ key: choice.key, content: choice.content }] : [],
  );

export const SingleChoiceQuestion = ({ question, value, onChange }: QuestionProps) => (
  <QuestionFrame question={question} ending={ENDING}>
    {choicesOf(question).map(({ key, content }) => (
      <OptionRow
        key={key}
        letter={key}
        text={content}
        isChosen={key === value}
        onPress={onChange && (() => onChange(key))}
      />
    ))}
  </QuestionFrame>
);

/**
 * With the answer "A,C", tapping A reports "C", and tapping B reports "A,C,B".
 */
export const MultiChoiceQuestion = ({ question, value, onChange }: QuestionProps) => (
  <QuestionFrame question={question} ending={ENDING}>
    {choicesOf(question).map(({ key, content }) => (
      <OptionRow
        key={key}
        isSquare
        letter={key}
        text={content}
        isChosen={keysOf(value).includes(key)}
        onPress={onChange && (() => onChange(toggleKey(value, key)))}
      />
    ))}
  </QuestionFrame>
);

/**
 * Answers are text, so "false" counts as given and only "" as open.
 */
const verdicts = [
  { value: "true", label: "对" },
  { value: "false", label: "错" },
];

export const JudgmentQuestion = ({ question, value, onChange }: QuestionProps) => (
  <QuestionFrame question={question} ending={ENDING}>
    {verdicts.map((verdict) => (
      <OptionRow
        key={verdict.value}
        text={verdict.label}
        isChosen={verdict.value === value}
        onPress={onChange && (() => onChange(verdict.value))}
      />
    ))}
  </QuestionFrame>
);
