/*
 * Marks the pressed entry at once, then passes it with its index to the caller through
 * useHandOver.
 */
import { useState } from "react";
import { SingleChoiceList } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";

/** One entry of a short list. */
export default function SingleSelect({ navigation, params }: ScreenProps<"SingleSelect">) {
  const { datasource = [], label, key = "value", onPress } = params;
  // Read from the params only at first; after that the page keeps its own mark.
  const [value, setValue] = useState(params.value);
  const handOver = useHandOver(navigation);
  const choose = (item: object) => {
    setValue(item[key as keyof typeof item]);
    // Without onPress the entry is merely marked. indexOf compares by reference, so the item must
    // be the very object from datasource.
    if (onPress) handOver(() => onPress(item, datasource.indexOf(item)));
  };
  return (
    <SingleChoiceList
      datasource={datasource}
      value={value}
      label={label}
      idField={key}
      onPress={choose}
    />
  );
}
