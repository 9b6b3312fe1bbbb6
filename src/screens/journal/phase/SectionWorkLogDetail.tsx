/*
 * Takes an approver's opinion or shows one already given, depending on `params.type`. When
 * writing, the header action hands the typed text to the opener's callback, which does the
 * sending, and the page closes once that succeeds. When reading, the document passed in the params
 * is laid out in rows, with no load of its own.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomInput } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { SectionStatusMap } from "@/components/maps";
import { useForm } from "@/components/record/useForm";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import type { PhaseWorkDoc } from "./PhaseWorkDocStore";

/** An approver's opinion on a document: written, or read. */
export default function SectionWorkLogDetail({
  navigation,
  params,
}: ScreenProps<"SectionWorkLogDetail">) {
  // `type` decides which other param exists: `cb` comes only with "content" and `detail` only with
  // "view", so the two can't be swapped without a type error.
  return params.type === "content" ? (
    <OpinionInput navigation={navigation} confirm={params.cb} />
  ) : (
    <AuditRecord doc={params.detail} />
  );
}

interface InputProps {
  navigation: Navigation;
  /** Resolves with false when the opinion couldn't be sent. */
  confirm: (text: string) => Promise<boolean>;
}

function OpinionInput({ navigation, confirm }: InputProps) {
  const [text, setText] = useForm<string>(navigation, "");
  // The page waits for the answer before it goes back. If it left at once, a failed send would
  // lose the typed text; on false the text stays and can be sent again.
  useHeaderAction(navigation, "确定", async () => {
    if (await confirm(text)) navigation.goBack();
  });
  return (
    <View style={styles.page}>
      <CustomInput
        autoFocus
        multiline
        accessibilityLabel="审核意见"
        placeholder="请输入"
        value={text}
        style={styles.input}
        onChangeText={setText}
      />
    </View>
  );
}

/**
 * Label and color are both looked up by `status` in the same map, so a new status needs its entry
 * there to be shown properly. The rows show the document as the opener had loaded it.
 */
const AuditRecord = ({ doc }: { doc: PhaseWorkDoc }) => (
  <ScrollView style={styles.record}>
    <PanelDetailRow label="审核人" value={doc.approveMember?.name} />
    <PanelDetailRow label="审核时间" value={doc.approveTime} />
    <PanelDetailRow
      label="审核结果"
      value={getListLabel(doc.status, SectionStatusMap)}
      stateColor={getListColor(doc.status, SectionStatusMap)}
    />
    <PanelDetailRow label="审核意见" value={doc.remark} />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  record: { flex: 1, backgroundColor: colors.page },
  input: {
    flex: 1,
    padding: getPixel(20),
    fontSize: getPixel(16),
    textAlignVertical: "top",
    color: colors.text,
  },
});
