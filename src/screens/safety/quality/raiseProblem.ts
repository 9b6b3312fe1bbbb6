import type { ProblemForm } from "@/components/detail/problemForms";
import type { Navigation } from "@/core/navigation/navigation";

/** Opens a new quality problem that begins with what the library says. */
export const raiseProblem = (
  navigation: Navigation,
  form: Pick<ProblemForm, "desc" | "qualityType">,
) =>
  navigation.navigate("IssueCreateAndEdit", {
    requireBuildOrg: true,
    requireImage: false,
    form: { ...form, type: "Quality" },
  });
