/*
 * Lets the user type a value or pick a found one for a single field, then gives the chosen string
 * to the route's `confirm` and goes back. The `type` in the params picks the search, and
 * `useSearch` holds the text, the entries found for it and the loading state. The confirm button,
 * the keyboard's submit, a tapped entry and the tip shown when a finished search finds nothing all
 * end in `handOver`.
 */
import { FlatList, Pressable, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { AuxiliaryTip } from "@/components/list";
import { useSearch } from "@/components/loading";
import pStore from "@/components/record/PStore";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { SearchTop } from "@/screens/pickers/SearchTop";

/**
 * The keys are the values that `type` may take, since `SearchedField` is derived from them; a new
 * searchable field needs just one more entry here.
 */
const searches = {
  job: (text: string) => pStore.searchRecentPatrolByKey(text, "Job"),
  location: (text: string) => pStore.searchRecentPatrolByKey(text, "Location"),
  machine: (text: string) => pStore.getProjectBuildMachineTypes(text),
};

export type SearchedField = keyof typeof searches;

/** Fills one field of a patrol with what was entered before, or with the words themselves. */
export default function PatrolFormSearch({ navigation, params }: ScreenProps<"PatrolFormSearch">) {
  const { type, value = "", confirm } = params;
  const { text, search, data: entries = [], loading } = useSearch(searches[type], value);
  // An empty text may be handed over by the confirm button, which empties the field, while the
  // keyboard's submit ignores it.
  const handOver = (chosen: string) => {
    confirm?.(chosen);
    navigation.goBack();
  };
  return (
    <>
      <SearchTop
        autoFocus
        text={text}
        onChange={search}
        onConfirm={() => handOver(text)}
        onSubmitEditing={() => text && handOver(text)}
      />
      {entries.length === 0 && text !== "" && !loading ? (
        <AuxiliaryTip text={text} confirm={handOver} />
      ) : (
        <FlatList
          data={entries}
          keyExtractor={(entry) => entry}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <Pressable
              accessibilityRole="button"
              style={[rowStyles.frame, rowStyles.line]}
              onPress={() => handOver(item)}
            >
              <Found entry={item} text={text} />
            </Pressable>
          )}
        />
      )}
    </>
  );
}

/** An entry with the first place marked where the text stands in it. */
function Found({ entry, text }: { entry: string; text: string }) {
  // An empty text would be found at 0, so it counts as not found and the entry is shown plain. The
  // match is case-sensitive. In "3号楼基坑" the text "基坑" starts at 3 and ends at 5, which leaves
  // "3号楼" before the mark and nothing after it.
  const start = text ? entry.indexOf(text) : -1;
  const end = start + text.length;
  return (
    <CustomText selectable={false} style={[rowStyles.text, rowStyles.aired]}>
      {start < 0 ? (
        entry
      ) : (
        <>
          {entry.slice(0, start)}
          <CustomText selectable={false} style={styles.found}>
            {text}
          </CustomText>
          {entry.slice(end)}
        </>
      )}
    </CustomText>
  );
}

const styles = StyleSheet.create({
  found: { color: colors.accent },
});
