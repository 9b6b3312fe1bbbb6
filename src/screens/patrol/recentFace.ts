import type { BreakdownNode } from "@/components/record/ProjectDecompositionStore";
import type { OrgOption } from "@/components/record/PStore";
import type { ResultOf } from "@/core/data/graphql";
import { uniqueArray } from "@/core/utils/lists";
import type { ProjectPatrolListSelect } from "./patrolGql";
import type { WorkFace } from "./workFace";

type RecentSheets = NonNullable<
  ResultOf<typeof ProjectPatrolListSelect>["getProjectPatrolList"]
>["items"];

/** A work face of an earlier patrol, to start the next one from. */
export interface RecentFace {
  /** Its place in the list, from 1. */
  id: string;
  unitEngineerId: string;
  unitEngineerName: string;
  buildOrgId: string;
  buildOrgName: string;
  operation: string;
  location: string;
}

/** Each place and work once, as its newest patrol had it. */
export function recentFaces(sheets: RecentSheets): RecentFace[] {
  const faces = (sheets ?? []).flatMap((sheet) => sheet?.workFace ?? []);
  const known = faces.map((face) => ({
    key: [face?.unitEngineer?.id, face?.location, face?.operation].join("\n"),
    unitEngineerId: face?.unitEngineer?.id ?? "",
    unitEngineerName: face?.unitEngineer?.name ?? "",
    buildOrgId: face?.buildOrg?.id ?? "",
    buildOrgName: face?.buildOrg?.companyName ?? "",
    operation: face?.operation ?? "",
    location: face?.location ?? "",
  }));
  return uniqueArray(known, "key").map(({ key: _, ...face }, at) => ({
    id: String(at + 1),
    ...face,
  }));
}

export type FaceDefaults = Pick<WorkFace, "unitEngineerId" | "buildOrgId" | "backupName">;

/**
 * The place and builder that a new work face starts with: those of the last one, as far as they are
 * still at work in the project, and otherwise the project's first builder.
 */
export function faceDefaults(
  last: RecentFace | undefined,
  units: readonly Pick<BreakdownNode, "id">[],
  builders: readonly OrgOption[],
): FaceDefaults {
  const isAtWork = units.some((unit) => unit.id === last?.unitEngineerId);
  const builder = builders.find((org) => org.value === last?.buildOrgId) ?? builders[0];
  return {
    unitEngineerId: (isAtWork && last?.unitEngineerId) || "",
    buildOrgId: builder?.value ?? "",
    backupName: {
      unitEngineerName: (isAtWork && last?.unitEngineerName) || "",
      buildOrgName: builder?.label ?? "",
    },
  };
}

/** Lays defaults only where nothing has been chosen yet. */
export function withDefaults(face: WorkFace, defaults: FaceDefaults): WorkFace {
  const { unitEngineerName, buildOrgName } = defaults.backupName;
  return {
    ...face,
    unitEngineerId: face.unitEngineerId || defaults.unitEngineerId,
    buildOrgId: face.buildOrgId || defaults.buildOrgId,
    backupName: {
      unitEngineerName: face.unitEngineerId ? face.backupName.unitEngineerName : unitEngineerName,
      buildOrgName: face.buildOrgId ? face.backupName.buildOrgName : buildOrgName,
    },
  };
}
