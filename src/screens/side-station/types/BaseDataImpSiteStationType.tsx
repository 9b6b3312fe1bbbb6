/*
 * Shows the library's types with a tick for each chosen one and imports the ticked ones in a
 * single request when the header action is pressed. Rows that are already imported ignore presses,
 * so they can't enter the selection. Confirming with nothing ticked just goes back.
 */
import { useState } from "react";
import { FlatList } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { PanelButtonCell } from "@/components/form";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { showToast } from "@/platform/toast";
import { ChoiceRow } from "@/screens/pickers/ChoiceRow";
import siteTypeStore from "./SiteTypeStore";

/** Takes kinds of watched work over from the system's library. */
export default function BaseDataImpSiteStationType({
  navigation,
  params,
}: ScreenProps<"BaseDataImpSiteStationType">) {
  const { projectId = appStore.projectId } = params;
  const [chosen, setChosen] = useState<ReadonlySet<string>>(new Set());
  const write = useWrite();
  const { data, frame } = useLoad(() => siteTypeStore.getLibrary(projectId), projectId);

  // Copies the set, since React ignores a state update with the same object and the list redraws
  // its rows through `extraData`. `delete` returns false for an id that wasn't there, which is
  // then added: {a, b} becomes {b} on pressing a, and gains a again on the next press.
  const toggle = (id: string) => {
    const next = new Set(chosen);
    if (!next.delete(id)) next.add(id);
    setChosen(next);
  };
  const submit = async () => {
    // In the library's order, whichever was ticked first.
    const ids = (data ?? []).flatMap(({ id }) => (id && chosen.has(id) ? id : []));
    if (ids.length > 0) {
      const send = () => siteTypeStore.importTypes(projectId, ids);
      // A write that fails keeps the screen and its ticks, so the user can try again.
      if (!(await write(send))) return;
      showToast("导入成功");
    }
    navigation.goBack();
  };
  useHeaderAction(navigation, "确定", submit);

  return (
    <TimeLoadingForPage {...frame}>
      <FlatList
        data={data}
        extraData={chosen}
        keyExtractor={({ id }) => id ?? ""}
        ListEmptyComponent={<EmptyView />}
        renderItem={({ item: { id, name, isImport } }) => (
          <ChoiceRow
            text={name}
            mark="round"
            chosen={chosen.has(id ?? "")}
            onPress={() => !isImport && toggle(id ?? "")}
          >
            <PanelButtonCell text={isImport ? "已导入" : "未导入"} color={colors.textHint} />
          </ChoiceRow>
        )}
      />
    </TimeLoadingForPage>
  );
}
