import { PanelCaption } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import { RemovableRow } from "./RemovableRow";

interface Props {
  title: string;
  texts: readonly string[];
  onChange: (texts: string[]) => void;
  /** The page on which one of them is typed. */
  pageTitle: string;
  placeholder: string;
}

/** Short texts of a form, each typed on a page of its own. */
export function TextList({ title, texts, onChange, pageTitle, placeholder }: Props) {
  const navigation = useNavigation();
  const type = (value: string, onPress: (text: string) => void) =>
    navigation.navigate("CommonPage", {
      type: "inputSingleType",
      title: pageTitle,
      placeholder,
      value,
      onPress,
    });
  return (
    <>
      <PanelCaption
        title={title}
        unBold
        add
        onPress={() => type("", (text) => onChange([...texts, text]))}
      />
      {texts.map((text, index) => (
        <RemovableRow
          // biome-ignore lint/suspicious/noArrayIndexKey: a text may be there twice
          key={index}
          text={text}
          onPress={() => type(text, (changed) => onChange(texts.with(index, changed)))}
          onRemove={() => onChange(texts.toSpliced(index, 1))}
        />
      ))}
    </>
  );
}
