/*
 * Shows one judged content, either as a form or as plain rows, depending on `type`. The form works
 * on a copy held by `useForm`, and the caller sees nothing of it until "确定" is pressed, which
 * hands the content to `cb` and goes back. The deduction is offered or shown just for a content
 * whose result is "NotPass".
 */
import { ScrollView, StyleSheet } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { PanelDetailRow, PanelImageList } from "@/components/detail";
import { PanelInput, PanelTextArea } from "@/components/form";
import { PanelMultiImage, photoList } from "@/components/media";
import { FormScroll, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import type { ItemContent } from "./tree";
import type { ContentParams } from "./treePages";

type Props = ScreenProps<"ProjectSICheckInfoEditDetail" | "SIManageCheckInfoEditDetail">;

/** What was found of one content: the deduction, the description and the pictures. */
export default function ContentPage({ navigation, params }: Props) {
  const { current, type, cb } = params;
  return type === "edit" ? (
    <EditContent navigation={navigation} current={current} cb={cb} />
  ) : (
    <ReadContent content={current} />
  );
}

type EditProps = Pick<ContentParams, "current" | "cb"> & { navigation: Navigation };

function EditContent({ navigation, current, cb }: EditProps) {
  // The deduction is held twice: `typed` is the text in the field and `points` the number. Text
  // such as "1." would lose its dot if the field were drawn from the number. Zero points start as
  // an empty field, so the placeholder shows. Taking `typed` out here also keeps it out of the
  // content that is handed back.
  const [{ typed, ...content }, change] = useForm(navigation, {
    ...current,
    /** The deduction as it was typed. */
    typed: String(current.points || ""),
  });
  const most = current.originPoints;
  const pictures = content.pictures ?? [];
  /** Works on the pictures that are there by then: uploads end late. */
  const setPictures = (next: (now: typeof pictures) => typeof pictures) =>
    change((now) => ({ pictures: next(now.pictures ?? []) }));

  // Caps the deduction at `most`. With a limit of 5, typing 8 gives the text "5" and 5 points; an
  // empty field gives 0 points. The null check comes first because `8 > null` is true in
  // JavaScript, and the field would then read "null".
  const typePoints = (entered: string) => {
    const isTooMuch = most !== undefined && most !== null && Number(entered) > most;
    const text = isTooMuch ? String(most) : entered;
    change({ typed: text, points: Number(text) || 0 });
  };
  // If `passes()` returns false, the page stays open and nothing is handed over. Otherwise missing
  // points become 0, and `cb` gets the content before the page closes.
  useHeaderAction(navigation, "确定", () => {
    if (!passes()) return;
    cb?.({ ...content, points: content.points || 0 });
    navigation.goBack();
  });
  return (
    <FormScroll>
      {content.resultType === "NotPass" && (
        <PanelInput
          title="扣分"
          numeric="float"
          placeholder={most ? `最多${most}分` : "请输入"}
          value={typed}
          onChangeText={typePoints}
        />
      )}
      <PanelTextArea
        title="现场描述"
        placeholder="请输入"
        value={content.desc}
        onChangeText={(desc) => change({ desc })}
      />
      <PanelMultiImage title="现场图片" hideInput {...photoList(pictures, setPictures)} />
    </FormScroll>
  );
}

/**
 * Empty values read "无". When there are pictures, their row keeps just the label, since the list
 * below shows them.
 */
const ReadContent = ({ content }: { content: ItemContent }) => (
  <ScrollView style={styles.page}>
    {content.resultType === "NotPass" && (
      <PanelDetailRow label="扣分" value={String(content.points || 0)} />
    )}
    <PanelDetailRow label="现场描述" value={content.desc || "无"} />
    <PanelDetailRow label="现场图片" value={content.pictures?.length ? "" : "无"} />
    <PanelImageList files={content.pictures} hasLabel />
  </ScrollView>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
