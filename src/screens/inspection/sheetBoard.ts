import type { BoardPeriod } from "@/components/filter/filterTabs";

/** What a dashboard, a card or a notice has narrowed a list to. */
export interface SheetBoard extends BoardPeriod {
  projectId?: string;
  memberId?: string;
  /** The kind of inspection. */
  examine?: string;
  /** The kind of goods. */
  kind?: string;
  status?: string;
  enterStatus?: string;
}
