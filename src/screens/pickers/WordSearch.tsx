/*
 * Offers a search field with earlier words below it and reports the word through onSearch; the
 * search itself happens elsewhere. The submit key, the button and a pressed earlier word all lead
 * there. Because the field takes focus at once, the list lets presses through while the keyboard
 * is open.
 */
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, type TextInput, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Search } from "@/components/chrome";
import { EmptyView } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Tags } from "./Tags";

interface Props {
  /** What is in the bar at first. */
  keyword?: string;
  /** What was looked for before. */
  history: readonly string[];
  /** Stands on the button that searches. */
  button: string;
  /**
   * Gets the text as it stands, untrimmed and possibly empty.
   */
  onSearch: (word: string) => void;
}

/** The word to look for elsewhere: typed, or looked for before. */
export function WordSearch({ keyword = "", history, button, onSearch }: Props) {
  const input = useRef<TextInput>(null);
  // The keyword only sets the start; a later change of it doesn't reach the field.
  const [text, setText] = useState(keyword);
  return (
    <View style={styles.page}>
      <Search
        getInputRef={(element) => {
          input.current = element;
        }}
        autoFocus
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => onSearch(text)}
        onClear={() => {
          setText("");
          // Clearing keeps the user typing.
          input.current?.focus();
        }}
        afterText={button}
        afterEvent={() => onSearch(text)}
      />
      {history.length > 0 ? (
        <ScrollView keyboardShouldPersistTaps="handled">
          <CustomText style={styles.title}>搜索历史</CustomText>
          <Tags
            texts={history}
            onPress={(word) => {
              setText(word);
              // Passes the word itself, because text still holds the old value until the next
              // render.
              onSearch(word);
            }}
          />
        </ScrollView>
      ) : (
        <EmptyView text="暂无历史搜索记录" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  title: {
    paddingTop: getPixel(14),
    paddingHorizontal: getPixel(20),
    fontSize: getPixel(15),
    fontWeight: "600",
    color: colors.title,
  },
});
