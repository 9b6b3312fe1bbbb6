import type { QualityNode, QualityPoint } from "@/components/quality/QualityInspectionStore";

/** The points found by their own name, without those whose category stands among the nodes found. */
export function furtherPoints(nodes: readonly QualityNode[], points: readonly QualityPoint[]) {
  const shown = new Set(nodes.flatMap((node) => node.qualityList?.map((point) => point?.pointId)));
  return points.filter((point) => !shown.has(point.pointId));
}
