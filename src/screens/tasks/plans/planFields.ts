/*
 * Translates a plan between three shapes: blank fields for a new one, the stored plan as form
 * fields, and the form fields as input for the server. The form works with plain strings and ""
 * for what is missing, so fromPlan fills the gaps and toInput turns blank dates back into
 * undefined. Title and dates of the plan are worked out by periodFields on sending.
 */
import { toWholeInfo, type UploadItem } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import { toDate } from "@/core/utils/dates";
import type { BuildPlan } from "./BuildPlansStore";
import { type Period, periodFields } from "./planPeriod";

/** One construction work as it is planned. */
export interface PlanTask {
  name: string;
  startDate: string;
  endDate: string;
  /** Per cent. */
  ratio?: number | null;
  /**
   * Undefined or null means not entered, which differs from a typed 0.
   */
  personQuantity?: number | null;
}

interface Named {
  id: string;
  name: string;
}

export interface UnitTask {
  /**
   * Absent until one is chosen; toInput then sends "" as its id.
   */
  unit?: Named;
  /**
   * Read-only, so an edit has to build a new list.
   */
  itemList: readonly PlanTask[];
}

export interface PlanFields extends Period {
  /**
   * Required on submit, though the form starts without it.
   */
  buildOrg?: Named;
  unitTasks: readonly UnitTask[];
  remark: string;
  files: readonly UploadItem[];
}

export function newPlan(type: string): PlanFields {
  const now = new Date();
  return {
    type,
    year: String(now.getFullYear()),
    month: String(now.getMonth() + 1),
    week: 1,
    unitTasks: [],
    remark: "",
    files: [],
  };
}

export function fromPlan(plan: BuildPlan): PlanFields {
  // Year and month are taken from the first day: 2024-03-11 gives "2024" and "3". This holds for
  // weeks too, since a week counts to the month of its Monday.
  const start = toDate(plan.startDate ?? "");
  const { buildOrg } = plan;
  return {
    type: plan.type ?? "",
    year: String(start.getFullYear()),
    month: String(start.getMonth() + 1),
    week: plan.week ?? 1,
    buildOrg: buildOrg?.id ? { id: buildOrg.id, name: buildOrg.companyName ?? "" } : undefined,
    unitTasks: itemsOf(plan.unitTaskList).map(({ unitEngineer: unit, itemList }) => ({
      unit: unit?.id ? { id: unit.id, name: unit.name ?? "" } : undefined,
      itemList: itemsOf(itemList).map(({ name, startDate, endDate, ratio, personQuantity }) => ({
        name: name ?? "",
        startDate: startDate ?? "",
        endDate: endDate ?? "",
        ratio,
        personQuantity,
      })),
    })),
    remark: plan.remark ?? "",
    files: itemsOf(plan.files),
  };
}

/** The plan as it is sent. */
export const toInput = (plan: PlanFields) => ({
  ...periodFields(plan),
  type: plan.type,
  buildOrgId: plan.buildOrg?.id,
  unitTaskList: plan.unitTasks.map(({ unit, itemList }) => ({
    unitEngineerId: unit?.id ?? "",
    itemList: itemList.map(({ startDate, endDate, ...task }) => ({
      ...task,
      startDate: startDate || undefined,
      endDate: endDate || undefined,
    })),
  })),
  remark: plan.remark,
  files: toWholeInfo(plan.files).map(({ previewUrl, ...file }) => file),
});
