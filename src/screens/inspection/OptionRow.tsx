import { PanelSelect } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import { type EnumEntry, getListLabel } from "@/core/utils/lists";

interface Props<V extends string> {
  title: string;
  /** Of the page; that of the row when left out. */
  pageTitle?: string;
  options: readonly EnumEntry<V>[];
  value: string;
  choose: (value: V) => void;
}

/** One of a few values, chosen on a page of its own. */
export function OptionRow<V extends string>({ title, pageTitle = title, ...props }: Props<V>) {
  const { options, value, choose } = props;
  const navigation = useNavigation();
  return (
    <PanelSelect
      title={title}
      required
      value={getListLabel(value, options)}
      onPress={() =>
        navigation.navigate("CommonPage", {
          title: pageTitle,
          type: "selectSingleType",
          datasource: options,
          value,
          onPress: (option: EnumEntry<V>) => choose(option.value),
        })
      }
    />
  );
}
