import { useState } from "react";
import { ScrollView } from "react-native";
import { EmptyView, LocalLoading, useLoad } from "@/components/loading";
import { type ChosenCategory, QualityCategoryPicker } from "@/components/quality";
import qualityInspectionStore, {
  type QualityPoint,
} from "@/components/quality/QualityInspectionStore";
import { itemsOf } from "@/core/data/graphql";
import { PointGroup } from "./PointGroup";
import type { Choice } from "./PointRow";

interface Props {
  projectId: string;
  type: string;
  engineerName: string;
  choice?: Choice;
}

const noPoints: QualityPoint[] = [];

/** The check points of a category, main-control items first. */
export function CategoryPoints({ projectId, type, engineerName, choice }: Props) {
  const [category, setCategory] = useState<ChosenCategory>({});
  const { id: pointId } = category;
  const { data, reload, ...state } = useLoad(async () => {
    if (!pointId) return noPoints;
    const query = { projectId, type, pointId, name: "" };
    const answer = await qualityInspectionStore.getProjectQualityInspectionList(query);
    return itemsOf(answer.getProjectQualityInspectionList);
  }, pointId ?? "");
  const points = data ?? noPoints;
  return (
    <>
      <QualityCategoryPicker
        projectId={projectId}
        engineerName={engineerName}
        local={false}
        onSelect={setCategory}
      />
      <LocalLoading {...state} reload={reload}>
        {points.length === 0 ? (
          <EmptyView text={pointId ? "暂无匹配数据" : "暂无内容, 请选择节点"} />
        ) : (
          <ScrollView key={pointId}>
            <PointGroup
              opened
              title="主控项"
              points={points.filter(({ isMaster }) => isMaster)}
              choice={choice}
            />
            <PointGroup
              opened
              title="一般项"
              points={points.filter(({ isMaster }) => !isMaster)}
              choice={choice}
            />
          </ScrollView>
        )}
      </LocalLoading>
    </>
  );
}
