/*
 * Lists the check points of the category picked at the top, in a main-control section and a
 * general one. Picking a category changes the id that useLoad is given beside its loader, and the
 * new answer is split by isMain. PointSections takes the same id as its React key, so sections
 * folded under one category start open again under the next.
 */
import { useState } from "react";
import { EmptyView, LocalLoading, useLoad } from "@/components/loading";
import { type ChosenCategory, QualityCategoryPicker } from "@/components/quality";
import qualityInspectionStore, {
  type QualityPoint,
} from "@/components/quality/QualityInspectionStore";
import { itemsOf } from "@/core/data/graphql";
import type { Choice } from "./PointRow";
import { PointSections } from "./PointSections";

interface Props {
  projectId: string;
  type: string;
  engineerName: string;
  choice?: Choice;
}

const noPoints: QualityPoint[] = [];
/**
 * Null or missing isMaster puts a point among the general items, so each point lands in exactly
 * one section.
 */
const isMain = ({ isMaster }: QualityPoint) => isMaster === true;

/** The check points of a category, main-control items first. */
export function CategoryPoints({ projectId, type, engineerName, choice }: Props) {
  const [category, setCategory] = useState<ChosenCategory>({});
  const { id: pointId } = category;
  const { data, frame } = useLoad(async () => {
    // No category is picked at first, so the request is skipped and the text asks for a pick.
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
      <LocalLoading {...frame}>
        {points.length === 0 ? (
          <EmptyView text={pointId ? "暂无匹配数据" : "暂无内容, 请选择节点"} />
        ) : (
          <PointSections
            key={pointId}
            opened
            sections={[
              { key: "master", title: "主控项", points: points.filter(isMain) },
              { key: "general", title: "一般项", points: points.filter((point) => !isMain(point)) },
            ]}
            choice={choice}
          />
        )}
      </LocalLoading>
    </>
  );
}
