import { PressableText } from "@/components/basic";
import { PanelSlot } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { AddLine } from "@/components/record";
import { loadChoices } from "@/components/record/loadChoices";
import { useNavigation } from "@/core/navigation/context";
import type { ProjectScope } from "@/core/session/scope";
import { withEntry } from "@/core/utils/lists";
import { type DangerName, findDanger } from "@/screens/problems/findDanger";
import { CheckPointRow } from "./CheckPointRow";
import { type CheckPoint, withPicked } from "./safetyCheck";

type Points = readonly CheckPoint[];

interface Props {
  points: Points;
  onChange: (change: (points: Points) => Points) => void;
  /** Whose points can be picked. */
  danger: DangerName;
  scope: ProjectScope;
  /** The way to those points, and to one of the user's own. */
  linkText: string;
  addText: string;
  /** Takes the place of the way to the library while there is nothing to pick from. */
  onMissing?: () => void;
}

/** What was looked at of a danger, and whether it passed. */
export function DangerPoints({ points, onChange, danger, scope, ...props }: Props) {
  const navigation = useNavigation();
  const openLibrary = async () => {
    const hiddenDangers = await loadChoices.ask(() => findDanger(danger, scope.projectId));
    if (hiddenDangers === null) return;
    navigation.navigate("CheckPointAddMore", {
      type: "check",
      hiddenDangers,
      cb: ({ checkPoint }) => {
        const picked = checkPoint.flatMap((group) =>
          group.point.map(({ name, isPass }) => ({ item: group.name, name, isPass })),
        );
        onChange((list) => withPicked(list, picked));
      },
    });
  };
  const edit = (checkItem: CheckPoint, checkIndex: number) =>
    navigation.navigate("AddPoint", {
      checkItem,
      checkIndex,
      scope,
      cb: (point) => onChange((list) => withEntry(list, point, checkIndex)),
    });
  return (
    <>
      <PanelSlot title="检查点" required>
        <PressableText textStyle={rowStyles.link} onPress={props.onMissing ?? openLibrary}>
          {props.linkText}
        </PressableText>
      </PanelSlot>
      {points.map((point, index) => (
        <CheckPointRow
          // biome-ignore lint/suspicious/noArrayIndexKey: points have no id and may repeat
          key={index}
          point={point}
          group={point.item}
          onPress={() => edit(point, index)}
          onDelete={() => onChange((list) => list.filter((_, at) => at !== index))}
        />
      ))}
      <AddLine text={props.addText} onPress={() => edit({ name: "", isPass: false }, -1)} />
    </>
  );
}
