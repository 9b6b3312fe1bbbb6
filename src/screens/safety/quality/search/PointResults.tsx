/*
 * Shows the check points found by a word, one kind at a time. The page itself is PointPage; this
 * component supplies the points, the kind and the ways back, and passes the route's parameters on
 * as the picker's.
 */
import { useState } from "react";
import { useLoad } from "@/components/loading";
import { ProjectTypesMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getListLabel } from "@/core/utils/lists";
import { firstKind } from "../KindTabs";
import { PointPage } from "../PointPage";
import qualityStore from "../QualityStore";

/** The check points of one kind that bear a word. */
export function PointResults({ navigation, params }: ScreenProps<"SearchInspectionResult">) {
  const { projectId, name, inspectionType = firstKind } = params;
  // The route only gives the kind to begin with; afterwards the tabs decide.
  const [kind, setKind] = useState(inspectionType);
  // The kind goes along as a second argument because the answer depends on it.
  const { data, frame } = useLoad(
    () => qualityStore.getProjectQualityInspectionList({ projectId, name, inspectionType: kind }),
    kind,
  );
  /** The search below keeps the word, to be changed there. */
  const searchAgain = () => navigation.goBack();
  return (
    <PointPage
      picker={params}
      kind={kind}
      onKind={setKind}
      heading={getListLabel(data?.funType, ProjectTypesMap) ?? ""}
      points={data?.list}
      frame={frame}
      emptyText="暂无匹配搜索项"
      value={name}
      onSearch={searchAgain}
      onClear={searchAgain}
      onBack={params.goBack}
    />
  );
}
