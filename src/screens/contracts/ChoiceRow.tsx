/*
 * Form row that shows the label of the current value and opens a shared page to choose another.
 * The value stays with the caller, who learns of a choice through onChoose.
 */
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
  /** Heads the page of options. */
  pageTitle?: string;
}

/** A value out of a few, chosen on a page of its own. */
export function ChoiceRow({ title, value, options, onChoose, ...props }: Props) {
  // Split off so that it doesn't reach PanelSelect with the row's props. A title of 类型 gives
  // 请选择类型.
  const { pageTitle = `请选择${title}`, ...row } = props;
  const navigation = useNavigation();
  const choose = () =>
    navigation.navigate("CommonPage", {
      type: "selectSingleType",
      title: pageTitle,
      value,
      datasource: options,
      // The page hands back a whole entry; callers get its value alone.
      onPress: (option: EnumEntry<string>) => onChoose(option.value),
    });
  return (
    <PanelSelect {...row} title={title} value={getListLabel(value, options)} onPress={choose} />
  );
}
