import { SingleChoiceList } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";

/** One entry of a short list, handed back at once. */
export default function RangeSelect({ navigation, params }: ScreenProps<"RangeSelect">) {
  const { datasource = [], value, callback } = params;
  if (datasource.length === 0) return null;
  return (
    <SingleChoiceList
      datasource={datasource}
      value={value}
      onPress={(item) => callback?.(item)}
      cb={() => navigation.goBack()}
    />
  );
}
