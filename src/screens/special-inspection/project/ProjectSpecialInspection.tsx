/*
 * Reads the scope of the project named in the params and then shows its inspection types beside
 * the user's own tasks, both lists working with that same scope.
 */
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { InspectionHome } from "../shared/InspectionHome";
import { ProjectSIMyTaskList } from "./records/ProjectSIMyTaskList";
import { InspectTypeList } from "./types/InspectTypeList";

/** A project's own inspections. */
export default function ProjectSpecialInspection({
  params: { board, projectId },
}: ScreenProps<"ProjectSpecialInspection">) {
  const { data: scope, frame } = useLoad(() => readProjectScope(projectId), projectId);
  // Neither list can be built without a scope, so the loading view takes their place until there
  // is one.
  if (!scope) return <LocalLoading {...frame} />;
  return (
    <InspectionHome
      first="manage"
      isTodo={board?.type === "todo"}
      manage={<InspectTypeList scope={scope} />}
      mine={<ProjectSIMyTaskList scope={scope} />}
    />
  );
}
