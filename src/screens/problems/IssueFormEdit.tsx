import { useMemo } from "react";
import type { ScreenProps } from "@/core/navigation/navigation";
import { ProblemPage } from "./ProblemPage";

/** The form of a problem that lists the check points it is made of. */
export default function IssueFormEdit({ navigation, params }: ScreenProps<"IssueFormEdit">) {
  const problem = useMemo(() => {
    const { problemList: problemItem, ...rest } = params;
    return { ...rest, problemItem, requireImage: false, requireBuildOrg: true };
  }, [params]);
  return <ProblemPage route="IssueFormEdit" navigation={navigation} params={problem} />;
}
