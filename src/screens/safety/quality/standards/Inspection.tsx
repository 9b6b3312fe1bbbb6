/*
 * Walks through a project's tree of quality categories, one level at a time, and opens the check
 * points of a category. CategoryWalk holds the position and reads levels through the callback
 * given here, while the tabs choose the kind of point. If the caller wants points picked, the
 * picker settings travel on to the list and the search.
 */
import { useRef, useState } from "react";
import { useHeaderAction } from "@/components/chrome";
import { CategoryWalk, memoryKeyOf } from "@/components/quality";
import qualityInspectionStore, {
  type QualityCategory,
} from "@/components/quality/QualityInspectionStore";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { firstKind, KindTabs, type PointKind } from "../KindTabs";
import { isOneKind, type PickedPoint } from "../pickedPoints";
import { QualityTree } from "../QualityTree";

/** The check standards of a project by category, to read or to choose check points from. */
export default function Inspection({ navigation, params }: ScreenProps<"Inspection">) {
  const { selectType, checkSelect, projectId = appStore.projectId } = params;
  // Only the project of the session gets a memory key for the walk and the button to configure.
  const isOwn = projectId === appStore.projectId;
  const [type, setType] = useState<PointKind>(firstKind);
  // The walk is built once, so its readLevel would keep seeing the first type if it read the
  // state. The ref gives it the current one.
  const kind = useRef(type);
  const [walk] = useState(
    () =>
      new CategoryWalk({
        projectId,
        memoryKey: isOwn ? memoryKeyOf("inspection") : "",
        readLevel: async (parentId) => {
          const query = { projectId, parentId, type: kind.current };
          const answer = await qualityInspectionStore.getProjectQualityInspectionCategory(query);
          return itemsOf(answer.getProjectQualityInspectionCategory);
        },
        onLost: dealSysError,
      }),
  );

  const handOver = useHandOver(navigation);
  // Whatever is picked on a later screen reaches the caller's checkSelect through handOver.
  // Without a checkSelect the picker carries none, so the later screens get undefined as well.
  const finish = (points: PickedPoint[], pointKind: string) =>
    handOver(() => checkSelect?.(points, pointKind));
  const picker = { selectType, checkSelect: checkSelect && finish };

  // Configuring starts at the category where the walk stands, or at 0 when there are no crumbs
  // yet.
  useHeaderAction(navigation, isOwn && appStore.getAuth("P_2800") ? "配置" : null, () =>
    navigation.push("InspectDeploy", { categoryId: walk.crumbs.at(-1)?.id ?? "0", type }),
  );
  const open = (category: QualityCategory) => {
    // The first crumb is left out of the heading: crumbs 全部, 主体结构 and the category 钢筋 give
    // 主体结构-钢筋.
    const names = [...walk.crumbs.slice(1), category].map(({ name }) => name);
    navigation.push("InspectionList", {
      ...picker,
      heading: names.join("-"),
      projectId,
      category,
      type,
    });
  };
  const search = () =>
    navigation.push("SearchInspection", {
      ...picker,
      qualityType: "Inspection",
      inspectionType: type,
      projectId,
    });
  return (
    <QualityTree walk={walk} onSearch={search} onOpen={open}>
      {!isOneKind(params) && (
        <KindTabs
          kind={type}
          onKind={(next) => {
            // The ref must be set before reload, or the level would be read for the previous kind.
            kind.current = next;
            setType(next);
            walk.reload();
          }}
        />
      )}
    </QualityTree>
  );
}
