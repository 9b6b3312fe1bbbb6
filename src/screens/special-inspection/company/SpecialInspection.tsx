import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { InspectionHome } from "../shared/InspectionHome";
import { SIMineList } from "./records/SIMineList";
import { SIManageList } from "./tasks/SIManageList";

/** The company's inspections. Whoever manages them begins with the tasks, others with their own. */
export default function SpecialInspection({ params }: ScreenProps<"SpecialInspection">) {
  const { board } = params;
  const companyId = params.companyId || board?.companyId || appStore.companyId;
  const isManager = appStore.getAuth("C_2100") || board?.type === "manage";
  return (
    <InspectionHome
      first={isManager ? "manage" : "mine"}
      isTodo={board?.type === "todo"}
      manage={<SIManageList companyId={companyId} />}
      mine={<SIMineList companyId={companyId} board={board} />}
    />
  );
}
