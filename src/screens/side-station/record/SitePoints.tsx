/*
 * Lists the check points of a record in their two stages and lets the user check, change, move,
 * add and delete them. Nothing is held here: the points come in as props, and each change goes out
 * as a function that takes the latest lists and returns only the list it alters. Pages opened from
 * here answer through callbacks, which end in the same few changes.
 */
import { PanelCaption } from "@/components/form";
import { AddLine, askToDelete, PartRow } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import {
  contentsOf,
  isChecked,
  pointText,
  type SitePoint,
  type Stage,
  stages,
} from "../checks/checkContent";
import type { CustomContent } from "../checks/SiteCustomPoint";
import type { SiteFields } from "./siteFields";

type Points = Pick<SiteFields, "readyCheckPoints" | "processCheckPoints">;

/**
 * Leads from a stage to the field that holds its points, so that the changes below needn't tell
 * the two apart.
 */
const listOf = { ready: "readyCheckPoints", process: "processCheckPoints" } as const;

interface Props {
  points: Points;
  /** Works on what is there by then: the pages come back late. */
  change: (change: (points: Points) => Partial<Points>) => void;
}

/** The user's own point as the record keeps it; its stage is the list that it stands in. */
const customPoint = ({ type: _, ...content }: CustomContent): SitePoint => ({
  isCustom: true,
  content: [content],
});

/** What is looked at before and during the work. */
export function SitePoints({ points, change }: Props) {
  const navigation = useNavigation();
  const all = [...points.readyCheckPoints, ...points.processCheckPoints];

  // Array.with makes a copy and leaves the old list as it was. The index must still lie within the
  // list, or it throws a RangeError.
  const put = (stage: Stage, index: number, point: SitePoint) =>
    change((now) => ({ [listOf[stage]]: now[listOf[stage]].with(index, point) }));
  const remove = (stage: Stage, index: number) =>
    change((now) => ({ [listOf[stage]]: now[listOf[stage]].filter((_, at) => at !== index) }));
  // The content's own type picks the list, and customPoint then drops it, since the list already
  // tells the stage.
  const append = (content: CustomContent) =>
    change((now) => {
      const list = listOf[content.type];
      return { [list]: [...now[list], customPoint(content)] };
    });

  const open = (stage: Stage, index: number, point: SitePoint) => {
    // A given point goes to the page that answers its checks, a user's own point to the page that
    // edits its text.
    if (!point.isCustom) {
      const cb = (checked: SitePoint) =>
        put(stage, index, { ...checked, isCustom: false, name: pointText(checked) });
      navigation.navigate("SiteCheckInfo", { check: point, cb }, "root");
      return;
    }
    // A custom point holds a single content, as customPoint builds it.
    const [content] = contentsOf(point);
    navigation.navigate("SiteCustomPoint", {
      item: { ...content, type: stage },
      cb: (changed) => {
        // A changed stage means a move: a point taken from "ready" to "process" leaves the first
        // list and goes to the end of the second.
        if (changed.type === stage) put(stage, index, customPoint(changed));
        else {
          remove(stage, index);
          append(changed);
        }
      },
    });
  };

  const add = () => {
    // Suggests the stage that the work has reached: with no process points it is "ready", from the
    // first one on "process".
    const type = points.processCheckPoints.length > 0 ? "process" : "ready";
    navigation.navigate("SiteCustomPoint", { item: { type }, cb: append });
  };

  return (
    <>
      <PanelCaption title={`施工情况 (${all.filter(isChecked).length}/${all.length})`} />
      {stages.map(({ value: stage, label }) =>
        points[listOf[stage]].map((point, index) => (
          <PartRow
            key={`${stage}${String(index)}`}
            removeLabel="删除检查点"
            text={`【${label}】${pointText(point)}`}
            lines={2}
            state={isChecked(point) ? "已检查" : "未检查"}
            color={isChecked(point) ? colors.green : colors.textHint}
            onPress={() => open(stage, index, point)}
            onDelete={() => askToDelete(() => remove(stage, index))}
          />
        )),
      )}
      <AddLine text="添加" onPress={add} />
    </>
  );
}
