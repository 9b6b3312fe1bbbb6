/*
 * Builds two bars from the same buttons: one that has an auditor chosen before a journal is handed
 * over, and a plain row of one or two answers. CommitBar keeps the choice in its own state, and
 * its submit button is the ActionBar declared further down.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomButton, CustomButtonBorder } from "@/components/basic";
import { PanelSelect } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";

interface CommitProps {
  projectId: string;
  logType: string;
  commit: (auditorId: string) => void;
}

/** Hands a journal on to whom its writer chooses. */
export function CommitBar({ projectId, logType, commit }: CommitProps) {
  const navigation = useNavigation();
  // Undefined until somebody is chosen; until then submitting shows a toast and commit isn't
  // called.
  const [auditor, setAuditor] = useState<{ id: string; name: string }>();
  // The setter itself goes along as the callback, so whatever the selection screen passes to cb
  // becomes the auditor here.
  const choose = () =>
    navigation.navigate("SelectAuditor", {
      projectId,
      logType,
      auditorId: auditor?.id,
      cb: setAuditor,
    });
  return (
    <>
      <PanelSelect title="审核人" value={auditor?.name} onPress={choose} />
      <ActionBar
        text="提交"
        onPress={() => (auditor ? commit(auditor.id) : showToast("请选择审批人"))}
      />
    </>
  );
}

interface ActionProps {
  text: string;
  onPress: () => void;
  /** The other answer, outlined in front. */
  refusal?: { text: string; onPress: () => void };
}

export const ActionBar = ({ text, onPress, refusal }: ActionProps) => (
  <View style={styles.bar}>
    {refusal && (
      <CustomButtonBorder
        text={refusal.text}
        containerStyle={styles.button}
        onPress={refusal.onPress}
      />
    )}
    <CustomButton text={text} containerStyle={styles.button} onPress={onPress} />
  </View>
);

/**
 * With flex 1 two buttons share the row equally, and a single one fills it.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(10),
    backgroundColor: colors.white,
  },
  button: { flex: 1, width: "auto" },
});
