/*
 * Edits one safety check: a level, the danger source or dangerous work that it concerns, photos
 * and check points. The level steers the form: General takes a name that is typed or picked from a
 * list, and otherwise a work is picked on another screen, which sets id and name together. useForm
 * holds the state, and submit passes it to cb once the rules are met.
 */
import { observer } from "mobx-react";
import { useEffect } from "react";
import { PanelDivider, PanelOption, PanelSelect } from "@/components/form";
import { DangerInput, EditorPage, passes } from "@/components/record";
import { loadChoices } from "@/components/record/loadChoices";
import pStore from "@/components/record/PStore";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { projectScope } from "@/core/session/scope";
import { showToast } from "@/platform/toast";
import { CheckPhotos } from "./CheckPhotos";
import { DangerPoints } from "./DangerPoints";
import type { ChosenWork } from "./dangerousWork";
import { dangerLevels, newSafetyCheck, safetyCheckRules } from "./safetyCheck";

/** The check of one danger source or dangerous work on a work face. */
function CheckItemSafety({ navigation, params }: ScreenProps<"CheckItemSafety">) {
  const { checkItem, checkItemIndex, isEdit, scope = projectScope(), quickPic, cb } = params;
  const { projectId } = scope;
  const [check, change] = useForm(navigation, checkItem ?? newSafetyCheck());
  const isGeneral = check.hiddenDangerLevel === "General";
  const name = check.hiddenTypeName ?? "";
  // For the General level the name doubles as the id: a source named A is handed on with
  // hiddenTypeId A. This is derived on each render, so it can't fall behind the name, and both the
  // point picker and submit use it.
  const named = isGeneral ? { ...check, hiddenTypeId: name } : check;

  useEffect(() => {
    // Loads the sources ahead of time. A failure can be ignored, because chooseSource asks again
    // before it opens the list.
    pStore.haveHiddenDangers(projectId).catch(() => {});
  }, [projectId]);

  const chooseLevel = (hiddenDangerLevel: string) => {
    // What was chosen belongs to the level before.
    if (hiddenDangerLevel !== check.hiddenDangerLevel)
      change({ hiddenDangerLevel, hiddenTypeId: "", hiddenTypeName: "" });
  };

  const chooseSource = async () => {
    // The list opens only after a truthy answer, since pStore.hiddenDangers is read right below as
    // its datasource.
    if (!(await loadChoices(() => pStore.haveHiddenDangers(projectId)))) return;
    navigation.navigate("CheckItemSafetySelect", {
      title: "选择危险源",
      type: "selectSingleType",
      value: name,
      label: "name",
      idField: "name",
      datasource: pStore.hiddenDangers,
      onPress: (danger: { name?: string | null }) => change({ hiddenTypeName: danger.name }),
    });
  };

  const chooseWork = () => {
    // With no level chosen isGeneral is false, so the row for works is already on screen and can
    // be pressed too early.
    if (!check.hiddenDangerLevel) {
      showToast("请选择隐患级别");
      return;
    }
    navigation.push("SelectEngineer", {
      value: check.hiddenTypeId,
      projectId,
      confirm: ({ engineer, label }: ChosenWork) =>
        change({ hiddenTypeId: engineer.id, hiddenTypeName: label }),
    });
  };

  const submit = () => {
    // The rules see check, whose hiddenTypeId can still be empty for General; the copy passed to
    // cb has it filled in.
    if (!passes(safetyCheckRules(check))) return;
    cb(named, checkItemIndex);
    // Without isEdit the page stays open after cb, and leaving it is up to the caller.
    if (isEdit) navigation.goBack();
  };

  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelOption
        title="隐患级别"
        required
        options={dangerLevels}
        value={check.hiddenDangerLevel}
        onChoose={chooseLevel}
      />
      {isGeneral ? (
        <DangerInput
          value={name}
          onChange={(hiddenTypeName) => change({ hiddenTypeName })}
          search={(text) => pStore.searchRecentPatrolByKey(text, "PatrolHiddenType", scope)}
          choose={chooseSource}
        />
      ) : (
        <PanelSelect title="危险源类型" required value={name} onPress={chooseWork} />
      )}
      <PanelDivider />
      <CheckPhotos
        photos={check.photos}
        quickPic={quickPic}
        onChange={(next) => change((now) => ({ photos: next(now.photos) }))}
      />
      <DangerPoints
        points={check.point}
        onChange={(next) => change((now) => ({ point: next(now.point) }))}
        danger={named}
        scope={scope}
        linkText={isGeneral ? "隐患库" : "请选择"}
        addText="检查点"
      />
    </EditorPage>
  );
}

export default observer(CheckItemSafety);
