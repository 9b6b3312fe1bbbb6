/*
 * Renders a list of checked things as rows with a pass-or-fail choice and a remove button, while
 * the list itself stays with the caller. Both edits go out through change as a function from the
 * current list to a new one, so nothing is altered in place. Items are addressed by their position
 * in the full list, also when isShown hides some of them.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, RemoveButton, rowActions } from "@/components/basic";
import { PanelNothing, passedOrNot } from "@/components/form";
import { RadioOptions } from "@/components/form/RadioOptions";
import { rowStyles } from "@/components/form/rowStyles";
import { askFirst } from "@/components/record";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Judged {
  isPass?: boolean | null;
}

interface Props<Item extends Judged> {
  items: readonly Item[];
  /**
   * Left out, the whole list is shown.
   */
  isShown?: (item: Item) => boolean;
  /**
   * The index is the place in the full list, not among the visible rows.
   */
  textOf: (item: Item, index: number) => string;
  /** Works on what is there by then: the pages of the items come back late. */
  change: (next: (items: readonly Item[]) => readonly Item[]) => void;
  onPress: (item: Item, index: number) => void;
}

/** What is looked at for an acceptance, each with its result. */
export function JudgedItems<Item extends Judged>({
  items,
  isShown,
  textOf,
  ...props
}: Props<Item>) {
  const { change, onPress } = props;
  // Positions are noted before filtering, because change works on the full list. With A, B and C
  // and B hidden, C is the second row but keeps index 2, so removing it drops C and not B.
  const shown = items.map((item, index) => ({ item, index }));
  const rows = isShown ? shown.filter(({ item }) => isShown(item)) : shown;
  // Also reached when there are items but isShown hides them all.
  if (rows.length === 0) return <PanelNothing />;
  return rows.map(({ item, index }) => {
    // Runs only after the user has confirmed, on the list as it is by then.
    const remove = () => change((now) => now.filter((_, at) => at !== index));
    const askToRemove = () => askFirst("是否删除此检查项？", remove, "确定");
    return (
      <View key={index} style={[rowStyles.frame, styles.item]}>
        <Pressable
          accessibilityRole="button"
          style={styles.line}
          onPress={() => onPress(item, index)}
          {...rowActions({ 删除检查项: askToRemove })}
        >
          <RemoveButton label="删除检查项" onPress={askToRemove} />
          <CustomText selectable={false} style={styles.text}>
            {textOf(item, index)}
          </CustomText>
        </Pressable>
        <RadioOptions
          label={textOf(item, index)}
          radioOptions={passedOrNot}
          value={item.isPass}
          change={(isPass) => change((now) => now.with(index, { ...item, isPass }))}
          style={styles.results}
        />
      </View>
    );
  });
}

const styles = StyleSheet.create({
  item: { paddingVertical: getPixel(10) },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  text: { flex: 1, fontSize: getPixel(15), lineHeight: getPixel(21), color: colors.title },
  results: { justifyContent: "flex-end", minHeight: getPixel(50), marginBottom: getPixel(-6) },
});
