/*
 * Edits one check point of a patrol and hands it back through the caller's callback. The presence
 * of typeList decides between quality and safety, and with it the default type, the source of the
 * suggested names and the kind of recent entries searched. Suggestions come from two sides, a
 * search by text and a list of known names loaded on opening, but neither is required: a name can
 * simply be typed.
 */
import { observer } from "mobx-react";
import { useEffect, useState } from "react";
import { CustomText } from "@/components/basic";
import { PanelRadio, PanelSlot, passedOrNot } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import qualityStore from "@/components/quality/QualityInspectionStore";
import { EditorPage, passes, Suggested } from "@/components/record";
import pStore, { type HiddenDanger } from "@/components/record/PStore";
import { useForm } from "@/components/record/useForm";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { projectScope } from "@/core/session/scope";
import type { CheckPoint } from "./safetyCheck";

type Named = { name: string | null } | null;
/**
 * A missing name becomes an empty string, so the suggestions are always plain strings.
 */
const namesOf = (list: readonly Named[] | null) => itemsOf(list).map(({ name }) => name ?? "");

/** The check points of a danger library. */
const dangerPoints = (dangers: readonly HiddenDanger[]) =>
  dangers
    .flatMap((danger) => itemsOf(danger.checkItems))
    .flatMap((item) => namesOf(item.checkPoints));

/** One check point: what was looked at, and whether it passed. */
function AddPoint({ navigation, params }: ScreenProps<"AddPoint">) {
  // Without a scope from the caller, the current project's is used; checkIndex is not read here,
  // only given back so that the caller knows which point it was.
  const { checkItem, checkIndex, typeList, scope = projectScope(), cb } = params;
  const { projectId } = scope;
  // Starts from a copy of the caller's point. Anything but true counts as not passed, so a point
  // not yet judged starts as failed. For quality an empty type becomes "Material"; for safety
  // nothing is added.
  const [point, change] = useForm<CheckPoint>(navigation, {
    ...checkItem,
    isPass: checkItem.isPass === true,
    ...(typeList && { type: checkItem.type || "Material" }),
  });
  const name = point.name ?? "";
  const rename = (text: string) => change({ name: text });

  // Points that were chosen from the quality library have their kind, and their name, already.
  const wantsQuality = typeList !== undefined && !checkItem.type;
  // Stays empty for safety points, whose names are read from the store while rendering.
  const [qualityPoints, setQualityPoints] = useState<string[]>([]);
  // Depends on projectId and not on scope, because the default scope is worked out anew on every
  // render.
  useEffect(() => {
    // Only safety points need the danger library. A failure is swallowed, since it costs no more
    // than the suggestions.
    if (!typeList) pStore.haveHiddenDangers(projectId).catch(() => {});
    if (!wantsQuality) return;
    qualityStore
      .getProjectQualityInspectionList({ projectId, pointId: "", type: "Material" })
      .then((answer) => setQualityPoints(namesOf(answer.getProjectQualityInspectionList)))
      .catch(() => {});
  }, [projectId, typeList, wantsQuality]);

  // Keeps the recent names of the two sorts of patrol apart in the search.
  const kind = typeList ? "PatrolQualityCheckPoint" : "PatrolSafetyCheckPoint";
  const submit = () => {
    // An empty name ends it here: the caller hears nothing and the page stays open.
    if (!passes([[!name, "请输入检查点名称!"]])) return;
    // The caller gets the point before the page closes, so its data is up to date when it shows
    // again.
    cb(point, checkIndex);
    navigation.goBack();
  };

  return (
    <EditorPage text="确定" onSubmit={submit}>
      <Suggested
        text={name}
        onChange={rename}
        search={(text) => pStore.searchRecentPatrolByKey(text, kind, scope)}
        known={typeList ? qualityPoints : dangerPoints(pStore.hiddenDangers)}
      >
        {(events) => (
          <PanelSlot {...events} title="检查点" required multiline value={name}>
            {point.item ? <CustomText style={rowStyles.title}>【{point.item}】</CustomText> : null}
          </PanelSlot>
        )}
      </Suggested>
      <PanelRadio
        title="检查结果"
        radioOptions={passedOrNot}
        value={point.isPass}
        change={(isPass) => change({ isPass })}
      />
    </EditorPage>
  );
}

/**
 * Observed because the render reads the danger list straight from the store, where it may arrive
 * after the page has opened.
 */
export default observer(AddPoint);
