/*
 * Shows the check points of a works form in two tabs, where they can be added, edited, judged or
 * cleared. They stay in one list on the record, the tabs only filter it, and changes to it go
 * through setPoints.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { Tabs } from "@/components/chrome";
import { PanelCaption } from "@/components/form";
import { AddLine, askFirst } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { withEntry, withNew } from "@/core/utils/lists";
import { JudgedItems } from "../JudgedItems";
import type { WorksForm } from "./WorksForm";
import { type CheckPoint, unjudged } from "./worksFields";

const groups = ["主控项", "一般项"];

/** What is checked of the works: main-control items and the others, each with its result. */
export const CheckPoints = observer(({ record }: { record: WorksForm }) => {
  const navigation = useNavigation();
  const [isShown, setShown] = useState(true);
  const [group, setGroup] = useState(0);
  const { form, scope, setPoints } = record;
  // Only true counts as main control. A point whose isMaster is null or undefined falls in the
  // second tab, so none is lost between the two.
  const isIn = (at: number) => (point: CheckPoint) => (point.isMaster === true) === (at === 0);

  const toggle = (on: boolean) => {
    // An empty list is closed without a question. With points in it, the section stays open until
    // the clearing is confirmed.
    if (on || form.checkItems.length === 0) {
      setShown(on);
      return;
    }
    const clear = () => {
      setPoints(() => []);
      setShown(false);
    };
    askFirst("是否清除已添加的检查项?", clear, "确定");
  };
  // The list is read when the point comes back and not when its page opens. The add line passes
  // -1, as its point has no place in the list yet.
  const put = (index: number, point: CheckPoint) =>
    setPoints((points) => withEntry(points, point, index));
  const edit = (point: CheckPoint, index: number) =>
    navigation.navigate("AcceptManualPoint", {
      form: point,
      projectId: scope.projectId,
      cb: (changed) => put(index, changed),
    });
  const openLibrary = () =>
    navigation.navigate("Inspection", {
      projectId: scope.projectId,
      selectType: ["select"],
      checkSelect: (chosen) => setPoints((points) => withNew(points, chosen.map(unjudged), "name")),
    });
  const caption = (name: string, at: number) => {
    const points = form.checkItems.filter(isIn(at));
    // A verdict of false counts as done too: points judged true, false and null show as 2/3.
    const done = points.filter(({ isPass }) => typeof isPass === "boolean");
    return `${name}(${done.length}/${points.length})`;
  };

  return (
    <>
      <PanelCaption
        title="检查项"
        switch
        value={isShown}
        onValueChange={toggle}
        add
        addText="从标准选择"
        onPress={openLibrary}
      />
      {isShown && (
        <>
          <Tabs tab={groups.map(caption)} onPress={setGroup} />
          <JudgedItems
            items={form.checkItems}
            isShown={isIn(group)}
            textOf={({ name }, index) => `${index + 1}. ${name}`}
            change={setPoints}
            onPress={edit}
          />
          <AddLine
            text="添加"
            onPress={() => edit({ name: "", isMaster: group === 0, isPass: null, desc: "" }, -1)}
          />
        </>
      )}
    </>
  );
});
