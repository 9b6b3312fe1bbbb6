import { useState } from "react";
import { SingleChoiceList } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";

/** One entry of a short list. The caller goes back when it has taken the choice. */
export default function SingleSelect({ navigation, params }: ScreenProps<"SingleSelect">) {
  const { datasource = [], label, key = "value", onPress } = params;
  const [value, setValue] = useState(params.value);
  const choose = (item: object) => {
    setValue(item[key as keyof typeof item]);
    onPress?.(item, datasource.indexOf(item), (route) => navigation.goBack(route));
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
