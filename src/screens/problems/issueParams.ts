import type { HiddenDanger } from "@/components/record/PStore";
import type { ItemOf } from "@/core/data/graphql";

export type DangerCheckItem = ItemOf<HiddenDanger["checkItems"]>;

/** A danger with what is to be checked of it. */
export interface CheckedDanger {
  id?: string | null;
  name?: string | null;
  hiddenDangerLevel?: string;
  location?: string | null;
  unitEngineer?: { id?: string | null; name?: string | null } | null;
  checkPointNum?: number | null;
  checkItems?: readonly (DangerCheckItem | null)[] | null;
}

type Named = { id: string | null; name: string | null };
export type PointedItem = Named & { checkPoints?: readonly (Named | null)[] | null };

/** A danger whose check points can be picked. */
export interface PointedDanger {
  checkPointNum?: number | null;
  checkItems?: readonly (PointedItem | null)[] | null;
}

/** A danger source, or a dangerous work under the name of its kind. */
export interface PickedDanger extends CheckedDanger {
  id: string | null;
  name: string | null;
  hiddenDangerLevel: string;
}

/** A chosen check point, named "【its item】 and itself". */
export interface PickedPoint {
  id: string;
  name: string;
}

/** An entry of a list of dangers; which of its fields are shown and compared, the caller says. */
export type ClassedDanger = CheckedDanger & Record<string, unknown>;
