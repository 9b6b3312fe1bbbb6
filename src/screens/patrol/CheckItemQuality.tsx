/*
 * Shows the quality points of a work face and offers two ways to add more: picking them from the
 * library screen or writing one on the AddPoint screen. Both ways end in the same add step, while
 * edits and deletions address a point by its position. The caller owns the list and receives each
 * change as a function of the current one.
 */
import { PressableText } from "@/components/basic";
import { PanelSlot } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { qualityTypeMap } from "@/components/maps";
import { AddLine } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import type { ProjectScope } from "@/core/session/scope";
import { getListLabel } from "@/core/utils/lists";
import { CheckPointRow } from "./CheckPointRow";
import { type CheckPoint, withPicked } from "./safetyCheck";
import { inTypeOrder } from "./workFace";

type Points = readonly CheckPoint[];

interface Props {
  points: Points;
  scope: ProjectScope;
  onChange: (change: (points: Points) => Points) => void;
}

/** The kinds that a point added by hand may be of. */
const typeList = qualityTypeMap
  .filter(({ value }) => value !== "Other")
  .map(({ value, label }) => ({ value, label }));

/** The quality points of a work face, from the project's library or added by hand. */
export function CheckItemQuality({ points, scope, onChange }: Props) {
  const navigation = useNavigation();
  const add = (more: Points) => onChange((list) => inTypeOrder(withPicked(list, more)));
  const openLibrary = () =>
    navigation.push("Inspection", {
      projectId: scope.projectId,
      selectType: ["chk"],
      // A null or missing result becomes false here, so a point picked without a verdict reads as
      // not passed instead of unchecked.
      checkSelect: (chosen: Points) =>
        add(chosen.map(({ type, name, isPass }) => ({ type, name, isPass: isPass === true }))),
    });
  const edit = (checkItem: CheckPoint, checkIndex: number) =>
    navigation.navigate("AddPoint", {
      typeList,
      scope,
      checkItem,
      checkIndex,
      // The add line passes -1 to mark a new point, while 0 and above replace the point at that
      // position. The sign has to be tested first, because with(-1, point) would overwrite the
      // last point.
      cb: (point) =>
        checkIndex < 0 ? add([point]) : onChange((list) => list.with(checkIndex, point)),
    });
  return (
    <>
      <PanelSlot title="检查点" required>
        <PressableText textStyle={rowStyles.link} onPress={openLibrary}>
          质量库
        </PressableText>
      </PanelSlot>
      {points.map((point, index) => (
        <CheckPointRow
          // biome-ignore lint/suspicious/noArrayIndexKey: points have no id and may repeat
          key={index}
          point={point}
          group={getListLabel(point.type, qualityTypeMap)}
          onPress={() => edit(point, index)}
          onDelete={() => onChange((list) => list.filter((_, at) => at !== index))}
        />
      ))}
      <AddLine text="检查点" onPress={() => edit({ name: "", isPass: false }, -1)} />
    </>
  );
}
