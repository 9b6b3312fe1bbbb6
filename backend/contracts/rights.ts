import { staffRights } from "../account/applicationSettings";
import type { Context } from "../core/area";
import { notAllowed, notFound } from "../core/errors";

const CONTRACTS = "C_0900";

const staffOf = (companyId: string | null | undefined, { db, userId }: Context) =>
  db
    .of("staffs")
    .find((row) => row.companyId === companyId && row.userId === userId && row.isActive);

/** Who asks, as one of the company's staff; refuses everybody else. */
export function ownStaff(companyId: string | null | undefined, context: Context) {
  const staff = staffOf(companyId, context);
  if (!staff) throw notAllowed();
  return staff;
}

/** What whoever asks may do with one of the company's applications; nothing for strangers. */
export function rightOn(code: string, companyId: string, context: Context) {
  const staff = staffOf(companyId, context);
  const rights = staff ? staffRights(staff, context) : [];
  return rights.find((right) => right.application?.code === code);
}

/** A company's contracts are for those who see the application. */
export function maySeeContracts(companyId: string, context: Context) {
  if (!rightOn(CONTRACTS, companyId, context)?.isVisible) throw notAllowed();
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
