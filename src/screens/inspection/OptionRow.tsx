import { PanelSelect } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import { type EnumEntry, getListLabel } from "@/core/utils/lists";

interface Props<V extends string> {
  title: string;
  options: readonly EnumEntry<V>[];
  value: string;
  choose: (value: V) => void;
}

/** One of a few values, chosen on a page of its own. */
export function OptionRow<V extends string>({ title, options, value, choose }: Props<V>) {
  const navigation = useNavigation();
  return (
    <PanelSelect
      title={title}
      required
      value={getListLabel(value, options)}
      onPress={() =>
        navigation.navigate("CommonPage", {
          title,
          type: "selectSingleType",
          datasource: options,
          value,
          onPress: (option: EnumEntry<V>) => choose(option.value),
        })
      }
    />
  );
}
