/*
 * Keeps the payment plans of contracts and the payments that came in. A payment belongs to a
 * contract and may name one of its plans; what a plan has received isn't stored but summed from
 * those payments when asked for. Queries and mutations reach the contract through contractOf, so
 * its refusals hold for plans and payments as well.
 */
import type { AreaPart, Context } from "../core/area";
import { notFound, Refusal } from "../core/errors";
import { mustWorkIn } from "../people/rights";
import { stored } from "./contracts";
import type { ContractRow, PlanRow, ReturnRow } from "./records";
import { contractOf } from "./rights";

const plansOf = ({ db }: Context, contractId: string) =>
  db.of("contractPlans").filter((plan) => plan.contractId === contractId);

export const returnsOf = ({ db }: Context, contractId: string) =>
  db.of("contractReturns").filter((row) => row.contractId === contractId);

/** Sums of yuan, free of the crumbs of binary fractions. */
const toFen = (amount: number) => Math.round(amount * 100) / 100;

/**
 * Payments of 0.1 and 0.2 add up to 0.30000000000000004, which toFen brings back to 0.3.
 */
const received = ({ id, contractId }: PlanRow, context: Context) =>
  toFen(
    returnsOf(context, contractId)
      .filter((row) => row.contractPlanId === id)
      .reduce((sum, row) => sum + row.moneyAmount, 0),
  );

function planOf(id: string, context: Context) {
  const plan = context.db.of("contractPlans").get(id);
  if (!plan) throw notFound("回款计划");
  // Called for its refusal alone: who may not see the contract may not see its plan.
  contractOf(plan.contractId, context);
  return plan;
}

function returnOf(id: string, contract: ContractRow, { db }: Context) {
  const row = db.of("contractReturns").get(id);
  if (row?.contractId !== contract.id) throw notFound("回款记录");
  return row;
}

/**
 * Zero is an amount; a missing or negative one isn't, nor is NaN, for which the comparison is
 * false.
 */
const isAmount = (amount: unknown) => typeof amount === "number" && amount >= 0;

function checkPlan({ name, contractAmount, contractDate }: Partial<PlanRow>) {
  if (!name?.trim()) throw new Refusal("NO_NAME", "请填写名称");
  if (!isAmount(contractAmount)) throw new Refusal("NO_AMOUNT", "请填写计划回款金额");
  if (!contractDate) throw new Refusal("NO_DATE", "请选择回款时间");
}

function checkReturn(form: Partial<ReturnRow>, contract: ContractRow, context: Context) {
  if (!isAmount(form.moneyAmount)) throw new Refusal("NO_AMOUNT", "请填写回款金额");
  if (!form.returnDate) throw new Refusal("NO_DATE", "请选择回款时间");
  const { contractPlanId: planId } = form;
  // A payment needs no plan, but one that it names must be of the same contract: received looks
  // through that contract's payments alone and would miss it elsewhere.
  if (planId && planOf(planId, context).contractId !== contract.id) throw notFound("回款计划");
}

export const paymentQuery: AreaPart["query"] = {
  getCompanyContractPlans: ({ contractId }, context) =>
    plansOf(context, contractOf(contractId, context).id),
  getCompanyContractPlan: ({ id }, context) => planOf(id, context),
  getContractReturnList: ({ contractId, contractPlanId }, context) =>
    returnsOf(context, contractOf(contractId, context).id).filter(
      (row) => !contractPlanId || row.contractPlanId === contractPlanId,
    ),
};

export const paymentMutation: AreaPart["mutation"] = {
  // companyId is taken off the form and not stored; the company field of a plan is found through
  // its contract.
  companyContractPlanCreate: ({ form: { companyId: _, ...form } }, context) => {
    contractOf(form.contractId, context);
    checkPlan(form);
    return context.db.of("contractPlans").insert(form);
  },
  // contractId is dropped too, so a plan can't move to another contract and leave its payments
  // behind.
  companyContractPlanModify: ({ form: { id, companyId: _, contractId: __, ...form } }, context) => {
    const plan = planOf(id, context);
    checkPlan({ ...plan, ...form });
    return Object.assign(plan, form);
  },
  companyContractPlanDelete: ({ id }, context) => {
    const plan = planOf(id, context);
    // What has come in stays, for no plan in particular.
    for (const row of returnsOf(context, plan.contractId)) {
      if (row.contractPlanId === id) row.contractPlanId = null;
    }
    return context.db.of("contractPlans").delete(id);
  },
  // Here id names a member of staff. The choice is kept on the contract, so all its plans show the
  // same person.
  contractPlanUpdateRecoveryPerson: ({ id, contractId }, context) => {
    const contract = contractOf(contractId, context);
    // Staff of another company are refused, and an unknown id as well, since it yields undefined.
    if (context.db.of("staffs").get(id)?.companyId !== contract.companyId) throw notFound("员工");
    contract.recoveryId = id;
    return true;
  },

  // Who records a payment is known from the request, whatever the form says.
  companyContractReturn: ({ id, returnForm: form }, context) => {
    const contract = contractOf(id, context);
    checkReturn(form, contract, context);
    const { name } = mustWorkIn(contract.companyId, context);
    const by = { createdByName: name, lastUpdatedByName: name, contractId: id };
    const attaches = stored(form.attaches);
    // The form is spread first, so the contractId that was checked wins over one inside it.
    context.db.of("contractReturns").insert({ ...form, ...by, attaches });
    return contract;
  },
  companyContractReturnModify: ({ id, returnForm: form }, context) => {
    const contract = contractOf(id, context);
    const row = returnOf(form.id, contract, context);
    const changed = { ...row, ...form };
    // The merged row is checked, so a form with just a new amount passes on the stored day and
    // plan.
    checkReturn(changed, contract, context);
    const lastUpdatedByName = mustWorkIn(contract.companyId, context).name;
    Object.assign(row, changed, { lastUpdatedByName, attaches: stored(changed.attaches) });
    return contract;
  },
  companyContractReturnDelete: ({ id, returnId }, context) => {
    const contract = contractOf(id, context);
    // returnOf refuses a payment of another contract before anything is deleted.
    context.db.of("contractReturns").delete(returnOf(returnId, contract, context).id);
    return contract;
  },
};

export const paymentTypes: AreaPart["types"] = {
  ContractPlan: {
    company: ({ contractId }: PlanRow, _, { db }) =>
      db.of("companies").get(db.of("contracts").get(contractId)?.companyId),
    recoveryId: ({ contractId }: PlanRow, _, { db }) =>
      db.of("contracts").get(contractId)?.recoveryId ?? null,
    recoveryContractAmount: (plan: PlanRow, _, context) => received(plan, context),
    // What is still open never falls below zero: of 1000 planned, 300.5 received leaves 699.5, and
    // 1200 received leaves 0.
    noRecoveryContractAmount: (plan: PlanRow, _, context) =>
      toFen(Math.max(plan.contractAmount - received(plan, context), 0)),
  },
};
