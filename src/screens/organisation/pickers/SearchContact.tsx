/*
 * Runs the search function it was given for each change of the text and shows the answer in
 * sections. It knows nothing of where people come from: rows bring their own press handler and
 * mark, and a picking, if passed, adds the bar at the bottom. One piece of state tells the
 * outcomes apart: undefined before any answer, null sections after a failure, and otherwise a list
 * that may turn out empty.
 */
import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { SectionList, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { SafeAreaHeader, Search } from "@/components/chrome";
import { PersonRow, SectionTitle } from "@/components/contacts";
import { RetryView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { useEvent } from "@/core/utils/useEvent";
import { AllRow } from "./AllRow";
import type { SearchContactParams } from "./levelParams";
import { PickingBar } from "./PickingBar";
import type { FoundPerson } from "./pickerParams";

type Sections = Awaited<ReturnType<SearchContactParams["search"]>>;

/**
 * Observes on its own and calls markOf during its render, so a changed choice redraws the rows
 * concerned without a new search.
 */
const Found = observer(({ markOf, ...row }: FoundPerson) => (
  <PersonRow {...row} mark={markOf?.()} />
));

/** Finds people by their names, where the screen that opened it looks for them. */
export default function SearchContact({ navigation, params }: ScreenProps<"SearchContact">) {
  const [text, setText] = useState("");
  /** What was found, and for which text. */
  const [found, setFound] = useState<{ text: string; sections: Sections | null }>();
  // A ref, because a search still waiting must see the latest text after its await; state would
  // give it the value from its own render.
  const newest = useRef("");

  const search = async (name: string) => {
    setText(name);
    // Type "王", then "王工": if the answer to "王" comes last, it finds "王工" here and is dropped.
    newest.current = name;
    // Clearing the field asks nothing and removes the old results. The ref is already empty by
    // now, so an answer still on its way is ignored too.
    if (name === "") {
      setFound(undefined);
      return;
    }
    // A failed search becomes null, which leads to the retry view instead of the text for nobody
    // found.
    const sections = await params.search(name).catch(() => null);
    // The answer to an older text comes too late.
    if (newest.current === name) setFound({ text: name, sections });
  };

  // Asks again for the present text when the event comes; with an empty field this merely clears.
  useEvent("refreshList", () => void search(text));

  // Sections without people are dropped, so a length of 0 means nobody was found at all.
  // SectionList expects its rows under "data", hence the renaming.
  const sections = found?.sections
    ?.filter(({ people }) => people.length > 0)
    .map(({ people, ...section }) => ({ ...section, data: people }));
  return (
    <>
      <SafeAreaHeader>
        <Search
          autoFocus
          value={text}
          onChangeText={(name) => void search(name)}
          onClear={() => void search("")}
          afterText="取消"
          afterEvent={() => navigation.goBack()}
        />
      </SafeAreaHeader>
      {found?.sections === null && <RetryView onPress={() => void search(found.text)} />}
      {found && sections?.length === 0 && (
        <CustomText style={styles.none}>
          未找到关于“<CustomText style={styles.word}>{found.text}</CustomText>”的人员
        </CustomText>
      )}
      {sections && sections.length > 0 && (
        <SectionList
          sections={sections}
          keyboardShouldPersistTaps="handled"
          stickySectionHeadersEnabled={false}
          renderSectionHeader={({ section: { title, all } }) => (
            <>
              {title && <SectionTitle text={title} />}
              {all && <AllRow wholes={[all]} />}
            </>
          )}
          renderItem={({ item: { key, ...person } }) => <Found key={key} {...person} />}
        />
      )}
      {params.picking && (
        <View style={styles.bar}>
          <PickingBar picking={params.picking} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  none: {
    paddingVertical: getPixel(60),
    fontSize: getPixel(14),
    textAlign: "center",
    color: colors.textSecond,
  },
  word: { fontWeight: "bold", color: colors.title },
  bar: { marginTop: "auto" },
});
