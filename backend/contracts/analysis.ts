import type { Database } from "../core/database";

const contractsOf = (db: Database, companyId: string) =>
  db.of("contracts").filter((contract) => contract.companyId === companyId);

/** What a company has signed in each month of this year and the last, in ten thousand yuan. */
export function contractMonths(db: Database, companyId: string) {
  const year = new Date().getFullYear();
  const signedIn = (month: string) =>
    contractsOf(db, companyId)
      .filter((contract) => contract.signDate?.startsWith(month))
      .reduce((sum, contract) => sum + (contract.moneyAmount ?? 0), 0) / 10_000;
  let [totalAmount, totalLastAmount] = [0, 0];
  return Array.from({ length: 12 }, (_, at) => {
    const month = String(at + 1).padStart(2, "0");
    const amount = signedIn(`${year}-${month}`);
    const lastAmount = signedIn(`${year - 1}-${month}`);
    totalAmount += amount;
    totalLastAmount += lastAmount;
    return { month: at + 1, amount, lastAmount, totalAmount, totalLastAmount };
  });
}

/** What a company's contracts are worth, and how much of it has been paid; in yuan. */
export function paymentTotals(db: Database, companyId: string) {
  const contracts = new Map(
    contractsOf(db, companyId).map((row) => [row.id, row.moneyAmount ?? 0]),
  );
  const totalAmt = [...contracts.values()].reduce((sum, amount) => sum + amount, 0);
  const paymentAmt = db
    .of("contractReturns")
    .filter((payment) => contracts.has(payment.contractId))
    .reduce((sum, payment) => sum + payment.moneyAmount, 0);
  const unpaidAmt = Math.max(totalAmt - paymentAmt, 0);
  return { totalNum: contracts.size, totalAmt, paymentAmt, unpaidAmt };
}
