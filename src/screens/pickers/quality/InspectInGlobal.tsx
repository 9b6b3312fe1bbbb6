/*
 * Shows a project's check points either by category or, once there is a keyword, as search
 * results. The keyword and the selection live here, above both views, so points chosen in one
 * remain chosen after a switch to the other. selectMode decides what a tap on a mark does: "mul"
 * gathers points for the header button, any other non-empty value hands over the tapped point at
 * once, and an empty one leaves the rows to be read only.
 */
import { useEffect, useState } from "react";
import { Search, useHeaderAction } from "@/components/chrome";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import qualityInspectionStore from "@/components/quality/QualityInspectionStore";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import appStore from "@/core/session/AppStore";
import { toggled } from "../toggled";
import { CategoryPoints } from "./CategoryPoints";
import { KeywordResults } from "./KeywordResults";
import type { Choice, ChosenPoint } from "./PointRow";

/** A project's check points by category or by keyword, to read or to choose from. */
export default function InspectInGlobal({ navigation, params }: ScreenProps<"InspectInGlobal">) {
  const { projectId = appStore.projectId, type = "", selectMode = "", engineerName = "" } = params;
  const [keyword, setKeyword] = useState(params.name ?? "");
  const [selected, setSelected] = useState<readonly ChosenPoint[]>([]);
  const { data, frame } = useLoad(() => qualityInspectionStore.getFunType(projectId));

  // Also records a keyword that came with the params, not just one from the search screen; an
  // empty one is skipped.
  useEffect(() => {
    if (keyword) appStore.pushPointHistory(keyword);
  }, [keyword]);
  const handOver = useHandOver(navigation);
  const finish = (points: readonly ChosenPoint[]) => handOver(() => params.cb?.([...points]));
  useHeaderAction(navigation, selectMode && "添加", () => finish(selected));

  // Undefined makes PointRow draw neither a mark nor a handler for it.
  const choice: Choice | undefined = selectMode
    ? {
        selected,
        toggle: (point) => {
          const isSingle = selectMode !== "mul";
          const next = isSingle ? [point] : toggled(selected, point);
          setSelected(next);
          // selected doesn't hold the new point until the next render, so next is handed over
          // instead.
          if (isSingle) finish(next);
        },
      }
    : undefined;
  // The search screen calls setKeyword with the word, which swaps the category view for the
  // results.
  const openSearch = () => navigation.navigate("InspectSearch", { keyword, search: setKeyword });
  return (
    <>
      <Search value={keyword} clear={false} onPress={openSearch} />
      <TimeLoadingForPage {...frame}>
        {keyword ? (
          <KeywordResults
            projectId={projectId}
            funType={data?.getProject?.funType ?? ""}
            keyword={keyword}
            choice={choice}
          />
        ) : (
          <CategoryPoints
            projectId={projectId}
            type={type}
            engineerName={engineerName}
            choice={choice}
          />
        )}
      </TimeLoadingForPage>
    </>
  );
}
