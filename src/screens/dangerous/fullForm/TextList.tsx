/*
 * Shows a list of texts with numbers and lets the user add, rewrite and delete entries. It holds
 * no state: each change builds a new array for onChange, and shows only when the caller passes
 * that array back as texts. Writing happens on a separate page that returns the text through a
 * callback.
 */
import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon, IconButton } from "@/components/basic";
import { PanelCaption, PanelDivider } from "@/components/form";
import { askToDelete } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  title: string;
  /** Of the page on which an entry is written. */
  pageTitle: string;
  placeholder: string;
  texts: readonly string[];
  onChange: (texts: readonly string[]) => void;
}

/** Numbered texts; a press on one rewrites it. */
export function TextList({ title, pageTitle, placeholder, texts, onChange }: Props) {
  // Taken from context, so the component can sit in a form without being handed the navigation.
  const navigation = useNavigation();
  // Adding appends the returned text, rewriting puts it at the index of the pressed row. Entries
  // are known by position alone: deleting the first of two makes the second number 1, and equal
  // texts stay separate entries. The callbacks build on the texts of the render in which the page
  // was opened.
  const write = (value: string, onPress: (text: string) => void) =>
    navigation.navigate("CommonPage", {
      title: pageTitle,
      type: "inputSingleType",
      placeholder,
      value,
      onPress,
    });
  return (
    <>
      <PanelDivider />
      <PanelCaption
        title={title}
        add
        onPress={() => write("", (text) => onChange([...texts, text]))}
      />
      {texts.map((text, index) => (
        <Pressable
          key={String(index)}
          accessibilityRole="button"
          style={styles.row}
          onPress={() => write(text, (next) => onChange(texts.with(index, next)))}
        >
          <IconButton
            name="s_renwuguangchang_yichuguanlian"
            label={`删除${title}`}
            size={getPixel(19)}
            color={colors.red}
            onPress={() => askToDelete(() => onChange(texts.filter((_, at) => at !== index)))}
          />
          <CustomText selectable={false} style={styles.text}>
            {index + 1}. {text}
          </CustomText>
          <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
        </Pressable>
      ))}
    </>
  );
}

/**
 * The text takes the room between the two icons and may wrap, so the row has a minimum height and
 * not a fixed one.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: getPixel(48),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(10),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  text: { flex: 1, fontSize: getPixel(15), lineHeight: getPixel(21), color: colors.title },
});
