/*
 * Lets the user mark check points found by PointFinder and hands a copy of the selection to cb
 * from the header button. Unlike in InspectInGlobal, a tap in single mode doesn't close the
 * screen.
 */
import { useState } from "react";
import { useHeaderAction } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import appStore from "@/core/session/AppStore";
import { toggled } from "../toggled";
import { PointFinder } from "./PointFinder";
import { type ChosenPoint, PointRow } from "./PointRow";

/** Chooses one or several check points of a category. */
export default function InspectInPoint({ navigation, params }: ScreenProps<"InspectInPoint">) {
  const { projectId = appStore.projectId, type = "", selectMode, cb } = params;
  const [selected, setSelected] = useState<readonly ChosenPoint[]>([]);
  const handOver = useHandOver(navigation);
  useHeaderAction(navigation, "确定", () => handOver(() => cb([...selected])));

  const toggle = (point: ChosenPoint) => {
    // Outside "mul" mode other points are dropped first. With A selected, a tap on B leaves
    // toggled an empty list, and a tap on A leaves it [A].
    const kept = selected.filter(({ id }) => selectMode === "mul" || id === point.id);
    setSelected(toggled(kept, point));
  };
  return (
    <PointFinder
      projectId={projectId}
      type={type}
      emptyText="暂无数据"
      renderPoint={(point) => <PointRow point={point} choice={{ selected, toggle }} />}
    />
  );
}
