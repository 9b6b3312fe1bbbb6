/*
 * Lists the check points of one category, sorted by mastersFirst, and passes the picker settings
 * on to the page and the search. The kind starts from the route and then lives in this screen's
 * state.
 */
import { useState } from "react";
import { useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { PointPage } from "../PointPage";
import { mastersFirst } from "../pickedPoints";
import qualityPointStore from "./QualityPointStore";

/** The check points of one category. */
export default function InspectionList({ navigation, params }: ScreenProps<"InspectionList">) {
  const { category, projectId, selectType, checkSelect, heading } = params;
  const categoryId = category.id ?? "";
  const [type, setType] = useState(params.type);
  // The type is also the key of the load, so another tab fetches its own list.
  const { data, frame } = useLoad(
    async () =>
      mastersFirst(
        await qualityPointStore.getProjectQualityInspectionList(projectId, type, categoryId),
      ),
    type,
  );
  // Configuring needs both the session's own project and the right P_2100; otherwise no handler is
  // passed on.
  const mayConfigure = projectId === appStore.projectId && appStore.getAuth("P_2100");
  const search = () =>
    navigation.push("SearchInspection", {
      // Lets the search screen call goBack on this list's own navigation.
      goBack: () => navigation.goBack(),
      qualityType: "Inspection",
      inspectionType: type,
      projectId,
      selectType,
      checkSelect,
    });
  return (
    <PointPage
      picker={params}
      kind={type}
      onKind={setType}
      heading={heading}
      points={data}
      frame={frame}
      emptyText="暂无质量检查标准"
      onSearch={search}
      onConfigure={
        mayConfigure ? () => navigation.push("InspectDeploy", { categoryId, type }) : undefined
      }
    />
  );
}
