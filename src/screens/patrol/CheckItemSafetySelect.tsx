/*
 * Shows a single-choice list built from the navigation parameters and goes back through the list's
 * cb.
 */
import { useState } from "react";
import { SingleChoiceList } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useEvent } from "@/core/utils/useEvent";

/** One choice of a list that may grow while it is open. */
export default function CheckItemSafetySelect({
  navigation,
  params,
}: ScreenProps<"CheckItemSafetySelect">) {
  const { datasource = [], refList, onPress, ...list } = params;
  const [choices, setChoices] = useState(datasource);
  // Without refList, or when it rejects, the choices on screen stay as they are. datasource only
  // supplies the first ones.
  useEvent("refreshList", () => {
    refList?.().then(setChoices, () => {});
  });
  return (
    <SingleChoiceList
      {...list}
      datasource={choices}
      onPress={onPress && ((choice) => onPress(choice))}
      cb={() => navigation.goBack()}
    />
  );
}
