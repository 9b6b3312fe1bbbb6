/*
 * Opens the shared problem page under the route name that leaves out the check point rows.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { ProblemPage } from "./ProblemPage";

export default function IssueCreateAndEdit(props: ScreenProps<"IssueCreateAndEdit">) {
  return <ProblemPage route="IssueCreateAndEdit" {...props} />;
}
