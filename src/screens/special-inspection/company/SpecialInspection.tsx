/*
 * Reads the user's scope in a company first, then shows two lists, the managed tasks and the
 * user's own records, and picks which of them comes first.
 */
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readCompanyScope } from "@/core/session/scope";
import { InspectionHome } from "../shared/InspectionHome";
import { SIMineList } from "./records/SIMineList";
import { SIManageList } from "./tasks/SIManageList";

/** A company's inspections. Whoever manages them begins with the tasks, others with their own. */
export default function SpecialInspection({ params }: ScreenProps<"SpecialInspection">) {
  const { board } = params;
  // An empty companyId in the params also falls through to the board's.
  const companyId = params.companyId || board?.companyId;
  const { data: scope, frame } = useLoad(() => readCompanyScope(companyId), companyId);
  if (!scope) return <LocalLoading {...frame} />;
  // Either is enough: the permission, or having come from a board of type "manage".
  const isManager = scope.getAuth("C_2100") || board?.type === "manage";
  return (
    <InspectionHome
      first={isManager ? "manage" : "mine"}
      isTodo={board?.type === "todo"}
      manage={<SIManageList companyId={scope.companyId} />}
      mine={<SIMineList scope={scope} board={board} />}
    />
  );
}
