/*
 * Lays out a search header without state: the caller holds the text and gets each change through
 * onChange.
 */
import { StyleSheet, type TextInputProps, View } from "react-native";
import { GoBack, SafeAreaHeader, Search } from "@/components/chrome";
import { getPixel } from "@/core/utils/metrics";

/**
 * These two go straight to the search field. The keyboard's submit key therefore calls
 * onSubmitEditing, not onConfirm; to have both search, pass both.
 */
interface Props extends Pick<TextInputProps, "autoFocus" | "onSubmitEditing"> {
  text: string;
  onChange: (text: string) => void;
  /**
   * Called without the text, which the caller already has.
   */
  onConfirm: () => void;
}

/** The top of a page that is all search: the way back, the words, and "确定". */
export const SearchTop = ({ text, onChange, onConfirm, ...input }: Props) => (
  <SafeAreaHeader>
    <View style={styles.row}>
      <GoBack />
      <Search
        {...input}
        containerStyle={styles.search}
        value={text}
        onChangeText={onChange}
        afterText="确定"
        afterEvent={onConfirm}
      />
    </View>
  </SafeAreaHeader>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingLeft: getPixel(12) },
  search: { flex: 1, paddingLeft: getPixel(10) },
});
