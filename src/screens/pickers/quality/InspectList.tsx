/*
 * Lists check points through PointFinder for reading only: the rows get no choice, so a tap just
 * opens a point's standard. The header button runs the opener's confirm, which is given no points,
 * as nothing can be selected here.
 */
import { useHeaderAction } from "@/components/chrome";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import appStore from "@/core/session/AppStore";
import { PointFinder } from "./PointFinder";
import { PointRow } from "./PointRow";

/** The check points of a category and kind, each leading to its standard. */
export default function InspectList({ navigation, params }: ScreenProps<"InspectList">) {
  const { projectId = appStore.projectId, type = "Material", keyword, confirm } = params;
  const handOver = useHandOver(navigation);
  useHeaderAction(navigation, "确定", () => handOver(confirm));
  return (
    <PointFinder
      projectId={projectId}
      type={type}
      keyword={keyword}
      emptyText="暂无内容"
      renderPoint={(point) => <PointRow point={point} lines={2} />}
    />
  );
}
