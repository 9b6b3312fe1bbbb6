/*
 * Serves the building plans of projects: a paged list with optional filters, a single plan, and
 * creating, changing and deleting. A change or deletion first goes through one lookup, which
 * refuses an unknown id and checks membership of the plan's project before the row is touched. The
 * status of a plan, or of an item inside it, is not kept in the row but worked out from its dates
 * when it is read, so no job has to move it on.
 */
import type { AreaPart, Context } from "../core/area";
import { pageOf } from "../core/collection";
import { now, today } from "../core/days";
import { notFound } from "../core/errors";
import { given } from "../core/given";
import { memberRef } from "../people/memberRef";
import { mustBelong, seen } from "../people/rights";
import { mustFill } from "./members";
import type { PlanItem, PlanRow } from "./records";

function ownPlan(id: string, context: Context) {
  const plan = context.db.of("buildPlans").get(id);
  if (!plan) throw notFound("计划");
  mustBelong(plan.projectId, context);
  return plan;
}

/** Where a period stands today(). */
function statusOf({ startDate, endDate }: Pick<PlanItem, "startDate" | "endDate">) {
  // Dates compare as text, which follows the calendar as long as they are year first and
  // zero-padded. Without a start date the period counts as not started, whatever its end.
  if (!startDate || startDate > today()) return "NotStart";
  // The last day still counts as running: a period ending 2024-03-31 is OnGoing on that day and
  // Finished on 2024-04-01. Without an end it stays OnGoing.
  return endDate && endDate < today() ? "Finished" : "OnGoing";
}

export const planPart: AreaPart = {
  query: {
    getProjectBuildPlans: ({ query }, context) => {
      const plans = context.db
        .of("buildPlans")
        .filter((plan) => plan.projectId === query.projectId)
        .filter((plan) => !query.type || plan.type === query.type)
        .filter((plan) => !query.buildOrgId || plan.buildOrgId === query.buildOrgId);
      return pageOf(plans, query.pageable);
    },
    getProjectBuildPlan: ({ id }, context) => seen(context.db.of("buildPlans").get(id), context),
  },

  mutation: {
    projectBuildPlanCreate: ({ form }, context) => {
      const { id: buildPersonId } = mustBelong(form.projectId, context);
      mustFill(form.buildOrgId, "请选择施工单位");
      const createTime = now();
      // The form is spread first, so a maker or creation time sent with it is overwritten.
      const plan = { ...given(form), buildPersonId, createTime };
      return context.db.of("buildPlans").insert(plan as unknown as PlanRow);
    },
    projectBuildPlanModify: ({ form }, context) =>
      Object.assign(ownPlan(form.id, context), given(form)),
    projectBuildPlanDelete: ({ id }, context) => {
      context.db.of("buildPlans").delete(ownPlan(id, context).id);
      return id;
    },
  },

  types: {
    BuildPlan: {
      buildPerson: (plan: PlanRow, _, { db }) => memberRef(db, plan.buildPersonId),
      // Of its own year, "202403" is the month 3.
      month: ({ month }: PlanRow) => (month ? String(Number(month.slice(-2))) : null),
      status: statusOf,
    },
    BuildTaskItem: {
      status: statusOf,
      // A null or zero figure drops its part, separator included; 80 and 24 give
      // "完成计划量的80%，投入24人".
      objective: ({ ratio, personQuantity }: PlanItem) =>
        [ratio && `完成计划量的${ratio}%`, personQuantity && `投入${personQuantity}人`]
          .filter(Boolean)
          .join("，"),
    },
  },
};
