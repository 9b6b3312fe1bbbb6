/*
 * Lets the user tick quality check points and turns them into the text of a problem. The finder
 * supplies the points and this screen keeps the ticks; confirming hands the kind and the text to
 * `onChange` and goes back.
 */
import { useState } from "react";
import { useHeaderAction } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import { TickedPoint } from "../CheckItemBlock";
import { firstKind, QualityPointFinder } from "./QualityPointFinder";

interface Chosen {
  id: string | null;
  name: string | null;
}

/** Makes a problem's description of quality check points. */
export default function QualityProblemPoints({
  navigation,
  params,
}: ScreenProps<"IsssuQuailtyCheckItem">) {
  const [qualityType, setType] = useState(firstKind);
  // Kept in the order of ticking, which is also the order of the numbers in the text.
  const [chosen, setChosen] = useState<readonly Chosen[]>([]);
  useHeaderAction(navigation, "确定", () => {
    // Ticking A and then B gives "1.A" and "2.B", each on its own line; if A is unticked, B
    // becomes number 1.
    const desc = chosen.map(({ name }, at) => `${at + 1}.${name ?? ""}\n`).join("");
    params.onChange?.({ qualityType, desc });
    navigation.goBack();
  });
  return (
    <QualityPointFinder kind={qualityType} onKind={setType} isRemembered>
      {({ id, name }) => {
        const isOn = chosen.some((point) => point.id === id);
        const toggle = () =>
          setChosen((now) =>
            isOn ? now.filter((point) => point.id !== id) : [...now, { id, name }],
          );
        return (
          <TickedPoint
            key={id}
            name={name}
            isOn={isOn}
            onPress={toggle}
            onStandard={() => navigation.navigate("CheckCriteria", { id })}
          />
        );
      }}
    </QualityPointFinder>
  );
}
