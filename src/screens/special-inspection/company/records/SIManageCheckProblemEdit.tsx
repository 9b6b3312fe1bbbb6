/*
 * Shows a problem's text and pictures and lets its solved state be chosen from a sheet. Nothing is
 * saved here: the caller gets the choice through cb, or runs its own singleEvent from the header.
 */
import { useRef } from "react";
import { ScrollView } from "react-native";
import { ActionSheet, type ActionSheetRef, useHeaderAction } from "@/components/chrome";
import { PanelDetailRow, PanelImageList } from "@/components/detail";
import { PanelDivider, PanelSelect } from "@/components/form";
import type { ScreenProps } from "@/core/navigation/navigation";

const OPEN = "处理中";
const SOLVED = "已解决";

/** A problem, and whether it is solved; the choice is handed back. */
export default function SIManageCheckProblemEdit({
  navigation,
  params: { item, edit = false, cb, singleEvent },
}: ScreenProps<"SIManageCheckProblemEdit">) {
  const { desc, pictures, isResolved } = item.problem;
  const sheet = useRef<ActionSheetRef>(null);
  useHeaderAction(navigation, singleEvent ? "确定" : null, () => singleEvent?.());
  const choose = (index: number) => {
    // The sheet's options are open, solved and cancel, so 2 is cancel and changes nothing.
    if (index > 1) return;
    // Index 1 gives true and index 0 gives false. Reordering the options would change what is
    // handed back.
    cb?.(index === 1);
    navigation.goBack();
  };
  return (
    <ScrollView>
      <PanelDetailRow label="问题描述" value={desc} />
      <PanelImageList files={pictures} />
      <PanelDivider />
      <PanelSelect
        title="解决状态"
        disabled={!edit}
        value={isResolved ? SOLVED : OPEN}
        onPress={() => sheet.current?.show()}
      />
      <ActionSheet ref={sheet} options={[OPEN, SOLVED, "取消"]} cancelIndex={2} onPress={choose} />
    </ScrollView>
  );
}
