/*
 * Shows the checks of an acceptance form and lets them be picked from a library screen, judged in
 * place or edited one at a time. Each of these ways ends in the record's setCheckItems, which
 * takes a function of the current items, so a callback fired later by another screen works on the
 * list as it is then. That call also marks the list as judged.
 */
import { observer } from "mobx-react";
import { PressableText } from "@/components/basic";
import { PanelSlot } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { AddLine } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { withEntry, withNew } from "@/core/utils/lists";
import { JudgedItems } from "@/screens/inspection/JudgedItems";
import type { AcceptForm } from "./AcceptForm";
import type { CheckItem } from "./acceptFields";

/** What was looked at for an acceptance, and whether it passed. */
export const AcceptCheckItems = observer(({ record }: { record: AcceptForm }) => {
  const navigation = useNavigation();
  const { form, scope, setCheckItems } = record;

  const openLibrary = () =>
    navigation.navigate("SelectIssueCheckItems", {
      dangerousEngineerType: form.work?.dangerousEngineerType ?? undefined,
      onChange: (points) => {
        // Picked points enter as passed, so a pick by itself adds no failure.
        const passed = points.map(({ name }) => ({ name, isPass: true }));
        // Matching is by name: a point that is already listed keeps its verdict and isn't doubled.
        setCheckItems((items) => withNew(items, passed, "name"));
      },
    });
  const put = (index: number, item: CheckItem) =>
    setCheckItems((items) => withEntry(items, item, index));
  const edit = (checkItem: CheckItem, checkIndex: number) =>
    navigation.navigate("AddPoint", {
      checkItem,
      checkIndex,
      scope,
      // The spread keeps isMaster and desc, which the callback doesn't pick out; a verdict left
      // open becomes false.
      cb: ({ name, isPass }, index) => put(index, { ...checkItem, name, isPass: isPass === true }),
    });

  return (
    <>
      <PanelSlot title="检查项" required>
        <PressableText textStyle={rowStyles.link} onPress={openLibrary}>
          从隐患库选择
        </PressableText>
      </PanelSlot>
      <JudgedItems
        items={form.checkItems}
        textOf={({ name }) => name ?? ""}
        change={setCheckItems}
        onPress={edit}
      />
      <AddLine text="自定义" onPress={() => edit({ name: "", isPass: false }, -1)} />
    </>
  );
});
