/*
 * Lets the user pick from a list of failed check texts and opens the problem form with a
 * description made from them. The finished problem goes to the caller's callback first, and then
 * this page steps back.
 */
import { useState } from "react";
import { EditorPage } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import { ChoiceRow } from "@/screens/pickers/ChoiceRow";
import { findingOf } from "./checkContent";

/** Turns failed checks into one problem. */
export default function CheckProblemItem({ navigation, params }: ScreenProps<"CheckProblemItem">) {
  const { point, problemItem, projectId, cb } = params;
  // Holds positions, so that equal texts can be chosen separately. They stand in the order of
  // tapping, which is also the order of the lines in the description.
  const [chosen, setChosen] = useState<readonly number[]>([]);
  const toggle = (at: number) =>
    setChosen((now) => (now.includes(at) ? now.filter((other) => other !== at) : [...now, at]));
  const write = () =>
    navigation.navigate("IssueCreateAndEdit", {
      sourceType: "WorkSupervise",
      projectId,
      problemItem: { ...problemItem, desc: findingOf(chosen.map((at) => point[at] ?? "")) },
      cb: (problem) => {
        cb(problem);
        navigation.goBack();
      },
    });
  return (
    <EditorPage text="下一步" onSubmit={write}>
      {point.map((text, at) => (
        <ChoiceRow
          key={String(at)}
          text={text}
          lines={3}
          mark="round"
          chosen={chosen.includes(at)}
          onPress={() => toggle(at)}
        />
      ))}
    </EditorPage>
  );
}
