import { useMemo } from "react";
import type { ScreenProps } from "@/core/navigation/navigation";
import { ProblemPage } from "./ProblemPage";
import { fromWorkRecord } from "./problemFields";

/** The form of a problem that lists the check points it is made of. */
export default function IssueFormEdit({ navigation, params }: ScreenProps<"IssueFormEdit">) {
  const problem = useMemo(() => {
    const { problemList: problemItem, dangerousEngineer: work, ...rest } = params;
    const form = work && fromWorkRecord(work);
    return { requireImage: false, requireBuildOrg: true, ...rest, problemItem, form };
  }, [params]);
  return <ProblemPage route="IssueFormEdit" navigation={navigation} params={problem} />;
}
