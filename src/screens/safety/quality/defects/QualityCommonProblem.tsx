/*
 * Lets the user walk the category tree of common defects, and opens the list of a chosen category
 * or the search.
 */
import { useState } from "react";
import { CategoryWalk, memoryKeyOf } from "@/components/quality";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import qualityStore from "../QualityStore";
import { QualityTree } from "../QualityTree";

/** The common defects of the project by category. */
export default function QualityCommonProblem({ navigation }: ScreenProps<"QualityCommonProblem">) {
  // Kept in state without a setter, so the walk and the search stay with the same project while
  // the screen is mounted.
  const [projectId] = useState(appStore.projectId);
  // The initialiser runs once per mount; a walk built at every render would start anew each time.
  const [walk] = useState(
    () =>
      new CategoryWalk({
        projectId,
        memoryKey: memoryKeyOf("common_problem"),
        readLevel: (parentId) =>
          qualityStore.getProjectQualityProblemCategory({ projectId, parentId }),
        onLost: dealSysError,
      }),
  );
  return (
    <QualityTree
      walk={walk}
      onSearch={() => navigation.navigate("SearchInspection", { qualityType: "Common", projectId })}
      onOpen={(point) => navigation.navigate("QualityCommonList", { point })}
    />
  );
}
