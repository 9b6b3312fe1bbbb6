import { ScrollView } from "react-native";
import { PanelDivider } from "@/components/form";
import { AuxiliaryTip } from "@/components/list";
import { LocalLoading, useLoad } from "@/components/loading";
import qualityInspectionStore from "@/components/quality/QualityInspectionStore";
import { itemsOf } from "@/core/data/graphql";
import { furtherPoints } from "./furtherPoints";
import { PointGroup } from "./PointGroup";
import { type Choice, PointRow } from "./PointRow";

interface Props {
  projectId: string;
  funType: string;
  keyword: string;
  choice?: Choice;
}

/** What bears a keyword: pieces of work with their check points, and further points. */
export function KeywordResults({ projectId, funType, keyword, choice }: Props) {
  const { data, reload, ...state } = useLoad(async () => {
    const query = { projectId, funType, name: keyword };
    const answer = await qualityInspectionStore.searchInspectInGlobal(query);
    const nodes = itemsOf(answer.getStandardProjectBreakdownEngineers);
    const points = itemsOf(answer.getProjectQualityInspectionsByName);
    return { nodes, points: furtherPoints(nodes, points) };
  }, keyword);
  const { nodes = [], points = [] } = data ?? {};
  return (
    <LocalLoading {...state} reload={reload}>
      {nodes.length + points.length === 0 ? (
        <AuxiliaryTip text={keyword} />
      ) : (
        <ScrollView>
          {nodes.map((node) => (
            <PointGroup
              key={node.id}
              title={node.name ?? ""}
              points={itemsOf(node.qualityList)}
              choice={choice}
            />
          ))}
          <PanelDivider />
          {points.map((point) => (
            <PointRow key={point.id} point={point} choice={choice} lines={2} />
          ))}
        </ScrollView>
      )}
    </LocalLoading>
  );
}
