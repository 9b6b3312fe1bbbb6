/*
 * Lets the user tick entries in a local copy of the choice, and hands the whole choice back on
 * "确定". Leaving the page any other way calls no handler, so the caller's choice stays as it was.
 */
import { useState } from "react";
import { FlatList } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { OptionRow } from "@/components/list/SelectSingleOption";
import { EmptyView } from "@/components/loading";
import type { HeaderParams, Navigation } from "@/core/navigation/navigation";
import type { ChoiceItem, MultiChoice } from "./commonPageParams";

interface Props {
  navigation: Navigation;
  params: MultiChoice & HeaderParams;
}

/** Any number of entries; what was chosen before stays, whether or not it is listed. */
export function MultiChoicePage({ navigation, params }: Props) {
  const { datasource = [], value, onPress } = params;
  const [chosen, setChosen] = useState<readonly ChoiceItem[]>(value ?? []);
  useHeaderAction(navigation, "确定", () => {
    // A new array, so the caller may change it without touching this page's state.
    onPress([...chosen]);
    navigation.goBack();
  });
  // Stands below the hooks, which React needs in the same order on each render. "确定" works here,
  // too, and returns the earlier choice.
  if (datasource.length === 0) return <EmptyView />;

  // Compared by value, since an earlier choice may hold other objects than the list.
  const isChosen = (item: ChoiceItem) => chosen.some((other) => other.value === item.value);
  const toggle = (item: ChoiceItem) =>
    setChosen(
      isChosen(item) ? chosen.filter((other) => other.value !== item.value) : [...chosen, item],
    );
  return (
    <FlatList
      data={datasource}
      extraData={chosen}
      keyExtractor={(_, at) => String(at)}
      renderItem={({ item }) => (
        <OptionRow
          role="checkbox"
          label={item.label}
          chosen={isChosen(item)}
          onPress={() => toggle(item)}
        />
      )}
    />
  );
}
