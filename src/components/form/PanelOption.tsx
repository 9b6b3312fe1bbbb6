import type { ComponentProps } from "react";
import { useNavigation } from "@/core/navigation/context";
import { type EnumEntry, getListLabel } from "@/core/utils/lists";
import { PanelSelect } from "./PanelSelect";

interface Props<V>
  extends Pick<ComponentProps<typeof PanelSelect>, "required" | "disabled" | "placeholder"> {
  title: string;
  /** Heads the page of options; the row's own title when left out. */
  pageTitle?: string;
  options: readonly EnumEntry<V>[];
  value?: V | null;
  onChoose: (value: V) => void;
}

/** A value out of a few, chosen on a page of its own. */
export function PanelOption<V>({ title, pageTitle = title, options, value, ...props }: Props<V>) {
  const { onChoose, ...row } = props;
  const navigation = useNavigation();
  const choose = () =>
    navigation.navigate("CommonPage", {
      type: "selectSingleType",
      title: pageTitle,
      datasource: options,
      value,
      onPress: (option: EnumEntry<V>) => onChoose(option.value),
    });
  return (
    <PanelSelect {...row} title={title} value={getListLabel(value, options)} onPress={choose} />
  );
}
