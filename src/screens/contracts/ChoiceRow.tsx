import { PanelSelect } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import { type EnumEntry, getListLabel } from "@/core/utils/lists";

interface Props {
  title: string;
  value?: string | null;
  options: readonly EnumEntry<string>[];
  onChoose: (value: string) => void;
  required?: boolean;
  disabled?: boolean;
  placeholder?: string;
}

/** A value out of a few, chosen on a page of its own. */
export function ChoiceRow({ title, value, options, onChoose, ...row }: Props) {
  const navigation = useNavigation();
  const choose = () =>
    navigation.navigate("CommonPage", {
      type: "selectSingleType",
      title: `请选择${title}`,
      value,
      datasource: options,
      onPress: (option: EnumEntry<string>) => onChoose(option.value),
    });
  return (
    <PanelSelect {...row} title={title} value={getListLabel(value, options)} onPress={choose} />
  );
}
