/*
 * Searches a project's check points by keyword and shows two kinds of hits: pieces of work, each a
 * foldable section with its own points, and points found by their own name. furtherPoints keeps
 * the second kind free of categories that the first already covers.
 */
import { AuxiliaryTip } from "@/components/list";
import { LocalLoading, useLoad } from "@/components/loading";
import qualityInspectionStore from "@/components/quality/QualityInspectionStore";
import { itemsOf } from "@/core/data/graphql";
import { furtherPoints } from "./furtherPoints";
import type { Choice } from "./PointRow";
import { PointSections } from "./PointSections";

interface Props {
  projectId: string;
  funType: string;
  keyword: string;
  /** Whether the pieces of work show their points at first. */
  opened?: boolean;
  choice?: Choice;
}

/** What bears a keyword: pieces of work with their check points, and further points. */
export function KeywordResults({ projectId, funType, keyword, opened, choice }: Props) {
  // The keyword is passed beside the loader and is also the React key of PointSections, so each
  // new word starts with fresh folding.
  const { data, reload, frame } = useLoad(async () => {
    const query = { projectId, funType, name: keyword };
    const answer = await qualityInspectionStore.searchInspectInGlobal(query);
    const nodes = itemsOf(answer.getStandardProjectBreakdownEngineers);
    const points = itemsOf(answer.getProjectQualityInspectionsByName);
    return { nodes, points: furtherPoints(nodes, points) };
  }, keyword);
  // Both lists are empty until an answer is there. The points go into a section without a title,
  // which PointSections never folds.
  const { nodes = [], points = [] } = data ?? {};
  return (
    <LocalLoading {...frame} reload={reload}>
      {nodes.length + points.length === 0 ? (
        <AuxiliaryTip text={keyword} />
      ) : (
        <PointSections
          key={keyword}
          opened={opened}
          sections={[
            ...nodes.map(({ id, name, qualityList }) => ({
              key: id ?? "",
              title: name ?? "",
              points: itemsOf(qualityList),
            })),
            { key: "further", points },
          ]}
          choice={choice}
        />
      )}
    </LocalLoading>
  );
}
