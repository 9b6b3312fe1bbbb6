import type { SafetyCheck } from "@/screens/patrol/safetyCheck";
import type { CheckChoice } from "../checkChoice";
import type { CheckedDanger } from "../issueParams";

/** Where a danger is checked. */
export interface CheckPlace {
  unitEngineerId?: string | null;
  buildOrgId?: string | null;
  location?: string | null;
  backupName?: { unitEngineerName?: string | null; buildOrgName?: string | null };
}

const isGeneral = (danger?: CheckedDanger) => danger?.hiddenDangerLevel === "General";

/** The points that were gone through, as the check that a patrol keeps of the danger. */
export const safetyCheckOf = (
  danger: CheckedDanger | undefined,
  { checkPoint }: Pick<CheckChoice, "checkPoint">,
): SafetyCheck => ({
  hiddenDangerLevel: danger?.hiddenDangerLevel,
  hiddenTypeId: isGeneral(danger) ? danger?.name : danger?.id,
  hiddenTypeName: danger?.name,
  point: checkPoint.flatMap(({ name: item, point }) => point.map((one) => ({ item, ...one }))),
  photos: [],
});

/** The danger's own place counts; what the opener knows fills in. */
export const placeOf = (danger?: CheckedDanger, known: CheckPlace = {}): CheckPlace => ({
  location: danger?.location || (isGeneral(danger) && known.location) || "",
  unitEngineerId: danger?.unitEngineer?.id || known.unitEngineerId || "",
  buildOrgId: known.buildOrgId ?? "",
  backupName: {
    unitEngineerName: danger?.unitEngineer?.name || known.backupName?.unitEngineerName || "",
    buildOrgName: known.backupName?.buildOrgName ?? "",
  },
});
