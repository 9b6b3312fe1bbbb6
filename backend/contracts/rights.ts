import type { Context } from "../core/area";
import { notAllowed, notFound } from "../core/errors";
import { rightOn, staffOf } from "../people/rights";

type Asker = Pick<Context, "db" | "userId">;

/** A company's contracts are for those who see the application. */
export const seesContracts = (companyId: string, context: Asker) =>
  rightOn("C_0900", staffOf(companyId, context), context)?.isVisible === true;

export function maySeeContracts(companyId: string, context: Asker) {
  if (!seesContracts(companyId, context)) throw notAllowed();
}

/** Projects and contracts lie with the company itself ("0") or a department of it. */
export function checkDepartment(id: string | null | undefined, companyId: string, { db }: Context) {
  if (!id || id === "0") return;
  if (db.of("departments").get(id)?.companyId !== companyId) throw notFound("部门");
}

export function contractOf(id: string | null | undefined, context: Context) {
  const contract = context.db.of("contracts").get(id);
  if (!contract) throw notFound("合同");
  maySeeContracts(contract.companyId, context);
  return contract;
}
