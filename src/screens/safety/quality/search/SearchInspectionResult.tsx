/*
 * Picks the result view by the kind of search and sets the header to match.
 */
import { useEffect } from "react";
import type { ScreenProps } from "@/core/navigation/navigation";
import { DefectResults } from "./DefectResults";
import { PointResults } from "./PointResults";

/** What a word has found: check points, or common defects. */
export default function SearchInspectionResult(props: ScreenProps<"SearchInspectionResult">) {
  const { navigation, params } = props;
  const isForPoints = params.qualityType === "Inspection";
  // The parameters are left out of the dependencies: setParams changes them, so the effect would
  // set itself off again. Going back skips the search and leads to the tree.
  useEffect(() => {
    const tree = isForPoints ? "Inspection" : "QualityCommonProblem";
    navigation.setParams({
      title: isForPoints ? "检查标准" : "质量通病",
      back: () => navigation.navigate(tree),
    });
  }, [navigation, isForPoints]);
  return isForPoints ? <PointResults {...props} /> : <DefectResults {...props} />;
}
